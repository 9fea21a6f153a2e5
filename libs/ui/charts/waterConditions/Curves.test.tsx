import { render } from '@testing-library/react';
import { Svg } from 'react-native-svg';

import { timeScale, valueScale } from '../scales';
import { Curves } from './Curves';

test.each([
  [[0, 500], 3],
  [[-2.2, 10], 3],
  [[null, 500], 1],
] as const)('with %j as ideal, the history is drawn in %d parts', (idealRange, parts) => {
  const points = [-5, 2000].map((value, day) => ({ date: new Date(2026, 5, day + 1), value }));
  const { container } = render(
    <Svg>
      <Curves
        width={300}
        height={200}
        points={points}
        firstForecast={2}
        averages={[]}
        idealRange={idealRange}
        xScale={timeScale(
          points.map(({ date }) => date),
          [0, 300],
        )}
        yScale={valueScale([-500, 2500], [170, 30])}
      />
    </Svg>,
  );
  expect(container.querySelectorAll('path[stroke-width="2.5"]')).toHaveLength(parts);
});
