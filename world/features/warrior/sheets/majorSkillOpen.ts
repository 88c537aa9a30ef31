import { type RowOf, sheet } from '../../../game/sheet';
import { ACTIVE, PASSIVE } from '../majorSkills';

const positions = (type: number, levels: number[]) => levels.map((levelLimit, i) => ({ type, pos: i + 1, levelLimit }));

/** The level at which each position for a skill opens. */
export default sheet<RowOf<'majorSkillOpen'>>(
  [...positions(ACTIVE, [1, 2, 20, 65]), ...positions(PASSIVE, [8, 25, 62, 70])],
  {},
  ['type', 'pos'],
);
