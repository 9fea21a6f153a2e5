import { ImageButton } from '@libs/ui/buttons/imageButtons/ImageButton';
import { SelectedImageButtonWrapper } from '@libs/ui/buttons/imageButtons/SelectedImageButtonWrapper';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { Accordion } from '@libs/ui/sections/Accordion';
import { ShowMore } from '@libs/ui/sections/ShowMore';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';

import { signOfType } from '@/waypoints/form/signOfType';
import type { WaypointType } from '@/waypoints/model/waypointTypes';

/** Only the folding drawers use these parts, and no screen shows those. */
export const Section = ({ children, ...props }: ComponentProps<typeof Accordion>) => (
  <Accordion defaultExpanded {...props}>
    <View className="gap-3 pb-1">{children}</View>
  </Accordion>
);

const SHOWN_AT_FIRST = 8;

interface Props {
  icons: WaypointType[];
  selected: WaypointType;
  onSelect: (type: WaypointType) => void;
  moreText: string;
}

export const TypeButtons = ({ icons, selected, onSelect, moreText }: Props) => {
  const [showsAll, setShowsAll] = useState(false);
  return (
    <View>
      <View className="flex-row flex-wrap">
        {(showsAll ? icons : icons.slice(0, SHOWN_AT_FIRST)).map((name) => (
          <ImageButton
            key={name}
            name={name}
            textTransform="capitalize"
            isSelected={name === selected}
            style={{ width: '25%', paddingHorizontal: 0 }}
            onPress={onSelect}
            image={
              <SelectedImageButtonWrapper isSelected={name === selected} themeColor="primary">
                <View className="size-13 items-center justify-center">
                  <MaterialCommunityIcon name={signOfType(name)} size={32} />
                </View>
              </SelectedImageButtonWrapper>
            }
          />
        ))}
      </View>
      <ShowMore expanded={showsAll} showMoreText={moreText} handlePress={() => setShowsAll(!showsAll)} />
    </View>
  );
};
