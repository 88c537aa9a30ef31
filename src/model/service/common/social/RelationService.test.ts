import { describe, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { RelationData, RelationList } from '@/model/meta/social/RelationData';
import { RelationFriend } from '@/model/meta/social/RelationFriend';
import { DateUtil } from '@/utils/DateUtil';
import { neighbours, residents } from '../../../../../world/game/neighbours';
import { playGame } from '../../../../../world/playGame';
import { RelationService } from './RelationService';

const CRYSTAL = 10100081;
const [MUTUAL, , , FOLLOWED, MARKUP, , , FOLLOWER, , , BANNED, STRANGER] = neighbours.map(({ profileId }) => profileId);
neighbours[4].name = '<b>無名</b>#r客';

const { relationData } = GameData;
const service = () => Facade.getService(RelationService);
const dot = () => GameData.featureData.getFeature(FeatureId.FRIENDS).displayTipNum;

async function play() {
  const game = await playGame('player', RelationService);
  return {
    ...game,
    tips: () => game.shown('TipsView.showAlert').flat(),
    /** Says yes to the last question, and gives its text. */
    async agree() {
      const [question] = game.shown('AlertView.alert').at(-1)!;
      runCallback(question.yesHandler);
      await game.settle();
      return question.content;
    },
  };
}

async function playAlone() {
  const game = await play();
  relationData.setData({ relations: [] });
  relationData.checkTipNum();
  return game;
}

/** The names of the lists that hold a player, as often as they hold him. */
const listsOf = (id: number) =>
  (['attentionList', 'followerList', 'friendList', 'blackList'] as const).flatMap((name) =>
    relationData[name].filter(({ profileId }) => profileId === id).map(() => name),
  );

describe('answers in any order', () => {
  type Answer = [code: number, payload: unknown];
  const ID = 7;
  const kind = (friendType: number): Answer => [2902, { profileId: ID, friendType }];
  const came: Answer = [2906, { profileId: ID, sender: false }];
  const taken: Answer = [2908, ID];
  const unfollowed: Answer = [2904, { profileId: ID }];
  const banned: Answer = [2911, { profileId: ID, friendType: 4, banned: true }];
  const unbanned = (more = {}): Answer => [2910, { profileId: ID, removed: true, ...more }];

  it.each<[string, Answer[], string[], number[]]>([
    ['a repeated follow', [kind(1), kind(1)], ['attentionList'], [0, 0]],
    ['a follower with a crystal', [kind(2), came, came], ['followerList'], [0, 1]],
    ['who is followed back', [kind(2), came, kind(3), kind(3)], ['friendList'], [1, 0]],
    ['a friend who becomes a follower', [kind(3), came, kind(2)], ['followerList'], [0, 1]],
    ['a crystal of one who is only followed', [kind(1), came, kind(3)], ['friendList'], [0, 0]],
    ['a crystal that is taken twice', [kind(3), came, taken, [2909, [ID]], came], ['friendList'], [0, 0]],
    ['crystals of a stranger', [came, taken, [2912, { profileId: ID, valueType: 1, value: 5 }]], [], [0, 0]],
    ['an unfollowed friend', [kind(3), came, unfollowed, taken], [], [0, 0]],
    ['a black-listed friend', [kind(3), came, banned, banned, unfollowed], ['blackList'], [0, 0]],
    ['a friend who black-lists the player', [kind(3), came, [2911, { profileId: ID, banned: false }]], [], [0, 0]],
    ['off the black list', [banned, unbanned(), unbanned()], [], [0, 0]],
    ['off the black list as a follower', [banned, unbanned({ friendType: 2 })], ['followerList'], [0, 0]],
  ])('%s', async (_, answers, lists, [friends, followers]) => {
    const game = await playAlone();
    for (const [code, payload] of answers) game.answer(code, payload);
    expect(listsOf(ID)).toEqual(lists);
    expect(relationData.getGivers(RelationList.FRIENDS).length).toBe(friends);
    expect(relationData.getGivers(RelationList.FOLLOWERS).length).toBe(followers);
    expect(dot()).toBe(friends + followers);
  });

  it('lets the player follow whom he has taken off the black list', async () => {
    const game = await playAlone();
    for (const [code, payload] of [banned, unbanned({ friendType: 4 })]) game.answer(code, payload);
    service().addAttention(ID);
    expect(game.calls).toEqual([['relationRO', 'addAttention', ID]]);
  });

  it('announces the lists that a player has left and joined, and no other', async () => {
    const game = await playAlone();
    game.answer(...kind(2));
    game.answer(2905, [{ profileId: ID, friendType: 2 }]);
    const announced: number[] = [];
    relationData.on('FRIEND_LIST_UPDATE', announced, (list: number) => announced.push(list));
    game.answer(...kind(3));
    relationData.offAllCaller(announced);
    expect(announced).toEqual([1, 2, 4]);
    expect(game.notices.at(-1)).toEqual(['RELATION_PROFILE_PREVIEW_UPDATE', { 1: 3 }]);
  });
});

it('knows a friend by his new name, also in their talks', async () => {
  const game = await play();
  const talk = GameData.chatData.listMember({ memberId: MUTUAL, name: '舊名' });
  game.answer(2912, { profileId: MUTUAL, valueType: 4, value: '新名' });
  expect([relationData.friendList.find(({ profileId }) => profileId === MUTUAL)?.name, talk.name]).toEqual([
    '新名',
    '新名',
  ]);
});

it('follows, unfollows and black-lists; who still follows the player comes back as a follower', async () => {
  const game = await play();
  service().addAttention(STRANGER);
  service().addAttention(STRANGER);
  await game.settle();
  expect([game.calls.length, listsOf(STRANGER)]).toEqual([1, ['attentionList']]);
  game.world.advance(3000);
  await game.settle();
  expect(listsOf(STRANGER)).toEqual(['friendList']);

  service().cancelAttention(MARKUP);
  expect(await game.agree()).toBe('是否確認刪除【&lt;b&gt;無名&lt;/b&gt;#r客】？刪除後雙方好感度將清零！');
  expect([listsOf(MARKUP), relationData.relationFriendMap[MARKUP].friendPoint]).toEqual([['followerList'], 0]);

  service().addBlackList({ id: MUTUAL, name: '甲' });
  expect(await game.agree()).toBe('是否確認將【甲】拉黑？拉黑後將遮罩該好友所有資訊！');
  service().addBlackList({ id: FOLLOWER, name: '乙' });
  expect(await game.agree()).toBe('確定要將【乙】加入黑名單嗎？');
  expect([listsOf(MUTUAL), relationData.banned(FOLLOWER)]).toEqual([['blackList'], true]);

  service().removeBlackList(MUTUAL);
  await game.settle();
  expect(listsOf(MUTUAL)).toEqual(['followerList']);
  expect(game.tips()).toEqual(['成功刪除好友', '您已成功拉黑', '您已成功拉黑', '已從黑名單移除']);
});

it('sends and takes crystals as far as the day allows, and begins anew the next day', async () => {
  const game = await play();
  expect(dot()).toBe(5);
  service().sendFriendCrystal(MUTUAL);
  await game.settle();
  service().fastSendFriendCrystal();
  const ids: number[] = game.calls.at(-1)![2];
  expect([ids[0], ids.length, ids.includes(MUTUAL)]).toEqual([FOLLOWED, 6, false]);

  const owned = game.player.bag.count(CRYSTAL);
  game.player.counter(CounterId.CRYSTAL_TAKINGS).spend(17);
  service().fastReceiveFriendCrystal(1);
  await game.settle();
  expect(game.player.bag.count(CRYSTAL) - owned).toBe(3);
  expect([relationData.getGivers(RelationList.FRIENDS).length, dot()]).toEqual([1, 0]);
  expect(relationData.relationFriendMap[MUTUAL]).toMatchObject({ sended: true, received: true, friendPoint: 1270 });

  game.world.advance(86_400_000);
  await game.settle();
  DateUtil.tick();
  expect(relationData.relationFriendMap[MUTUAL]).toMatchObject({ sended: false, received: false });
  service().fastReceiveFriendCrystal(1);
  service().sendFriendCrystal(MUTUAL);
  await game.settle();
  expect(game.tips()).toEqual(['當前沒有可領取的友情晶玉呢']);
});

type Game = Awaited<ReturnType<typeof play>>;
const fill = (record: object) => (game: Game) => {
  for (let profileId = 1; profileId <= 50; profileId++) game.answer(2902, { profileId, ...record });
};
const useUp = (id: number) => (game: Game) => game.player.counter(id).spend(game.player.counter(id).left);

it.each<[string, (game: Game) => void, () => void]>([
  ['好友數量已達上限！', fill({ friendType: 1 }), () => service().addAttention(STRANGER)],
  ['好友數量已達上限！', fill({ friendType: 3 }), () => service().fastAddAttention(2)],
  ['進入黑名單後無法添加該玩家！', () => {}, () => service().addAttention(BANNED)],
  ['當前沒有可添加的小夥伴呢', () => {}, () => service().fastAddAttention(1)],
  ['當前沒有可添加的小夥伴呢', (game) => game.answer(2915), () => service().fastAddAttention(4)],
  ['今日贈送次數已達上限！', useUp(CounterId.CRYSTAL_GIFTS), () => service().fastSendFriendCrystal()],
  ['當前沒有可贈送的小夥伴呢', () => service().fastSendFriendCrystal(), () => service().fastSendFriendCrystal()],
  ['今日領取次數已達上限！', useUp(CounterId.CRYSTAL_TAKINGS), () => service().receiveFriendCrystal(MUTUAL)],
  ['當前沒有可領取的友情晶玉呢', () => {}, () => service().fastReceiveFriendCrystal(3)],
  ['', fill({ friendType: 4, banned: true }), () => service().addBlackList({ id: STRANGER, name: '丙' })],
])('refuses without asking the server: %s', async (text, prepare, act) => {
  const game = await play();
  prepare(game);
  await game.settle();
  game.calls.length = 0;
  act();
  expect([game.tips().join(), game.calls, game.shown('AlertView.alert')]).toEqual([text, [], []]);
});

it('leaves the limit of the day to a server that has no counter for it', async () => {
  const game = await play();
  const sheet = vi.spyOn(GameConfig, 'getCdTemplate').mockReturnValue(null);
  useUp(CounterId.CRYSTAL_GIFTS)(game);
  await game.settle();
  game.calls.length = 0;
  service().sendFriendCrystal(MUTUAL);
  sheet.mockRestore();
  expect(game.calls).toEqual([['relationRO', 'sendFriendCrystal', MUTUAL]]);
});

it('can try again to follow somebody who has too many followers', async () => {
  const game = await play();
  for (let i = 0; i < 2; i++) {
    service().addAttention(residents[neighbours.length].profileId);
    await game.settle();
  }
  expect(game.tips()).toEqual(['對方粉絲數量已達上限！', '對方粉絲數量已達上限！']);
});

it('shows what another client does: following, crystals, a new name and head, leaving, black-listing', async () => {
  const game = await play();
  const own = GameData.profile.id;
  let other = await game.world.client('traveller');
  const role = game.world.player('traveller', '1');
  const { id } = role.profile;
  const after = async (object: string, method: string, arg: unknown) => {
    await other.call(object, method, arg);
    await game.settle();
    return relationData.relationFriendMap[id];
  };

  await after('relationRO', 'addAttention', own);
  expect((await after('relationRO', 'sendFriendCrystal', own)).canReceiveFriendCrystal()).toBe(true);
  service().addAttention(id);
  await game.settle();
  expect([listsOf(id), other.last(2903).friendType]).toEqual([['friendList'], 3]);

  role.bag.give([31800001, 31910002].map((item) => ({ id: item, num: 1 })));
  expect((await after('settingRO', 'rename', '聽風')).name).toBe('聽風');
  await after('settingRO', 'useAvatar', 31910002);
  expect((await after('settingRO', 'useAvatar', 31910002)).avatar).toBe(31910002);

  role.connection!.close();
  await game.settle();
  expect(relationData.relationFriendMap[id].online).toBe(false);
  other = await game.world.client('traveller');
  expect(await after('relationRO', 'addBlackList', own)).toMatchObject({ online: true, friendType: 4, banned: false });
  await after('relationRO', 'removeBlackList', own);
  expect(listsOf(id)).toEqual(['attentionList']);
});

it('sorts by presence, friendship, power and id', () => {
  const list = [
    { profileId: 5, online: false, friendPoint: 900, fc: 900 },
    { profileId: 4, online: true, friendPoint: 0, fc: 10 },
    { profileId: 3, online: true, friendPoint: 0, fc: 10 },
    { profileId: 6, online: true, friendPoint: 0, fc: 20 },
    { profileId: 7, online: true, friendPoint: 1, fc: 1 },
  ].map(RelationFriend.create);
  expect(RelationData.sortList(list).map(({ profileId }) => profileId)).toEqual([7, 6, 3, 4, 5]);
});
