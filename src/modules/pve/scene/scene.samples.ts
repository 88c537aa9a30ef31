import type { Samples } from '../../../../test/sample';
import { PveClearanceCmd, PveSceneNavigateCmd } from '../commands';

export default {
  navigate: { from: 'scene', open: PveSceneNavigateCmd },
  cleared: { from: 'scene', open: PveClearanceCmd },
} satisfies Samples;
