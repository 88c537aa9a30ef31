import type { Samples } from '../../../../test/sample';

export default {
  prelude: { account: 'new', from: 'scene', taps: ['確定', 3000] },
} satisfies Samples;
