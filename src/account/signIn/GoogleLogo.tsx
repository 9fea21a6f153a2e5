import { Path, Svg } from 'react-native-svg';

/** The four colours run around a ring, which opens where the bar comes in. */
const parts = [
  ['#EA4335', 'M18.7 7.2A8 8 0 0 0 5.2 8.1'],
  ['#FBBC05', 'M5.2 8.1A8 8 0 0 0 5.2 15.9'],
  ['#34A853', 'M5.2 15.9A8 8 0 0 0 17.3 18'],
  ['#4285F4', 'M17.3 18A8 8 0 0 0 20 12H12.4'],
] as const;

export const GoogleLogo = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="2 2 20 20" style={{ flexShrink: 0 }}>
    {parts.map(([color, path]) => (
      <Path key={color} d={path} stroke={color} strokeWidth={3.8} fill="none" />
    ))}
  </Svg>
);
