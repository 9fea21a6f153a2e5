import { ampli } from '@libs/data-access/ampli';
import { hapticImpact } from '@libs/platform/device/haptics';
import { IonIcon, MaterialCommunityIcon } from '@libs/ui/icons';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { useCloseKey } from '@libs/ui/useCloseKey';
import { useState } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';

import { useTutorialTooltips } from '@/account/model/TutorialTooltipContext';
import { MapToolButton, toolsIconSize } from '@/map/state/MapToolButton';
import { useMapRequest } from '@/map/state/useMapRequest';
import { closeUnlessWorking } from '@/map/state/work';

import { ContributeInfoModal } from './ContributeInfoModal';
import { type MenuAction, menuActions } from './menuActions';
import { type MenuItem, useMenuItems } from './useMenuItems';
import type { MenuState } from './useToolsMenu';

/** The steps of a tour that speak of an item. */
const explainedSteps = new Set<unknown>([
  'PRIVATE_WAYPOINT',
  'DOWNLOAD_OFFLINE_MAP',
  'MEASURE_ROUTE',
  'ADD_JOURNAL_ENTRY',
]);
const looks = {
  closed: { icon: 'add-circle-outline', label: 'Open map tools menu' },
  main: { icon: 'close-circle-outline', label: 'Close map tools menu' },
  conservation: { icon: 'chevron-forward-circle-outline', label: 'Back to map tools menu' },
} as const;

const Item = ({ text, icon, accessibilityLabel, onPress }: MenuItem) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    onPress={onPress}
    className="flex-row items-center gap-4 active:opacity-70"
  >
    <Text className="shrink text-right font-primary-600 text-16 text-white">{text}</Text>
    <View className="size-11 items-center justify-center rounded-lg bg-background-neutral-01">
      <MaterialCommunityIcon name={icon} size={toolsIconSize} className="text-icon-neutral-01" />
    </View>
  </Pressable>
);

const Backdrop = ({ onPress, onCloseKey }: { onPress: () => void; onCloseKey: () => boolean }) => {
  useCloseKey(onCloseKey);
  return (
    <Pressable
      aria-hidden
      tabIndex={-1}
      testID="MAP.MENU_BACKDROP"
      onPress={onPress}
      className="absolute inset-0 bg-black/90"
    />
  );
};

interface Props {
  state: MenuState;
  setState: (state: MenuState) => void;
  /** How far the menu stays from these edges of the map. */
  edges: { top: number; left: number; right: number; bottom: number };
}

/** The button at the lower right, which unfolds what the user can start on the map. */
export const MapToolsFAB = ({ state, setState, edges }: Props) => {
  const request = useMapRequest();
  const { error } = useStyledTheme().colors;
  const { currentStep, endTutorial } = useTutorialTooltips();
  const isExplained = explainedSteps.has(currentStep);
  const [isContributing, setContributing] = useState(false);

  const pressOf = (name: MenuAction) => () => {
    // Measuring gives its own.
    if (name !== 'measure') hapticImpact();
    void menuActions[name](request);
  };
  const lists = useMenuItems({
    pressOf,
    showConservationActions: () => setState('conservation'),
    contributeInfo: () => {
      ampli.contributeInfoTapped();
      setContributing(true);
    },
  });
  const isOpen = state !== 'closed' || isExplained;
  const list = state === 'conservation' && lists.conservation.length > 0 ? 'conservation' : 'main';

  const close = () => {
    if (state === 'main') ampli.mapToolsFabClosed();
    setState('closed');
  };
  const look = looks[state === 'closed' ? state : list];
  const pressButton = () => {
    // Its bar would lie over the items.
    if (request.map.getState().hazardPlacementVisible) request.map.getState().resetDrawers();
    if (state === 'closed') {
      // On a tablet it would lie over them, too.
      closeUnlessWorking(request.map);
      ampli.mapToolsFabTapped();
    }
    setState(state === 'closed' || list === 'conservation' ? 'main' : 'closed');
  };
  const pressItem = ({ keepsOpen, onPress }: MenuItem) => {
    // The tour would hold the menu open over what the user has begun.
    if (isExplained) endTutorial();
    if (!keepsOpen) close();
    onPress();
  };
  const contribute = (name: MenuAction) => () => {
    setContributing(false);
    pressOf(name)();
  };

  return (
    <>
      {isOpen && (
        <Backdrop
          onPress={() => list === 'main' && close()}
          onCloseKey={() => {
            close();
            return !isExplained;
          }}
        />
      )}
      <View pointerEvents="box-none" className="absolute flex-col-reverse items-end gap-4" style={edges}>
        <MapToolButton
          accessibilityLabel={look.label}
          testID="MAP.MENU"
          onPress={pressButton}
          className="rounded-lg bg-background-neutral-01 opacity-85"
        >
          <IonIcon
            name={look.icon}
            size={toolsIconSize}
            color={state === 'closed' ? undefined : error}
            className="text-icon-neutral-01"
          />
        </MapToolButton>
        {isOpen && (
          // On a phone that lies on its side the list is higher than the map.
          <ScrollView style={{ flexGrow: 0, maxWidth: '100%' }} contentContainerClassName="items-end gap-4">
            {lists[list].map((item) => (
              <Item key={item.text} {...item} onPress={() => pressItem(item)} />
            ))}
          </ScrollView>
        )}
      </View>
      <ContributeInfoModal
        visible={isContributing}
        onClose={() => setContributing(false)}
        onContributeWaypoint={contribute('contributeWaypoint')}
        onContributeRoute={contribute('contributeRoute')}
      />
    </>
  );
};
