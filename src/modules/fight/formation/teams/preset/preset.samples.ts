import type { Samples } from '../../../../../../test/sample';
import { ArenaFormationCmd, ResonateArenaFormationCmd } from '../../../commands';

const open = () => ArenaFormationCmd.start(19);

export default {
  three: { open },
  second: { open, taps: ['team2'], heavy: true },
  order: { open, taps: ['場次調整'] },
  two: { open: () => ResonateArenaFormationCmd.start(15) },
} satisfies Samples;
