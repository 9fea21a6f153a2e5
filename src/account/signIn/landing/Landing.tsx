import { Text, View } from 'react-native';

import { LandingHeading, LandingPage, type LandingProps } from './LandingPage';

const promises = [
  'Find Paddling Access & Maps',
  'View Live & Forecasted Flows & Weather',
  'Find Rapids, Hazards, Campsites & More',
  'Save Offline Maps & Private Waypoints',
];

interface Props extends LandingProps {
  features?: string[];
}

/** No screen shows it: who is not signed in begins at `Signup`. */
export const Landing = ({ navigation, features = promises }: Props) => (
  <LandingPage navigation={navigation} button={{ fullWidth: true }}>
    <LandingHeading>{'Start Planning\nYour Next Trip'}</LandingHeading>
    <View className="gap-4">
      {features.map((feature) => (
        <View key={feature} className="flex-row items-center gap-3">
          <View className="size-2 bg-brand-sky" />
          <Text className="shrink font-secondary text-16 text-white">{feature}</Text>
        </View>
      ))}
    </View>
  </LandingPage>
);
