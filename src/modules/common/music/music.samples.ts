import type { Samples } from '../../../../test/sample';
import { FairySoundCmd } from '../commands';

export default {
  ready: { open: FairySoundCmd },
  playing: { open: FairySoundCmd, taps: ['sound34020001', 'playBtn'] },
  missing: { open: FairySoundCmd, taps: ['sound34020004'] },
} satisfies Samples;
