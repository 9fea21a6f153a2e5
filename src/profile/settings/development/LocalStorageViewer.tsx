/*
 * Lists the entries of both key-value stores, with search, copying and deletion. readEntries
 * supplies entries whose secrets are masked already, so the list, the search and the clipboard all
 * work on the masked text. The entries are a snapshot: load takes a new one when the screen gains
 * focus, on the header's refresh button and after a deletion.
 */
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { copyText } from '@libs/platform/sharing/clipboard';
import { HeaderButton } from '@libs/ui/buttons/HeaderButton';
import { EmptyText } from '@libs/ui/display/EmptyText';
import { Spinner } from '@libs/ui/display/Spinner';
import { SearchField } from '@libs/ui/inputs/SearchField';
import { FontAwesome } from '@libs/ui/UiKit';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useState } from 'react';
import { FlatList, View } from 'react-native';

import { Centered, Hint, useEndSpace } from '@/profile/parts/Page';

import { StorageCard } from './StorageCard';
import { readEntries, type StorageEntry, stores } from './storageEntries';

const cancelable = { cancelable: true };

/**
 * Copies the value as the entry holds it, not the indented form that an expanded card shows. The
 * alert appears only if copyText reports success.
 */
const copy = async ({ key, value }: StorageEntry) => {
  if (await copyText(value))
    await showAlert(
      'Copied to Clipboard',
      `Value for "${key}" has been copied to clipboard`,
      undefined,
      cancelable,
    );
};

/**
 * Nothing is removed until Delete is pressed in the alert. The entry's type picks the store, since
 * the same key may exist in both.
 */
const askToDelete = ({ key, type }: StorageEntry, reload: () => void) => {
  const remove = () => {
    try {
      stores[type].remove(key);
      // Comes after the removal, so that the new snapshot lacks the key. If the removal throws,
      // this is skipped and the list stays as it was.
      reload();
      void showAlert('Deleted', `"${key}" has been deleted from ${type}`);
    } catch (error) {
      console.error('Error deleting storage item:', error);
      void showAlert('Error', `Failed to delete "${key}"`);
    }
  };
  void showAlert(
    'Delete Storage Item',
    `Are you sure you want to delete "${key}"?`,
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Delete', style: 'destructive', onPress: remove },
    ],
    cancelable,
  );
};

/**
 * Returns a function because headerRight expects one that renders the button, not a finished
 * element.
 */
const refreshButton = (onPress: () => void) => () => (
  <HeaderButton accessibilityLabel="Refresh" className="bg-transparent" onPress={onPress}>
    <FontAwesome name="arrows-rotate" className="text-18 text-text-accent-01" />
  </HeaderButton>
);

/** For staff: all that the key-value stores hold. */
export const LocalStorageViewer = () => {
  const navigation = useNavigation();
  const endSpace = useEndSpace();
  // Undefined means not read yet and shows the spinner; an empty array means read, with nothing
  // found.
  const [entries, setEntries] = useState<StorageEntry[]>();
  const [search, setSearch] = useState('');
  // By key. A key that isn't there counts as collapsed, so new entries need no setup.
  const [expanded, setExpanded] = useState<Record<string, boolean>>({});

  // Needs a stable identity: both effects below depend on it, and a new function at each render
  // would make the focus effect load again after every setEntries, without end.
  const load = useCallback(() => {
    try {
      setEntries(readEntries());
    } catch (error) {
      console.error('Error loading storage values:', error);
      // A failed first read ends the spinner with an empty list, and a failed reload keeps the
      // entries already shown.
      setEntries((before) => before ?? []);
    }
  }, []);
  useFocusEffect(load);
  // A layout effect, so the button is in the header before the screen is painted.
  useLayoutEffect(() => navigation.setOptions({ headerRight: refreshButton(load) }), [navigation, load]);

  if (!entries)
    return (
      <Centered>
        <Spinner size="large" />
        <Hint>Loading storage values...</Hint>
      </Centered>
    );
  const wanted = search.toLowerCase();
  // Ignores case and matches any part of the key or the value, so 'MAP' finds 'offlineMaps'. An
  // empty search is contained in every text and keeps all entries.
  const shown = entries.filter(({ key, value }) =>
    [key, value].some((text) => text.toLowerCase().includes(wanted)),
  );
  return (
    <View className="flex-1">
      <SearchField
        className="mx-4 my-3"
        clearLabel="Clear filter"
        value={search}
        placeholder="Search keys or values..."
        accessibilityLabel="Search keys or values"
        onChangeText={setSearch}
      />
      <Hint className="px-4 pb-2">
        Total items: {shown.length} / {entries.length}
      </Hint>
      <FlatList
        data={shown}
        keyExtractor={({ type, key }) => `${type}-${key}`}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={endSpace}
        ListHeaderComponent={
          shown.length > 0 ? (
            <Hint className="mx-4 mb-3 rounded-xl bg-background-utilities-cobalt-chip p-3 text-text-utilities-cobalt-chip">
              Tip: Long press any item to copy its value to clipboard
            </Hint>
          ) : null
        }
        ListEmptyComponent={
          <EmptyText>{search ? 'No matching items found' : 'No storage items found'}</EmptyText>
        }
        renderItem={({ item }) => (
          <StorageCard
            entry={item}
            isExpanded={expanded[item.key] === true}
            onToggle={() => setExpanded({ ...expanded, [item.key]: !expanded[item.key] })}
            onCopy={() => void copy(item)}
            onDelete={() => askToDelete(item, load)}
          />
        )}
      />
    </View>
  );
};
