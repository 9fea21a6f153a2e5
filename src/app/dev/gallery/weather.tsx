import { moonPhaseGlyphs } from '@libs/common/format/weather';
import { MoonPhaseIcon } from '@libs/ui/weather/MoonPhaseIcon';
import { weatherDrawings } from '@libs/ui/weather/weatherDrawings';
import { WeatherIcon } from '@libs/ui/weather/WeatherIcon';

import { type GalleryArea, Specimen } from './Specimen';

const Content = () => (
  <>
    {[20, 28, 64].map((size) => (
      <Specimen key={size} name={`WeatherIcon, ${size} points`}>
        {Object.keys(weatherDrawings).map((icon) => (
          <WeatherIcon key={icon} icon={icon} size={size} />
        ))}
      </Specimen>
    ))}
    <Specimen name="MoonPhaseIcon">
      {Object.keys(moonPhaseGlyphs).map((phase) => (
        <MoonPhaseIcon key={phase} phase={phase} />
      ))}
    </Specimen>
  </>
);

export const weather: GalleryArea = { title: 'Weather', Content };
