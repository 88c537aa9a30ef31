import type { Samples } from '../../../../../test/sample';

export default {
  one: { switches: [['主角升級', '1']], taps: [2000] },
  previews: { account: 'new', switches: [['主角升級', '15']], taps: [2000] },
} satisfies Samples;
