import { type RowOf, sheet } from '../../../game/sheet';

/** What the first pass gives at each position. */
const gains = Object.entries({ hp: 300, att: 40, phyDef: 25, magDef: 25, agi: 8, absDmg: 10 });

const steps = [1, 2, 3].flatMap((level) =>
  gains.map(([type, gain], i) => ({
    id: level * 1000 + i + 1,
    level,
    pos: i + 1,
    type,
    target: gain * level,
    consume: [{ id: 10100061, num: level * (100 + 20 * i) }],
  })),
);

export default sheet<RowOf<'clanSkill'>>(
  steps.map((step, i) => ({ ...step, next: steps[i + 1]?.id ?? 0 })),
  { consume: 'item', next: 'clanSkill' },
);
