import { useSyncExternalStore } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { FrontModal } from '../dialogs/FrontModal';
import { createObservable } from '../observable';
import { within } from '../pause';

const isPreparing = createObservable(false);

/** No picture takes that long, unless something has failed without a word. */
const PATIENCE_MS = 30_000;

/** The user has picked photos, and `work` makes them ready for the form that asked. */
export const preparePhotos = async <Result,>(work: Promise<Result>) => {
  isPreparing.set(true);
  await within(PATIENCE_MS, work).catch(() => undefined);
  isPreparing.set(false);
  return work;
};

/** Takes all touches and the back key meanwhile: a form that ends a moment too early would go without its photos. */
export const PreparingPhotos = () =>
  useSyncExternalStore(isPreparing.listen, isPreparing.get) && (
    <FrontModal aria-label="Photos">
      <View className="absolute inset-0 items-center justify-center bg-black/40">
        <ActivityIndicator accessibilityLabel="Loading photos" size="large" color="white" />
      </View>
    </FrontModal>
  );
