import type { Samples } from '../../../../test/sample';

export default {
  pass: { from: 'scene', taps: ['feature5021'] },
} satisfies Samples;
