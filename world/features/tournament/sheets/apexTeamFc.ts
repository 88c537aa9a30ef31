import { type RowOf, sheet } from '../../../game/sheet';

/** What a team may ask of those who want to join, in combat power. */
const LIMITS: [name: string, fc: number][] = [
  ['不限戰力', 0],
  ['5萬戰力', 50_000],
  ['10萬戰力', 100_000],
  ['20萬戰力', 200_000],
  ['500萬戰力', 5_000_000],
];

export default sheet<RowOf<'apexTeamFc'>>(LIMITS.map(([name, fc], i) => ({ id: i + 1, name, fc })));
