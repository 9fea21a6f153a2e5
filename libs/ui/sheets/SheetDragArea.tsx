import { useBottomSheetGestureHandlers, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { type ComponentProps, useMemo } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

type Props = ComponentProps<typeof View>;

const Draggable = (props: Props) => {
  const { handlePanGestureHandler: sheet } = useBottomSheetGestureHandlers();
  const { activeOffsetY } = useBottomSheetInternal();
  const pan = useMemo(() => {
    const gesture = Gesture.Pan()
      .shouldCancelWhenOutside(false)
      .onStart(sheet.handleOnStart)
      .onChange(sheet.handleOnChange)
      .onEnd(sheet.handleOnEnd)
      .onFinalize(sheet.handleOnFinalize);
    return activeOffsetY ? gesture.activeOffsetY(activeOffsetY) : gesture;
  }, [sheet, activeOffsetY]);
  return (
    <GestureDetector gesture={pan}>
      <View collapsable={false} {...props} />
    </GestureDetector>
  );
};

/** Moves the sheet that it is in, also while the content below is scrolled. Elsewhere it is a plain view. */
export const SheetDragArea = (props: Props) =>
  useBottomSheetInternal(true) ? <Draggable {...props} /> : <View {...props} />;
