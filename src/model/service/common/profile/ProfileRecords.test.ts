import { afterEach, beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { DateUtil } from '@/utils/DateUtil';
import { playGame, playGameIn } from '../../../../../world/playGame';
import { ProfileService } from './ProfileService';

const VIP = 910102;
const SCORE = 34020002;
const TITLES = 100304;
const GIFT_TIP = 'LOCAL_VIP_LEVEL_GIFT_DAY_TIP';
const GREEN = 32300002;

const { profile } = GameData;
const service = () => Facade.getService(ProfileService);
const dot = (feature: number) => GameData.featureData.getFeature(feature).displayTipNum;

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  GameData.setLocalValue(GIFT_TIP, 0);
});
afterEach(() => {
  ClientConfig.debug = false;
  vi.restoreAllMocks();
});

it('counts VIP awards and gifts: the cheap ones once a day, none before their list has come', async () => {
  const game = await playGame('player', ItemService);
  const recounted = async () => {
    service().checkVipTip();
    await game.settle();
    return dot(VIP);
  };
  // Levels 0 to 6, three gifts for goods, and a free one.
  expect(dot(VIP)).toBe(7 + 3 + 1);
  game.player.bag.take([{ id: 10100001, num: game.player.bag.count(10100001) - 100 }]);
  await game.settle();
  expect(dot(VIP)).toBe(7 + 2 + 1);
  GameData.setLocalTipTime(GIFT_TIP);
  expect(await recounted()).toBe(7 + 1);
  profile.commonData.vipLevelGiftList = null;
  expect(await recounted()).toBe(7);
});

it('counts VIP gifts also when the server leaves out the empty list of those bought', async () => {
  await playGameIn({ terse: true }, 'player', ItemService);
  expect(dot(VIP)).toBe(7 + 3 + 1);
});

it('tells of a VIP level only when it has changed', async () => {
  const game = await playGame('player');
  const heard = vi.fn();
  profile.once('PROFILE_VIP_UPDATE', null, heard);
  const told = () => game.notices.filter(([name]) => name === 'PROFILE_VIP_UPDATE').length;
  game.answer(1034, { vip: profile.vip });
  expect([heard.mock.calls.length, told()]).toEqual([1, 0]);
  game.answer(1034, { vip: profile.vip + 1 });
  expect(told()).toBe(1);
  game.answer(1034, {});
  expect(profile.vip).toBe(0);
});

it('unlocks, wears and loses titles, with a dot while an item waits', async () => {
  const game = await playGame('player', ItemService);
  const ask = (method: string, id: number) => {
    service().rpc('profileRO', method, [id]);
    return game.settle();
  };
  expect(dot(TITLES)).toBe(5);
  for (const id of [101, 102, 301, 401, 201]) await ask('activeWarriorTitle', id);
  // The last one is for a week, and more of its items can lengthen that.
  expect(dot(TITLES)).toBe(1);
  game.player.bag.take([{ id: 32200003, num: game.player.bag.count(32200003) }]);
  await game.settle();
  // Two colours wait; they count as one.
  expect(dot(TITLES)).toBe(1);
  await ask('activeWarriorTitleColor', GREEN);
  await ask('activeWarriorTitleColor', GREEN + 1);
  expect(dot(TITLES)).toBe(0);
  expect(game.notices).toContainEqual(['WARRIOR_TITLE_ACTIVE', GREEN]);

  await ask('activeWarriorTitle', 101);
  expect(game.shown('AwardResultView.alert')).toHaveLength(1);

  // The id of this one is that of its item.
  await game.world.step(() => game.player.bag.give([{ id: 32200015, num: 1 }]));
  await game.settle();
  expect(dot(TITLES)).toBe(1);
  await ask('activeWarriorTitle', 32200015);
  expect([dot(TITLES), profile.simpleData.warriorTitleMap[32200015].isActived()]).toEqual([0, true]);

  for (const id of [101, 102, 201]) await ask('equipWarriorTitle', id);
  await ask('changeWarriorTitleColor', GREEN);
  await game.logInAnew();
  expect([profile.warriorTitle, profile.warriorTitleColor]).toEqual([{ 1: 201, 4: 102 }, GREEN]);

  game.world.advance(7 * 86_400_000);
  await game.settle();
  expect([profile.warriorTitle, profile.simpleData.warriorTitleMap[201].isActived()]).toEqual([{ 4: 102 }, false]);
  await ask('equipWarriorTitle', 201);
  await ask('unequipWarriorTitle', 102);
  expect(profile.warriorTitle).toEqual({});

  game.answer(2953, { warriorTitle: { 4: 102 } });
  expect([profile.warriorTitle, profile.warriorTitleColor]).toEqual([{ 4: 102 }, GREEN]);
  game.answer(2953, JSON.parse('{ "warriorTitle": null }'));
  expect(profile.warriorTitle).toEqual({});
  expect(game.shown('TipsView.showAlert').at(-1)).toEqual(['稱號尚未啟動']);
});

it('takes each award once, and knows that after the next login', async () => {
  const game = await playGame('player', ItemService);
  const [preview] = GameConfig.getSheetList('dreamInfoPreview', 'id');
  for (let taps = 0; taps < 2; taps++) {
    service().receiveActiveGift(3);
    service().buyVipGift(2);
    service().receiveDreamInfoPreviewAward(preview.id);
    service().receiveVersionForeshow();
  }
  service().receiveFeatureForeshowAward();
  for (let taps = 0; taps < 2; taps++) service().activeFairySound(SCORE);
  await game.settle();
  service().useFairySound(2001, SCORE);
  service().finishFairySound(SCORE);
  service().receiveDreamInfoPreviewAward(preview.id);
  await game.settle();
  expect([game.shown('AwardResultView.alert').length, game.shown('TipsView.showAlert')]).toEqual([3, []]);
  expect(game.notices).toContainEqual(['FAIRY_SOUND_LISTENED', SCORE]);

  const expectTaken = () => {
    expect(profile.commonData).toMatchObject({ vipActiveList: [3], vipLevelGiftList: [2] });
    expect(profile.simpleData).toMatchObject({
      dreamInfoPreviewReceiveds: [preview.id],
      versionForeshowReceivedIds: [1],
      featureForeshowList: [GameConfig.getSheetList('featureForeshow', 'id')[0].id],
      fairySoundActivateds: [34020001, SCORE],
      fairySoundListenedCountMap: { [SCORE]: 1 },
      fairySound: { 2001: SCORE },
    });
    // What is left is hidden from others, and has no red dot.
    expect([dot(1010105), dot(180010105)]).toEqual([0, 0]);
    expect(profile.simpleData.fairySoundList.map(({ flags }) => flags)).toEqual([8, 12, 0, 0, 16]);
  };
  expectTaken();
  await game.logInAnew();
  expectTaken();
});

it.each([
  ['a new player', { levelReq: 60 }, false, 2],
  ['a player beyond its level', { levelReq: 59 }, false, 0],
  ['a server beyond its day', { openDay: 1 }, false, 0],
  ['whoever debugs', { levelReq: 59, openDay: 1 }, true, 2],
])('reports a tap, once in its time, for %s', async (_, limits, debug, reports) => {
  const game = await playGame('player');
  const template = { levelReq: 0, openDay: 0, checkTime: 10, ...limits };
  vi.spyOn(GameConfig, 'getLogClickTypeTemplate').mockReturnValue(template as never);
  ClientConfig.debug = debug;
  const start = DateUtil.now();
  for (const ms of [0, 9999, 10_000]) {
    vi.spyOn(DateUtil, 'now').mockReturnValue(start + ms);
    service().logProfileClick(1);
  }
  expect(game.calls).toEqual(Array(reports).fill(['profileRO', 'logProfileClick', 1, 0, '']));
});

it.each([
  ['an app', 'kvt_android', false, [], 0],
  ['an app that is debugged', 'kvt_android', true, [['syncGameClubData', '', '', '']], 0],
  ['a build with a club', 'zk_ly', false, [['syncGameClubData', 's', 'd', 'i'], ['entryGameClub']], 2],
])('asks for the game club and enters it in %s', async (_, loginType, debug, calls, dots) => {
  const game = await playGame('player');
  const succeed = ({ success }: any) => success({ signature: 's', encryptedData: 'd', iv: 'i' });
  vi.stubGlobal('wx', { getGameClubData: succeed, openGameClub: succeed });
  onTestFinished(() => void vi.unstubAllGlobals());
  Object.assign(ClientConfig, { loginType, debug });
  GameData.featureData.openFeatureList();
  service().getGameClubData();
  service().entryGameClub();
  expect(game.calls.map(([, ...call]) => call)).toEqual(calls);
  await game.settle();
  expect(dot(31013)).toBe(dots);
});
