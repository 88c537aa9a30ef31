import { beforeEach, expect, it } from 'vitest';
import { ButtonSlideTableView } from '@/component';
import { Facade } from '@/core/mvc';
import { Point, type Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../test/play';
import { nextStage } from '../../../../world/features/activity/byHand';
import { clanBattle } from '../../../../world/features/clan/battle';
import { ClanBattleCityItemView } from './ClanBattleCityItemView';
import { ClanBattlePointItemView } from './ClanBattlePointItemView';
import { ClanBattleClanRecordItemView } from './record/ClanBattleClanRecordItemView';

/** An outer point that nobody has attacked yet. */
const [CITY, POINT] = [3, 36_034];

let game: Game;
const { clanData, fightData } = GameData;

async function tap(...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.pass(600);
  }
}

const screens = () =>
  Facade.getMediators().flatMap(({ command }) =>
    command?.constructor.name.startsWith('ClanBattle') ? command.constructor.name : [],
  );
const city = () =>
  game.all(ClanBattleCityItemView).find((item) => item.city.templateId === CITY && !item.city.isMyClan());
const point = () => game.all(ClanBattlePointItemView).find((item) => item.point.templateId === POINT);

const wayOut = () =>
  Facade.getMediators()
    .map(({ viewComponent }) => (viewComponent as Sprite & { controls?: { quickEndBtn: Sprite | null } }).controls)
    .find((controls) => controls?.quickEndBtn)?.quickEndBtn;

beforeEach(async () => {
  game = await play('player', { whole: true });
});

it('leads from the main view through a city to a fight, whose stars show on all screens below it', async () => {
  await tap('仙盟', '仙盟戰');
  await game.until(city, 'no map came');
  const { targetClan } = clanData.clanBattleInfo!;
  const before = targetClan.getStarNum();
  await game.tap(city()!);
  await game.until(point, 'no city came');
  await game.tap(point()!);
  await tap('attackBtn', '開始戰鬥', '繼續挑戰');
  await game.until(() => targetClan.getStarNum() === before + 3, 'nothing was won');
  await game.until(() => game.shows('confirmBtn') || game.text.includes('戰鬥勝利'), 'the fight never ends');
  await game.rest(3000);
  await tap('確定');
  await game.until(() => !fightData.fight, 'the result stays');
  expect(screens()).toEqual(['ClanBattleInfoCmd', 'ClanBattleCityCmd', 'ClanBattlePointCmd']);
  await tap('closeBtn');
  expect(point()!.point.star).toBe(3);
  await tap('backBtn');
  expect(game.text).toContain(`${before + 3}/57`);
});

it('plays a recorded fight, and is back at the list', async () => {
  await tap('仙盟', '仙盟戰', 'recordBtn');
  const { x, y } = game.all(ButtonSlideTableView)[0].localToGlobal(new Point(400, 27));
  await game.tapAt(x, y);
  await game.tap(game.all(ClanBattleClanRecordItemView).at(-1)!.recordBtn);
  await game.until(() => fightData.fight?.replay, 'the fight never plays');
  expect(fightData.fight!.type).toBe(36);
  await game.until(wayOut, 'it has no way out');
  await game.tap(wayOut()!);
  await game.until(() => !fightData.fight, 'the replay stays');
  expect(game.text).toContain('進攻失敗');
});

it('gives way to the map by itself when the battle begins', async () => {
  await game.press('結束盟戰', '負');
  await tap('仙盟', '仙盟戰');
  await game.waitForText('對方');
  await game.rest(4000);
  await tap('確定');
  expect(screens()).toEqual(['ClanBattlePreCmd']);

  // A whole battle passes while the line is down. Its result waits for the next visit.
  for (const connection of [...game.world.connections]) connection.close();
  for (let i = 0; i < 2; i++) nextStage(game.world, clanBattle);
  await game.until(() => clanData.lastRecord, 'nobody tells of the battle');
  expect(screens()).toEqual(['ClanBattlePreCmd']);
  await game.press('活動下一階段', 'a1006');
  await game.until(city, 'the map never came');
  expect(screens()).toEqual(['ClanBattleInfoCmd']);
});
