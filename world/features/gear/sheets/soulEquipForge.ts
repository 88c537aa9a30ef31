import { type RowOf, sheet } from '../../../game/sheet';

const TINDER = 160200001;

/** How soul equipment of the two best qualities is forged. */
export default sheet<RowOf<'soulEquipForge'>>(
  [5, 6].flatMap((color) =>
    [1, 2, 3, 4].flatMap((category) =>
      [1, 2, 3].map((type) => ({
        color,
        category,
        type,
        consumes: [{ id: TINDER, num: 5 * (color - 4) }],
        washConsumes: [{ id: TINDER, num: 1 }],
        resetAwardList: [{ id: TINDER, num: 3 * (color - 4) }],
        skillList: [5001, 5002, 5003],
      })),
    ),
  ),
  { consumes: 'item', washConsumes: 'item', resetAwardList: 'item', skillList: 'skill' },
  ['color', 'category', 'type'],
);
