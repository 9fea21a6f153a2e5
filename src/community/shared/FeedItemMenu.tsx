import { platformName } from '@libs/platform/device/platformName';
import { openLink } from '@libs/platform/links/links';
import { openSupportChat } from '@libs/platform/services/supportChat';
import { settings } from '@libs/settings';
import { type MoreAction, MoreActionsSheet } from '@libs/ui/sheets/actionSheet/MoreActionsSheet';

/** Lets the user write to the maker. */
export const openReportIssue = async () => {
  if (platformName === 'ios') await openSupportChat();
  else if (!(await openLink(`${settings.scheme}://intercom`)))
    await openLink(`${settings.dataSources.website}/contact`);
};

export const reportIssueAction = (onReportIssue?: () => void): MoreAction => ({
  icon: 'flag',
  title: 'Report an Issue',
  subtitle: "Let us know if something's wrong",
  accessibilityLabel: 'Report an issue',
  onPress: () => {
    onReportIssue?.();
    openReportIssue().catch((error) => console.warn('The support chat did not open:', error));
  },
});

interface Props {
  visible: boolean;
  onClose: () => void;
  onReportIssue?: () => void;
}

/** The menu of what somebody else has made. */
export const FeedItemMenu = ({ onReportIssue, ...sheet }: Props) => (
  <MoreActionsSheet {...sheet} actions={[reportIssueAction(onReportIssue)]} />
);
