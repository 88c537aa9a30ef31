import type { Samples } from '../../../../test/sample';
import { RevelCmd as open, RevelUpgradeCmd } from '../commands';

export default {
  quests: { from: 'scene', taps: ['feature23001'] },
  goals: { open, taps: ['feature2300102'] },
  rank: { open, taps: ['feature2300103'] },
  shop: { open, taps: ['feature2300104'] },
  ways: { open, taps: ['feature2300103', '我要提升'] },
  firstDay: {
    switches: [
      ['結束活動', '3014'],
      ['開啟活動', '3014'],
    ],
    open,
  },
  lastDay: { switches: Array(3).fill(['活動下一階段', '3014']), open, taps: ['feature2300103'] },
  waysOfHeroes: { open: () => RevelUpgradeCmd.start(1005) },
} satisfies Samples;
