import { type RowOf, sheet } from '../../../game/sheet';
import { kinds, STARS, skillOf } from '../kinds';

const PASSIVE = 2;
const HELP = 3;

/** A gu's skill has a level for each of its stars. */
export default sheet<RowOf<'skill'>>(
  kinds.flatMap((kind) =>
    STARS.map((level) => ({
      id: skillOf(kind, level),
      name: kind.skill,
      icon: String(skillOf(kind, 1)),
      type: PASSIVE,
      level,
      trend: HELP,
      desc: `連結的夥伴${kind.effect}。`,
    })),
  ),
);
