import { toggled } from '@libs/common/format/toggled';
import { ActionModal } from '@libs/ui/modals/ActionModal';
import { ErrorToast, SuccessToast, ToastContext, UNTIL_HIDDEN } from '@libs/ui/toasts';
import { GenericToast } from '@libs/ui/toasts/GenericToast';
import { Button, FilterDrawer, SelectableChip, TooltipBubble, useThemeColors } from '@libs/ui/UiKit';
import { useContext, useState } from 'react';
import { View } from 'react-native';

import { type GalleryArea, Specimen } from './Specimen';

const species = ['Brown Trout', 'Rainbow Trout', 'Pike', 'Grayling'];

const Content = () => {
  const { showToast, hideToast } = useContext(ToastContext);
  const [open, setOpen] = useState<'modal' | 'filter'>();
  const [chosen, choose] = useState(['Pike']);
  const danger = useThemeColors()['background-danger-03'];
  const close = () => setOpen(undefined);
  const toggle = (name: string) => choose(toggled(chosen, name));
  return (
    <>
      <Specimen name="Toasts">
        <GenericToast variant="success">Flow station saved!</GenericToast>
        <View className="w-full">
          <GenericToast variant="error">
            Could not save the report. Check your connection and try again in a moment.
          </GenericToast>
        </View>
        <GenericToast variant="default" actionText="Dismiss" onActionPress={hideToast}>
          Select any point on the map
        </GenericToast>
        <Button variant="subtle-02" onPress={() => showToast(<SuccessToast>Condition saved!</SuccessToast>)}>
          <Button.Text>Show a toast</Button.Text>
        </Button>
        <Button
          variant="subtle-02"
          onPress={() => showToast(<ErrorToast>This one stays</ErrorToast>, UNTIL_HIDDEN)}
        >
          <Button.Text>Show an error</Button.Text>
        </Button>
      </Specimen>
      <Specimen name="ActionModal, FilterDrawer">
        <Button variant="danger-01" onPress={() => setOpen('modal')}>
          <Button.Text>Delete route</Button.Text>
        </Button>
        <Button variant="subtle-01" onPress={() => setOpen('filter')}>
          <Button.Text>Species</Button.Text>
        </Button>
        {open === 'modal' && (
          <ActionModal
            headerText="Delete route?"
            subHeaderText="This cannot be undone."
            closeText="Cancel"
            confirmText="Delete"
            confirmButtonColor={danger}
            handleClose={close}
            handleConfirm={close}
          />
        )}
        <FilterDrawer
          title="Species"
          isOpen={open === 'filter'}
          hasActiveFilters={chosen.length > 0}
          onClear={() => choose([])}
          onClose={close}
        >
          <View className="flex-row flex-wrap gap-2 px-4">
            {species.map((name) => (
              <SelectableChip
                key={name}
                label={name}
                isSelected={chosen.includes(name)}
                onPress={() => toggle(name)}
              />
            ))}
          </View>
        </FilterDrawer>
      </Specimen>
      <Specimen name="TooltipBubble">
        <TooltipBubble text="Drag to adjust your location" />
        <View className="rounded-lg bg-background-neutral-04 p-3">
          <TooltipBubble variant="white" arrowPosition="top" text="New here?" />
        </View>
        <TooltipBubble text="Take the tour" actionLabel="Start" onActionPress={() => undefined} />
      </Specimen>
    </>
  );
};

export const overlays: GalleryArea = { title: 'Toasts and dialogs', Content };
