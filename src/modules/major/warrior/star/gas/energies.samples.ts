import { GameData } from '@/model/meta/GameData';
import type { Sample, Samples, Step } from '../../../../../../test/sample';
import { WarriorGasCmd } from '../../../commands';

const of =
  (id: number): Sample['open'] =>
  (game) =>
    game.open(WarriorGasCmd, GameData.warriorData.getWarrior(id)!);
const at = (place: string, ...taps: Step[]): Sample => ({
  switches: [['五氣進度', `22101 ${place}`]],
  open: of(221),
  taps,
});

export default {
  nodes: at('2 5', 'upgradeBtn'),
  breakthrough: { ...at('2 10'), heavy: true },
  level: at('2 10', 'upgradeBtn', 3500),
  floor: at('4 10', 'upgradeBtn', 3500),
  end: at('10 0'),
  tooYoung: { open: of(225) },
  resting: { open: WarriorGasCmd },
} satisfies Samples;
