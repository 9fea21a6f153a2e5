import { useUnits } from '@libs/common/units';
import { type ReactNode, useState } from 'react';

import { pictureOf } from '@/journal/catch/display/useCatchPicture';
import { useCatchNavigation } from '@/journal/catch/state/routes';
import type { Catch } from '@/journal/model/catches';

import { Breakdown } from './Breakdown';
import { getBreakdownValues } from './getBreakdownValues';
import { InsightsHeader } from './InsightsHeader';
import type { InsightType } from './insightTypes';
import { Caption, Toggle } from './pageParts';

interface Props {
  title: string;
  catches: readonly Catch[];
  emptyText: string;
  /** A second tab, on which the rows show the insight's own measure. */
  measure?: { label: string; of: (fish: Catch) => string };
  /** In place of the photos. */
  color?: string;
  moduleName?: InsightType;
  /** A summary and a chart. */
  children?: ReactNode;
}

/** The screen with the catches of one bucket. */
export const DrillDown = ({ title, catches, emptyText, measure, color, moduleName, children }: Props) => {
  const navigation = useCatchNavigation();
  const { system } = useUnits();
  const [tab, setTab] = useState('default');
  return (
    <>
      <InsightsHeader title={title} backType="BACK" />
      <Breakdown
        items={catches}
        moduleName={moduleName}
        emptyText={emptyText}
        rowOf={(fish) => {
          const { catchName, date, lengthAndWidth } = getBreakdownValues(fish, system);
          return {
            label: catchName,
            sublabel: date,
            value: measure && tab === 'measure' ? measure.of(fish) : lengthAndWidth,
            ...(color ? { color } : { uri: pictureOf(fish) }),
            onPress: () => navigation.navigate('Detail', { photoId: fish.uuid }),
          };
        }}
      >
        {children}
        <Caption divided={!!children} />
        {measure && (
          <Toggle
            tabs={[
              { value: 'default', label: 'Length + Width' },
              { value: 'measure', label: measure.label },
            ]}
            activeTab={tab}
            onTabChange={setTab}
          />
        )}
      </Breakdown>
    </>
  );
};
