/*
 * Names the states of the milestone screen to sample; `switches` set the stage and progress before
 * it opens.
 */
import type { Samples } from '../../../../../test/sample';
import { CarrySwordCmd, WarriorLotteryEnterCmd } from '../../commands';

export default {
  start: { open: WarriorLotteryEnterCmd, taps: ['feature500803'] },
  due: { switches: [['攜劍進度', '0 70']], open: CarrySwordCmd, taps: ['領取'] },
  lastStage: {
    switches: [
      ['活動下一階段', '3016'],
      ['活動下一階段', '3016'],
      ['攜劍進度', '2400 0'],
    ],
    open: CarrySwordCmd,
  },
} satisfies Samples;
