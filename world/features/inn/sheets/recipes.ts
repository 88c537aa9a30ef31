import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'recipes'>>(
  ['陽春麵', '小籠包', '清蒸魚', '紅燒肉', '叫花雞', '桂花湯圓'].map((name, i) => ({
    ...{ type: i + 1, level: 1, name, innLevel: Math.max(1, i), cookTime: 5000 + i * 400, eatTime: 7500 + i * 200 },
    ...{ currency: 20 + i * 8, exp: 2 + i },
  })),
  { consume: 'item' },
  ['type', 'level'],
);
