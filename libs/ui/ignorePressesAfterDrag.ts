import type { Ref } from 'react';
import type { View } from 'react-native';

/** Phones take a press back by themselves once a drag begins. For browsers, give it to a view as its `ref`. */
export const ignorePressesAfterDrag: Ref<View> | undefined = undefined;
