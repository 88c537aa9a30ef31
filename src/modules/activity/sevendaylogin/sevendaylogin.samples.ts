import type { Samples } from '../../../../test/sample';
import { SevenDayLoginCmd as open } from '../commands';

const week = Array.from({ length: 5 }, () => '七日登入多算一日');

export default {
  third: { from: 'scene', taps: ['feature14001'] },
  taken: { open, taps: ['領取', 3000] },
  whole: { switches: week, open },
  hero: { switches: week, open, taps: ['sevenDayBtn', 3000] },
} satisfies Samples;
