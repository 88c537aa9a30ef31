import { expect, it } from 'vitest';
import { ClanFeatureView } from '@/component';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { Point, pointer, type TextInput, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ShopCmd } from '@/modules/common/commands';
import { type Game, play } from '../../../../test/play';
import { ClanLandscape } from './ClanLandscape';

let game: Game;
const { clanData, profile } = GameData;

const clanScreens = () =>
  Facade.getMediators().flatMap(({ command }) => (command?.module === 'clan' ? command.constructor.name : []));

async function tap(...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.pass(600);
  }
}

function type(name: string, text: string) {
  const field = game.find<TextInput>(name);
  field.text = text;
  field.event('input');
}

it('leads from the main view through the list into a clan of the player’s own, and out again', async () => {
  game = await play('player', { whole: true });
  await game.press('退出仙盟');
  await tap('仙盟', 'checkBox');
  expect(game.find('listView').array.length).toBe(7);
  await tap('申請', '撤回', 'createBtn');
  for (const [name, refusal] of [
    ['雲a', '名稱不合規！'],
    ['雲', '仙盟名稱不少於2個字'],
  ]) {
    type('inputText', name);
    await tap('創建');
    expect(game.text).toContain(refusal);
  }
  type('inputText', '雲水之間天外天');
  await tap('changeBadgeBtn');
  await game.tap(game.find('badgeList').getCell(2));
  await tap('使用', '創建', 'yesBtn', '大殿');
  expect([clanData.clan?.name, clanData.clan?.badgeId]).toEqual(['雲水之間天外', 3]);
  expect(clanScreens()).toEqual(['ClanCmd', 'ClanHallCmd']);

  await tap('修改公告');
  type('hornTextArea', '<#r>廣納<b>賢才');
  await tap('確定', '管理', '修改名稱');
  type('txtInput', '雲水居');
  await tap('確定');
  expect(game.text).toMatch(/雲水居[\s\S]*<#r>廣納<b>賢才/);

  await tap('管理', '退出仙盟', 'yesBtn');
  expect([clanScreens(), profile.clanId]).toEqual([[], 0]);
});

it.each([
  ['cutBefore', ['ClanListCmd', 'ClanCreateCmd'], 0],
  ['cutAfter', ['ClanCmd'], 500],
] as const)('finds its way after a founding that was %s', async (fault, screens, paid) => {
  game = await play('player', { whole: true });
  const jade = game.player.bag.count(JADE);
  await game.press('退出仙盟');
  await tap('仙盟', 'createBtn');
  type('inputText', '雲水間');
  game.world.faults.aim(fault, 'createClan');
  await tap('創建', 'yesBtn');
  await game.pass(3000);
  expect([clanScreens(), jade - GameData.itemData.getItemNum(JADE)]).toEqual([screens, paid]);
});

it('answers an application from its prompt, and saves the clan’s demands', async () => {
  game = await play('player', { whole: true });
  await game.press('有人申請入盟');
  // Its place is the sixth, and five are in sight.
  GameData.promptData.removePrompt(1010);
  await game.pass(100);
  await game.tap(game.all(View).find(({ dataSource }) => dataSource?.id === 1004)!);
  await tap('handSelect', '同意', '修改');
  type('fcText', '12萬');
  await game.press('有人申請入盟');
  await tap('upBtn', 'closeBtn');
  await game.reconnect();
  expect(clanData.clan).toMatchObject({ members: 9, applyFc: 120_000, handJoin: false });
});

it('drags the near layers faster than the far ones, and goes back when the hall closes', async () => {
  game = await play('player', { whole: true });
  await tap('仙盟');
  const places = () => game.all(ClanFeatureView).map((view) => view.localToGlobal(new Point()).x);
  const start = places();
  pointer.down(600, 760);
  for (const x of [580, 540, 480]) {
    pointer.move(x, 760);
    game.wait(20);
  }
  pointer.up(480, 760);
  await game.pass(600);
  // The finger has gone 100 since the drag began, and nothing glides on.
  expect(places().map((x, i) => start[i] - x)).toEqual([65, 87, 125, 156, 156]);
  await tap('大殿', 'backBtn');
  expect(places()).toEqual(start);
  await tap('backBtn');
  expect(clanScreens()).toEqual([]);
});

it('opens the clan’s shop over the scene, and a kick leads back from there', async () => {
  game = await play('mate', { whole: true });
  await tap('仙盟', '仙盟商店');
  const shop = () => Facade.getMediators().find(({ command }) => command instanceof ShopCmd)?.command;
  expect([shop()?.context, clanScreens()]).toMatchObject([{ group: { templateId: 4 } }, ['ClanCmd']]);
  await game.press('被踢出仙盟');
  await game.pass(1000);
  expect([shop(), clanScreens(), GameData.uiStatus.isInInn]).toEqual([undefined, [], false]);
});

it.each([
  ['the scene', 1001, 'PveScene'],
  ['the inn', 1002, 'Inn'],
  ['the hero', 1003, 'Major'],
  ['the trials', 1005, 'Trial'],
])('leads back to %s, where the player came from, as the bag does', async (_, place, screen) => {
  game = await play('player', { whole: true });
  const { featureData } = GameData;
  Facade.getService(FeatureService).openFeature(place);
  await game.until(() => featureData.selectedNavigate === place);
  await game.pass(1000);
  const isThere = () =>
    featureData.selectedNavigate === place &&
    Facade.getMediators().some(
      ({ constructor: { name }, viewComponent }) => name === `${screen}ViewMediator` && viewComponent.isSeen,
    );
  for (const way of [
    ['feature7001', '大殿', 'backBtn', 'backBtn'],
    ['feature1006', 'backBtn'],
  ]) {
    await tap(...way);
    await game.pass(1000);
    expect([isThere(), clanScreens(), GameData.uiStatus.navigatorFlag.visible]).toEqual([true, [], true]);
  }
});

it.each([
  ['in play', () => game.press('被踢出仙盟')],
  [
    'while the line is down',
    async () => {
      game.world.faults.aim('loseAnswer', 'exitClan');
      await tap('closeBtn', '退出仙盟', 'yesBtn');
      await game.reconnect();
    },
  ],
])('closes all its screens when the clan is lost %s', async (_, lose) => {
  game = await play('mate', { whole: true });
  await tap('仙盟', '大殿', '管理', '仙盟日誌');
  expect(clanScreens().length).toBe(4);
  await lose();
  expect([clanScreens(), clanData.clan]).toEqual([[], null]);
});

it('shows the clan’s buildings from where the player has dragged the view, also on a stage that has grown', async () => {
  game = await play('player', { whole: true });
  await tap('仙盟');
  const bar = game.all(ClanLandscape)[0].hScrollBar!;
  bar.value = bar.max;
  game.resize(1580);
  await game.pass(600);
  expect([bar.max > 0, bar.value]).toEqual([true, bar.max]);
});
