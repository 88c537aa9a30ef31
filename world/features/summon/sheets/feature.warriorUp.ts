import { type RowOf, sheet } from '../../../game/sheet';
import { themes } from '../warriorUpThemes';

export default sheet<RowOf<'feature'>>(
  themes.map(({ feature: id, name, activity }, i) => ({
    id,
    name,
    order: 2600 + i,
    displayLevel: 12,
    level: 15,
    pos: 10,
    activity,
  })),
);
