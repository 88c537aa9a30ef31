import { FlyResView } from '@/component/message/flights';
import type { Samples } from '../../../../test/sample';
import { MineCmd } from '../commands';
import { MineView } from './MineView';

export default {
  mine: { from: 'scene', taps: ['feature26001'] },
  dug: { open: MineCmd, taps: ['ironCollectBtn', 5000] },
  grand: {
    open: MineCmd,
    switches: [['挖到礦', '16']],
    taps: ['goldPick', 'goldCollectBtn', 700],
    heavy: (game) => FlyResView.instance || game.all(MineView)[0].onAnimation(160, 16),
  },
  beginner: { account: 'new', open: MineCmd, taps: ['ironCollectBtn'] },
} satisfies Samples;
