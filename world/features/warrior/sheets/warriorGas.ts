import { type RowOf, sheet } from '../../../game/sheet';

const LEVELS = 10;
/** Ten nodes, then the breakthrough. */
const STEPS = 11;
const ENERGY = 34000022;
const attributes = ['hp', 'phyAtt', 'magAtt', 'phyDef', 'magDef'];
const worth: Record<string, number> = { hp: 300, phyAtt: 20, magAtt: 20, phyDef: 12, magDef: 12 };

/** The five energies of fully awakened forms. */
export default sheet<RowOf<'warriorGas'>>(
  Array.from({ length: LEVELS * STEPS }, (_, i) => {
    const level = Math.floor(i / STEPS);
    const stage = i % STEPS;
    const last = stage === STEPS - 1;
    const attribute = attributes[stage % attributes.length];
    return {
      level,
      stage,
      limitLevel: 20 + 5 * level,
      consume: [{ id: ENERGY, num: (last ? 20 : 5) * (level + 1) }],
      needNum: last ? 5 : 0,
      [attribute]: worth[attribute] * (last ? 3 : 1) * (level + 1),
    };
  }),
  { consume: 'item' },
  ['level', 'stage'],
);
