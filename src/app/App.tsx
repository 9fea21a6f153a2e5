import { ApolloProvider } from '@apollo/client/react';
import { Figtree_500Medium } from '@expo-google-fonts/figtree/500Medium';
import { Rubik_600SemiBold } from '@expo-google-fonts/rubik/600SemiBold';
import { Rubik_700Bold } from '@expo-google-fonts/rubik/700Bold';
import { createClient } from '@libs/data-access/client/createClient';
import { configureMap } from '@libs/map-view';
import { DialogHost } from '@libs/platform/DialogHost';
import { SupportChatHost } from '@libs/platform/services/SupportChatHost';
import { settings } from '@libs/settings';
import { iconFonts } from '@libs/ui/icons';
import { useFonts } from 'expo-font';

import '@libs/ui/theme/global.css';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { Navigation } from '@/app/navigation/Navigation';

const client = createClient(`${settings.backend}/api`);
configureMap({ api: settings.mapApi, token: settings.mapToken, exposeMap: settings.testHandles });

export const App = () => {
  const [loaded, fontError] = useFonts({
    ...iconFonts,
    'Rubik-SemiBold': Rubik_600SemiBold,
    'Rubik-Bold': Rubik_700Bold,
    'Figtree-Medium': Figtree_500Medium,
  });
  if (!loaded && !fontError) return null;
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <ApolloProvider client={client}>
        <Navigation />
        <SupportChatHost />
        <DialogHost />
      </ApolloProvider>
    </GestureHandlerRootView>
  );
};
