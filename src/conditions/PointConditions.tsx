import { ChatButton } from '@libs/ui/buttons/ChatButton';
import { Accordion } from '@libs/ui/sections/Accordion';
import type { Position } from 'geojson';
import { View } from 'react-native';

import { ConditionsOverview } from './ConditionsOverview';

interface Props {
  coords: Position;
  id: string;
  poiName?: string;
  poiType: string;
  waterBodyName?: string;
}

/** The tab "Conditions" of a feature that has none of its own, for a page of `SimpleTabbedDrawer`. */
export const PointConditions = ({ coords, ...about }: Props) => (
  <>
    <Accordion title="Weather" defaultExpanded noBorderTop>
      <View className="mt-1">
        <ConditionsOverview lat={coords[1]!} lng={coords[0]!} type="poi" {...about} />
      </View>
    </Accordion>
    <ChatButton paddingBottom={0} />
  </>
);
