import { TextLink } from '@libs/ui/buttons/TextLink';

import type { ListedReport } from '@/shops/model/records';
import { ReportRow } from '@/shops/parts/ReportRow';
import { NoRows, SectionActionRow } from '@/shops/parts/rows';
import { Section } from '@/shops/parts/Section';

/** The shop comes with one report more, which tells that there are others. */
const SHOWN = 5;

interface Props {
  reports: ListedReport[];
  canAuthorReports: boolean;
  onAddReportPress: () => void;
  onReportPress: (reportId: string) => void;
  onShowAllPress: () => void;
}

export const RecentReportsList = ({ reports, canAuthorReports, ...actions }: Props) => (
  <Section
    icon="file-lines"
    title="Recent Reports"
    action={
      reports.length > SHOWN && (
        <TextLink label="Show all" accessibilityLabel="Show all reports" onPress={actions.onShowAllPress} />
      )
    }
  >
    {reports.slice(0, SHOWN).map((report) => (
      <ReportRow
        key={report.id}
        report={report}
        verb="Edit"
        onPress={canAuthorReports ? actions.onReportPress : undefined}
      />
    ))}
    {!canAuthorReports && reports.length === 0 && <NoRows>No reports yet.</NoRows>}
    {canAuthorReports && (
      <SectionActionRow
        label="Add Report"
        accessibilityLabel="Add report"
        onPress={actions.onAddReportPress}
      />
    )}
  </Section>
);
