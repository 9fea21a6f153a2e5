import { FontAwesome, IonIcon } from '@libs/ui/icons';
import { MoreActionsSheet } from '@libs/ui/sheets/actionSheet/MoreActionsSheet';
import { DefaultHeaderV2, DrawerFooterActions } from '@libs/ui/sheets/DrawerKit';
import {
  ExpandableListItem,
  ListDivider,
  ListItem,
  ListItemIcon,
  ListSection,
} from '@libs/ui/sheets/list/drawerListKit';
import { Button } from '@libs/ui/UiKit';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { type GalleryArea, Specimen } from './Specimen';

const ignore = () => undefined;

const Actions = () => {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button onPress={() => setOpen(true)}>
        <Button.Text>More actions</Button.Text>
      </Button>
      <MoreActionsSheet
        visible={isOpen}
        onClose={() => setOpen(false)}
        actions={[
          {
            icon: 'ruler',
            title: 'Measure',
            subtitle: 'Measure distance to another point',
            accessibilityLabel: 'Measure distance from this point',
            onPress: ignore,
          },
          {
            icon: 'bell-slash',
            title: 'Clear Alert',
            subtitle: 'Remove notification for this location',
            accessibilityLabel: 'Remove alert for this point',
            variant: 'danger',
            onPress: ignore,
          },
        ]}
      />
    </>
  );
};

const Content = () => (
  <>
    <Specimen name="DefaultHeaderV2">
      <View className="w-full">
        <DefaultHeaderV2 title="About this location" subTitle="2.5 miles away" onClose={ignore} showClose />
      </View>
    </Specimen>
    <Specimen name="ListSection with ListItem">
      <ListSection
        className="w-full"
        title="River Information"
        badge={3}
        leftIcon={
          <ListItemIcon
            icon={(icon) => <FontAwesome {...icon} name="water" />}
            bgColor="bg-background-utilities-cloud-chip"
            fillColor="text-text-utilities-cloud-chip"
          />
        }
      >
        <ListItem rightChild={<ListItem.Value>26.8 mi</ListItem.Value>}>
          <ListItem.Label>River Length</ListItem.Label>
        </ListItem>
        <ListDivider inset />
        <ListItem rightChild="See all" onPress={ignore}>
          <ListItem.Label>Access Points</ListItem.Label>
          <ListItem.LabelMore>+12 More</ListItem.LabelMore>
        </ListItem>
        <ListDivider inset />
        <ListItem rightChild={<ListItem.Chevron />} onPress={ignore} disabled>
          <ListItem.WithSecondaryLabel secondaryLabel="Not available offline">
            Regulations
          </ListItem.WithSecondaryLabel>
        </ListItem>
        <ListDivider inset />
        <ListItem
          multilineValue
          rightChild={
            <ListItem.Value>A long value takes the free width and wraps under itself.</ListItem.Value>
          }
        >
          <ListItem.Label>Notes</ListItem.Label>
        </ListItem>
      </ListSection>
    </Specimen>
    <Specimen name="ExpandableListItem">
      <ExpandableListItem label="Safety" className="w-full">
        <Text className="px-3 pb-3 font-secondary text-14 text-text-neutral-03">Wear a life jacket.</Text>
      </ExpandableListItem>
    </Specimen>
    <Specimen name="DrawerFooterActions">
      <View className="w-full">
        <DrawerFooterActions
          actions={[
            {
              label: 'My Waters',
              icon: (icon) => <FontAwesome {...icon} name="circle-plus" />,
              onPress: ignore,
            },
            {
              label: 'Bookmark',
              icon: (icon) => <FontAwesome {...icon} name="bookmark" />,
              onPress: ignore,
              loading: true,
            },
            {
              label: 'More',
              icon: (icon) => <IonIcon {...icon} name="ellipsis-horizontal" />,
              onPress: ignore,
            },
          ]}
        />
      </View>
    </Specimen>
    <Specimen name="MoreActionsSheet">
      <Actions />
    </Specimen>
  </>
);

export const drawerLists: GalleryArea = { title: 'Drawer lists', Content };
