import { type RowOf, sheet } from '../../../game/sheet';
import guards from './clanGuard';

/** What each kind gives most of. */
const gains = [
  { hp: 120, phyDef: 12, magDef: 12 },
  { hp: 80, att: 16, agi: 4 },
  { hp: 110, phyDef: 14, magDef: 14 },
  { hp: 130, att: 20, absDmg: 6 },
  { hp: 150, att: 14, magDef: 14 },
];
const LEVELS = 10;

/** `exp`: what the next level takes; 0 at the top. */
export default sheet<RowOf<'clanGuardLevel'>>(
  guards.rows.flatMap(({ id }, i) =>
    Array.from({ length: LEVELS }, (_, k) => ({
      id,
      level: k + 1,
      exp: k + 1 < LEVELS ? 200 * (k + 1) : 0,
      ...Object.fromEntries(Object.entries(gains[i]).map(([key, gain]) => [key, gain * (k + 1)])),
    })),
  ),
  {},
  ['id', 'level'],
);
