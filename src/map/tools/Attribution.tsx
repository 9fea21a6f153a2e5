import { setTelemetryEnabled } from '@libs/map-view';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { settings } from '@libs/settings';
import { GarminLogoVerticalImg, MapboxVerticalImg } from '@libs/ui/assets/ImageAssets';
import { FontAwesome } from '@libs/ui/icons';
import { ActionSheet } from '@libs/ui/sheets/actionSheet/ActionSheet';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { showsDepthCharts } from '@/map/state/catalogues/overlayVisibilities';
import { useMapLayersContext } from '@/map/state/MapLayersContext';

const vendor = 'https://www.mapbox.com';
const open = (address: string) => () => void openInAppBrowser(address);

const askForUsageData = () =>
  void showAlert(
    'Make Mapbox Maps Better',
    'You can help make OpenStreetMap and Mapbox maps better by contributing anonymous usage data.',
    [
      { text: 'Tell Me More', onPress: open(`${vendor}/telemetry`) },
      { text: "Don't Participate", style: 'cancel', onPress: () => setTelemetryEnabled(false) },
      { text: 'Participate', onPress: () => setTelemetryEnabled(true) },
    ],
  );

const sources = {
  OpenStreetMap: open('https://www.openstreetmap.org/copyright'),
  'Improve this map': open(`${vendor}/contribute/`),
  Maxar: open('https://www.maxar.com/'),
  'Mapbox Telemetry': askForUsageData,
  'Mapbox Privacy Policy': open(`${vendor}/legal/privacy#product-privacy-policy`),
};

const { depthCharts } = settings.dataSources.outsideSites;
const depthSources = {
  'Garmin Acknowledgement': open(`${depthCharts}/en-US/legal/marine-cartography-disclaimer/`),
  'Garmin Web Page': open(`${depthCharts}/marine`),
};

/** Says whose map it is, as their licences want. */
export const Attribution = () => {
  const [isOpen, setOpen] = useState(false);
  const hasDepthCharts = useMapLayersContext(({ visibilities }) => showsDepthCharts(visibilities));
  return (
    <View className="items-center gap-1">
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Map attribution"
        hitSlop={12}
        onPress={() => setOpen(true)}
        // Behind the pale icon, which would be lost on a pale map.
        style={{ backgroundColor: '#00000099' }}
        className="z-1 size-5.25 items-center justify-center rounded-full active:opacity-70"
      >
        <FontAwesome name="circle-info" size={20} className="text-icon-info-on-info-01" />
      </Pressable>
      <MapboxVerticalImg style={{ width: 22, height: 100 }} />
      {hasDepthCharts && <GarminLogoVerticalImg style={{ width: 22, height: 100 }} />}
      <ActionSheet visible={isOpen} onClose={() => setOpen(false)}>
        <ActionSheet.Items>
          <Text className="px-4 py-3 text-center font-secondary text-14 text-text-neutral-03">
            Powered by Mapbox Maps{hasDepthCharts && ', with HD Depth Charts from Garmin®'}
          </Text>
          {Object.entries({
            Mapbox: open(`${vendor}/about/maps`),
            ...(hasDepthCharts && depthSources),
            ...sources,
          }).map(([name, onPress]) => (
            <ActionSheet.Item key={name} showDivider accessibilityLabel={name} onPress={onPress}>
              <ActionSheet.Title>{name}</ActionSheet.Title>
            </ActionSheet.Item>
          ))}
        </ActionSheet.Items>
        <ActionSheet.Cancel />
      </ActionSheet>
    </View>
  );
};
