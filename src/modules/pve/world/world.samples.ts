import type { Samples } from '../../../../test/sample';
import { WorldCmd } from '../commands';

export default {
  map: { from: 'scene', open: WorldCmd },
} satisfies Samples;
