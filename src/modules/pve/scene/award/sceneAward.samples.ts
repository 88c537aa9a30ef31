import type { Samples } from '../../../../../test/sample';
import { PveSceneAwardCmd } from '../../commands';

export default {
  route: { open: PveSceneAwardCmd },
  taken: { open: PveSceneAwardCmd, taps: ['receiveBtn'] },
  fresh: { account: 'new', open: PveSceneAwardCmd },
} satisfies Samples;
