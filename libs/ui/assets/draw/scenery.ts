import { circle, clipped, gradient, group, line, mix, path, randomizer, rect } from './svg';

export interface Light {
  sky: string[];
  /** From the far hills to the near ones. */
  hills: string[];
  water: string[];
  sun?: string;
  stars?: boolean;
}

export const lights = {
  dawn: {
    sky: ['#2b3f78', '#b96d8c', '#f6a66b', '#fde0a6'],
    hills: ['#a9718a', '#74567e', '#453f6b', '#1f2750'],
    water: ['#f2b27c', '#8d6486', '#27305e'],
    sun: '#fff3cf',
  },
  day: {
    sky: ['#4ba6d8', '#a5d8ec', '#e9f5ee'],
    hills: ['#9cc5c2', '#5f9f90', '#2f7560', '#10493c'],
    water: ['#c8e9ea', '#52a8b5', '#0b6179'],
    sun: '#ffffff',
  },
  dusk: {
    sky: ['#0f0f33', '#1d3f78', '#2b85a8', '#9fdbc5'],
    hills: ['#3d7f95', '#235d7c', '#163b62', '#0c1c3f'],
    water: ['#7cc4c0', '#21648a', '#0f1d46'],
    sun: '#fdf6da',
  },
  night: {
    sky: ['#070b1d', '#0f1b40', '#1d3d68'],
    hills: ['#1d3a5e', '#142b4b', '#0d1d38', '#081227'],
    water: ['#27517b', '#122a4f', '#080f26'],
    sun: '#f4f1dd',
    stars: true,
  },
  forest: {
    sky: ['#e9f1e4', '#cfe3d4', '#b5d4c8'],
    hills: ['#9cc2b1', '#5f9782', '#2f6d5a', '#0b3d37'],
    water: ['#d5e9df', '#6aa79b', '#0f5450'],
  },
} satisfies Record<string, Light>;

const ridge = (width: number, height: number, y: number, rise: number, seed: number) => {
  const random = randomizer(seed);
  const phases = [random() * 6, random() * 6, random() * 6];
  const points = Array.from({ length: 81 }, (_, index) => {
    const x = index / 80;
    const lift =
      Math.sin(x * 4.3 + phases[0]!) * 0.55 +
      Math.sin(x * 9.7 + phases[1]!) * 0.3 +
      Math.sin(x * 23 + phases[2]!) * 0.09;
    return [x * width, y - rise * (0.5 + lift * 0.5)] as const;
  });
  const top = points.map(([x, up]) => `${x.toFixed(1)} ${up.toFixed(1)}`).join('L');
  return { shape: `M0 ${height}L${top}L${width} ${height}z`, points };
};

const pine = (x: number, y: number, size: number, color: string) =>
  path(
    `M${x} ${y - size}l${size * 0.2} ${size * 0.36}h${-size * 0.09}l${size * 0.16} ${size * 0.3}h${-size * 0.1}l${size * 0.17} ${size * 0.34}h${-size * 0.68}l${size * 0.17} ${-size * 0.34}h${-size * 0.1}l${size * 0.16} ${-size * 0.3}h${-size * 0.09}z`,
    color,
  );

const pines = (points: readonly (readonly [number, number])[], size: number, color: string, seed: number) => {
  const random = randomizer(seed);
  return points
    .flatMap(([x, y]) => [
      pine(x + random() * size * 0.4, y + size * 0.22, size * (0.55 + random() * 0.6), color),
      random() > 0.5 ? pine(x + size * 0.5, y + size * 0.25, size * (0.4 + random() * 0.5), color) : '',
    ])
    .join('');
};

export interface View {
  light: Light;
  seed?: number;
  /** Share of the height at which the water begins; 1 for none. */
  shore?: number;
  /** Share of the width at which sun or moon stand. */
  sunAt?: number;
}

/** Hills behind a quiet water, in one light. */
export const landscape = (
  width: number,
  height: number,
  { light, seed = 7, shore = 0.66, sunAt = 0.7 }: View,
) => {
  const sky = gradient(light.sky);
  const water = gradient(light.water);
  const random = randomizer(seed * 31);
  const bank = height * shore;
  const unit = Math.min(width, height) / 100;
  const sun = { x: width * sunAt, y: bank * 0.42 };
  const hills = light.hills.map((color, index) => {
    const share = index / (light.hills.length - 1);
    const near = ridge(
      width,
      bank + 2,
      bank * (0.72 + share * 0.25),
      bank * (0.42 - share * 0.24),
      seed + index * 5,
    );
    const trees = index >= 2 ? pines(near.points, unit * (index === 2 ? 5 : 11), color, seed + index) : '';
    return trees + path(near.shape, color);
  });
  return clipped(
    rect(0, 0, width, height, '#000000'),
    sky.definition,
    water.definition,
    rect(0, 0, width, height, sky.fill),
    light.stars
      ? Array.from({ length: 90 }, () =>
          circle(random() * width, random() * bank * 0.8, unit * (0.15 + random() * 0.3), '#ffffff', {
            opacity: 0.4 + random() * 0.6,
          }),
        ).join('')
      : '',
    light.sun
      ? circle(sun.x, sun.y, unit * 13, light.sun, { opacity: 0.22 }) +
          circle(sun.x, sun.y, unit * 7.5, light.sun)
      : '',
    ...hills,
    shore < 1 ? rect(0, bank, width, height - bank, water.fill) : '',
    // Light on the water, wider towards the viewer.
    ...Array.from({ length: shore < 1 ? 26 : 0 }, (_, index) => {
      const depth = (index / 26) ** 1.4;
      const long = unit * (5 + random() * 16) * (0.5 + depth * 1.6);
      const x = index % 2 ? sun.x + (random() - 0.5) * unit * 34 : random() * width;
      return rect(
        x - long / 2,
        bank + unit * 2 + depth * (height - bank),
        long,
        unit * (0.35 + depth * 0.7),
        light.sun ?? '#ffffff',
        {
          rx: unit * 0.5,
          opacity: index % 2 ? 0.45 : 0.2,
        },
      );
    }),
  );
};

/** Drawn 100 wide, its waterline at the given point. */
export const canoe = (
  x: number,
  y: number,
  scale: number,
  colors: { hull: string; people: string; paddle?: string },
  paddlers = 2,
) => {
  const person = (left: number) =>
    circle(left, -23, 4.6, colors.people) +
    path(`M${left - 5} -1l1.2-12c.4-5 7-5 7.6 0l1.200 12z`, colors.people) +
    line(`M${left + 2} -14l7 5`, colors.people, 3) +
    line(`M${left + 1} -19l14 23`, colors.paddle ?? colors.hull, 1.6) +
    path(`M${left + 13} 2l4-2.4 3.5 7c.5 2-3 3.8-4.3 2z`, colors.paddle ?? colors.hull);
  return group(
    { transform: `translate(${x} ${y}) scale(${scale})` },
    ...(paddlers === 2 ? [-22, 18] : [-2]).map(person),
    path('M-52-8C-46-2-40-1-30-1h60c10 0 16-1 22-7C51 4 42 9 30 9h-60C-42 9-51 4-52-8z', colors.hull),
    line('M-46 12h92', '#ffffff', 1.2, { strokeOpacity: 0.35 }),
  );
};

/** Stands in the water up to the knees and casts to the right; 100 high. */
export const angler = (x: number, y: number, scale: number, color: string, rod = color) =>
  group(
    { transform: `translate(${x} ${y}) scale(${scale})` },
    circle(0, -78, 8, color),
    path('M-15-82c8-2 22-2 30 0l-5 1.5h-20zM-8-83c0-9 16-9 16 0z', color),
    path('M-10-66c3-4 17-4 20 0l2 30-3 38H1l-1-32-2 32h-8l-3-38z', color),
    line('M8-61l14 10 12-8', color, 6),
    line('M26-52L74-104', rod, 2),
    line('M74-104C110-128 150-70 196-18', rod, 0.9),
    line('M-22 2h44M-14 7h34', '#ffffff', 1.4, { strokeOpacity: 0.5 }),
  );

/** A fish seen from the side, 200 long, its middle at the given point; a trout has spots and a red band. */
export const fish = (x: number, y: number, scale: number, color = '#7d8c4d', turn = 0, trout = true) => {
  const random = randomizer(9);
  const body =
    'M-96 4C-78-24-30-36 14-28c26 5 42 14 56 22l26-18c-5 16-5 34 2 50L70 12C50 26 20 36-14 34-52 32-84 22-96 4z';
  const skin = gradient(
    [mix(color, '#10201d', 0.45), color, '#f0dfb8', '#fbf3df'],
    'down',
    [0, 0.4, 0.72, 1],
  );
  return group(
    { transform: `translate(${x} ${y}) rotate(${turn}) scale(${scale})` },
    skin.definition,
    path('M-18-31C-8-50 14-50 28-46L24-25z', mix(color, '#10201d', 0.3)),
    path('M-30 30c-2 14 8 20 18 22l4-19zM30 28c2 10 10 14 18 14l-2-20z', mix(color, '#c9743a', 0.55)),
    path(body, skin.fill),
    clipped(
      path(body, '#000000'),
      trout ? path('M-70 3C-30-4 30-4 74 6v5C30 4-30 4-70 11z', '#d9607a', { opacity: 0.55 }) : '',
      ...Array.from({ length: trout ? 46 : 0 }, () =>
        circle(-58 + random() * 140, -28 + random() * 30, 1.1 + random() * 1.5, '#1c2410', { opacity: 0.8 }),
      ),
      line('M-62-20c10 12 10 28 0 40', mix(color, '#10201d', 0.4), 2),
    ),
    circle(-76, -4, 5, '#f6e7b0'),
    circle(-76, -4, 2.8, '#10201d'),
    line('M-95 5c6 2 12 3 17 2', mix(color, '#10201d', 0.6), 1.8),
  );
};
