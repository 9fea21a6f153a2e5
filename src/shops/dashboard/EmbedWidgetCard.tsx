import { copyText } from '@libs/platform/sharing/clipboard';
import { GlyphButton } from '@libs/ui/buttons/GlyphButton';
import { TextLink } from '@libs/ui/buttons/TextLink';
import { PanelSheet } from '@libs/ui/sheets/PanelSheet';
import { useTell } from '@libs/ui/toasts/useTell';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { buildEmbedSnippet } from '@/shops/model/buildEmbedSnippet';
import { Section } from '@/shops/parts/Section';

const Bold = ({ children }: { children: string }) => (
  <Text className="font-secondary-700 text-text-neutral-01">{children}</Text>
);

/** What an owner pastes into the shop's own site. */
export const EmbedWidgetCard = ({ shopSlug }: { shopSlug: string }) => {
  const tell = useTell(2500);
  const [isHelpOpen, setHelpOpen] = useState(false);
  const snippet = buildEmbedSnippet(shopSlug);
  const copy = async () =>
    (await copyText(snippet))
      ? tell.success('Embed code copied')
      : tell.problem('Could not copy the embed code.');
  return (
    <>
      <Section
        icon="code"
        title="Embed Widget"
        action={
          <GlyphButton
            icon="circle-question"
            iconStyle="regular"
            accessibilityLabel="Embed widget help"
            onPress={() => setHelpOpen(true)}
          />
        }
      >
        <View className="gap-3 p-4">
          <Text className="font-secondary text-14 text-text-neutral-02">
            Paste this snippet anywhere on your website to embed your live fishing reports.
          </Text>
          <View className="flex-row items-center gap-3 rounded-lg bg-background-neutral-01 p-3">
            <View className="flex-1">
              <Text numberOfLines={2} className="font-secondary text-12 text-text-neutral-02">
                {snippet}
              </Text>
            </View>
            <TextLink
              icon="copy"
              label="Copy"
              accessibilityLabel="Copy embed code"
              onPress={() => void copy()}
            />
          </View>
        </View>
      </Section>
      <PanelSheet
        visible={isHelpOpen}
        title="Resizing the widget"
        closeLabel="Close help"
        onClose={() => setHelpOpen(false)}
      >
        <Text className="font-secondary text-15 text-text-neutral-02">
          You can change the size of the embedded widget to fit your site. In the snippet, edit the{' '}
          <Bold>width</Bold> and <Bold>height</Bold> values on the <Bold>{'<iframe>'}</Bold> tag. Use a pixel
          value (e.g. <Bold>800</Bold>) or a percentage (e.g. <Bold>100%</Bold>).
        </Text>
      </PanelSheet>
    </>
  );
};
