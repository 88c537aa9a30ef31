import { beforeEach, expect, it, vi } from 'vitest';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade, Service } from '@/core/mvc';
import type { List } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { RelationService } from '@/model/service/common/social/RelationService';
import { DateUtil } from '@/utils/DateUtil';
import { type Game, play } from '../../../../test/play';
import { FriendRecommendCmd, RankTypeCmd, RelationFriendCmd } from '../commands';
import type { RelationFriendViewItem } from './RelationFriendViewItem';

let game: Game;
beforeEach(async () => {
  // The world's time stands still, so that no neighbour answers in between.
  game = await play('player', { runs: false });
});

const rows = () => game.find<List>('relationList').cells as RelationFriendViewItem[];
const rowOf = (name: string) => rows().find((row) => row.dataSource!.name === name)!;
const names = () => game.find<List>('relationList').array.map(({ name }) => name);
const hasDot = (button: { children: readonly any[] }) => button.children.some((c) => c.name === 'redDot' && c.visible);
const artOf = ({ leftBtn, middleBtn, rightBtn }: RelationFriendViewItem) =>
  [leftBtn, middleBtn, rightBtn].flatMap((one) => (one.visible ? /button_(\w+)/.exec(one.skin)![1] : []));

/** Moves the client's own idea of the time. */
function pass(ms: number) {
  const now = DateUtil.now() + ms;
  const clock = vi.spyOn(DateUtil, 'now').mockReturnValue(now);
  game.wait(1100);
  clock.mockRestore();
}

it('keeps rows, counts and dots right while crystals are sent and taken', async () => {
  const view = await game.open(RelationFriendCmd);
  const tabDots = () => view.tabData.itemList.map((tab: any) => tab.hasFlag(4));
  expect([artOf(rowOf('沈聽雨')), tabDots()]).toEqual([
    ['receive', 'send', 'private_chat'],
    [true, true, false],
  ]);
  await game.tap(rowOf('沈聽雨').middleBtn);
  await game.tap(rowOf('沈聽雨').leftBtn);
  expect([artOf(rowOf('沈聽雨')), rowOf('沈聽雨').middleBtn.disabled]).toEqual([['sended', 'private_chat'], true]);
  expect([game.find('crystalLabel').text, hasDot(game.find('fastReceiveBtn'))]).toEqual(['1/20', true]);
  await game.tap('一鍵領取');
  expect([game.find('crystalLabel').text, hasDot(game.find('fastReceiveBtn'))]).toEqual(['4/20', false]);
  expect(tabDots()).toEqual([false, true, false]);

  game.player.counter(CounterId.CRYSTAL_GIFTS).spend(29);
  game.player.counter(CounterId.CRYSTAL_TAKINGS).spend(16);
  await game.settle();
  expect(rows().every(({ middleBtn }) => middleBtn.disabled)).toBe(true);
  await game.tap('陌生人');
  expect([artOf(rowOf('溫歸舟')), hasDot(rowOf('溫歸舟').leftBtn)]).toEqual([
    ['receive', 'friend_add', 'private_chat'],
    false,
  ]);
  expect(tabDots()).toEqual([false, false, false]);
});

it('moves players between the tabs as they are freed, followed and deleted', async () => {
  await game.open(RelationFriendCmd, 3);
  const [banned] = names();
  expect(artOf(rows()[0])).toEqual(['remove']);
  await game.tap(rows()[0].rightBtn);
  expect([game.find('countLabel').text, game.shows('nothingView')]).toEqual(['0/50', true]);

  await game.tap('陌生人');
  expect(names()).toContain(banned);
  await game.tap('一鍵添加');
  expect(names()).toEqual([]);

  await game.tap('我的好友');
  await game.tap('deleteBtn');
  await game.rest();
  await game.tap(rowOf('白扶搖').rightBtn);
  await game.rest();
  await game.tap('yesBtn');
  expect([game.find('countLabel').text, names().includes('白扶搖')]).toEqual(['10/50', false]);
  await game.tap('closeBtn');
  expect(game.find('countLabel').text).toBe('10/50');
});

it('recommends others after a wait of ten seconds', async () => {
  await game.open(FriendRecommendCmd);
  const first = names();
  await game.tap(rows()[0].rightBtn);
  expect([names(), game.find('countLabel').text]).toEqual([first.slice(1), '8/50']);
  await game.tap('換一批');
  expect(names().filter((name) => first.includes(name))).toEqual([]);
  GameData.relationData.lastRecommendTime = DateUtil.now();
  pass(6500);
  expect([game.find('resetBtn').label, game.find('resetBtn').disabled]).toEqual(['4秒', true]);
  pass(10_000);
  expect([game.find('resetBtn').label, game.find('resetBtn').disabled]).toEqual(['換一批', false]);
});

it('keeps only the visible rows of 200 friends, and tells with one clock how long each has been away', async () => {
  const logoutTime = DateUtil.now();
  GameData.relationData.setData({
    relations: Array.from({ length: 200 }, (_, i) => ({ profileId: i + 1, friendType: 3, name: `友${i}`, logoutTime })),
  });
  const timers = vi.spyOn(DateUtil, 'onTimer');
  await game.open(RelationFriendCmd);
  const list = game.find<List>('relationList');
  for (let i = 0; i < 200; i += 3) list.scrollTo(i);
  await game.rest();
  expect([list.numChildren < 12, timers.mock.calls.length]).toEqual([true, 1]);
  timers.mockRestore();

  for (const [away, text] of [
    [59_900, '59秒'],
    [90_000, '1分鐘'],
    [7_199_000, '1小時'],
    [90_000_000, '1天'],
  ] as const) {
    pass(logoutTime + away - DateUtil.now());
    expect(new Set(rows().map(({ stateLabel }) => stateLabel.text))).toEqual(new Set([`(離線${text})`]));
  }
});

it.each(['<#r>紅', '<br>甲', '<img >', '&lt;乙', '😀丙', 'שלום', '{0}#n'])(
  'shows the name %s letter for letter in a row, a question and a rank',
  async (name) => {
    await game.open(RelationFriendCmd);
    const { profileId } = rows()[0].dataSource!;
    Service.receive(2912, { profileId, valueType: 4, value: name });
    expect(game.text.split('\n')).toContain(name);
    Facade.getService(RelationService).cancelAttention(profileId);
    await game.rest();
    expect(game.text.replaceAll('\n', '')).toContain(`刪除【${name}】？`);
    await game.tap('closeBtn');
    await game.tap('backBtn');

    await game.open(RankTypeCmd, 3);
    Service.receive(1901, { type: 3, myRank: 0, rankList: [1, 4].map((rank) => ({ profileId, rank, name })) });
    expect(game.text.split(name).length - 1).toBe(2);
  },
);
