import { type RowOf, sheet } from '../../../game/sheet';

const HIGHEST = 20;

/** Levels of soul equipment, by quality. */
export default sheet<RowOf<'soulEquipLevel'>>(
  [4, 5, 6].flatMap((color) =>
    Array.from({ length: HIGHEST + 1 }, (_, level) => ({
      color,
      level,
      consumeExp: 100 * (color - 3) * (level + 1),
      awardExp: 100 * (color - 3) + 40 * (color - 3) * level * (level + 1),
      attrRatio: level / 10,
    })),
  ),
  {},
  ['color', 'level'],
);
