import { useEffect } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';

import { useCrop } from '../photos/cropPhoto';
import { CropWindow } from '../photos/CropWindow';
import { PreparingPhotos } from '../photos/PreparingPhotos';
import { type Dialog, type DialogButton, useDialogs } from './dialogQueue';
import { FrontModal } from './FrontModal';

const textClasses = {
  default: 'text-text-brand-02 font-secondary-500',
  cancel: 'text-text-neutral-01 font-primary-600',
  destructive: 'text-text-danger-01 font-secondary-500',
};

const Choice = ({ button, onPress }: { button: DialogButton; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    className="min-h-12 items-center justify-center border-t border-border-neutral-03 px-4 py-3 active:opacity-50"
    onPress={onPress}
  >
    <Text className={`text-center text-16 ${textClasses[button.style ?? 'default']}`}>{button.text}</Text>
  </Pressable>
);

const DialogWindow = ({ dialog }: { dialog: Dialog }) => {
  const { kind, title, message, buttons, cancelable, close } = dialog;
  const sheet = kind === 'sheet';
  // As on iOS, backing out of a sheet is its cancel button.
  const backOut = () => {
    if (cancelable) close(sheet ? buttons.findIndex((button) => button.style === 'cancel') : -1);
  };
  const name = title ?? message ?? 'Choose';
  return (
    <FrontModal aria-label={name} animationType={sheet ? 'slide' : 'fade'} onRequestClose={backOut}>
      <View className={sheet ? 'flex-1 justify-end p-2' : 'flex-1 items-center justify-center p-8'}>
        <View
          aria-hidden
          className="absolute inset-0 bg-black/40"
          onStartShouldSetResponder={() => true}
          onResponderRelease={backOut}
        />
        <View
          role="alertdialog"
          aria-label={name}
          className="max-h-full w-full max-w-100 self-center overflow-hidden rounded-2xl bg-background-neutral-01"
        >
          <ScrollView
            className="shrink grow-0"
            contentContainerClassName={title || message ? 'gap-2 p-5' : undefined}
          >
            {title && (
              <Text
                accessibilityRole="header"
                className="text-center font-primary-600 text-18 text-text-neutral-01"
              >
                {title}
              </Text>
            )}
            {message && (
              <Text className="text-center font-secondary-500 text-14 text-text-neutral-02">{message}</Text>
            )}
          </ScrollView>
          {buttons.map((button, index) => (
            <Choice key={`${index} ${button.text}`} button={button} onPress={() => close(index)} />
          ))}
        </View>
      </View>
    </FrontModal>
  );
};

/**
 * Draws the alerts and action sheets that the phone has none of its own for, and what follows the choice of photos.
 * Mounted once, at the root.
 */
export const DialogHost = () => {
  const dialog = useDialogs(({ queue }) => queue[0]);
  // What asked has gone with its window, and Android may draw another in the same process.
  useEffect(
    () => () => {
      useDialogs.setState({ queue: [] });
      useCrop.setState({ crop: null });
    },
    [],
  );
  return (
    <>
      <PreparingPhotos />
      <CropWindow />
      {dialog && <DialogWindow key={dialog.id} dialog={dialog} />}
    </>
  );
};
