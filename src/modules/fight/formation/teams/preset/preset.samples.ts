import type { Samples } from '../../../../../../test/sample';
import { ArenaFormationCmd } from '../../../commands';

const open = () => ArenaFormationCmd.start(19);

export default {
  teams: { open },
  second: { open, taps: ['team2'] },
  order: { open, taps: ['場次調整'] },
} satisfies Samples;
