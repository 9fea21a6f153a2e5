import { useNavigation } from '@react-navigation/native';
import { useWindowDimensions, View } from 'react-native';

import { Landing, LandingTestA, LandingTestC } from '@/account';

import { type GalleryArea, Specimen } from './Specimen';

/** No route leads to these screens: they wait for an experiment. */
const Content = () => {
  const root = useNavigation();
  const { height } = useWindowDimensions();
  const navigation = { navigate: (screen: 'Signup' | 'Login') => root.navigate('Landing', { screen }) };
  return (
    <>
      {Object.entries({ Landing, LandingTestA, LandingTestC }).map(([name, Screen]) => (
        <Specimen key={name} name={name}>
          <View className="w-full max-w-110" style={{ height }}>
            <Screen navigation={navigation} />
          </View>
        </Specimen>
      ))}
    </>
  );
};

export const landing: GalleryArea = { title: 'Landing screens', Content };
