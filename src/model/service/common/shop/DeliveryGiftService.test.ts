import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { GameApp, GuideView, installView } from '@/core/ui';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { sheetsAsJson } from '../../../../../world/sheets';
import { DeliveryGiftService } from './DeliveryGiftService';

const service = () => Facade.getService(DeliveryGiftService);
/** What the view tells: the scene shows, and no guide covers it. */
const scene = { pveSceneExit: true };
const guide = { current: () => null as any };

beforeEach(() => {
  scene.pveSceneExit = true;
  guide.current = () => null;
  installView(GameApp.getInstance(), scene as any);
  installView(GuideView, guide as any);
});

afterEach(() => {
  installView(GameApp.getInstance(), null);
  installView(GuideView, null);
});

function open(feature: number) {
  GameData.profile.features = [feature];
  GameData.featureData.openFeatureList();
}

function start() {
  GameConfig.load(JSON.parse(sheetsAsJson()));
  const game = testGame(DeliveryGiftService);
  GameData.profile.features = [16001];
  GameData.profile.level = 4;
  game.play();
  GameData.inited = true;
  const offer = (templateId: number) => game.answer(6001, { templateId, triggerTime: DateUtil.now() });
  /** What has popped up after a while. */
  const popups = () => {
    for (let i = 0; i < 20; i++) clock.advance(200);
    return game.opened.splice(0).map(([, gift]) => gift.templateId);
  };
  return { ...game, offer, popups };
}

it('asks for a pack once when it is reached, however often that is checked', () => {
  const game = start();
  for (let used = 0; used < 200; used++) service().checkDeliveryGift();
  expect(game.calls).toEqual([]);
  GameData.profile.level = 5;
  for (let used = 0; used < 200; used++) service().checkDeliveryGift();
  service().checkDeliveryGift([110100008]);
  expect(game.calls).toEqual([
    ['deliveryGiftRO', 'triggerGift', [1]],
    ['deliveryGiftRO', 'triggerGift', [3]],
  ]);
});

it.each<[string, () => void, () => void]>([
  ['a path', () => (GameData.questsData.pathQuests = {} as never), () => (GameData.questsData.pathQuests = null)],
  [
    'a cultivation result',
    () => (GameData.warriorData.fosterUpgrade = true),
    () => (GameData.warriorData.fosterUpgrade = false),
  ],
  ['a locked path', () => GameData.questsData.lockPath('test'), () => GameData.questsData.unlockPath('test')],
  ['a closed entry', () => (GameData.profile.features = []), () => open(16001)],
  [
    'the first recharge',
    () => GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_FIRST_RECHARGE),
    () => GameData.uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_FIRST_RECHARGE),
  ],
  ['a guide', () => (guide.current = () => ({ mask: 1 })), () => (guide.current = () => null)],
  ['another screen over the scene', () => (scene.pveSceneExit = false), () => (scene.pveSceneExit = true)],
])('holds a pack back during %s', (_, block, free) => {
  const game = start();
  block();
  game.offer(1);
  service().checkDeliveryGiftEject();
  expect(game.popups()).toEqual([]);
  free();
  Facade.notify('GUIDE_HIDE');
  service().checkDeliveryGiftEject();
  expect(game.popups()).toEqual([1]);
});

it('lets the entry go within a second of the last pack, which pops up no more', () => {
  const game = start();
  game.offer(1);
  game.popups();
  const later = vi
    .spyOn(DateUtil, 'now')
    .mockReturnValue(DateUtil.now() + GameConfig.getDeliveryGiftTemplate(1)!.cycle);
  service().checkDeliveryGiftEject();
  DateUtil.tick();
  while (CallLater.list.length) CallLater.run();
  later.mockRestore();
  expect([game.popups(), GameData.featureData.isFeatureOpen(16001)]).toEqual([[], false]);
});

it('offers a pack again that was bought before the connection was lost', () => {
  start();
  const { deliveryGiftData } = GameData;
  const triggerTime = DateUtil.now();
  const shown = [{ received: true }, {}].map((more) => {
    deliveryGiftData.setData([{ templateId: 1, triggerTime, ...more }]);
    return deliveryGiftData.getShowGiftList().length;
  });
  expect(shown).toEqual([0, 1]);
});

it('offers the next pack after a purchase, and none over the first recharge', () => {
  const game = start();
  game.offer(1);
  game.offer(2);
  // The second is a tab beside it.
  expect(game.popups()).toEqual([1]);
  game.answer(6002, { templateId: 1, received: true });
  expect(game.notices).toContainEqual(['DELIVERY_GIFT_BUY_SUCC', GameConfig.getDeliveryGiftTemplate(1)]);
  GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_FIRST_RECHARGE);
  Facade.notify('CLOSE_AWARD_VIEW');
  expect(game.popups()).toEqual([]);
  GameData.uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_FIRST_RECHARGE);
  Facade.notify('CLOSE_AWARD_VIEW');
  Facade.notify('CLOSE_AWARD_VIEW');
  expect(game.popups()).toEqual([2]);
  game.answer(6002, { templateId: 2, received: true });
  Facade.notify('CLOSE_AWARD_VIEW');
  expect([game.popups(), GameData.deliveryGiftData.buyGiftStatus]).toEqual([[], false]);
  expect(GameData.featureData.isFeatureOpen(16001)).toBe(false);
});
