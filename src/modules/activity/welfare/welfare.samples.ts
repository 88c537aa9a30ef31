import type { Samples } from '../../../../test/sample';
import { WelfareActivityCmd as open } from '../commands';

export default {
  totalRecharge: { from: 'scene', taps: ['feature5007'] },
  totalConsume: { open, taps: ['feature29001'] },
  singleRecharge: { open, taps: ['feature29002'] },
  totalLogin: { open, taps: ['feature29003'] },
  claimed: { open, taps: ['領取'] },
  allReached: { switches: [['里程碑進度', '3017 1234567']], open, taps: ['feature29001'] },
  beginner: {
    account: 'new',
    setUp: ({ player }) => player.changeProfile({ level: 6 }),
    open,
    taps: ['feature29003'],
  },
  refused: { setUp: ({ world }) => world.faults.aim('refuse', 'getTotalRechargeList'), open },
  ended: { open, taps: [(game) => game.press('結束活動', '3001')] },
} satisfies Samples;
