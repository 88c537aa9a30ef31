import { GameData } from '@/model/meta/GameData';
import type { Sample, Samples } from '../../../../test/sample';
import { SharpPlusCmd } from '../commands';

const ACTIVE = ['鋒芒活躍點數', '50'] as [string, string];
const HURT = ['鋒芒首領傷害', '12'] as [string, string];

const at = (kind: number, more: Sample = {}): Sample => ({
  ...more,
  open: () => SharpPlusCmd.start(),
  taps: [`entry${kind}`, 600, ...(more.taps ?? [])],
});

export default {
  hub: { from: 'scene', taps: ['feature5013'] },
  hubAhead: { open: () => SharpPlusCmd.start(), switches: [['鋒芒他人積分', '90']] },
  singleAwards: { from: 'scene', taps: ['feature5013', 'boxBtn', 600] },
  seal: at(1),
  sealFree: at(1, { switches: [ACTIVE], taps: ['sealBtn', 700], heavy: true }),
  sealed: at(1, { switches: [ACTIVE], taps: ['sealBtn', 2600] }),
  sealDone: at(1, {
    switches: [['鋒芒活躍點數', '80']],
    taps: [() => Object.assign(GameData.sharpData, { sealStrongCount: 4 }).update()],
  }),
  boss: at(2),
  hurtTier: { from: 'scene', taps: ['feature5013', 'entry2', 'stop50000', 600] },
  bossHurt: at(2, { switches: [HURT] }),
  hurtAwards: at(2, { switches: [HURT], taps: ['awardBtn', 600] }),
  quests: at(3),
  questHanded: at(3, {
    switches: [
      ['達成任務', '77500010'],
      ['達成任務', '77500030'],
    ],
    taps: ['領取', 900, (game) => game.tapAt(360, 60), 600],
  }),
  exchange: at(4),
  soldOut: at(4, { taps: [() => Object.assign(GameData.sharpData, { exchangeCounts: { 2: 5 } }).update()] }),
  missing: at(4, { taps: ['兌換', 600] }),
  unasked: at(4, { taps: [() => Object.assign(GameData.sharpData, { nextNoConfirm: true }).update()] }),
  share: { from: 'scene', taps: ['feature5013', 'entry5', 600] },
  shared: at(5, { taps: ['shareBtn', 600] }),
} satisfies Samples;
