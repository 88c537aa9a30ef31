import type { Samples } from '../../../../test/sample';

export default {
  trying: { from: 'scene', switches: [['重新啟動', '600000']], taps: [2000] },
} satisfies Samples;
