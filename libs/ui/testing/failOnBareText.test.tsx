import { render } from '@testing-library/react';
import { Text, View } from 'react-native';

const Count = ({ count }: { count: number }) => count && <Text>{count} fish</Text>;

// oxlint-disable-next-line vitest/expect-expect -- the set-up of all component tests is what checks
test.fails('a number that strays into a view fails the test', { retry: 0 }, () => {
  render(
    <View>
      <Count count={0} />
    </View>,
  );
});
