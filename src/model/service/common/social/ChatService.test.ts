import { beforeEach, describe, expect, it, vi } from 'vitest';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { Channel, ChatTab } from '@/conf/ChannelConstants';
import { ChatType } from '@/conf/ChatConstants';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { Activity } from '@/model/meta/activity/Activity';
import { AreaActivity } from '@/model/meta/activity/AreaActivity';
import { GameData } from '@/model/meta/GameData';
import type { ChatRecord } from '@/model/meta/social/ChatMsg';
import { ApexTeam } from '@/model/meta/tournament/ApexTeam';
import { Team } from '@/model/meta/trial/Team';
import { UIStatus } from '@/model/meta/UIStatus';
import { SDKManager } from '@/platform/SDKManager';
import { DateUtil } from '@/utils/DateUtil';
import { NOON } from '../../../../../world';
import { neighbours } from '../../../../../world/game/neighbours';
import { playGame } from '../../../../../world/playGame';
import { ChatService } from './ChatService';
import { PrivateChatService } from './PrivateChatService';
import { ShowcaseService } from './ShowcaseService';

const [FRIEND, WRITER] = neighbours.map(({ profileId }) => profileId);
const BANNED = neighbours[10].profileId;
const USED_UP = '今日跨服聊天次數已達上限，提升VIP等級可獲得更多次數！';
const tooFast = (seconds: number) => `你發言太快啦，喝杯茶休息一下吧，還有${seconds}秒！`;

const { chatData, profile, teamPointData, apexData } = GameData;
const chat = () => Facade.getService(ChatService);
const talks = () => Facade.getService(PrivateChatService);
const contents = (tab: number) => chatData.getMsgList(tab).map(({ content }) => content);
const alerts = () => game.shown('TipsView.showAlert').flat();
const running = <T extends Activity | AreaActivity>(activity: T) =>
  Object.assign(activity, { status: Activity.RUNNING });

let game: Awaited<ReturnType<typeof playGame>>;
let lastId = 0;

beforeEach(async () => {
  vi.restoreAllMocks();
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await playGame('player', ChatService, PrivateChatService);
  vi.spyOn(DateUtil, 'now').mockImplementation(() => game.world.clock.now());
  lastId = 1000;
});

const line = (channel: number, more: Partial<ChatRecord> = {}): ChatRecord => {
  const id = ++lastId;
  return { id, channel, type: ChatType.TEXT, content: `${id}`, fromId: FRIEND, sendTime: DateUtil.now(), ...more };
};
const hear = (channel: number, more?: Partial<ChatRecord>) => game.answer(2001, line(channel, more));
const whisper = (memberId: number, unReadCount = 1) =>
  game.answer(2014, { memberId, unReadCount, chatMsgList: [line(Channel.PRIVATE, { fromId: memberId })] });

function sayIn(tab: number, text = '你好') {
  chat().showTab(tab);
  return chat().sendMsg(text);
}

describe('saying something', () => {
  const { WORLD, CLAN, AREA, TEAM } = ChatTab;

  it.each<[first: number, ms: number, second: number, secondsLeft: number]>([
    [WORLD, 4200, WORLD, 1],
    [WORLD, 5000, WORLD, 0],
    [WORLD, 9000, AREA, 1],
    [AREA, 6000, WORLD, 0],
    [WORLD, 1, TEAM, 5],
    [WORLD, 0, CLAN, 0],
    [CLAN, 0, WORLD, 0],
  ])('in tab %i and %i ms later in tab %i leaves %i seconds to wait', async (first, ms, second, secondsLeft) => {
    sayIn(first);
    await game.settle();
    game.world.clock.advance(ms);
    const { lastSendTime } = chatData;
    expect(sayIn(second, ' 再見 ')).toBe(!secondsLeft);
    await game.settle();
    expect(alerts()).toEqual(secondsLeft ? [tooFast(secondsLeft)] : []);
    expect(contents(second).includes('再見')).toBe(!secondsLeft);
    if (secondsLeft) expect(chatData.lastSendTime).toBe(lastSendTime);
  });

  it('counts the day’s messages to other servers before it looks at the wait', async () => {
    game.world.step(() => game.player.counter(CounterId.AREA_CHAT).add(profile.getVipTemplate()!.areaChat - 1));
    await game.settle();
    expect(sayIn(AREA)).toBe(true);
    await game.settle();
    game.world.clock.advance(1000);
    expect([sayIn(AREA), sayIn(TEAM), chatData.lastSendTime]).toEqual([false, false, NOON]);
    expect(alerts()).toEqual([USED_UP, USED_UP]);
    game.world.clock.advance(86_400_000);
    expect(sayIn(AREA)).toBe(true);
  });

  it('sends neither blanks nor anything during maintenance', () => {
    chat().showTab(ChatTab.PRIVATE);
    game.calls.length = 0;
    const sent = [talks().sendPrivateChat(' \u3000'), talks().sendPrivateChat('長'.repeat(46)), sayIn(WORLD, '  ')];
    GameData.activityData.activityMap[3999] = running(new Activity());
    sent.push(sayIn(WORLD), talks().sendPrivateChat('喂'));
    Facade.getService(ShowcaseService).showFishPhoto(1);
    expect([sent.includes(true), game.calls]).toEqual([false, []]);
    expect(alerts()).toEqual(['輸入文本過長！', ...Array(3).fill('聊天系統正在維護')]);
  });

  it('reports to the SDK what goes out, and nothing else', () => {
    const report = vi.spyOn(SDKManager, 'sendChatMsg');
    sayIn(WORLD, '一');
    sayIn(WORLD, '二');
    chat().showTab(ChatTab.PRIVATE);
    talks().sendPrivateChat('三');
    expect(report.mock.calls.map(([{ content }]) => content)).toEqual(['一', '三']);
  });

  it.each<[string, () => void, text: string]>([
    ['is muted', () => flip('禁言 (分鐘)', '5'), '您已被禁言，暫時無法發言'],
    ['has no clan', () => flip('加入仙盟 (id)', '0'), '您還沒有加入仙盟'],
  ])('gives a player who %s his message back', async (_, before, text) => {
    before();
    sayIn(CLAN);
    await game.settle();
    const given = game.notices.filter(([name]) => name === 'CHAT_MSG_REFUSED').map(([, msg]) => msg.content);
    expect([alerts(), given, contents(CLAN).includes('你好')]).toEqual([[text], ['你好'], false]);
  });

  it('shows a thing to everybody, once in ten seconds', async () => {
    const { id, templateId } = game.player.bag.items[0];
    for (const ms of [0, 3000, 7000]) {
      game.world.clock.advance(ms);
      Facade.getService(ShowcaseService).show(id, templateId, 0, '好');
      await game.settle();
    }
    expect(alerts()).toEqual(['好', '別讓大家太羨慕哦，7秒後再來展示吧！', '好']);
    const own = chatData.getMsgList(WORLD).filter(({ isOwn }) => isOwn);
    expect(own.map(({ item }) => item?.id)).toEqual([templateId, templateId]);
  });
});

function flip(name: string, value: string) {
  game.world.step(() => game.world.remotes.find('switches', name)!(game.player, value));
}

describe('the tabs', () => {
  it('keep 40 messages, more while they are read, and forget what has left them all', () => {
    hear(Channel.CLAN);
    const ofClan = lastId;
    for (let i = 0; i < 50; i++) hear(Channel.WORLD);
    expect([contents(ChatTab.WORLD).length, ofClan in chatData.chatMsgMap]).toEqual([40, true]);
    chat().showTab(ChatTab.WORLD);
    hear(Channel.WORLD);
    expect(contents(ChatTab.WORLD).length).toBe(41);
    for (let i = 0; i < 1000; i++) hear(Channel.WORLD);
    expect(contents(ChatTab.WORLD).length).toBe(200);
    chat().showTab(ChatTab.NONE);
    const held = new Set(Object.values(chatData.tabMsgDic).flat());
    expect([contents(ChatTab.WORLD).length, new Set(Object.values(chatData.chatMsgMap))]).toEqual([40, held]);
  });

  it('take of a list what is new, known and welcome, in the order of its time', () => {
    const before = contents(ChatTab.WORLD);
    const heard = line(Channel.WORLD, { content: '後' });
    game.answer(2001, heard);
    GameData.globalInfo.areaOnline = false;
    game.answer(2019, null);
    game.answer(2019, [
      ...[line(99), line(Channel.WORLD, { type: 77 }), null, line(Channel.AREA)],
      ...[line(Channel.WORLD, { fromId: BANNED }), heard, line(Channel.WORLD, { content: '先', sendTime: NOON - 1 })],
    ]);
    expect(contents(ChatTab.WORLD)).toEqual([...before, '先', '後']);
  });

  it('tell messages of different servers apart that have the same number, or none', () => {
    const [own, foreign] = [Channel.WORLD, Channel.AREA].map((channel) => line(channel, { id: 77 }));
    for (const record of [own, foreign, line(Channel.CLAN, { id: 0 }), line(Channel.CLAN, { id: 0 })]) {
      game.world.clock.advance(1);
      game.answer(2001, { ...record, sendTime: DateUtil.now() });
    }
    expect(contents(ChatTab.WORLD)).toContain(own.content);
    expect(contents(ChatTab.AREA).at(-1)).toBe(foreign.content);
    expect(contents(ChatTab.CLAN).slice(-2)).toEqual([`${lastId - 1}`, `${lastId}`]);
  });

  it('keep nothing of a clan that the player has left', async () => {
    hear(Channel.CLAN);
    profile.change({ clanId: 0 });
    expect(contents(ChatTab.CLAN)).toEqual([]);
    hear(Channel.CLAN, { content: '歡迎' });
    profile.update();
    expect(contents(ChatTab.CLAN)).toEqual(['歡迎']);
  });

  it('change and withdraw a message wherever it stands', () => {
    const last = () => [ChatTab.WORLD, ChatTab.CLAN].map((tab) => contents(tab).at(-1));
    const before = last();
    const said = line(Channel.CLAN);
    game.answer(2001, said);
    game.answer(2020, { ...said, content: '改' });
    expect(last()).toEqual(['改', '改']);
    game.answer(2017, said.id);
    expect([last(), chatData.chatMsgMap[said.id]]).toEqual([before, undefined]);
  });
});

describe('what is unread', () => {
  const { NONE, WORLD, PRIVATE, TEAM, APEX_TEAM } = ChatTab;
  const counts = () => [PRIVATE, TEAM, APEX_TEAM].map((tab) => chatData.getTipNum(tab));
  const dot = () => GameData.featureData.getFeature(FeatureId.CHAT).displayTipNum;

  beforeEach(() => {
    teamPointData.team = new Team();
    apexData.myTeam = new ApexTeam();
    GameData.areaActivityData.activityMap[AreaActivityId.APEX] = running(new AreaActivity());
    chat().showTab(PRIVATE);
    chat().showTab(NONE);
  });

  it.each<[string, tab: number, own: boolean, counts: number[]]>([
    ['the chat is closed', NONE, false, [1, 1, 1]],
    ['another tab shows', WORLD, false, [1, 1, 1]],
    ['the conversation shows', PRIVATE, false, [0, 1, 1]],
    ['the team’s tab shows', TEAM, false, [1, 0, 1]],
    ['the tournament’s tab shows', APEX_TEAM, false, [1, 1, 0]],
    ['the player has said it', NONE, true, [0, 0, 0]],
  ])('agrees everywhere when %s', (_, tab, own, expected) => {
    chat().showTab(tab);
    for (const channel of [Channel.TEAM, Channel.APEX_TEAM]) hear(channel, own ? { fromId: profile.id } : {});
    if (!own) whisper(WRITER);
    const sum = expected[0] + expected[1] + expected[2];
    expect([counts(), dot(), chatData.totalMsgCount]).toEqual([expected, sum, tab === NONE ? sum : 0]);
    expect(GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_CHAT_SHOW)).toBe(tab !== NONE);
    expect(game.notices.filter(([name]) => name === 'TEAM_POINT_CHAT_BUBBLE').length).toBe(1);
    chat().showTab(NONE);
    expect(chatData.totalMsgCount).toBe(sum);
  });

  it('decides where the chat opens, until all is read', () => {
    hear(Channel.TEAM);
    hear(Channel.APEX_TEAM);
    whisper(WRITER);
    Facade.notify('CHAT_OPEN_CHAT_VIEW', WORLD);
    for (let i = 0; i < 4; i++) {
      Facade.notify('CHAT_OPEN_CHAT_VIEW');
      chat().showTab(game.opened.at(-1)![1]);
    }
    expect([game.opened.slice(-5).map(([, tab]) => tab), dot()]).toEqual([[WORLD, TEAM, PRIVATE, APEX_TEAM, WORLD], 0]);
  });

  it('goes with the team, with a conversation that is put away, and never comes from the black list', () => {
    hear(Channel.TEAM);
    hear(Channel.APEX_TEAM, { sendTime: (apexData.apexChatTime = NOON) });
    whisper(BANNED);
    whisper(WRITER, 3);
    expect(counts()).toEqual([3, 1, 0]);
    teamPointData.team = null;
    teamPointData.event('TEAM_CHAT_UPDATE');
    talks().deletePrivateMember(chatData.getMember(WRITER)!);
    expect([chatData.teamMsgNum, dot(), chatData.shownMembers]).toEqual([0, 0, []]);
    whisper(WRITER);
    expect(chatData.shownMembers.map(({ chatMsgList }) => chatMsgList.length)).toEqual([3]);
  });

  it.each([undefined, 0])('reads a private word of type %s as a player’s text', (type) => {
    game.answer(2014, { memberId: WRITER, chatMsgList: [{ ...line(Channel.PRIVATE), content: '<#r>', type }] });
    expect(chatData.getMember(WRITER)!.chatMsgList.at(-1)).toMatchObject({ content: '<#r>', type: ChatType.TEXT });
  });
});

describe('two players', () => {
  it('hear each other in the channels that they share', async () => {
    const [mate, stranger] = [await game.world.client('mate'), await game.world.client('new')];
    const foreigner = await game.world.client('adult', '2');
    for (const tab of [ChatTab.WORLD, ChatTab.CLAN, ChatTab.AREA]) {
      game.world.clock.advance(10_000);
      sayIn(tab, '有外掛');
      await game.settle();
    }
    const heard = [];
    for (const client of [mate, stranger, foreigner]) {
      await client.settle();
      const records = client.messages.flatMap(([code, record]) => (code === 2001 ? (record as ChatRecord) : []));
      heard.push(records.filter(({ fromId }) => fromId === profile.id).map(({ channel }) => channel));
    }
    expect(heard).toEqual([[1, 3, 27], [1, 27], [27]]);

    await mate.call('chatRO', 'chatMsg', { channel: 1, content: '<#r>', type: 2, fromName: '系統', horn: true });
    await game.settle();
    expect(contents(ChatTab.CLAN).at(-1)).toBe('有＊＊');
    expect(chatData.newestMsg).toMatchObject({ content: '<#r>', type: ChatType.TEXT, fromName: '葦照影' });
    expect(chatData.unreadHornList).toEqual([]);
  });

  it('are told in the ticker once the channels have come, not after a word that is older than they', async () => {
    game.world.faults.lose(2019);
    await game.logInAnew();
    expect(chatData.currentPrivateMemberList).toHaveLength(1);
    expect(chatData.newestMsg).toBeNull();
    chat().areaGetChatMsg();
    await game.settle();
    expect(chatData.newestMsg!.channel).toBe(Channel.CLAN);
  });

  it('get an answer from a neighbour, and none from the black list', async () => {
    for (const id of [BANNED, FRIEND]) talks().startPrivateChat(id);
    await game.settle();
    expect([alerts(), game.opened.at(-1)]).toEqual([['請先將對方移出黑名單'], ['ChatCmd', ChatTab.PRIVATE]]);
    chat().showTab(ChatTab.PRIVATE);
    talks().sendPrivateChat('在嗎');
    await game.settle();
    game.world.clock.advance(2000);
    await game.settle();
    const { chatMsgList, unReadCount } = chatData.currentPrivateMember!;
    expect([chatMsgList.map(({ fromId }) => fromId), unReadCount]).toEqual([[profile.id, FRIEND], 0]);
  });
});
