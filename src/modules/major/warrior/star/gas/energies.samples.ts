import { Point, pointer, type Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../../../test/play';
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

const hold =
  (find: (game: Game) => Sprite): Step =>
  (game) => {
    const { width, height } = find(game).getOwnBounds();
    const { x, y } = find(game).localToGlobal(new Point(width / 2, height / 2));
    pointer.down(x, y);
    return game.rest();
  };

export default {
  nodes: at('2 5', 'upgradeBtn'),
  gains: at(
    '3 5',
    hold((game) => game.find('formationView')),
  ),
  breakthrough: { ...at('2 10'), heavy: true },
  level: at('2 10', 'upgradeBtn', 3500),
  floor: at('4 10', 'upgradeBtn', 3500),
  end: at('10 0'),
  tooYoung: { open: of(225) },
  resting: { open: WarriorGasCmd },
} satisfies Samples;
