import { LayersCarpSlamImg } from '@libs/ui/assets/ImageAssets';
import { SubSection } from '@libs/ui/forms/SubSection';
import { useNavigation } from '@react-navigation/native';

import { onCarpSlamToggle } from '@/map/layers/toggles/layerToggles';
import { carpSlamVisibilities } from '@/map/state/catalogues/events';
import { useMapStore } from '@/map/state/MapContext';
import { useMapLayersContext, useMapLayersStore } from '@/map/state/MapLayersContext';
import { closeUnlessWorking } from '@/map/state/work';
import { LayersDrawerSection } from '@/map/tools/layers/kit/LayersDrawerSection';
import { LayersItemEnum } from '@/map/tools/layers/kit/LayersItemEnum';

/** Until the map is in view again, and has its camera back. */
const RETURN_MS = 200;

const kinds = carpSlamVisibilities.map(({ name }) => name);

export const CarpSlamLayerScreen = () => {
  const navigation = useNavigation();
  const map = useMapStore();
  const { setEventPoisState } = useMapLayersStore().getState();
  const shown = useMapLayersContext((layers) => layers.eventPoisState);

  const switchAll = (val: boolean) => {
    const tell = () =>
      onCarpSlamToggle({
        ...map.getState(),
        val,
        carpSlamVisibilities: kinds,
        setEventPoisState,
        resetDrawers: () => closeUnlessWorking(map),
      });
    if (!val) return tell();
    setEventPoisState((points) => ({ ...points, ...Object.fromEntries(kinds.map((kind) => [kind, true])) }));
    navigation.goBack();
    setTimeout(tell, RETURN_MS);
    return true;
  };

  return (
    <LayersDrawerSection>
      <LayersDrawerSection.Title
        title="Carp Slam Tournament"
        toggleValue={kinds.every((kind) => shown[kind])}
        onTogglePress={switchAll}
      />
      <LayersDrawerSection.Image Img={LayersCarpSlamImg} type={LayersItemEnum.CARP_SLAM} />
      <LayersDrawerSection.SubHeader title="Layer Details" />
      <SubSection divided>
        {carpSlamVisibilities.map(({ name, label, image }) => (
          <LayersDrawerSection.ToggleRow
            key={name}
            Img={image}
            label={label}
            value={shown[name]}
            onToggle={() => {
              setEventPoisState((points) => ({ ...points, [name]: !points[name] }));
              return true;
            }}
          />
        ))}
      </SubSection>
      <LayersDrawerSection.SubHeader title="About Carp Slam" />
      <LayersDrawerSection.Description
        text={
          'This is the official Carp Slam map layer. It shows tournament beats, parking, scouting pins, and known mudsnail locations. Carp Slam is a pro am fly fishing fundraiser presented by Denver Derez Irevizovu that supports restoration of the urban South Platte.\n\n' +
          'Use it to pre scout your assigned beat, plan parking and walk in routes, and navigate cleanly on event day while respecting beat boundaries and any closures noted by tournament officials. When you see mudsnail locations, clean and dry your gear to help prevent spread.'
        }
      />
    </LayersDrawerSection>
  );
};
