import { useQuery } from '@apollo/client/react';
import { ampli } from '@libs/data-access/ampli';
import { PARTNER_BRAND } from '@libs/data-access/operations/partnerBrands';
import { copyText } from '@libs/platform/sharing/clipboard';
import { Awaited } from '@libs/ui/display/Awaited';
import { ErrorText } from '@libs/ui/display/ErrorText';
import type { ScreenProps } from '@libs/ui/navigation/routes';
import { useTell } from '@libs/ui/toasts/useTell';
import { Button, FontAwesome } from '@libs/ui/UiKit';
import { useState } from 'react';
import { Pressable, Text, useWindowDimensions, View } from 'react-native';

import { Hint, Page } from '@/profile/parts/Page';
import { useOnce } from '@/profile/parts/useOnce';

import { BrandPicture } from './BrandPicture';
import { type Brand, perkOf, useRedemption } from './useRedemption';

const UNAVAILABLE = 'This offer is temporarily unavailable. Please check back soon.';

const Code = ({ code }: { code: string }) => {
  const tell = useTell();
  const [isCopied, setCopied] = useState(false);
  const copy = async () => {
    if (!(await copyText(code))) return;
    setCopied(true);
    tell.success('Copied to clipboard', 2000);
  };
  return (
    <View className="gap-2">
      <Hint className="text-center">Copy and use this code at checkout</Hint>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`Copy code ${code}`}
        className="flex-row items-center gap-2 rounded-xl border border-border-accent-01 p-4 active:opacity-70"
        onPress={copy}
      >
        <Text selectable className="flex-1 font-primary-700 text-20 text-text-neutral-01">
          {code}
        </Text>
        <FontAwesome name={isCopied ? 'check' : 'copy'} className="text-icon-accent-01" />
        <Text className="font-secondary-600 text-14 text-text-accent-01">{isCopied ? 'Copied' : 'Copy'}</Text>
      </Pressable>
    </View>
  );
};

const Benefit = ({ brand }: { brand: Brand }) => {
  const { name, subtitle, benefit, description, imageUrl } = brand;
  const { result, errorText, redeem, isRedeeming, visit } = useRedemption(brand);
  useOnce(true, () => ampli.perkViewed(perkOf(brand)));
  const link = result?.mechanic === 'REDEMPTION_LINK' ? result.url : null;
  const goTo = (url: string, accessibilityLabel: string) => (
    <Button size="large" fullWidth accessibilityLabel={accessibilityLabel} onPress={() => visit(url)}>
      <Button.Text>Go to {name}</Button.Text>
    </Button>
  );
  return (
    <Page className="px-6 pt-6">
      <BrandPicture url={imageUrl} side={Math.min(useWindowDimensions().width - 96, 320)} />
      <View className="gap-1">
        <Text accessibilityRole="header" className="text-center font-primary-700 text-24 text-text-brand-01">
          {name}
        </Text>
        {!!subtitle && <Hint className="text-center">{subtitle}</Hint>}
        <Text className="text-center font-primary-600 text-18 text-text-accent-01">{benefit}</Text>
      </View>
      <Text className="text-center font-secondary text-16 text-text-neutral-02">{description}</Text>
      {!!result?.poolExhausted && <Hint className="text-center">{UNAVAILABLE}</Hint>}
      {!!result?.code && <Code code={result.code} />}
      {!!result?.code && !!result.websiteUrl && goTo(result.websiteUrl, `Go to ${name} website`)}
      {!!link && (
        <>
          <Hint className="text-center">
            Your benefit is ready. Tap below to head to {name}. Your perk is applied automatically through
            this link.
          </Hint>
          {goTo(link, `Go to ${name}`)}
        </>
      )}
      {!!errorText && <ErrorText className="text-center text-14">{errorText}</ErrorText>}
      {!result?.code && !link && (
        <Button
          size="large"
          fullWidth
          className="mt-auto"
          accessibilityLabel="Get Benefit"
          disabled={isRedeeming}
          onPress={redeem}
        >
          {isRedeeming ? <Button.ActivityIndicator /> : <Button.Text>Get Benefit</Button.Text>}
        </Button>
      )}
    </Page>
  );
};

/** What one brand offers, and the way to get it. */
export const BrandBenefitScreen = ({ route }: ScreenProps<'BrandBenefit'>) => {
  const slug = route.params.brandSlug;
  const { data, ...query } = useQuery(PARTNER_BRAND, {
    variables: { slug },
    fetchPolicy: 'cache-and-network',
  });
  const brand = data?.partnerBrand;
  if (brand) return <Benefit key={brand.uuid} brand={brand} />;
  return (
    <Awaited what="this benefit" query={query}>
      {UNAVAILABLE}
    </Awaited>
  );
};
