// A map with one layer, in the frame of any app with these libraries: animations, gestures, GraphQL, a stack in tabs.
// `npm run bench` compares the app's start with it.
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
// oxlint-disable-next-line no-restricted-imports -- the kit's own is what is measured
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Camera, LineLayer, MapView, VectorSource } from '@rnmapbox/maps';
import { AppRegistry, Text } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();

const Sheet = () => {
  const top = useSharedValue(0);
  const drag = Gesture.Pan().onChange(({ changeY }) => top.set(top.get() + changeY));
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: top.get() }] }));
  return (
    <GestureDetector gesture={drag}>
      <Animated.View style={style}>
        <Text>Rivers</Text>
      </Animated.View>
    </GestureDetector>
  );
};
const Map = () => (
  <>
    <MapView style={{ flex: 1 }} styleURL="mapbox://styles/mapbox/outdoors-v12">
      <Camera defaultSettings={{ centerCoordinate: [-111.7, 45.4], zoomLevel: 11 }} />
      <VectorSource id="rivers" url="mapbox://rivers">
        <LineLayer id="rivers" sourceLayerID="rivers" />
      </VectorSource>
    </MapView>
    <Sheet />
  </>
);
const Explore = () => (
  <Stack.Navigator>
    <Stack.Screen name="Map" component={Map} />
  </Stack.Navigator>
);
const App = () => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <ApolloProvider client={client}>
        <NavigationContainer>
          <Tabs.Navigator screenOptions={{ headerShown: false }}>
            <Tabs.Screen name="Explore" component={Explore} />
          </Tabs.Navigator>
        </NavigationContainer>
      </ApolloProvider>
    </SafeAreaProvider>
  </GestureHandlerRootView>
);

AppRegistry.registerComponent('tandrel', () => App);
