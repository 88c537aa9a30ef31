import type { Samples } from '../../../../test/sample';
import { WorldCmd } from '../commands';

export default {
  map: { from: 'scene', open: WorldCmd, allow: { textOffStage: 'the map goes on beside the stage' } },
} satisfies Samples;
