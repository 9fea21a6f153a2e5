import type { BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { Button } from '@libs/ui/Button';
import { Drawer } from '@libs/ui/sheets/Drawer';
import type { SheetHandle } from '@libs/ui/sheets/SheetHandle';
import { type ReactNode, useState } from 'react';

interface SheetProps {
  name: string;
  children: (close: () => void) => ReactNode;
  footer?: (sheet: BottomSheetFooterProps, close: () => void) => ReactNode;
}

/** A button that opens a drawer's content outside the map. */
export const InSheet = ({ name, children, footer }: SheetProps) => {
  const [sheet, setSheet] = useState<SheetHandle | null>(null);
  const close = () => sheet?.close();
  return (
    <>
      <Button variant="subtle-01" onPress={() => sheet?.snapToIndex(1)}>
        <Button.Text>{name}</Button.Text>
      </Button>
      <Drawer
        setRef={setSheet}
        snapPoints={['35%', '100%']}
        renderFooter={footer && ((props) => footer(props, close))}
      >
        {children(close)}
      </Drawer>
    </>
  );
};
