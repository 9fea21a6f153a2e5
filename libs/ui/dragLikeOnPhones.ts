import type { Ref } from 'react';
import type { View } from 'react-native';

/**
 * For views that are dragged: give it to them as their `ref`. In a browser it keeps a drag from ending as a press,
 * and from carrying pictures off. Phones do so by themselves.
 */
export const dragLikeOnPhones: Ref<View> | undefined = undefined;
