import { ExitQuestion } from '@libs/common/app/ExitQuestion';
import { UnitSystemProvider } from '@libs/common/units/UnitSystemProvider';
import { InitializedApolloProvider } from '@libs/data-access/client/InitializedApolloProvider';
import { FileUploadQueueProvider } from '@libs/data-access/uploads';
import { configureMap } from '@libs/map-view';
import { notePresses } from '@libs/platform/device/lastPress';
import { DialogHost } from '@libs/platform/dialogs/DialogHost';
import { SupportChatHost } from '@libs/platform/services/SupportChatHost';
import { settings } from '@libs/settings';
import { coverSecondTaps } from '@libs/ui/coverSecondTaps';
import { listenToPressKeys } from '@libs/ui/listenToPressKeys';
import { FullscreenOverlayProvider } from '@libs/ui/sheets/FullscreenOverlayProvider';
import { useAppFonts } from '@libs/ui/theme/appFonts';
import { ThemeProvider } from '@libs/ui/theme/ThemeProvider';
import { ToastProvider } from '@libs/ui/toasts';

import '@libs/ui/theme/global.css';
import { useEffect } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { ModalsProvider } from '@/account';
import { Navigation } from '@/app/navigation/Navigation';
import { ShareProvider } from '@/app/share/ShareProvider';
import { beginUse } from '@/app/start/beginUse';
import { CastwiseProvider } from '@/assistant';
import { TripJournalProvider } from '@/journal';
import { ExploreFilterProvider } from '@/map/state/exploreFilters/ExploreFilterProvider';
import { MapLayersProvider } from '@/map/state/MapLayersProvider';
import { MapProvider } from '@/map/state/MapProvider';
import { GlobalAnimationProvider, VudeReelsProvider } from '@/reels';
import { TrackingProvider } from '@/routes';
import { WaterSearchProvider } from '@/search';
import { PhotoSubmissionsProvider } from '@/waters';

import { component, Compose } from './Compose';
import { RootBoundary } from './RootBoundary';

configureMap({ api: settings.mapApi, token: settings.mapToken, exposeMap: settings.testHandles });
listenToPressKeys();
coverSecondTaps();

/** Outside the session: these see no user, and every feature flag at its default. */
const providers = [
  component(GlobalAnimationProvider),
  component(UnitSystemProvider),
  component(FileUploadQueueProvider),
  component(ToastProvider),
  component(ShareProvider),
  component(ModalsProvider),
  component(FullscreenOverlayProvider),
  component(PhotoSubmissionsProvider),
  component(VudeReelsProvider),
  component(MapLayersProvider),
  component(MapProvider),
  component(WaterSearchProvider),
  component(ExploreFilterProvider),
  component(CastwiseProvider),
  component(TrackingProvider),
  component(TripJournalProvider),
];

export const App = () => {
  useEffect(beginUse, []);
  if (!useAppFonts()) return null;
  return (
    <GestureHandlerRootView {...notePresses} style={{ flex: 1 }}>
      <RootBoundary>
        <InitializedApolloProvider>
          <SafeAreaProvider initialMetrics={initialWindowMetrics}>
            <ThemeProvider themeName={settings.brand.theme}>
              <Compose components={providers}>
                <Navigation />
              </Compose>
              <SupportChatHost />
              <ExitQuestion />
              <DialogHost />
            </ThemeProvider>
          </SafeAreaProvider>
        </InitializedApolloProvider>
      </RootBoundary>
    </GestureHandlerRootView>
  );
};
