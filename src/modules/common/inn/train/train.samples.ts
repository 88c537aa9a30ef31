import type { Samples } from '../../../../../test/sample';
import { TrainCmd, TrainFormationCmd } from '../../commands';

export default {
  rooms: { open: TrainCmd },
  done: { open: TrainCmd, switches: ['練功全部完成'] },
  unlock: { open: TrainCmd, taps: ['room1004'] },
  pick: { open: () => TrainFormationCmd.start(1003) },
  picked: { open: () => TrainFormationCmd.start(1003), taps: ['葉下珠·採藥'] },
  collected: { open: TrainCmd, taps: ['room1001', 900] },
} satisfies Samples;
