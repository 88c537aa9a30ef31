import { beforeEach, expect, it, vi } from 'vitest';
import { CommonHeadView } from '@/component';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { Channel, ChatTab } from '@/conf/ChannelConstants';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade, Service } from '@/core/mvc';
import { type Button, LastTap, liveObjects, Point, pointer, SEEN_AFTER, type Sprite } from '@/engine';
import { Activity } from '@/model/meta/activity/Activity';
import { AreaActivity } from '@/model/meta/activity/AreaActivity';
import { GameData } from '@/model/meta/GameData';
import { ApexTeam } from '@/model/meta/tournament/ApexTeam';
import { Team } from '@/model/meta/trial/Team';
import { AchieveHelpService } from '@/model/service/common/achieve/AchieveHelpService';
import { PrivateChatService } from '@/model/service/common/social/PrivateChatService';
import { type Game, play } from '../../../../test/play';
import { achieve, achievesOf } from '../../../../world/features/achieve/achieves';
import { whisper } from '../../../../world/features/quests/talks';
import { post, write } from '../../../../world/features/social/chat';
import { neighbours } from '../../../../world/game/neighbours';
import { ChatCmd } from '../commands';
import { ChatFaceView } from './ChatFaceView';
import type { ChatPanel } from './ChatPanel';
import type { ChatView } from './ChatView';

const WATER = 18040101;
const POKE = 18040201;

const { chatData, profile, achieveData } = GameData;

let game: Game;
let view: ChatView;

beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await play();
  view = await game.open(ChatCmd);
});

const panel = (): ChatPanel => (view.privatePanel.visible ? view.privatePanel : view.channelPanel);
/** From the top down. */
const rows = () =>
  panel()
    .contentView.children.filter((row) => row.visible)
    .sort((a, b) => a.y - b.y);
const lines = () => game.text.split('\n');

async function send(text: string) {
  panel().txtInput.text = text;
  await game.tap('sendBtn');
}

async function onServer(step: () => void) {
  game.world.step(step);
  await game.rest();
}

const hear = (content: string, more = {}) =>
  Service.receive(2001, write(game.world, neighbours[0], Channel.WORLD, content, more));

it('shows what players type letter for letter, in the ticker, the horn, a channel and in private', async () => {
  game = await play('player', { whole: true });
  const hostile = ['<#r>紅<#n>', '<br><b>', '<img src=a>', '&lt;#n{0}', '<rt:path,a>', '👨‍👩‍👧😀', 'שלום مرحبا', '$0'];
  const { surfaceLayer, messageLayer } = game.app;
  const written = (root: Sprite): string =>
    (root.ownGraphics?.cmds ?? []).map((cmd: any) => cmd.text?.text ?? '').join('') +
    root.children.map(written).join('');
  const bare = (text: string) => text.replaceAll(' ', '');
  for (const text of hostile) {
    const name = text.slice(0, 4);
    await onServer(() => {
      whisper(game.player, neighbours[1], text);
      post(game.world, write(game.world, { ...neighbours[0], name }, Channel.WORLD, text, { horn: true }));
    });
    expect(bare(written(surfaceLayer))).toContain(bare(`${name}：${text}`));
    expect(written(messageLayer)).toContain(text);
    for (const tab of [ChatTab.WORLD, ChatTab.PRIVATE]) {
      view = await game.open(ChatCmd, tab);
      // A neighbour may have spoken meanwhile.
      expect(rows().slice(-2).map(written).join()).toContain(text);
      await game.tap('closeBtn');
    }
    game.wait(10_000);
  }
});

it.each<[string, typed: string, sent: string | null, left: string, told?: string]>([
  ['sends a text', '你好$1', '你好$1', ''],
  ['cuts a long text without a word', `${'長'.repeat(44)}$12`, '長'.repeat(44), ''],
  ['swallows a prying word', '開ConSole吧', null, ''],
  ['refuses blanks', '  ', null, '  ', '發言資訊不能為空！'],
])('%s', async (_, typed, sent, left, told = '') => {
  await send(typed);
  expect(chatData.getMsgList(ChatTab.WORLD).find(({ isOwn }) => isOwn)?.content ?? null).toBe(sent);
  expect([panel().txtInput.text, game.text.includes(told)]).toEqual([left, true]);
});

it('takes the second of two quick taps for the line that has just gone', async () => {
  panel().txtInput.text = '你好';
  const { sendBtn } = panel();
  const { x, y } = sendBtn.localToGlobal(new Point(sendBtn.width / 2, sendBtn.height / 2));
  LastTap.seenAfter = SEEN_AFTER;
  for (let taps = 0; taps < 2; taps++) {
    pointer.down(x, y);
    await game.pass(40);
    pointer.up(x, y);
    await game.pass(80);
  }
  LastTap.seenAfter = 0;
  expect([panel().txtInput.text, game.text.includes('發言資訊不能為空')]).toEqual(['', false]);
});

it('keeps in the line what comes too soon, what the server refuses, and what finds no connection', async () => {
  await send('一');
  await send('二');
  expect(panel().txtInput.text).toBe('二');
  await game.tap('tab1');
  await onServer(() => game.player.changeProfile({ clanId: 0 }));
  await send('三');
  expect([panel().txtInput.text, game.text.includes('您還沒有加入仙盟')]).toEqual(['三', true]);
  Service.handshaken = false;
  await send('四');
  expect(panel().txtInput.text).toBe('四');
  await game.tap('tab4');
  expect(game.shows('sendBtn')).toBe(false);
});

it('adds faces to the line, and puts them away with a press beside them or with the chat', async () => {
  panel().txtInput.text = '';
  for (const face of ['face12', 'face3']) {
    await game.tap('faceBtn');
    await game.tap(face);
  }
  expect([panel().txtInput.text, ChatFaceView.getInstance()]).toEqual(['$12$3', null]);
  await game.tap('faceBtn');
  panel().event('FACE_VIEW');
  await game.tapAt(400, 200);
  expect(game.shows('face1')).toBe(false);
  await game.tap('faceBtn');
  view.onEscape();
  expect(ChatFaceView.getInstance()).toBe(null);
});

it('tells over the chat whose head was tapped, and leads from there to a private talk', async () => {
  await game.tap(rows().at(-1)!.getChildAt(0));
  await game.until(() => game.shows('chatBtn'));
  await game.rest();
  expect(game.find('nameLabel').text).toBe(neighbours[0].name);
  await game.tap('chatBtn');
  await game.rest();
  expect([game.shows('chatBtn'), view.privatePanel.visible]).toEqual([false, true]);
  expect(chatData.currentPrivateMember?.memberId).toBe(neighbours[0].profileId);
});

it('ends the talk with a partner whom the player black-lists from its strip', async () => {
  await game.tap('tab3');
  await game.tap(view.privatePanel.memberPanel.children.at(-1)!.getChildAt(0));
  await game.until(() => game.shows('blackBtn'));
  await game.rest();
  expect(game.find('nameLabel').text).toBe(neighbours[1].name);
  await game.tap('blackBtn');
  await game.rest();
  await game.tap('確定');
  await game.rest();
  expect([chatData.shownMembers, panel().txtInput.editable]).toEqual([[], false]);
});

it('has the tabs of teams while the player has them, and changes the tab of an open chat', async () => {
  const open = (tab: number) => {
    Facade.notify('CHAT_OPEN_CHAT_VIEW', tab);
    return chatData.currentChannelTab;
  };
  const setTeam = (team: Team | null) => {
    GameData.teamPointData.team = team;
    GameData.teamPointData.event('TEAM_CHAT_UPDATE');
  };
  GameData.areaActivityData.activityMap[AreaActivityId.APEX] = Object.assign(new AreaActivity(), {
    status: Activity.RUNNING,
  });
  setTeam(new Team());
  expect([view.tabs, open(6), open(5)]).toEqual([[0, 1, 2, 3, 4, 5, 7], 7, 5]);
  GameData.apexData.myTeam = new ApexTeam();
  setTeam(null);
  expect([view.tabs, chatData.currentChannelTab]).toEqual([[0, 1, 2, 3, 4, 6], 0]);

  const unreadAfterList = (tab: number) => {
    open(tab);
    Service.receive(2019, [write(game.world, neighbours[0], Channel.APEX_TEAM, '上')]);
    return chatData.apexTeamMsgNum;
  };
  expect([unreadAfterList(0), unreadAfterList(3)]).toEqual([1, 0]);
});

it('offers nothing to write in without a partner, and stops the typing at the limit', async () => {
  await game.tap('tab3');
  const { txtInput } = panel();
  panel().append(`${'長'.repeat(44)}😀`);
  expect([txtInput.text, lines().includes('輸入文本過長！')]).toEqual(['長'.repeat(44), true]);
  await game.tap('deleteBtn');
  await game.tap('faceBtn');
  expect([txtInput.editable, game.shows('nothingView'), game.shows('face1')]).toEqual([false, true, false]);
  expect(lines()).toContain('當前沒有任何聊天！');
  Facade.getService(PrivateChatService).startPrivateChat(neighbours[2].profileId);
  await game.rest();
  expect([txtInput.editable, game.shows('nothingView')]).toEqual([true, true]);
});

it('carries a private conversation of two players over a lost connection', async () => {
  const other = await game.world.client('mate');
  const otherId = game.world.player('mate', '1').profile.id;
  const answer = (content: string) => other.call('chatRO', 'sendPrivateChatMsg', { toId: profile.id, content });
  const talk = () => rows().map((row) => (row.getChildAt(1) as any).innerHTML);

  Facade.getService(PrivateChatService).startPrivateChat(otherId);
  await game.rest();
  await send('在嗎');
  await other.settle();
  expect(other.last(2014)).toMatchObject({ memberId: profile.id, unReadCount: 1, chatMsgList: [{ content: '在嗎' }] });
  await answer('在');
  await game.rest();

  const onBack = vi.fn();
  Facade.addNotify('RECONNECTED', null, onBack);
  game.player.connection!.close();
  await answer('人呢');
  await game.until(() => onBack.mock.calls.length);
  await game.rest();
  expect(talk()).toEqual(['在嗎', '在', '人呢']);
  expect(chatData.shownMembers.map(({ memberId, unReadCount }) => [memberId, unReadCount])).toEqual([
    [otherId, 0],
    [neighbours[1].profileId, 1],
  ]);
  const channel = chatData.getMsgList(ChatTab.WORLD);
  expect(new Set(channel.map(({ id }) => id)).size).toBe(channel.length);
});

it('lets one player help another from the chat, once a day', async () => {
  const asker = await game.world.client('mate');
  const buttons = () => rows().flatMap((row) => row.getChildAt(1).children as Button[]);
  const labels = () => buttons().map(({ label }) => label);
  const ask = async (id: number) => {
    await asker.call('achieveRO', 'sendHelp', id);
    await game.rest();
  };
  await ask(WATER);
  expect(labels()).toEqual(['你尚未達成，無法協助']);
  await onServer(() => {
    achieve(game.player, 'formInMapTime', 60);
    achieve(game.player, 'photoClickCount', 20);
  });
  achievesOf(game.world.player('mate', '1')).lastHelp.achieveHelpLastSendTime = 0;
  await game.tap('tab1');
  await game.tap('tab0');
  await ask(POKE);
  expect(labels()).toEqual(['協助', '協助']);

  await game.tap(buttons()[0]);
  await asker.settle();
  expect([asker.last(3629), asker.last(3695)]).toMatchObject([
    { templateId: WATER, reached: false },
    { [WATER]: '秤星' },
  ]);
  expect([labels(), lines().includes('協助成功')]).toEqual([['已獲協助', '今日協助次數已用完'], true]);

  // The neighbours' talk until midnight pushes both out of the window.
  const second = chatData.newestMsg!.id;
  game.world.advance(game.world.clock.untilMidnight() + 1);
  await game.rest();
  panel().contentView.setMessages([chatData.chatMsgMap[second]]);
  await game.rest();
  await game.tap('消息已過期');
  expect([game.player.counter(CounterId.ACHIEVE_HELPS).left, asker.last(3629).templateId]).toEqual([1, WATER]);
});

it('posts the player’s own call for help, and ends it when he finds the achievement himself', async () => {
  Facade.getService(AchieveHelpService).sendHelp(WATER);
  await game.rest();
  await game.tap('等待協助');
  expect(lines()).toContain('無法幫助自己發送的求助');
  await onServer(() => achieve(game.player, 'formInMapTime', 60));
  expect([achieveData.achieveMap[WATER].reached, lines().includes('已完成此成就')]).toEqual([true, true]);
});

it('stays at the newest line in a flood without growing, and holds still for who reads older ones', async () => {
  const { contentView } = panel();
  const flood = (count: number) => {
    for (let i = 0; i < count; i++) {
      hear(`第${i}句${'長'.repeat(i % 30)}$1`);
      game.wait(20);
    }
    game.wait(500);
    return [Object.keys(chatData.chatMsgMap).length, liveObjects().timers];
  };
  const early = flood(300);
  expect(flood(600)).toEqual(early);
  expect(contentView.numChildren).toBeLessThan(15);
  expect(game.text).toContain('第599句');

  const at = contentView.parent!.localToGlobal(new Point(300, 100));
  pointer.down(at.x, at.y);
  for (const way of [20, 200, 500]) pointer.move(at.x, at.y + way);
  game.wait(500);
  pointer.up(at.x, at.y + 500);
  game.wait(3000);
  const read = lines().sort();
  flood(20);
  expect(lines().sort()).toEqual(read);
  await send('我來了');
  await game.rest();
  expect(lines()).toContain('我來了');
});

it('shows the player’s older lines with his new name, head and frame', async () => {
  await send('你好');
  const setHead = vi.spyOn(CommonHeadView.prototype, 'setData');
  await onServer(() => game.player.changeProfile({ name: '新名字', avatar: 77, avatarBox: 1002 }));
  expect(setHead).toHaveBeenCalledWith(profile.getBodyAssets(), 77, 1002);
  expect([game.text.includes('新名字'), game.text.includes('秤星')]).toEqual([true, false]);
});

it('leaves nothing behind when the player logs out', async () => {
  const visit = async () => {
    await game.tap('tab3');
    await game.tap('faceBtn');
    Facade.notify('LOGOUT');
    await game.rest();
    return [liveObjects().timers, liveObjects().tweens, Facade.getMediators().length];
  };
  const first = await visit();
  view = await game.open(ChatCmd);
  expect(await visit()).toEqual(first);
  expect([chatData.hasListener('MSG_LIST_ADD_CHANNEL'), chatData.currentPrivateMember]).toEqual([false, null]);
});
