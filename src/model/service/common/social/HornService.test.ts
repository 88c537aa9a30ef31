/*
 * Plays a simulated game in which answers of the server are fed to the chat and horn services,
 * then compares the bar's queue, the waiting list and the chat tabs with what should be there.
 * Each test begins with a new game. Time moves only through the game's own clock, so an
 * announcement with a later start stays waiting until a test advances it.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Channel, ChatTab } from '@/conf/ChannelConstants';
import { ChatType } from '@/conf/ChatConstants';
import { FeatureId } from '@/conf/feature/FeatureId';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { NOON } from '../../../../../world';
import { neighbours } from '../../../../../world/game/neighbours';
import { playGame } from '../../../../../world/playGame';
import { ChatService } from './ChatService';
import { HornService } from './HornService';

const { chatData } = GameData;
const contents = (tab: number) => chatData.getMsgList(tab).map(({ content }) => content);

let game: Awaited<ReturnType<typeof playGame>>;

beforeEach(async () => {
  vi.restoreAllMocks();
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await playGame('player', ChatService, HornService);
  // The clock is read through `game` at each call, so the time follows whatever `pass` has
  // advanced.
  vi.spyOn(DateUtil, 'now').mockImplementation(() => game.world.clock.now());
});

/**
 * Ids must differ within a test, since a message whose id the chat already holds replaces the old
 * line instead of adding one.
 */
const shout = (fromId: number, content: string, id: number) =>
  game.answer(2001, { id, channel: Channel.WORLD, type: ChatType.TEXT, content, fromId, sendTime: NOON, horn: true });

const queued = () => chatData.unreadHornList.map(({ content }) => content);
/**
 * Advancing the clock releases nothing by itself; the tick lets the timers look at the waiting
 * list again.
 */
const pass = (ms: number) => {
  game.world.clock.advance(ms);
  DateUtil.tick();
};

it('wait for their start, and are dropped when they are over or called off', () => {
  const before = contents(ChatTab.SYSTEM);
  const startTime = NOON + 600_000;
  game.answer(2002, { id: 1, content: '遲到', startTime: 1, endTime: NOON - 1 });
  game.answer(2002, { id: 2, content: '現在', startTime: 1, displayType: 1 });
  game.answer(2002, { id: 3, content: '稍後', startTime });
  // This one ends 1 ms before it starts: still waiting at 599,000 ms, it is over at 600,000 ms and
  // dropped before the due ones are picked.
  game.answer(2002, { id: 4, content: '錯過', startTime, endTime: startTime - 1 });
  game.answer(2002, { id: 5, content: '取消', startTime });
  game.answer(2003, 5);
  pass(599_000);
  expect(queued()).toEqual(['現在']);
  pass(1000);
  expect([queued(), chatData.waitHornList]).toEqual([['現在', '稍後'], []]);
  expect(contents(ChatTab.SYSTEM)).toEqual([...before, '稍後']);

  // Horn 2 now stands in the bar and 3 in the queue. Cancelling 3 first leaves the queue empty
  // when 2 is taken down, and only 2 hides the bar.
  TipsView.currentHorn = chatData.unreadHornList.shift()!;
  for (const id of [3, 2]) game.answer(2003, id);
  expect([queued(), TipsView.currentHorn, game.shown('HornView.hide').length]).toEqual([[], null, 1]);
});

it('that are old news give way on a busy server, but for those of the operator', () => {
  game.answer(2002, { id: 9, content: '維護公告', startTime: 1 });
  for (let i = 1; i <= 50; i++) shout(neighbours[0].profileId, `第${i}則`, 1000 + i);
  // Twenty remain: the operator's notice and the newest 19 shouts, 32 to 50.
  expect(queued()).toEqual(['維護公告', ...Array.from({ length: 19 }, (_, i) => `第${i + 32}則`)]);
});

it('sound even for a player of the black list, whose line is dropped', () => {
  shout(neighbours[10].profileId, '喂', 1000);
  // The horn is queued before the chat checks the black list.
  expect([queued(), contents(ChatTab.WORLD).includes('喂')]).toEqual([['喂'], false]);
});

it.each<[string, id: number, params: string[], begins: string | null, inBar: boolean]>([
  ['names as they are', 13001, ['<#r>甲#n{1}'], '<#g>&lt;#r&gt;甲&#35;n{1}<#n>力壓', true],
  ['the leader’s rank', 3015, ['阿蒲', '首領'], '盟主<#g>阿蒲', false],
  ['an elder’s rank', 3015, ['石七', '首領'], '長老<#g>石七', false],
  ['nothing when they are unknown', 1, [], null, false],
])('of the sheet show %s', (_, hornTemplateId, params, begins, inBar) => {
  GameData.clanData.setClan({ id: 1, leaderName: '阿蒲' });
  game.answer(2004, { hornTemplateId, params, sendTime: NOON, channel: Channel.SYSTEM, type: ChatType.SYSTEM });
  // The tab already holds one line when the game starts, so the first is skipped.
  const added = contents(ChatTab.SYSTEM).slice(1);
  expect(added.map((text) => text.slice(0, begins?.length))).toEqual(begins ? [begins] : []);
  expect(queued()).toEqual(inBar ? added : []);
});

it('of a closed feature stay silent', () => {
  GameData.featureData.getFeature(FeatureId.CLAN).open = false;
  game.answer(2004, { hornTemplateId: 3015, params: [], sendTime: NOON, channel: Channel.SYSTEM, type: 2 });
  expect(contents(ChatTab.SYSTEM).length).toBe(1);
});

it.each([
  ['品劍大會', 1001, 3, 6],
  ['潛龍會', 1004, 3, 6],
  ['三才縱橫', 1014, 5, 8],
])('names the champion of %s in the chat alone', async (name, id, finals, end) => {
  // The stages are pressed in order, each awaited before the next.
  for (const stage of [finals, end]) await game.press('tournament', '賽事階段 (編號 階段)', `${id} ${stage}`);
  await game.settle();
  expect([chatData.newestMsg?.content, chatData.unreadHornList]).toEqual([
    expect.stringContaining(`${name}<#n>魁首`),
    [],
  ]);
});
