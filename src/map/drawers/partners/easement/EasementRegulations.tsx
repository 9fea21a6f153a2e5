import { openLink } from '@libs/platform/links/links';
import { settings } from '@libs/settings';
import { ChatButton } from '@libs/ui/buttons/ChatButton';
import { ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { Pressable, Text, View } from 'react-native';

const site = settings.dataSources.outsideSites.wyomingGameAndFish;

const rules = [
  {
    title: 'Wyoming Fishing License',
    paragraphs: ['All anglers 12 and over must possess a license.'],
    link: 'Get a License Online',
    path: '/licenses-applications',
  },
  {
    title: 'Wyoming Fishing Regulations',
    paragraphs: [
      'This river holds many species and has many rules, which may include restrictions on floating or watercraft.',
      'Because it is managed for species, seasons, angling methods and watercraft, check all federal, state and local rules before you fish.',
      'For the current rules, follow the links here, ask locally, or visit a local fly shop.',
    ],
    link: 'Get More Info From WGFD',
    path: '/Regulations/Fish/Fishing-Regulation',
  },
  {
    title: 'Wyoming Stream Access Laws',
    paragraphs: [
      'In Wyoming, landowners own the streambed. Anyone may float across private land on navigable water, and minor incidental contact with the streambed is not trespassing.',
      'According to the Wyoming Game and Fish Department, wading, bank fishing or anchoring without permission where the bank, island or streambed is private is trespassing.',
    ],
    link: 'Get More Info From WGFD',
    path: '/Ask-Game-and-Fish/span-id-docs-internal-guid-e06514ae-7fff-e5a7-686c',
  },
  {
    title: 'Wyoming Boating Regulations',
    paragraphs: [
      'Follow all federal, state and local rules when you use a watercraft.',
      'They include permits and licenses, invasive species inspections and stamps, life jacket rules, motor size limits, noise limits and personal watercraft restrictions.',
    ],
    link: 'See All Current Rules & Regulations',
    path: '/fishing-boating/boating-watercraft',
  },
];

export const EasementRegulations = () => (
  <>
    <ListSection title="State Regulations" contentClassName="gap-3">
      {rules.map(({ title, paragraphs, link, path }) => (
        <View key={title} className="gap-1 rounded-lg bg-background-neutral-02 px-3 pt-3">
          <Text className="font-primary-600 text-16 text-text-neutral-01">{title}</Text>
          <Text className="font-secondary-500 text-15 text-text-neutral-02">{paragraphs.join('\n\n')}</Text>
          <Pressable
            accessibilityRole="link"
            accessibilityLabel={`${link} for ${title}`}
            onPress={() => void openLink(site + path)}
            className="min-h-11 justify-center active:opacity-70"
          >
            <Text className="font-secondary-700 text-15 text-text-brand-01 underline">{link}</Text>
          </Pressable>
        </View>
      ))}
    </ListSection>
    <ChatButton paddingBottom={0} />
  </>
);
