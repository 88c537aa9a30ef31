/*
 * Sample states of the equipment page, from a plain hero to open panels and a running event. A
 * sample may prepare the world with `setUp` or `switches`, then opens the page and follows its
 * taps. `allow` carries the reason why a covered button is accepted there.
 */
import { GameData } from '@/model/meta/GameData';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import type { Sample, Samples } from '../../../../../test/sample';
import { recruit } from '../../../../../world/features/warrior/warriors';
import { WarriorFcCmd, WarriorInfoCmd } from '../../commands';

const hero = (id: number) => GameData.warriorData.getWarrior(id)!;
/**
 * Returns a function so that the hero is looked up when the sample opens. For hero 232 this
 * matters: `setUp` has to recruit him first.
 */
const frame =
  (id: number): Sample['open'] =>
  (game) =>
    game.open(WarriorInfoCmd, new WarriorInfoContext(hero(id)));

const allow = { button: 'the level panel lies over the arrows, and a press beside it takes it away' };

export default {
  protagonist: { open: WarriorInfoCmd },
  partner: { open: frame(221) },
  bare: { open: frame(225) },
  legend: { setUp: ({ player }) => recruit(player, 232, false), open: frame(232) },
  highest: {
    // Raises the hero in the game's own data just before the page is built from it.
    open: (game) => {
      hero(221).level = GameData.globalInfo.topLevel;
      return game.open(WarriorInfoCmd, new WarriorInfoContext(hero(221)));
    },
  },
  levels: { open: frame(223), taps: ['upgradeBtn'], allow },
  rising: { open: frame(216), taps: ['upgradeBtn', 'upgradeTen'], allow },
  noPills: { open: WarriorInfoCmd, taps: ['upgradeBtn'], allow },
  dressed: { open: frame(216), taps: ['fastDressBtn', '點擊關閉'] },
  attributes: { open: frame(221), taps: ['detailBtn'] },
  strengthened: { open: WarriorInfoCmd, taps: ['strengthenChainBtn'] },
  chainPanel: {
    switches: [['主角差一次鍛造啟靈', '3']],
    open: WarriorInfoCmd,
    taps: ['equip601', 'forgeBtn', 2500, (game) => game.tapAt(360, 1100), 1500],
    allow: { button: 'the panel lies over the level and the skills until it is tapped' },
  },
  revel: {
    switches: [['結束活動', '3014'], ['開啟活動', '3014'], ...Array(3).fill(['活動下一階段', '3014'])],
    open: frame(223),
  },
  power: { open: frame(221), taps: [(game) => game.open(WarriorFcCmd, hero(221))] },
} satisfies Samples;
