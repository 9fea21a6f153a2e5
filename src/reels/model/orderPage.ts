import type { RivanetReelSubmissionFragment } from '@libs/data-access/generated/graphql';
import { settings } from '@libs/settings';

import { defaultRiverLineColor } from './reelChoices';

export type ReelSubmission = RivanetReelSubmissionFragment;

/** " #1041", once the order has its number. */
export const orderSuffix = ({ orderNumber }: Pick<ReelSubmission, 'orderNumber'>) =>
  orderNumber == null ? '' : ` #${orderNumber}`;

type Order = Pick<ReelSubmission, 'orderNumber' | 'reelStyle' | 'reelColor' | 'lineColor' | 'notes'>;

/** Where the reel's maker takes the payment for a design. */
export const getOrderPageUrl = ({ orderNumber, reelStyle, reelColor, lineColor, notes }: Order) => {
  const query = new URLSearchParams({
    submission_number: String(orderNumber ?? ''),
    style: reelStyle ?? '',
    color: reelColor ?? '',
    linecolor: lineColor || defaultRiverLineColor,
    ...(notes && { engraving: notes }),
  });
  return `${settings.dataSources.outsideSites.reelShop}/products/vude-reels-quillmere-custom-tr-reel?${query}`;
};
