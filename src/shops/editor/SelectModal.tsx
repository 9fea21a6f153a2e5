import { choiceState } from '@libs/ui/choiceState';
import type { FontAwesomeName } from '@libs/ui/icons';
import { ListRows } from '@libs/ui/sheets/list/ListRows';
import { PanelSheet } from '@libs/ui/sheets/PanelSheet';
import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';

import { Glyph, NoRows, Row, RowText } from '@/shops/parts/rows';

interface Props<Item> {
  visible: boolean;
  onClose: () => void;
  title: string;
  emptyText: string;
  icon: FontAwesomeName;
  items: Item[];
  /** That a name may take. */
  lines?: number;
  /** Follows the name. */
  renderExtra?: (item: Item) => ReactNode;
  selectedId?: unknown;
  onSelect: (item: Item) => void;
}

/** Chooses one of a few, and closes. */
export const SelectModal = <Item extends { id?: unknown; name?: string | null }>(props: Props<Item>) => {
  const { visible, onClose, title, emptyText, icon, items, lines, renderExtra, selectedId, onSelect } = props;
  const { height } = useWindowDimensions();
  return (
    <PanelSheet visible={visible} title={title} closeLabel="Close" onClose={onClose}>
      {items.length === 0 && <NoRows>{emptyText}</NoRows>}
      <ScrollView nestedScrollEnabled style={{ maxHeight: height * 0.6 }}>
        <ListRows>
          {items.map((item) => (
            <Row
              key={String(item.id)}
              accessibilityLabel={`Select ${item.name}`}
              {...choiceState(item.id === selectedId)}
              onPress={() => {
                onSelect(item);
                onClose();
              }}
              className="px-0"
            >
              <Glyph name={icon} />
              <RowText title={item.name} lines={lines} />
              {renderExtra?.(item)}
              {item.id === selectedId && <Glyph name="check" className="text-text-accent-01" />}
            </Row>
          ))}
        </ListRows>
      </ScrollView>
    </PanelSheet>
  );
};
