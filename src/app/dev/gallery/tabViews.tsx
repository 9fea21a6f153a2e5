import { BubbleTabBar } from '@libs/ui/navigation/tabViews/BubbleTabBar';
import { StandardTabBar } from '@libs/ui/navigation/tabViews/StandardTabBar';
import { TabbedTabBar } from '@libs/ui/navigation/tabViews/TabbedTabBar';
import { Text, View } from 'react-native';

import { type GalleryArea, Specimen } from './Specimen';

const titles = ['Overview', 'Conditions', 'Access', 'Species', 'Rules'];
const routes = titles.map((title) => ({ key: title.toLowerCase(), title }));
const looks = { BubbleTabBar, StandardTabBar, TabbedTabBar };

const Content = () =>
  Object.entries(looks).map(([name, TabBar]) => (
    <Specimen key={name} name={name}>
      {[2, 3, 5].map((count) => (
        <View key={count} className="h-30 w-full">
          <TabBar
            hasShadow={count > 2}
            routes={routes.slice(0, count)}
            onTabSwitch={() => undefined}
            renderScene={({ title }) => (
              <Text className="p-3 font-secondary text-14 text-text-neutral-01">{`Here stands: ${title}`}</Text>
            )}
          />
        </View>
      ))}
    </Specimen>
  ));

export const tabViews: GalleryArea = { title: 'Tab views', Content };
