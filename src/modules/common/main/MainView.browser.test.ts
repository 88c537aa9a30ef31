import { beforeEach, expect, it, vi } from 'vitest';
import { FeatureButton } from '@/component/feature/FeatureButton';
import { FeatureLayoutUtil } from '@/component/feature/FeatureLayoutUtil';
import { tips } from '@/component/message/tips';
import { FeatureId } from '@/conf/feature/FeatureId';
import { COPPER, JADE } from '@/conf/goods';
import { Command, Facade } from '@/core/mvc';
import { AlertContext, AlertView } from '@/core/ui';
import { liveObjects, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { QuestsSeeInfo } from '@/model/meta/quests/QuestsSeeInfo';
import { UIStatus } from '@/model/meta/UIStatus';
import { type Game, play } from '../../../../test/play';
import { FeatureForeshowCmd, MainCmd, ResFindCmd, SettingCmd, SurfaceCmd } from '../commands';
import { SurfaceView } from '../surface/SurfaceView';
import { FcUpdateView } from './FcUpdateView';

let game: Game;
beforeEach(async () => {
  // Without the scene, which never stands still.
  game = await play();
  await game.open(MainCmd);
  await game.open(SurfaceCmd);
});

it('stands once, however often the player logs out and in', async () => {
  const count = () => ({
    layers: [game.app.popupLayer.numChildren, game.app.surfaceLayer.numChildren],
    mediators: Facade.getMediators().map((mediator) => mediator.constructor.name),
    buttons: Object.keys(FeatureLayoutUtil.featureMap).length,
    ...liveObjects(),
    // Those that nobody has seen for a while go by themselves.
    pictures: Math.max(pictures, liveObjects().pictures),
  });
  const { pictures } = liveObjects();
  const before = count();
  expect(before.layers).toEqual([2, 1]);
  for (let i = 0; i < 10; i++) {
    Facade.notify('LOGOUT');
    expect([game.app.mainView, game.app.surfaceLayer.numChildren]).toEqual([null, 0]);
    // Whoever starts them twice gets one.
    for (const command of [MainCmd, SurfaceCmd, MainCmd, SurfaceCmd]) command.start();
    await game.until(() => game.app.mainView && game.app.surfaceLayer.numChildren);
    await game.rest();
  }
  expect(count()).toEqual(before);

  const looks = vi.spyOn(SurfaceView.prototype, 'checkLayout');
  GameData.uiStatus.update();
  game.wait(40);
  expect(looks).toHaveBeenCalledTimes(1);
  looks.mockRestore();
});

it('draws nothing while it stands still, and a button once for many changes of its red dot', async () => {
  // What the world has sent since the bars opened is drawn by then.
  await game.rest();
  game.photo();
  expect(game.drawn(100)).toBe(0);
  const draws = vi.spyOn(FeatureButton.prototype as any, 'draw');
  const feature = GameData.featureData.getFeature(FeatureId.SHOPS);
  for (let i = 1; i <= 200; i++) feature.setTipNum(i);
  game.wait(40);
  expect(draws).toHaveBeenCalledTimes(1);
  draws.mockRestore();
});

it('tells of more power only while nothing is celebrated or asked, and again what was cut short', async () => {
  const { profile, uiStatus } = GameData;
  const bands = () => game.app.topLayer.children.filter((child) => child instanceof FcUpdateView).length;
  profile.fc += 100;
  Facade.notify('FC_UPDATE', { fc: profile.fc });
  game.wait(100);
  expect(bands()).toBe(1);
  uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_LEVEL_UP);
  uiStatus.update();
  for (let i = 0; i < 5; i++) game.wait(500);
  expect(bands()).toBe(0);
  uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_LEVEL_UP);
  game.wait(600);
  expect(bands()).toBe(1);
  AlertView.confirm(new AlertContext('走吧？'));
  await game.until(() => !bands());
  await game.rest();
  await game.tap('cancelBtn');
  await game.until(() => bands() === 1);
});

it('opens the settings by a tap on the own head', async () => {
  await game.tapAt(50, 50);
  await game.until(() => Facade.getMediators().some(({ command }) => command instanceof SettingCmd));
});

it('keeps all its parts while a popup lies over it', async () => {
  const buttons = Object.values(FeatureLayoutUtil.featureMap);
  const draws = vi.spyOn(FeatureButton.prototype as any, 'draw');
  await game.open(ResFindCmd);
  await game.tap('closeBtn');
  // The reminder's red dot has gone from its own button.
  expect(draws.mock.contexts.map((button: any) => button.feature.id)).toEqual([31007]);
  expect(Object.values(FeatureLayoutUtil.featureMap)).toEqual(buttons);
  draws.mockRestore();
});

it('shows a gain at once, and leads to where one gets more', async () => {
  const opened: string[] = [];
  const { opener } = Command;
  Command.opener = (command) => opened.push(command.constructor.name);
  game.player.bag.give([{ id: COPPER, num: -400_000 }]);
  await game.settle();
  expect(game.text).toContain('60萬');
  const tapAt = (x: number) => game.tapAt(x, 36);
  await tapAt(330);
  expect(opened).toEqual(['EquipExploreResultBuyCmd']);
  await tapAt(490);
  expect(opened).toHaveLength(1);
  Command.opener = opener;
});

it('hands out the award for looking ahead once', async () => {
  const money = game.player.bag.count(COPPER);
  await game.open(FeatureForeshowCmd);
  await game.tap('receiveBtn');
  expect(game.player.bag.count(COPPER)).toBe(money + 2000);
  expect(GameData.profile.simpleData.featureForeshowList).toEqual([1]);
});

it('shows the last award for looking ahead as taken, though no feature follows it', async () => {
  const { simpleData } = GameData.profile;
  const view = await game.open(FeatureForeshowCmd);
  simpleData.featureForeshowList = [1, 2, 3];
  simpleData.currForeshow = 0;
  simpleData.update();
  await game.rest();
  expect([view.receiveBtn.label, view.receiveBtn.disabled]).toEqual(['已領取', true]);
});

it('buys back what was missed, one by one or all together', async () => {
  const view = await game.open(ResFindCmd);
  const jade = game.player.bag.count(JADE);
  const { price } = view;
  await game.tap('findBtn');
  expect(game.player.bag.count(JADE)).toBe(jade - price);
  expect([view.price, view.findBtn.visible]).toEqual([0, false]);
});

it('offers what the next day has missed while the list is open', async () => {
  const [{ templateId }] = GameData.resFindData.getFindList();
  const view = await game.open(ResFindCmd);
  game.player.push(44050, [{ templateId, findCount: 3 }]);
  await game.rest();
  const { price, findBtn, resList } = view;
  expect([price > 0, findBtn.visible, resList.length]).toEqual([true, true, 1]);
});

it('lets sparks fly to the story review when an entry of it is complete', async () => {
  const fly = vi.spyOn(tips, 'showFlyEffect');
  const [templateId] = Object.keys(GameData.questsSeeInfoData.questsSeeInfoMap).map(Number);
  game.player.push(3609, { templateId, status: QuestsSeeInfo.STATUS_COMPASSABLE });
  await game.settle();
  const [[, { x, y }]] = fly.mock.calls;
  expect(FeatureLayoutUtil.featureMap[FeatureId.REVIEW].contains(Stage.root.findHit(x, y)!)).toBe(true);
});
