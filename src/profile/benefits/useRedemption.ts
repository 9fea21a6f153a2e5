import { useMutation } from '@apollo/client/react';
import { useAction } from '@libs/common/app/useAction';
import { ampli } from '@libs/data-access/ampli';
import type {
  PartnerBrandDetailsFragment,
  RedeemPartnerBenefitMutation,
} from '@libs/data-access/generated/graphql';
import { REDEEM_PARTNER_BENEFIT } from '@libs/data-access/operations/partnerBrands';
import { openLink } from '@libs/platform/links/links';
import { isOnline } from '@libs/platform/network/connectivity';
import { OFFLINE_TEXT } from '@libs/platform/network/failIfOffline';
import { useRef, useState } from 'react';

import { TRY_AGAIN } from '@/profile/parts/failures';

export type Brand = PartnerBrandDetailsFragment;
type Redemption = NonNullable<RedeemPartnerBenefitMutation['redeemPartnerBenefit']>;

const mechanicAnalytics = new Map<string | null, string>([
  ['SHARED_CODE', 'shared_code'],
  ['REDEMPTION_LINK', 'link'],
  ['SINGLE_USE_POOL', 'single_use_code'],
]);

export const perkOf = ({ name, mechanic }: Brand) => ({
  brand: name,
  mechanic: mechanicAnalytics.get(mechanic) ?? 'unknown',
});

const SORRY =
  "We're sorry you're experiencing issues. We want you to get access to these benefits. If you continue to have issues, please reach out and we'll do our best to help you.";

/** Gets a brand's code or link. Nothing of it stays on the phone. */
export const useRedemption = (brand: Brand) => {
  const [send] = useMutation(REDEEM_PARTNER_BENEFIT, { variables: { brandUuid: brand.uuid } });
  const [result, setResult] = useState<Redemption>();
  const [errorText, setErrorText] = useState('');
  const failures = useRef(0);

  const fail = (reason: string, details?: unknown) => {
    console.error(`[BrandBenefit] ${reason}`, details);
    failures.current += 1;
    setErrorText(failures.current >= 2 ? SORRY : TRY_AGAIN);
  };

  const receive = (answer?: Redemption | null) => {
    if (!answer) return fail('redeemPartnerBenefit returned no data');
    failures.current = 0;
    if (answer.mechanic === 'REDEMPTION_LINK' && !answer.url) return fail('REDEMPTION_LINK returned no url');
    if (answer.mechanic === 'SINGLE_USE_POOL' && answer.code && !answer.alreadyClaimed)
      ampli.perkCodeClaimed({ brand: brand.name });
    return setResult(answer);
  };

  const [redeem, isRedeeming] = useAction(async () => {
    ampli.perkRedeemTapped(perkOf(brand));
    if (!isOnline()) return setErrorText(OFFLINE_TEXT);
    setErrorText('');
    try {
      receive((await send()).data?.redeemPartnerBenefit);
    } catch (error) {
      fail('redeemPartnerBenefit failed', error);
    }
  });

  const visit = async (url: string) => {
    if (await openLink(url)) return;
    console.error('[BrandBenefit] failed to open url');
    setErrorText(TRY_AGAIN);
  };
  return { result, errorText, redeem, isRedeeming, visit };
};
