import type { Samples } from '../../../../test/sample';
import { RankClanTypeCmd, RankCmd, RankGoalCmd, RankTypeCmd } from '../commands';

const POWER = 3;

export default {
  hall: { open: RankCmd },
  power: { open: () => RankTypeCmd.start(POWER), heavy: true },
  goals: { open: () => RankGoalCmd.start(POWER) },
  clans: { open: RankClanTypeCmd, allow: { midnight: 'the list is asked for when it opens' } },
} satisfies Samples;
