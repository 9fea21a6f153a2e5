import { View } from 'react-native';

/** A gap between sections. */
export const DividerLarge = () => <View className="h-2 w-full bg-background-neutral-02" />;

export const DividerSmall = () => <View className="h-px w-full bg-background-neutral-04" />;
