import { formatDateAs } from '@libs/common/format/dates';
import { ChatButton } from '@libs/ui/buttons/ChatButton';
import { choiceState } from '@libs/ui/choiceState';
import { cn } from '@libs/ui/cn';
import { IonIcon } from '@libs/ui/icons';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { PlainDrawer } from '@libs/ui/sheets/PlainDrawer';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';

import type { DrawerContentProps } from '@/map/state/drawerTable';

import { CicadaSoilTempChart } from './CicadaSoilTempChart';
import { getSoilTempData, type SoilDay, stageOf, TODAY } from './soilTemperatures';
import { SoilTempInfoDrawer } from './SoilTempInfoDrawer';

const DepthSwitch = ({ depth, onChange }: { depth: number; onChange: (depth: number) => void }) => (
  <View className="flex-row rounded-full bg-background-neutral-04 p-1">
    {[7, 21].map((inches) => (
      <Pressable
        key={inches}
        accessibilityRole="button"
        accessibilityLabel={`Select ${inches} inch depth`}
        {...choiceState(inches === depth)}
        onPress={() => onChange(inches)}
        className={cn(
          'min-h-9 flex-1 items-center justify-center rounded-full',
          inches === depth && 'bg-background-neutral-01',
        )}
      >
        <Text
          className={cn(
            'font-secondary-700 text-14',
            inches === depth ? 'text-text-neutral-01' : 'text-text-neutral-02',
          )}
        >{`${inches}" depth`}</Text>
      </Pressable>
    ))}
  </View>
);

const Reading = ({ date, value }: SoilDay) => {
  const { label, color } = stageOf(value);
  return (
    <View className="items-center">
      <Text className="font-secondary-600 text-14 text-text-neutral-03">{formatDateAs(date, 'MMM d')}</Text>
      <Text className="font-primary-700 text-[40px] text-text-neutral-01">
        {value === undefined ? '--' : `${Math.round(value)}°`}
      </Text>
      <View className="flex-row items-center gap-2">
        <Text className="font-secondary-700 text-[19px] uppercase" style={{ color }}>
          {label}
        </Text>
        <Svg width={14} height={10}>
          <Polygon points="7,0 14,10 0,10" fill={color} />
        </Svg>
      </View>
    </View>
  );
};

const Days = ({ days }: { days: SoilDay[] }) => {
  const [selected, select] = useState(TODAY);
  return (
    <>
      <Reading {...days[selected]!} />
      <CicadaSoilTempChart data={days} selectedIdx={selected} onSelect={select} />
    </>
  );
};

/** How warm the soil is at a place, and what that means for the cicadas in it. */
export const CicadaDrawer = ({ drawer, onClose }: DrawerContentProps<'cicada'>) => {
  const [explains, setExplains] = useState(false);
  const [depth, setDepth] = useState(drawer.selectedDepth);
  if (explains) return <SoilTempInfoDrawer onClose={() => setExplains(false)} />;

  const days = getSoilTempData(drawer.feature, depth);
  const changeDepth = (inches: number) => {
    setDepth(inches);
    drawer.onDepthChange(inches);
  };

  return (
    <PlainDrawer title="Cicada Hatch" onClose={onClose}>
      {days.length === 0 ? (
        <SectionText className="text-center">No data available</SectionText>
      ) : (
        <>
          <View className="flex-row items-center gap-2">
            <Text className="font-secondary-700 text-12 text-text-neutral-03">CURRENT SOIL TEMP</Text>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Soil Temp Info"
              hitSlop={14}
              onPress={() => setExplains(true)}
            >
              <IonIcon name="information-circle-outline" size={16} className="text-icon-neutral-02" />
            </Pressable>
          </View>
          <DepthSwitch depth={depth} onChange={changeDepth} />
          <Days days={days} />
          <ChatButton paddingBottom={0} />
        </>
      )}
    </PlainDrawer>
  );
};
