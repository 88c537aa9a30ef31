import { afterEach, describe, expect, it, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade, type Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ActivityService } from '@/model/service/activity/ActivityService';
import { AreaActivityService } from '@/model/service/activity/AreaActivityService';
import { RegionActivityService } from '@/model/service/activity/RegionActivityService';
import { NetService } from '@/model/service/common/account/NetService';
import { AchieveService } from '@/model/service/common/achieve/AchieveService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { readReplayLink } from '@/model/service/pve/fight/replayLink';
import { PveService } from '@/model/service/pve/pve/PveService';
import { Remotes } from '../../../world/game/Remotes';
import { playGameIn } from '../../../world/playGame';
import { remoteFiles } from '../../../world/server';
import { sheetsAsJson } from '../../../world/sheets';
import { MagicCodeService } from './MagicCodeService';
import { MagicFightService } from './MagicFightService';
import { MagicFrameService } from './MagicFrameService';
import { magicLists } from './magicLists';
import { magicRequests } from './magicRequests';

const GM = 'https://gm.invalid';
const [WEASEL, LANTERN, SECOND_LANTERN, SHADOW] = [10050021, 10080021, 10080022, 10080023];

/** As much of a page as a frame needs. */
function stubPage() {
  const frames = new Set<any>();
  const listeners = new Map<string, (event: object) => void>();
  const posted: { text: string; origin: string }[] = [];
  const contentWindow = { postMessage: (text: string, origin: string) => posted.push({ text, origin }) };
  const documentElement = { clientWidth: 360, clientHeight: 740 };
  const createElement = () => {
    const element = { style: {}, contentWindow, select() {}, remove: () => frames.delete(element) };
    return element;
  };
  const body = { append: (element: object) => frames.add(element) };
  vi.stubGlobal('document', { documentElement, createElement, body, execCommand: () => false });
  vi.stubGlobal('getComputedStyle', () => ({ paddingTop: '30px', paddingBottom: '10px' }));
  vi.stubGlobal('addEventListener', (type: string, listener: () => void) => listeners.set(type, listener));
  vi.stubGlobal('removeEventListener', (type: string) => listeners.delete(type));
  return { frames, listeners, posted, contentWindow, documentElement };
}

async function openTool(account = 'player', debug = true, terse = false) {
  const services = [ItemService, QuestsService, PveService, WarriorService, FightService, AchieveService];
  const game = await playGameIn({ terse }, account, ...services, MagicCodeService);
  ClientConfig.debug = game.world.operator.edition.debugPlatform = debug;
  const page = stubPage();
  const service = Facade.getService(MagicCodeService);
  service.showPage(`${GM}/dt_system?1`);
  const answers = () => page.posted.map(({ text }) => JSON.parse(text));
  const hear = (data: string, from = {}) =>
    page.listeners.get('message')?.({ source: page.contentWindow, origin: GM, data, ...from });
  const post = (requestId: number, params: unknown[], from = {}) =>
    hear(JSON.stringify({ requestMethod: 'callMagicMethod', requestId, params }), from);
  /** The one answer to a request. */
  const ask = async (...params: unknown[]) => {
    page.posted.length = 0;
    post(5, params);
    await game.settle();
    expect(answers()).toMatchObject([{ requestId: 5 }]);
    return answers()[0];
  };
  const call = async (...params: unknown[]) => {
    const { result, success } = await ask(...params);
    expect(success ? null : result).toBeNull();
    return result;
  };
  return { ...game, ...page, service, answers, hear, post, ask, call };
}

afterEach(() => {
  Facade.getService(MagicFrameService).hideDebugFrame();
  vi.unstubAllGlobals();
});

describe('the frame', () => {
  it('opens once, follows the size of the page, and leaves nothing behind', async () => {
    const { service, frames, listeners, documentElement, post } = await openTool();
    service.showPage(`${GM}/dt_fightrecord?2`);
    const [frame] = frames;
    expect([...frames]).toMatchObject([{ id: 'debugFrame', src: `${GM}/dt_system?1`, style: { height: '700px' } }]);
    for (const [clientWidth, width] of [
      [361, '360px'],
      [362, '362px'],
    ]) {
      Object.assign(documentElement, { clientWidth });
      (globalThis as any).onWindowResize();
      expect(frame.style.width).toBe(width);
    }
    post(1, ['hideDebugFrame']);
    expect([frames.size, listeners.size, 'onWindowResize' in globalThis]).toEqual([0, 0, false]);
  });

  it('is not there in another edition, whose server grants nothing', async () => {
    const { frames, listeners, service, settle, player, shown } = await openTool('player', false);
    const jade = player.bag.count(JADE);
    service.addItem(JADE, 5);
    await settle();
    expect([frames.size, listeners.size, player.bag.count(JADE)]).toEqual([0, 0, jade]);
    expect(shown('TipsView.showAlert')).toEqual([['只有除錯平台可以這樣做']]);
  });

  it('hears its own window from its own origin alone, and answers only there', async () => {
    const { post, hear, posted, answers } = await openTool();
    post(1, ['getStarList'], { origin: 'https://evil.invalid' });
    post(2, ['getStarList'], { source: {} });
    for (const text of ['{', 'null', '{"requestMethod":"other","requestId":3}']) hear(text);
    post(0, ['setSwitch', 'debugRole', true]);
    post(4, ['getInfo']);
    expect(answers()).toMatchObject([{ requestId: 4, success: true, result: { debugRole: true } }]);
    expect(posted[0].origin).toBe(GM);
  });

  it('answers each request once, also when its id comes again', async () => {
    const { post, answer, answers, settle } = await openTool();
    post(1, ['resetCd', 2001]);
    post(2, ['resetCd', 1]);
    await settle();
    answer(90000, 1);
    answer(90001, 'again');
    post(1, ['getMazeList']);
    expect(answers().map(({ requestId, success }) => [requestId, success])).toEqual([
      [1, true],
      [2, false],
      [1, true],
    ]);
  });

  it.each([
    [['toString'], 'no such magic method'],
    [['askServer', 'addItem'], 'no such magic method'],
    [['setSwitch', 'host', 'evil.invalid'], 'no such switch'],
    [['addItem', 1, 1], '道具不存在'],
    [['addItem', JADE], '請求參數有誤'],
    [['addItem', 60100001, 1e9], '最多100件'],
    [['levelUpdate', 59], '等級只能'],
    [['majorQuests', 10000020], '不在前面'],
    [['importUser', '{"profile":1}'], '請求參數有誤'],
    [['timeChanged', 1], '只能往前'],
    [['enterTheMaze', 2], '迷宮未開啟'],
  ])('says why %j fails', async (params, why) => {
    const { ask } = await openTool();
    expect(await ask(...params)).toMatchObject({ success: false, result: { msg: expect.stringContaining(why) } });
  });

  it('leaves no request waiting when the connection is lost', async () => {
    const { post, answers } = await openTool();
    post(1, ['resetCd', 0]);
    Facade.getService(NetService).close();
    expect(answers()).toEqual([{ requestId: 1, success: false, result: { msg: '網路未連接' } }]);
  });
});

describe('the lists', () => {
  it('show the activities of all kinds as the operator moves them', async () => {
    const { call } = await openTool();
    for (const service of [ActivityService, AreaActivityService, RegionActivityService])
      Facade.getService<Service>(service);
    const find = async (key: string) => (await call('getActivityList')).find((one: any) => one.key === key);
    const { launchTime } = await find('activity3001');
    await call('activityUpdate', 3001, 5);
    await call('areaActivityUpdate', 1002, 3);
    await call('regionActivityUpdate', 1002, 2);
    expect(await find('activity3001')).toMatchObject({
      name: '累計儲值',
      status: 2,
      launchTime: launchTime - 86_400_000,
    });
    expect([(await find('areaActivity1002')).status, (await find('regionActivity1002')).status]).toEqual([3, 2]);
  });

  it('show what a new player has before him', async () => {
    const { call } = await openTool('new');
    expect((await call('getCdList'))[1]).toMatchObject({ id: 2001, name: '競技場挑戰', value: 10, max: 10 });
    expect((await call('getTargetLevelTemplateList'))[0].id).toBe(1);
    const { quests, questsList } = await call('getMajorQuestsTemplateList');
    expect([quests, questsList[2].key, questsList[2].desc]).toEqual(['10000010', '10000030', '10000030 - 割下3把蘆芯']);
    expect(await call('getPvePointGroupList')).toMatchObject([
      { key: 1005, pointList: [{ id: WEASEL, name: '蘆花灘 - 10050021.偷油鼬(1)' }] },
      { key: 1008, pointList: [{ order: 2 }, { order: 3 }, { order: 4 }] },
      { key: 1009, pointList: [{ order: 5 }] },
    ]);
    expect((await call('getPveSceneList')).sceneList.map(({ id }: any) => id)).toEqual([1001, 1005]);
    expect((await call('getMazeList'))[0]).toEqual({ key: 2001, id: 2001, name: '2001 - 蘆蕩迷津' });
    expect((await call('getCurrentMazeLevelList'))[1]).toEqual({ key: '2', level: '2', name: '蘆蕩迷津第2层' });
    expect(await call('getRecruitedList')).toMatchObject([{ key: '-1', id: '-1', name: '所有伙伴' }, { id: 101 }]);
    const ends = async (name: string) => (await call(name)).filter((_: any, i: number, all: []) => !i || !all[i + 1]);
    expect([await ends('getStarList'), await ends('getTalentList'), await ends('getFosterList')]).toEqual(
      ['10星', '40级', '20层'].map((value) => [
        { key: -1, value: 'MAX' },
        { key: Number.parseInt(value, 10), value },
      ]),
    );
  });

  it('stay quick and below 256 kB with sheets of a whole game', async () => {
    const { post, posted } = await openTool('new');
    const sheets = JSON.parse(sheetsAsJson());
    const many = (count: number, row: (i: number) => object) => Array.from({ length: count }, (_, i) => row(i));
    const desc = '前往蘆花灘，割下<#g>{0}<#n>把蘆芯';
    sheets.quests = many(4000, (i) => ({ id: i + 1, next: ((i + 1) % 4000) + 1, type: 1, desc }));
    sheets.pveScene = many(200, (i) => ({ id: i + 1, name: '蘆花灘' }));
    sheets.pvePoint = many(8000, (i) => ({ id: i + 1, order: i + 1, scene: (i % 200) + 1, name: '偷油鼬' }));
    GameConfig.load(sheets);
    for (const name of Object.keys(magicLists)) {
      // Work, not waiting, and the least of a few: the machine may be busy.
      const times = [1, 2, 3, 4, 5].map(() => {
        const start = process.cpuUsage();
        post(1, [name]);
        return process.cpuUsage(start).user / 1000;
      });
      const { text } = posted.at(-1)!;
      expect([name, Math.min(...times) < 100, Buffer.byteLength(text) < 256_000]).toEqual([name, true, true]);
      expect([name, text.includes('[cut')]).toEqual([name, /Quests|PointGroup/.test(name)]);
    }
  });
});

describe('the requests', () => {
  it('are all known to the server', () => {
    const methods = new Remotes(remoteFiles).callsOf('magicCodeRO', 'methods');
    expect(Object.keys(magicRequests).filter((name) => !methods.has(name))).toEqual([]);
  });

  it('change the role, and the game shows it at once', async () => {
    const { call, player, settle, calls } = await openTool('new');
    const { profile, itemData, featureData, achieveData } = GameData;
    player.counter(CounterId.ARENA).spend(4);
    await settle();
    await call('resetCd', 2001);
    await call('addItem', JADE, 5);
    expect(calls).toContainEqual(['magicCodeRO', 'addItem', JADE, 5, 5]);
    await call('levelUpdate', 30);
    await call('openFeature', 1008);
    await call('updateFcm', 1);
    await call('followUp', 10010003, true);
    expect([profile.getCd(CounterId.ARENA).getValue(), itemData.getDefaultItem(JADE).num, profile.level]).toEqual([
      10, 205, 30,
    ]);
    expect([featureData.isFeatureOpen(FeatureId.WORLD_MAP), profile.fcm, profile.commonData.followList]).toEqual([
      true,
      1,
      [10010003],
    ]);

    await call('finishAllAchieve');
    expect(Object.values(achieveData.achieveMap).filter(({ reached }) => !reached)).toEqual([]);
    const [{ id: guide }] = GameConfig.getSheetList('guide', 'id');
    await call('guideStatusChange', true);
    expect(profile.guideable(guide)).toBe(false);
    await call('guideStatusChange', false);
    expect(profile.guideable(guide)).toBe(true);
  });

  it('recruit, raise and dress the warriors', async () => {
    const { call } = await openTool('new');
    const { recruitedList, unrecruitedList } = GameData.warriorData;
    await call('recuiteAllWarrior');
    expect(unrecruitedList).toEqual([]);
    await call('upgradeWarriorStar', -1, -1);
    await call('upgradeWarriorTalent', 101, 7);
    await call('upgradeWarriorFoster', -1, 3);
    expect(recruitedList.map((one) => [one.getForm().star, one.talentLevel, one.fosterLevel])).toEqual(
      recruitedList.map(({ templateId }) => [10, templateId === 101 ? 7 : 0, 3]),
    );
    const { fc } = GameData.profile;
    await call('allWarriorEquip');
    expect(GameData.profile.fc).toBeGreaterThan(fc);
  });

  it('answer a change of the times with how they stand', async () => {
    const { call, world } = await openTool();
    const tomorrow = world.clock.now() + 86_400_000;
    expect((await call('timeChanged', tomorrow)).serverTime).toBeGreaterThanOrEqual(tomorrow - 1000);
    expect(await call('openTimeChanged', 1234)).toMatchObject({ openTime: 1234 });
    expect(await call('mergeTimeChanged', 5678, 2)).toMatchObject({ mergeTime: 5678, mergeCount: 2 });
  });

  it('give a role all that another one has, but its name', async () => {
    const { call, player, world } = await openTool('new');
    const { id } = player.profile;
    const saved = await call('exportUser');
    await world.client('player');
    await call('copyUser', 'player');
    expect(player.profile).toMatchObject({ id, account: 'new', name: '', level: 60 });
    await call('importUser', saved);
    expect([player.profile.level, player.bag.count(JADE)]).toEqual([1, 200]);
  });

  it('play the story up to a quest, which the next login holds', async () => {
    const { call, world } = await openTool('new');
    expect(await call('majorQuests', 10000090)).toEqual({
      quests: '10000090',
      succ: true,
      title: '執行成功',
      msg: '將為你重新登入遊戲',
    });
    const { areas, simpleData, commonData } = (await world.client('new')).last(1008);
    expect(areas.questsData.quests).toContainEqual(expect.objectContaining({ templateId: 10000090, status: 4 }));
    expect(areas.pveData.scenes).toContainEqual(expect.objectContaining({ templateId: 1008, open: true, pass: false }));
    expect(areas.pveData.scenes).toContainEqual(
      expect.objectContaining({ templateId: 1005, entered: true, pass: true }),
    );
    expect(simpleData.finishDrama).toEqual([10000010, 10000020, 10000030, 10000050, 10000070]);
    expect(commonData.followList).toEqual([10010003]);
  });

  it('tell where a jump has failed, with the server’s words as text', async () => {
    const { answer, answers } = await openTool('new');
    answer(90000, 1);
    answer(90021, [10000030, 10000020, '<img src=x>\r\n$& {0}']);
    const [{ result }] = answers();
    expect(result).toMatchObject({ quests: '10000020', succ: false, title: '執行失敗' });
    expect(result.msg.split('<br />').slice(1)).toEqual([
      '期望跳轉至任務：10000030 - 割下3把蘆芯',
      '實際跳轉至任務：10000020 - 前往蘆花灘',
      '&lt;img src=x&gt;<br/>$&amp; {0}',
    ]);
  });

  it.each([
    ['the server’s pushes', (tool: any) => tool.call('pvePoint', SECOND_LANTERN)],
    ['the answer alone', (tool: any) => tool.answer(90022, SECOND_LANTERN)],
  ])('pass the points up to one by %s', async (_, pass) => {
    const tool = await openTool('new');
    await pass(tool);
    expect([1005, 1008].map((id) => GameData.pveData.getPveScene(id))).toMatchObject([
      { point: WEASEL, pass: true },
      { point: SECOND_LANTERN, pass: false },
    ]);
    expect(magicLists.getPvePointGroupList()).toMatchObject([{ pointList: [{ id: SHADOW }] }, { key: 1009 }]);
    expect([tool.frames.size, tool.shown('TipsView.showAlert').at(-1)]).toEqual([0, ['執行成功']]);
  });

  it.each([
    [2, ['enterTheMaze', 3]],
    [3, ['refreshTheMaze', 2002]],
  ])('lead on from the awards of maze level %i', async (level, request) => {
    const { answer, shown, calls } = await openTool();
    Object.assign(GameData.mazeData, { templateId: 2002, level });
    answer(90045, [{ id: JADE, num: 1 }]);
    const [[preview]] = shown('AlertView.alertAwardView');
    expect(preview).toMatchObject({ title: '獎勵預覽', itemList: [{ id: JADE }] });
    preview.yesHandler();
    expect(calls.at(-1)).toEqual(['magicCodeRO', ...request]);
  });
});

describe('a debug fight', () => {
  const { attacker, defender } = GameData.debugFightData;

  it('asks only for sides that are not at hand, and keeps their edits', async () => {
    const { settle, calls, player } = await openTool();
    const own = player.profile.id;
    const choose = async (...ids: [number, number]) => {
      calls.length = 0;
      Facade.getService(MagicFightService).makeDebugFightTeam(...ids);
      await settle();
      return [calls.map((call) => call.slice(2)), attacker.playerId, defender.playerId];
    };
    expect(await choose(0, 0)).toEqual([[[0, 0]], own, WEASEL]);
    defender.attrRate = defender.warriorList[0].extraAttr.hp = 9;
    expect(await choose(own, LANTERN)).toEqual([[[-1, LANTERN]], own, LANTERN]);
    expect([defender.attrRate, defender.warriorList[0].extraAttr]).toEqual([1, {}]);
    expect(await choose(SHADOW, WEASEL)).toEqual([[[SHADOW, -1]], SHADOW, WEASEL]);
    expect(await choose(own, -1)).toEqual([[], own, WEASEL]);
    expect(defender).toMatchObject({ attrRate: 9, warriorList: [{ extraAttr: { hp: 9 }, side: 4 }, {}] });
  });

  it('is counted many times over, as its sides were edited', async () => {
    const { call, settle, shown } = await openTool('player', true, true);
    Facade.getService(MagicFightService).openDebugFormation();
    await settle();
    expect(await call('debugFight', 20)).toMatchObject({ count: 20, wins: 20 });
    await call('makeDebugFightTeam', -1, attacker.playerId);
    attacker.attrRate = 0.01;
    Facade.getService(MagicFightService).debugFight(20);
    await settle();
    expect(shown('AlertView.alert')[0][0].content).toContain('獲勝<#g>0<#n>次');
  });

  it.each([
    ['is copied', true],
    ['shows where the clipboard is refused', false],
  ])('plays, and its link %s', async (_, allowed) => {
    const { call, service, frames, player, shown } = await openTool();
    await call('makeDebugFightTeam', 0, player.profile.id);
    await call('debugFight');
    const { id, replay, receiveResult } = GameData.fightData.fight!;
    expect([replay, receiveResult, frames.size]).toEqual([true, true, 0]);

    const writeText = vi.fn(() => (allowed ? Promise.resolve() : Promise.reject(new Error('refused'))));
    vi.stubGlobal('navigator', { clipboard: { writeText } });
    vi.stubGlobal('location', { href: 'https://app.invalid/game.html?sysinfo=1' });
    Object.assign(ClientConfig, { host: 's1.game.invalid', port: 81, sslPort: 82, domains: ['game.invalid'] });
    service.showPage(GM);
    expect(await call('debugRecord')).toMatchObject([{ id, attacker: '秤星' }]);
    const link = await call('copyDebugRecord', id);
    const [page, recordData] = link.split('?recordData=');
    expect([page, readReplayLink(decodeURIComponent(recordData))]).toEqual([
      'https://app.invalid/game.html',
      { host: 's1.game.invalid', port: 81, sslPort: 82, fightRecordId: id, profileId: player.profile.id },
    ]);
    expect(writeText.mock.calls).toEqual([[link]]);
    const told = [shown('TipsView.showAlert').flat(), shown('AlertView.alert').map(([{ content }]) => content)];
    expect(told).toEqual(allowed ? [['複製戰報地址到剪切板！'], []] : [[], [link]]);
  });
});
