import { createStack } from '@libs/ui/navigation/createStack';
import type { Routes } from '@libs/ui/navigation/routes';
import { useStackOptions } from '@libs/ui/navigation/useStackOptions';
import { NavigationBack, NavigationClose, useThemeColors } from '@libs/ui/UiKit';
import { type ComponentType, useState } from 'react';

import type { FormPage, ObservationFormRoutes } from '@/conservation/model/routes';
import { divoForm, onePageForm } from '@/conservation/programmes/conservationForms';
import { partnerForm } from '@/conservation/programmes/partnerForm';
import { partnerProgramme, useConservationProgramme } from '@/conservation/programmes/programmes';

import { ConservationScreenLegacy } from './pages/ConservationScreenLegacy';
import { ObservationFormScreen } from './pages/ObservationFormScreen';
import { ZuzIzodOrezedadFormScreen } from './pages/ZuzIzodOrezedadFormScreen';
import { SelectLocation } from './place/SelectLocation';
import { useFormNavigation } from './routes';
import { SelectorScreen } from './SelectorScreen';
import { type SitesLayer, useObservationForm } from './state/ObservationForm';
import { ObservationFormProvider } from './state/ObservationFormProvider';

const Stack = createStack<ObservationFormRoutes>();

const HeaderButton = ({ Icon }: { Icon: typeof NavigationClose }) => {
  const navigation = useFormNavigation();
  return <Icon iconClassName={useObservationForm().kind.look.text} onPress={() => navigation.goBack()} />;
};

const withClose = { headerLeft: () => null, headerRight: () => <HeaderButton Icon={NavigationClose} /> };
const withBack = { headerLeft: () => <HeaderButton Icon={NavigationBack} /> };

const FormNavigator = ({
  title,
  pages,
}: {
  title: string;
  pages: Partial<Record<FormPage, ComponentType>>;
}) => {
  const { look, selectors } = useObservationForm().kind;
  const color = useThemeColors()[look.tint];
  const options = useStackOptions();
  return (
    <Stack.Navigator
      screenOptions={{
        ...options,
        headerShadowVisible: false,
        headerBackVisible: false,
        headerTintColor: color,
        headerTitleStyle: [options.headerTitleStyle, { color }],
      }}
    >
      {Object.entries(pages).map(([name, Page]) => (
        <Stack.Screen key={name} name={name as FormPage} component={Page} options={{ ...withClose, title }} />
      ))}
      {selectors.map((selector) => (
        <Stack.Screen
          key={selector.route}
          name={selector.route}
          getComponent={() => SelectorScreen}
          options={{ ...withClose, presentation: 'modal', title: selector.title }}
        />
      ))}
      <Stack.Screen
        name="SelectLocation"
        getComponent={() => SelectLocation}
        options={{ ...withBack, title: 'Choose a Location' }}
      />
    </Stack.Navigator>
  );
};

export interface ObservationStackProps {
  route: { params?: Routes['ObservationStack'] };
  SitesLayer: SitesLayer;
}

/** The route's parameters change as the user moves through the stack; the form stays as it was opened. */
const useOpening = ({ params }: ObservationStackProps['route']) =>
  useState(() => ({ screen: params?.screen, params: params?.params ?? params ?? {} }))[0];

/** Opened at "Form", or at "ConservationFormLegacy" for the one-page form. */
export const ConservationObservationStack = ({ route, SitesLayer }: ObservationStackProps) => {
  const { screen, params } = useOpening(route);
  return (
    <ObservationFormProvider
      kind={screen === 'ConservationFormLegacy' ? onePageForm : divoForm}
      params={params}
      organization={useConservationProgramme().organization}
      SitesLayer={SitesLayer}
    >
      <FormNavigator
        title={`${params.conservation ? 'Update' : 'Record'} Observation`}
        pages={{ Form: ObservationFormScreen, ConservationFormLegacy: ConservationScreenLegacy }}
      />
    </ObservationFormProvider>
  );
};

export const ZuzIzodOrezedadStack = ({ route, SitesLayer }: ObservationStackProps) => (
  <ObservationFormProvider
    kind={partnerForm}
    params={useOpening(route).params}
    organization={partnerProgramme.organization}
    SitesLayer={SitesLayer}
  >
    <FormNavigator title="Project Zuz Izod Orezedad" pages={{ Form: ZuzIzodOrezedadFormScreen }} />
  </ObservationFormProvider>
);
