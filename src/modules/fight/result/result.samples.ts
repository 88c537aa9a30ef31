/*
 * Describes by name the result screens that can be brought up as samples. Most go through a switch
 * for victory or defeat, whose text starts with the fight type by which the screen is chosen. The
 * two fled ones start a fast-attack command instead, and the one of the clan forest is taken over
 * from its own module.
 */
import { capture } from '@/modules/clan/forest/clanForest.samples';
import { ElementFastAttackCmd, TowerPointFastAttackCmd } from '@/modules/pve/commands';
import type { Sample, Samples } from '../../../../test/sample';

/** By the kind of fight and the number of awards. */
const won = (how: string): Sample => ({ switches: [['勝利結果', how]], taps: [3000] });
const lost = (how: string): Sample => ({ switches: [['失敗結果', how]], taps: [3000] });

/**
 * In areaArenaLost the spread comes first, so that its own taps replace those of `lost`.
 */
export default {
  won: won('14 5 0'),
  lost: lost('14 0'),
  arenaWon: won('3 3'),
  mazeWon: won('11 3'),
  mirageWon: won('12 3'),
  demon: won('17 3'),
  areaArenaLost: { ...lost('19 0'), taps: [(game) => game.waitFor('確定'), 2000] },
  warriorUp: lost('24 3'),
  towerWon: won('6 3'),
  towerFled: { open: () => TowerPointFastAttackCmd.start(25), taps: [3000] },
  elementFled: { open: () => ElementFastAttackCmd.start(7102), taps: [3000] },
  yamaWon: won('37 3'),
  yamaOwner: won('38 3'),
  yamaBoss: lost('39 0'),
  guTowerLost: lost('41 0'),
  clanBoss: lost('13 3'),
  clanForestBoss: capture,
  demonAttack: won('18 3'),
  teamPointLost: lost('21 0'),
  sharpPlus: won('25 3'),
  surprise: won('29 3'),
  areaBattleWon: won('15 3'),
  areaFinalsLost: lost('16 2'),
  dragonWon: won('26 3'),
  dragonFinalsWon: won('27 0'),
  apexLost: lost('42 2'),
  apexFinalsLost: lost('43 2'),
} satisfies Samples;
