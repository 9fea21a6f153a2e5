import { IonIcon } from '@libs/ui/icons';
import { Pressable, Text, View } from 'react-native';

import { followLink, formatData, type Link } from '@/waters/model/links';

import { DetailSection } from './DetailSection';

const icons = { location: 'location-outline', phone: 'call-outline', web: 'globe-outline' } as const;

/** A phone number, a web address or a place; nothing for what is none. */
export const LinkCard = ({ onPress, ...link }: Link & { onPress?: () => void }) => {
  const { display } = formatData(link);
  if (!display) return null;
  const press = () => {
    onPress?.();
    void followLink(link);
  };
  return (
    <Pressable
      accessibilityRole="link"
      hitSlop={6}
      onPress={press}
      className="flex-row items-center gap-2 self-start py-1.5 active:opacity-70"
    >
      <IonIcon name={icons[link.type]} size={16} className="text-text-brand-01" />
      <Text className="shrink font-secondary-600 text-15 text-text-brand-01">{display}</Text>
    </Pressable>
  );
};

interface Props {
  title: string;
  data: { title: string; linkData: Link[] }[];
}

export const LinkedDetailSection = ({ title, data }: Props) => (
  <DetailSection title={title}>
    {data.map((group) => (
      <View key={group.title}>
        <Text className="font-primary-600 text-16 text-text-neutral-03">{group.title}</Text>
        {group.linkData.map((link, index) => (
          <LinkCard key={index} {...link} />
        ))}
      </View>
    ))}
  </DetailSection>
);
