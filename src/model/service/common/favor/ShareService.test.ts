import { afterEach, expect, it, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import type { ShareNodeTemplate } from '@/conf/favor/favor';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameApp, installView } from '@/core/ui';
import { clock, runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { GiftService } from '@/model/service/common/shop/GiftService';
import { SDKManager } from '@/platform/SDKManager';
import { DateUtil } from '@/utils/DateUtil';
import { playGame } from '../../../../../world/playGame';
import { ShareService } from './ShareService';

const service = () => Facade.getService(ShareService);
const dotOf = (feature: number) => GameData.featureData.getFeature(feature).displayTipNum;

afterEach(() => {
  ClientConfig.debug = false;
  vi.restoreAllMocks();
});

it('gives a gift for the first share, then the daily box: the main awards first, and anew each day', async () => {
  const game = await playGame('player', ShareService, GiftService, ItemService);
  const sdk = vi.spyOn(SDKManager, 'share').mockImplementation((done) => void runCallback(done));
  game.player.changeProfile({ shared: false });
  await game.settle();
  for (let shares = 0; shares < 5; shares++) {
    service().toShare();
    await game.settle();
  }
  expect(sdk.mock.calls[0][1]).toEqual({
    title: expect.any(String),
    imageUrl: expect.stringMatching(/^share\/icon\/\w+/),
  });
  expect(game.shown('AwardResultView.alert').map(([{ awardList }]) => awardList[0].num)).toEqual([50, 30, 1000, 1000]);
  expect(game.notices.filter(([name]) => name === 'WX_SHARE_FIRST_SUCC')).toHaveLength(1);

  await game.logInAnew();
  const { profile, giftData } = GameData;
  expect([profile.isFirstShare(), giftData.giftMap[301001].received, profile.simpleData.shareBoxOpenCount]).toEqual([
    false,
    true,
    3,
  ]);
  // The weekly box lies below the daily one, and has a dot of its own.
  expect(dotOf(FeatureId.SHARE)).toBe(1);
  game.world.advance(86_400_000);
  await game.settle();
  await game.settle();
  expect(dotOf(FeatureId.SHARE)).toBe(2);
});

it('counts awards and month cards of those who joined, until the records are reset', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // Others don't see the month cards yet.
  ClientConfig.debug = true;
  const game = await playGame('player', ShareService, ItemService);
  const { simpleData } = GameData.profile;
  await game.press('shareRO', '好友加入');
  await game.press('shareRO', '好友購買月卡');
  await game.press('shareRO', '好友購買月卡');
  await game.press('shareRO', '啟用分享碼');
  // For joining, for his strength, his level and his payment.
  expect([dotOf(502002), dotOf(502003), simpleData.shareCodeActived]).toEqual([4, 2, true]);
  service().rpc('shareRO', 'receiveAward', [3]);
  service().receiveMonthCard(2);
  await game.settle();
  expect([dotOf(502002), dotOf(502003)]).toEqual([3, 1]);
  await game.logInAnew();
  expect([dotOf(502002), dotOf(502003)]).toEqual([3, 1]);
  await game.press('shareRO', '重置分享');
  expect([dotOf(502002), dotOf(502003), simpleData.shareInfoList]).toEqual([0, 0, []]);
});

it('lets pictures of seen dramas be claimed once, also where nothing can be shared', async () => {
  const game = await playGame('player', ShareService, ItemService);
  const { nodeList } = GameData.shareData;
  const counts = () => [10010402, 100104].map((id) => GameData.featureData.getFeature(id).selfTipNum);
  expect([counts(), dotOf(FeatureId.SHARED_PICTURES)]).toEqual([[2, 2], 0]);
  service().receiveNodeAward(nodeList[0]);
  service().receiveNodeAward(nodeList[0]);
  await game.settle();
  expect([counts(), game.shown('AwardResultView.alert').length]).toEqual([[1, 1], 1]);

  // A surprise of an earlier login, as the record of its scene tells it
  const unseen = nodeList.find((node) => !node.actived)!;
  const { id: target, pointId } = GameConfig.getSheetList('pveSurprise', 'id')[0];
  vi.spyOn(unseen, 'getTemplate').mockReturnValue({ ...unseen.getTemplate(), type: 1, target } as ShareNodeTemplate);
  GameData.pveData.getScene(GameConfig.getPvePointTemplate(pointId)!.scene)!.finishSurprise = [target];
  service().checkShareNodeActivated();
  await game.settle();
  expect([unseen.actived, counts()]).toEqual([true, [2, 2]]);
});

it('checks the weekly box once a week, however often the player has logged in', async () => {
  const game = await playGame('player', ShareService);
  const check = vi.spyOn(service(), 'checkWeekBoxAwardTip');
  await game.logInAnew();
  await game.logInAnew();
  check.mockClear();
  vi.spyOn(DateUtil, 'now').mockReturnValue(DateUtil.now() + 14 * 86_400_000);
  DateUtil.tick();
  expect(check).toHaveBeenCalledTimes(1);
});

it('opens the weekly box once for sharing, and counts each player who joined once', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await playGame('player', ShareService, ItemService);
  const dot = () => GameData.featureData.getFeature(502004).displayTipNum;
  ClientConfig.debug = true;
  expect(dot()).toBe(1);
  service().toShareGroup();
  await game.settle();
  expect([dot(), game.shown('AwardResultView.alert').length]).toEqual([0, 1]);
  service().toShareGroup();
  await game.settle();
  expect(game.shown('AwardResultView.alert')).toHaveLength(1);

  game.answer(42004, { targetId: 7, level: 10 });
  game.answer(42004, { targetId: 7, level: 30 });
  expect(GameData.profile.simpleData.shareInfoList).toMatchObject([{ targetId: 7, level: 30 }]);
});

it('offers a picture that was reached in a fight after it, and the first share half a minute after that has closed', async () => {
  const game = await playGame('new', ShareService);
  const opened = () => game.opened.map(([command]) => command).filter((name) => name.startsWith('Share'));
  let closed = 0;
  const stage = {
    pveSceneExit: true,
    get hasPopup() {
      return opened().length > closed;
    },
  };
  installView(GameApp.getInstance(), stage as never);
  const pass = (seconds = 4) => {
    for (let i = 0; i < seconds * 5; i++) clock.advance(200);
  };
  ClientConfig.debug = true;
  const node = GameData.shareData.nodeList.find((one) => !one.actived)!;
  GameData.questsData.majorQuests = null;
  GameData.fightData.fight = {} as never;
  service().checkShareNode(node.getTemplate().type, node.getTemplate().target);
  pass();
  expect(opened()).toEqual([]);
  service().offerFirstShare();
  GameData.fightData.fight = null;
  pass(40);
  expect([opened(), node.actived]).toEqual([['ShareNodeCmd'], true]);
  closed = 1;
  pass(29);
  expect(opened()).toEqual(['ShareNodeCmd']);
  pass(2);
  expect(opened()).toEqual(['ShareNodeCmd', 'ShareFirstCmd']);
  installView(GameApp.getInstance(), null);
});
