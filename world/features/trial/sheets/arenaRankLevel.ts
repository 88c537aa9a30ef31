/*
 * Makes one row per name, with level and color both counting from 1.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'arenaRankLevel'>>(
  ['初出茅廬', '小有名氣', '名動一方', '威震江湖', '一代宗師', '天下無雙'].map((name, i) => ({
    level: i + 1,
    name,
    color: i + 1,
  })),
  {},
  ['level'],
);
