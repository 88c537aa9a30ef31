import { GameData } from '@/model/meta/GameData';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import type { Sample, Samples } from '../../../../../test/sample';
import { recruit } from '../../../../../world/features/warrior/warriors';
import { WarriorFcCmd, WarriorInfoCmd } from '../../commands';

const hero = (id: number) => GameData.warriorData.getWarrior(id)!;
const frame =
  (id: number): Sample['open'] =>
  (game) =>
    game.open(WarriorInfoCmd, new WarriorInfoContext(hero(id)));

export default {
  protagonist: { open: WarriorInfoCmd },
  partner: { open: frame(221) },
  bare: { open: frame(225) },
  legend: { setUp: ({ player }) => recruit(player, 232, false), open: frame(232) },
  levels: { open: frame(223), taps: ['upgradeBtn'] },
  rising: { open: frame(216), taps: ['upgradeBtn', 'upgradeTen'] },
  noPills: { open: WarriorInfoCmd, taps: ['upgradeBtn'] },
  dressed: { open: frame(216), taps: ['fastDressBtn'] },
  attributes: { open: frame(221), taps: ['detailBtn'] },
  strengthened: { open: WarriorInfoCmd, taps: ['strengthenChainBtn'] },
  power: { open: frame(221), taps: [(game) => game.open(WarriorFcCmd, hero(221))] },
} satisfies Samples;
