import type { Sample, Samples } from '../../../../../../test/sample';
import { ArenaFormationCmd, ResonateArenaFormationCmd } from '../../../commands';

const open = () => ArenaFormationCmd.start(19);
/** The strongest in the second team. */
const two: Sample = {
  open: () => ResonateArenaFormationCmd.start(15),
  taps: ['一鍵下陣', 'team2', '一鍵下陣', '一鍵上陣', 'team1', '一鍵上陣'],
};

export default {
  three: { open },
  second: { open, taps: ['team2'] },
  /** One more hero in the first team, and one less in the second. */
  edited: { open, taps: ['team2', '一鍵下陣', 'team1', '一鍵上陣', 'team2', '一鍵上陣'] },
  order: { open, taps: ['場次調整', 'swap1'] },
  two,
  saved: { ...two, taps: [...two.taps!, 'startBtn'] },
} satisfies Samples;
