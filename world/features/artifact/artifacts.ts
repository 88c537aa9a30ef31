export const TOP_LEVEL = 5;

/** Suits from the plainest on: their name, quality, what they are strong in, and what they are made of. */
export const suits = [
  { id: 1, name: '聽濤', color: 3, strong: 'hp', make: 'sea' },
  { id: 2, name: '照影', color: 4, strong: 'phyAtt', make: 'moon' },
  { id: 3, name: '焚夜', color: 5, strong: 'magAtt', make: 'fire' },
  { id: 4, name: '歸藏', color: 6, strong: 'hp', make: 'earth' },
];

/** What is worn in each of the four slots. */
const things: { category: number; thing: string; icon: string }[] = [
  { category: 1401, thing: '鈴', icon: 'bell' },
  { category: 1402, thing: '佩', icon: 'jade' },
  { category: 1403, thing: '鼎', icon: 'censer' },
  { category: 1404, thing: '印', icon: 'seal' },
];

/** The first artifact of all is that which the maze's shop sells. */
const place = [2, 1, 3, 4];

export const parts = suits.flatMap(({ id: suitId, name, color, strong, make }) =>
  things.map(({ category, thing, icon }, i) => ({
    id: 10 * suitId + i + 1,
    suitId,
    category,
    icon: `${make}_${icon}`,
    color,
    strong,
    name: `${name}${thing}`,
    artifactId: category * 100_000 + place[suitId - 1],
  })),
);

export const partOf = (suitId: number, slot: number) => parts[4 * (suitId - 1) + slot - 1];
