import type { Samples } from '../../../../../test/sample';

export default {
  arena: { switches: [['開始戰鬥', '19 900030']] },
  order: { switches: [['開始戰鬥', '19 900030']], taps: ['場次調整'] },
  resonate: { switches: [['開始戰鬥', '35 900030']] },
} satisfies Samples;
