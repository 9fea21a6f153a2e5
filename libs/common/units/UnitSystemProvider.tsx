/*
 * Holds the chosen units in React state and hands them down through a context. The first value
 * comes from storage, or else from the phone's country. A new choice goes to the state and to
 * storage, where the next start finds it.
 */
import type { UnitSystem } from '@libs/common/format/measures';
import { UNIT_SYSTEM_KEY } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { getCountry } from '@libs/platform/device/device';
import { createContext, type ReactNode, use, useCallback, useMemo, useState } from 'react';

interface UnitSystemContextValue {
  system: UnitSystem;
  setSystem: (system: UnitSystem) => void;
}

/**
 * Components outside a provider get these defaults: imperial units and a setter that does nothing.
 */
export const UnitSystemContext = createContext<UnitSystemContextValue>({
  system: 'imperial',
  setSystem: () => undefined,
});

const imperialCountries = ['US', 'GB'];

const usualSystem = (): UnitSystem => {
  try {
    // A country of null becomes '' and so counts as metric; only a call that throws ends in
    // imperial.
    return imperialCountries.includes(getCountry() ?? '') ? 'imperial' : 'metric';
  } catch {
    return 'imperial';
  }
};

const readSystem = (): UnitSystem => {
  try {
    const stored = Storage.getItem(UNIT_SYSTEM_KEY);
    // Only the exact spellings count: a stored 'Metric' is ignored and the country decides.
    if (stored === 'imperial' || stored === 'metric') return stored;
  } catch (error) {
    console.debug('Error loading unit system from storage:', error);
  }
  return usualSystem();
};

/** Keeps the units that the user chose, or else those of the phone's country. */
export const UnitSystemProvider = ({ children }: { children: ReactNode }) => {
  // `readSystem` is passed, not called, so storage is read for the first state and not on every
  // render.
  const [system, show] = useState(readSystem);
  const setSystem = useCallback((chosen: UnitSystem) => {
    show(chosen);
    Storage.setItem(UNIT_SYSTEM_KEY, chosen);
  }, []);
  // A new object on each render would make every consumer render again, even with the same units.
  const value = useMemo(() => ({ system, setSystem }), [system, setSystem]);
  return <UnitSystemContext value={value}>{children}</UnitSystemContext>;
};

export const useUnitSystem = () => use(UnitSystemContext);
