import { ampli } from '@libs/data-access/ampli';
import { useContext } from 'react';

import { VudeReelsContext } from '@/reels/model/VudeReelsContext';
import type { WaterSearchItem } from '@/search/model/records';

const describe = ({ type, id, name, subTypeName }: WaterSearchItem) => {
  switch (type) {
    case 'RIVER':
    case 'LAKE':
    case 'water':
      return { result_type: 'waterbody', waterbody_id: id, waterbody_name: name };
    case 'FLOW':
      return { result_type: 'flowsite' };
    case 'POI':
      return { result_type: 'poi', poi_type: subTypeName };
    default:
      return { result_type: 'location' };
  }
};

/** What a press on a result does: it is counted, unless it is for a reel, and handed on. None without a taker. */
export const useReportedChoice = <Item extends WaterSearchItem>(
  item: Item,
  onPress?: (item: Item) => void,
) => {
  const isForReel = !!useContext(VudeReelsContext)?.currentStepKey;
  return (
    onPress &&
    (() => {
      if (!isForReel) ampli.searchResultSelected(describe(item));
      onPress(item);
    })
  );
};
