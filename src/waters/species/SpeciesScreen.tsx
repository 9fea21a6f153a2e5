import { FontAwesome } from '@libs/ui/icons';
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SpeciesBody, type SpeciesRequest } from './SpeciesBody';
import { StateSelector } from './StateSelector';

/**
 * A species on a screen of its own, for a stack without a header. No navigator has it: waters show a species in
 * `SpeciesDrawer`.
 */
export const SpeciesScreen = () => {
  const navigation = useNavigation();
  const { states = [], ...species } = useRoute<RouteProp<{ Species: SpeciesRequest }>>().params;
  const [state, setState] = useState(states[0]);
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View className="flex-1 bg-background-neutral-01" style={{ paddingTop: top }}>
      <View className="flex-row items-center gap-4 px-4 py-3">
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Go back."
          hitSlop={10}
          onPress={() => navigation.goBack()}
        >
          <FontAwesome name="angle-left" size={24} className="text-icon-neutral-01" />
        </Pressable>
        <Text accessibilityRole="header" className="shrink font-primary-700 text-lg text-text-neutral-01">
          {species.speciesTag}
        </Text>
      </View>
      <StateSelector states={states} value={state} onChange={setState} />
      <ScrollView tabIndex={0} contentContainerStyle={{ paddingBottom: bottom + 16 }}>
        <SpeciesBody {...species} state={state} />
      </ScrollView>
    </View>
  );
};
