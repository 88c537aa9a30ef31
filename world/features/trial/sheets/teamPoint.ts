import { type RowOf, sheet } from '../../../game/sheet';
import { pieceOf, purseOf, soulOf, stages } from '../teamCaves';

/** Fights for three players. The last two pieces are for those who come together. */
export default sheet<RowOf<'teamPoint'>>(
  stages.map((stage) => ({
    id: stage.id,
    point: stage.guard.point,
    group: stage.cave,
    pre: stage.pre,
    level: stage.level,
    showItems: [{ id: soulOf(stage.cave, stage.color), num: 1 }, ...purseOf(stage)],
    actualItems: [0, 1, 2].map((slot) => ({ id: pieceOf(stage, slot), num: 1 })),
  })),
  { point: 'pvePoint', group: 'teamPointGroup' },
);
