import type { Samples } from '../../../../test/sample';
import { SurfaceCmd } from '../commands';

export default {
  alone: { open: SurfaceCmd, allow: { midnight: 'the quests come with the scene' } },
  beginner: { account: 'new', open: SurfaceCmd },
  more: {
    from: 'scene',
    taps: ['moreBtn'],
    allow: { button: 'the board lies over the quests until the next tap' },
  },
} satisfies Samples;
