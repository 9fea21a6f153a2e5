import { openLink } from '@libs/platform/links/links';
import type { IonIconName } from '@libs/ui/icons';
import { ListItem, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { TabPage } from '@libs/ui/sheets/tabbed/TabPage';

import type { Place } from '@/waters/data/usePlace';
import { formatPhoneNumber } from '@/waters/model/formatPhoneNumber';
import { websiteAddress } from '@/waters/model/links';
import { hostOf } from '@/waters/model/resources';

interface Contact {
  icon: IonIconName;
  text: string;
  spoken?: string;
  link?: string;
}

const contactsOf = ({ phone, url, urlLabel, address }: Place) => {
  const contacts: Contact[] = [];
  if (phone) {
    const text = formatPhoneNumber(phone);
    contacts.push({ icon: 'call-outline', text, spoken: `Call ${text}`, link: `tel:${phone}` });
  }
  if (url)
    contacts.push({
      icon: 'link-outline',
      text: urlLabel || hostOf(url),
      spoken: `Open website ${hostOf(url)}`,
      link: websiteAddress(url),
    });
  if (address) contacts.push({ icon: 'location-outline', text: address });
  return contacts;
};

export const PlaceContactTab = ({ tabKey, place }: { tabKey: string; place: Place }) => {
  const contacts = contactsOf(place);
  return (
    <TabPage tabKey={tabKey}>
      <ListSection title="Contact Information" leftIcon={<SectionIcon name="information-circle-outline" />}>
        <ListRows>
          {contacts.map(({ icon, text, spoken, link }) => (
            <ListItem
              key={icon}
              accessibilityLabel={spoken}
              onPress={link ? () => void openLink(link) : undefined}
              leftChild={<SectionIcon name={icon} />}
              rightChild={link && <ListItem.Chevron />}
            >
              <ListItem.Label>{text}</ListItem.Label>
            </ListItem>
          ))}
        </ListRows>
        {contacts.length === 0 && (
          <SectionText>No phone number, website or address is known for this location.</SectionText>
        )}
      </ListSection>
    </TabPage>
  );
};
