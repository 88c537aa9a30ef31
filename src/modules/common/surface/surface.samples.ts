import type { Samples } from '../../../../test/sample';
import { SurfaceCmd } from '../commands';

export default {
  alone: { open: SurfaceCmd },
  beginner: { account: 'new', open: SurfaceCmd },
} satisfies Samples;
