import { type RowOf, sheet } from '../../../game/sheet';
import { COPPER, mothers } from '../kinds';

const STAGES = mothers.length;
const LEVELS = 3;
/** What each level adds. */
const GAIN = { att: 40, phyDef: 18, magDef: 18, hp: 500 };

/** The soul of the gu mother, from stage 0. The last level of a stage fills three balls besides its bar. */
export default sheet<RowOf<'guMuSoulStage'>>(
  Array.from({ length: STAGES * LEVELS }, (_, i) => {
    const [stage, level, step] = [Math.floor(i / LEVELS), (i % LEVELS) + 1, i + 1];
    const total = (step * (step + 1)) / 2;
    return {
      stage,
      level,
      exp: 100 + 60 * i,
      trainConsume: { id: COPPER, num: 500 * step },
      ballExp: level === LEVELS ? [30 * step, 40 * step, 50 * step] : [],
      att: GAIN.att * step,
      phyDef: GAIN.phyDef * step,
      magDef: GAIN.magDef * step,
      hp: GAIN.hp * step,
      totalAtt: GAIN.att * total,
      totalPhyDef: GAIN.phyDef * total,
      totalMagDef: GAIN.magDef * total,
      totalHp: GAIN.hp * total,
      assetsId: mothers[stage],
    };
  }),
  { trainConsume: 'item', assetsId: 'assets' },
  ['stage', 'level'],
);
