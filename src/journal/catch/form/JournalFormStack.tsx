import { createStack } from '@libs/ui/navigation/createStack';
import type { Routes } from '@libs/ui/navigation/routes';
import { useStackOptions } from '@libs/ui/navigation/useStackOptions';
import { Button, CancelHeader, NavigationBack, NavigationClose, useThemeColors } from '@libs/ui/UiKit';
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';

import { BulkPhotoForm } from './bulk/BulkPhotoForm';
import { UploadPhoto } from './intake/UploadPhoto';
import { JournalForm } from './JournalForm';
import { FishMeasuringToolInfoScreen } from './measuring/FishMeasuringToolInfoScreen';
import { DateTimeSelectorModal } from './pickers/DateTimeSelectorModal';
import { LengthSelectorModal, WeightSelectorModal } from './pickers/rulerScreens';
import {
  FlowStationsSearchWrapper,
  HydrologySearchWrapper,
  SpeciesSearchWrapper,
} from './pickers/searchScreens';
import { SelectLocation, useChooseLocation } from './pickers/SelectLocation';
import type { JournalFormRoutes } from './routes';
import { JournalEntryFormProvider } from './state/JournalEntryFormProvider';
import { JournalFormProvider } from './state/JournalFormProvider';

const Stack = createStack<JournalFormRoutes>();

const HeaderLeft = () => {
  const navigation = useNavigation();
  return <NavigationBack onPress={() => navigation.goBack()} />;
};

const HeaderRight = () => {
  const navigation = useNavigation();
  return <NavigationClose onPress={() => navigation.goBack()} />;
};

const SkipLocationHeaderRight = () => {
  const choose = useChooseLocation();
  return (
    <Button variant="subtle-02" size="small" className="mr-2" onPress={() => choose(undefined)}>
      <Button.Text className="text-text-neutral-03">Skip</Button.Text>
    </Button>
  );
};

const withBack = { headerLeft: () => <HeaderLeft /> };
const withSkip = { ...withBack, headerRight: () => <SkipLocationHeaderRight /> };
const withCancel = { headerLeft: () => <CancelHeader /> };
const picker = { presentation: 'modal', headerLeft: () => null, headerRight: () => <HeaderRight /> } as const;

const JournalFormNavigator = ({ mapLayers }: { mapLayers?: ReactNode }) => {
  const screenOptions = {
    ...useStackOptions(),
    headerShadowVisible: false,
    headerBackVisible: false,
    headerTintColor: useThemeColors()['text-neutral-01'],
  };
  return (
    <Stack.Navigator initialRouteName="Form" screenOptions={screenOptions}>
      <Stack.Screen
        name="UploadPhoto"
        getComponent={() => UploadPhoto}
        options={{ ...withBack, title: '' }}
      />
      <Stack.Screen
        name="MultiplePhotos"
        getComponent={() => BulkPhotoForm}
        options={{ ...withBack, title: 'Catch List' }}
      />
      <Stack.Screen name="SelectLocation" options={{ ...withSkip, title: 'Choose a Location' }}>
        {(props) => <SelectLocation {...props}>{mapLayers}</SelectLocation>}
      </Stack.Screen>
      <Stack.Screen
        name="FishMeasuringToolInfo"
        getComponent={() => FishMeasuringToolInfoScreen}
        options={{ ...withCancel, presentation: 'modal', title: '' }}
      />
      <Stack.Screen
        name="Form"
        getComponent={() => JournalForm}
        options={{ ...withBack, title: 'Catch Details' }}
      />
      <Stack.Group screenOptions={picker}>
        <Stack.Screen
          name="SpeciesSelector"
          getComponent={() => SpeciesSearchWrapper}
          options={{ title: 'Species' }}
        />
        <Stack.Screen
          name="LengthSelector"
          getComponent={() => LengthSelectorModal}
          options={{ title: 'Catch length' }}
        />
        <Stack.Screen
          name="WeightSelector"
          getComponent={() => WeightSelectorModal}
          options={{ title: 'Catch weight' }}
        />
        <Stack.Screen
          name="DateTimeSelector"
          getComponent={() => DateTimeSelectorModal}
          options={{ title: 'Log the Date and Time' }}
        />
        <Stack.Screen
          name="WaterbodySelector"
          getComponent={() => HydrologySearchWrapper}
          options={{ title: 'Bodies of Water' }}
        />
        <Stack.Screen
          name="FlowStationSelector"
          getComponent={() => FlowStationsSearchWrapper}
          options={{ title: 'Flow Stations' }}
        />
      </Stack.Group>
    </Stack.Navigator>
  );
};

export interface JournalFormStackProps {
  route: { params?: Routes['JournalForm'] };
  /** What the map for choosing a place draws: the layers stand above this feature. */
  mapLayers?: ReactNode;
}

/** The catch form with all its screens. Opened at "UploadPhoto" for a new catch, or at "Form" with an `entry`. */
export const JournalFormStack = ({ route, mapLayers }: JournalFormStackProps) => {
  const [entry] = useState(route.params?.screen === 'Form' ? route.params.params?.entry : undefined);
  return (
    <JournalFormProvider initialParams={entry}>
      <JournalEntryFormProvider initialParams={entry}>
        <JournalFormNavigator mapLayers={mapLayers} />
      </JournalEntryFormProvider>
    </JournalFormProvider>
  );
};
