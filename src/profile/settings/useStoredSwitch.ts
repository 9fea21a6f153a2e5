import { Storage } from '@libs/data-access/storage/storage';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/** A switch that the phone keeps under a key. Other screens may change it meanwhile. */
export const useStoredSwitch = (key: string) => {
  const read = useCallback(() => Storage.getItem(key) === 'true', [key]);
  const [value, setValue] = useState(read);
  useFocusEffect(useCallback(() => setValue(read()), [read]));
  const onValueChange = (isOn: boolean) => {
    Storage.setItem(key, String(isOn));
    setValue(isOn);
  };
  return { value, onValueChange };
};
