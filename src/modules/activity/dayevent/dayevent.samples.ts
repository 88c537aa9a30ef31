import type { Samples } from '../../../../test/sample';
import { MergeActivityCmd, SevenDaysCmd as open } from '../commands';

export default {
  fiveDays: { open: () => MergeActivityCmd.start(), taps: ['feature502404'] },
  fiveGifts: { open: () => MergeActivityCmd.start(), taps: ['feature502404', '特惠禮包'] },
  fiveTomorrow: { open: () => MergeActivityCmd.start(), taps: ['feature502404', 'day4'] },
  sevenDays: { from: 'scene', taps: ['feature17001'] },
  sevenDue: { switches: [['目標積分增加 (n)', '70']], open },
  beginner: { account: 'new', open, taps: ['day2', '特惠禮包'] },
} satisfies Samples;
