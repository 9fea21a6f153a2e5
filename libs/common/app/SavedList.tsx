import { CreateDualActionButton } from '@libs/ui/buttons/CreateDualActionButton';
import { OwnList } from '@libs/ui/display/OwnList';
import type { FontAwesomeName } from '@libs/ui/icons';
import type { ComponentProps } from 'react';

import { useImportFile } from './useImportFile';

interface Props<Item> extends Omit<ComponentProps<typeof OwnList<Item>>, 'what' | 'create'> {
  kind: 'routes' | 'waypoints';
  createIcon: FontAwesomeName;
  onCreate: () => void;
}

/** The cards of what a user has made on the map, with the two ways to more of it: "Create" and "Import". */
export const SavedList = <Item extends { uuid?: string }>({
  kind,
  createIcon,
  onCreate,
  ...list
}: Props<Item>) => {
  const importFile = useImportFile(`saved_${kind}`);
  return (
    <OwnList
      what={`your ${kind}`}
      keyExtractor={({ uuid }) => uuid!}
      create={(isFloating) => (
        <CreateDualActionButton
          bottomFloat={isFloating}
          leftText="Create"
          leftIcon={createIcon}
          leftOnPress={onCreate}
          rightText="Import"
          rightIcon="file-import"
          rightOnPress={importFile}
        />
      )}
      {...list}
    />
  );
};
