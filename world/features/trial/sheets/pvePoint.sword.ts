import { type RowOf, sheet } from '../../../game/sheet';
import { swordStages, warriorsOf } from '../swordStages';

/** One point a wave, each with one man more than the one before. */
export default sheet<RowOf<'pvePoint'>>(
  swordStages.flatMap(({ name, waves }) =>
    waves.map(({ point, level, award }, i) => {
      const [leader, men] = warriorsOf(point);
      return {
        id: point,
        name,
        level,
        mainAwards: [{ randomAwards: [award] }],
        warriors: [leader, ...Array.from({ length: Math.min(4, i + 1) }, () => men)],
      };
    }),
  ),
);
