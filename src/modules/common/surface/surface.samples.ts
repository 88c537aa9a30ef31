import type { Samples } from '../../../../test/sample';
import { SurfaceCmd } from '../commands';

export default {
  alone: { open: SurfaceCmd },
  beginner: { account: 'new', open: SurfaceCmd },
  more: {
    from: 'scene',
    taps: ['moreBtn'],
    allow: { button: 'the board lies over the quests until the next tap' },
  },
} satisfies Samples;
