import type { Samples } from '../../../../test/sample';

const EVERYTHING = '1-99999 a1-99999 r1-99999';

export default {
  scene: { from: 'scene', heavy: true },
  standing: { from: 'scene', switches: [['開啟活動', EVERYTHING]], taps: [4000], heavy: () => {} },
} satisfies Samples;
