import { expect, it } from 'vitest';
import { FightLayout } from '@/conf/FightLayout';
import { pointer } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GuTowerFightFormationView } from '@/modules/fight/formation/gutower/GuTowerFightFormationView';
import { type Game, play } from '../../../../../../test/play';
import { GuTowerInfoView } from './GuTowerInfoView';
import { GuTowerPointView } from './GuTowerPointView';

let game: Game;
const tap = (...names: string[]) => game.tapInTurn(...names);
const shows = (text: string) => game.waitForText(text);
const floor = () => game.all(GuTowerInfoView)[0];
const formation = () => game.all(GuTowerFightFormationView)[0];
const standing = () =>
  Object.fromEntries(formation().record.attacker.warriorList.map(({ templateId, pos }) => [pos, templateId]));

/** Opens the line-up at a point of the first floor. */
async function arrange(num: number) {
  const view = game.all(GuTowerPointView).find(({ template }) => template.num === num)!;
  await game.tap(view.attackBtn);
  await tap('挑戰', '佈陣');
}

async function drag(from: number, to: number) {
  const cell = (pos: number) => formation().fieldView.localToGlobal(FightLayout.getPosition(pos, 8), true);
  pointer.down(cell(from).x, cell(from).y - 40);
  game.wait(60);
  pointer.move(cell(to).x, cell(to).y);
  game.wait(60);
  pointer.up(cell(to).x, cell(to).y);
  await game.rest();
}

it('arranges heroes on its own, fights for the last points of a floor, and goes on to the next floor', async () => {
  game = await play('player', { whole: true });
  await tap('試煉', '試煉之地', '蠱塔', 'floor1');
  await arrange(2);
  const before = standing();
  const [hero, other] = [4, 5].map((pos) => before[pos]);
  // That cell is closed here.
  await drag(4, 0);
  expect(standing()).toEqual(before);
  await drag(4, 5);
  expect([standing()[5], standing()[4]]).toEqual([hero, other]);
  // The first free cell is the closed one: who joins takes the next.
  const joining = formation().warriorList.find(({ templateId }) => !Object.values(standing()).includes(templateId))!;
  await game.tap(formation().getWarriorViewByTemplateId(joining.templateId)!);
  await game.rest();
  expect(Object.entries(standing()).find(([, id]) => id === joining.templateId)?.[0]).toMatch(/[1-8]/);
  await tap('backBtn');
  expect([formation(), GameData.fightData.fight, GameData.guTowerData.openGuTowerFormation]).toEqual([
    undefined,
    null,
    false,
  ]);

  for (const num of [4, 5]) {
    await arrange(num);
    await tap('開始戰鬥', '繼續挑戰');
    await shows('恭喜你戰勝');
    await game.rest(3000);
    await tap('確定');
    await game.until(() => !GameData.fightData.fight && floor()?.isSeen, 'the floor never came back');
    await game.rest(1000);
  }
  await tap('我知道了');
  await game.until(() => floor().guTower.templateId === 2, 'the next floor never opened');
});
