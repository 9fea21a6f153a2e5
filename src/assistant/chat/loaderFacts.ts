const facts = [
  'A life jacket only works while you wear it. Zip it up before you leave the bank.',
  'Dress for the temperature of the water, not of the air.',
  'Tell somebody where you put in, where you take out and when to expect you back.',
  'Never stand up in moving water. Float on your back, feet first, and swim for the bank.',
  'Fallen trees let the water through, but not you. Give them plenty of room.',
  'A low dam looks harmless from above. Carry your boat around it, every time.',
  "When you can't see the end of a rapid, get out and scout it from the bank.",
  'On a lake, set out against the wind, so that it helps you home.',
  'Turn your torso with each stroke: your back tires far later than your arms.',
  'Clean, drain and dry your boat between waters, so that nothing travels with you.',
];

export const getLoaderFacts = (): readonly string[] => facts;

export const getRandomFact = (list: readonly string[]) => list[Math.floor(Math.random() * list.length)] ?? '';
