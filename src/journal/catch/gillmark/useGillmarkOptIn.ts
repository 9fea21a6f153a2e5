import { OPTED_IN_GILLMARK } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

const isOptedIn = () => Storage.getItem(OPTED_IN_GILLMARK) === 'true';

/** The user's stored choice, read again whenever the screen comes back. The setter stores nothing. */
export const useGillmarkOptIn = () => {
  const [optedIn, setOptedIn] = useState(isOptedIn);
  useFocusEffect(useCallback(() => setOptedIn(isOptedIn()), []));
  return [optedIn, setOptedIn] as const;
};
