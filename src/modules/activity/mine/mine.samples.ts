import type { Samples } from '../../../../test/sample';
import { MineCmd } from '../commands';

export default {
  mine: { from: 'scene', taps: ['feature26001'] },
  dug: { open: MineCmd, taps: ['ironCollectBtn', 5000] },
  grand: { open: MineCmd, switches: [['挖到礦', '16']], taps: ['goldPick', 'goldCollectBtn', 700], heavy: true },
  beginner: { account: 'new', open: MineCmd, taps: ['ironCollectBtn'] },
} satisfies Samples;
