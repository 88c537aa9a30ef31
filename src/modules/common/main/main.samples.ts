import type { Samples } from '../../../../test/sample';

export default {
  scene: { from: 'scene', heavy: true },
} satisfies Samples;
