import type { Samples } from '../../../../../test/sample';
import { PveSceneAwardCmd } from '../../commands';

export default {
  route: { open: PveSceneAwardCmd },
  fresh: { account: 'new', open: PveSceneAwardCmd },
} satisfies Samples;
