import { Button } from '@libs/ui/Button';
import { cn } from '@libs/ui/cn';
import { FontAwesome } from '@libs/ui/icons';
import { Pager, type PagerHandle } from '@libs/ui/media/Pager';
import { SimpleTabbedDrawer } from '@libs/ui/sheets/tabbed/SimpleTabbedDrawer';
import { useRef, useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import type { CuratedRouteFeature } from '@/routes/model/curatedRoute';

interface Props {
  routes: readonly CuratedRouteFeature[];
  onSelectRoute: (route: CuratedRouteFeature) => void;
}

const RouteCard = ({ route, onPress }: { route: CuratedRouteFeature; onPress: () => void }) => {
  const { name, difficulty } = route.properties ?? {};
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Select route ${name ?? 'unnamed'}`}
      onPress={onPress}
      className="mx-1 flex-1 items-center justify-center gap-1 rounded-lg bg-background-neutral-02 p-3 active:opacity-70"
    >
      <Text numberOfLines={3} className="text-center font-primary-600 text-18 text-text-neutral-01">
        {name ?? 'Unnamed Route'}
      </Text>
      {!!difficulty && (
        <Text className="font-secondary-500 text-14 text-text-neutral-03">{`Class: ${difficulty}`}</Text>
      )}
    </Pressable>
  );
};

const RouteSelectorTab = ({ routes, onSelectRoute }: Props) => {
  const pager = useRef<PagerHandle>(null);
  const [active, setActive] = useState(0);
  const [width, setWidth] = useState(260);
  const chevron = (step: 1 | -1) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={step > 0 ? 'Next route' : 'Previous route'}
      disabled={!routes[active + step]}
      onPress={() => pager.current?.show(active + step)}
      className={cn(
        'w-11 items-center justify-center active:opacity-70',
        !routes[active + step] && 'opacity-30',
      )}
    >
      <FontAwesome name={step > 0 ? 'chevron-right' : 'chevron-left'} size={20} />
    </Pressable>
  );
  return (
    <View className="items-center gap-4">
      <View className="h-32 w-full flex-row">
        {chevron(-1)}
        <View
          className="flex-1 overflow-hidden"
          onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
        >
          <Pager
            ref={pager}
            items={routes}
            width={width}
            onPage={setActive}
            renderPage={(route) => <RouteCard route={route} onPress={() => onSelectRoute(route)} />}
          />
        </View>
        {chevron(1)}
      </View>
      <View
        accessible
        role="img"
        accessibilityLabel={`Route ${active + 1} of ${routes.length}`}
        className="flex-row gap-2"
      >
        {routes.map((_route, index) => (
          <View
            key={index}
            className={cn(
              'size-2 rounded-full',
              index === active ? 'bg-background-brand-01' : 'bg-background-neutral-04',
            )}
          />
        ))}
      </View>
      <Button
        size="large"
        className="w-[87%]"
        accessibilityLabel="Select route"
        onPress={() => onSelectRoute(routes[active]!)}
      >
        <Button.Text>Select Route</Button.Text>
      </Button>
    </View>
  );
};

/** Several routes begin at the put-in that was tapped. */
export const WaterbodyRouteSelectorDrawer = ({ onClose, ...props }: Props & { onClose: () => void }) => (
  <SimpleTabbedDrawer
    title="Select a route"
    onClose={onClose}
    tabs={[{ key: 'routes', title: 'Routes', content: <RouteSelectorTab {...props} /> }]}
  />
);
