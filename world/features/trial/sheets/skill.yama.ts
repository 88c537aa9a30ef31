/*
 * Publishes the boss skills; type and level come last and so override the skill's own.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { bossSkills } from '../yamaTiers';

const PASSIVE = 2;

export default sheet<RowOf<'skill'>>(bossSkills.map((skill) => ({ ...skill, type: PASSIVE, level: 1 })));
