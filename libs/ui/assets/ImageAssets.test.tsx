import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { render, screen } from '@testing-library/react';

import { elementName } from './draw/elementName';
import { index } from './draw/writeIndex';
import * as ImageAssets from './ImageAssets';

test.each([
  ['layers_weather_aqi-legend.png', 'LayersWeatherAqiLegendImg'],
  ['onboarding_3d.png', 'Onboarding3dImg'],
  ['pois_qm_dark_DIVO-POI-Dark.png', 'PoisQmDarkDIVOPOIDarkImg'],
])('%s is shown by %s', (flat, name) => expect(elementName(flat)).toBe(name));

test('the index lists the pictures that exist', () => {
  for (const [name, content] of Object.entries(index())) {
    expect(readFileSync(join(import.meta.dirname, name), 'utf8')).toBe(content);
  }
});

test('a picture shows its own file, whatever source it is given', () => {
  const { PoisQmDarkCatchImg } = ImageAssets;
  const other = { source: { uri: 'other.png' }, accessibilityLabel: 'Catch' };
  render(<PoisQmDarkCatchImg {...other} className="h-6 w-6" />);
  const view = screen.getByLabelText('Catch');
  expect(view.innerHTML).toContain('pois/qm/dark/catch.png');
  expect(view.className).toContain('h-6');
});
