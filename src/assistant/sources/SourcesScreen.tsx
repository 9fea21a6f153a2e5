import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { CachedImage } from '@libs/ui/display/CachedImage';
import { MaterialIcon } from '@libs/ui/icons';
import type { ScreenProps } from '@libs/ui/navigation/routes';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useMemo } from 'react';
import { ActivityIndicator, FlatList, Pressable, Text, View } from 'react-native';

import type { Source } from '@/assistant/model/messages';
import { useLookUps } from '@/assistant/places/useLookUps';
import { type URLMetadata, urlMetadataService } from '@/assistant/services/urlMetadataService';

const readPage = (_client: unknown, url: string) => urlMetadataService.fetchMetadata(url);

const open = async (url: string) => {
  if (!(await openInAppBrowser(url))) console.error('The source could not be opened.');
};

const Divider = () => <View className="h-px bg-border-neutral-04" />;

const SourceRow = ({ number, source, page }: { number: number; source: Source; page?: URLMetadata }) => {
  const color = useThemeColors()['icon-neutral-02'];
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => void open(source.url)}
      className="flex-row gap-3 p-4 active:opacity-70"
    >
      <View className="mt-0.5 size-5 items-center justify-center rounded bg-background-neutral-04">
        <Text className="font-secondary-700 text-12 text-icon-neutral-02">{number}</Text>
      </View>
      <View className="flex-1 items-start gap-2">
        <Text numberOfLines={2} className="font-secondary-700 text-16 text-text-neutral-01">
          {page?.title || source.title || source.url}
        </Text>
        {!!page?.description && (
          <Text numberOfLines={2} className="font-secondary text-16 leading-[22px] text-text-neutral-02">
            {page.description}
          </Text>
        )}
        <View className="flex-row items-center gap-2">
          <View className="size-5 items-center justify-center overflow-hidden rounded-full bg-background-neutral-04">
            {page?.image && /^https?:\/\//i.test(page.image) ? (
              <CachedImage source={{ uri: page.image }} className="size-5" />
            ) : (
              <MaterialIcon name="language" size={12} color={color} />
            )}
          </View>
          <Text numberOfLines={1} className="shrink font-secondary text-16 text-text-neutral-02">
            {page?.siteName}
          </Text>
        </View>
        {!page && <ActivityIndicator accessibilityLabel="Reading the page" color={color} />}
      </View>
    </Pressable>
  );
};

/** The web pages that an answer drew on. */
export const SourcesScreen = ({ route }: ScreenProps<'CastwiseSources'>) => {
  const { sources } = route.params;
  const pages = useLookUps(
    useMemo(() => sources.map(({ url }) => url), [sources]),
    readPage,
  );
  return (
    <FlatList
      data={sources}
      extraData={pages}
      keyExtractor={(_source, index) => `source-${index}`}
      showsVerticalScrollIndicator={false}
      ItemSeparatorComponent={Divider}
      renderItem={({ item, index }) => (
        <SourceRow number={index + 1} source={item} page={pages.get(item.url)} />
      )}
    />
  );
};
