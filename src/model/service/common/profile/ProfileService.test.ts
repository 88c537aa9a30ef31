import { beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { GuideView, installView } from '@/core/ui';
import { clock, setFaultSink } from '@/engine';
import { AgeClass } from '@/model/meta/account/Account';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { PveService } from '@/model/service/pve/pve/PveService';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { playGame } from '../../../../../world/playGame';
import { ProfileService } from './ProfileService';

const service = () => Facade.getService(ProfileService);
beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

it('brings a player who has logged in to the main view', async () => {
  const game = await playGame('player');
  expect(GameData.profile).toMatchObject({ name: '秤星', level: 60 });
  expect(GameData.profile.getCd(CounterId.STAMINA).getValue()).toBe(120);
  expect(GameData.featureData.isFeatureOpen(FeatureId.ELF_TREASURE)).toBe(true);
  expect(game.opened.map(([name]) => name)).toEqual(['MainCmd', 'SurfaceCmd', 'PveSceneCmd']);
  expect(GameData.featureData.selectedNavigate).toBe(1001);

  const jade = GameData.itemData.getDefaultItem(JADE);
  expect(jade.num).toBe(game.player.bag.count(JADE));
  game.answer(1008, { items: [{ id: 1, templateId: JADE, packIndex: 1, num: 3 }] });
  expect(jade.num).toBe(3);

  service().finishGuideDialogue([7, 7]);
  await game.settle();
  expect(game.player.profile.simpleData).toMatchObject({ guideDialogues: [7] });
});

it('reports that a new role enters only when it has been made and named', async () => {
  const reports: string[] = [];
  const report = ({ type, roleName }: Record<string, string>) => reports.push(`${type} ${roleName}`);
  vi.stubGlobal('createRole', report);
  vi.stubGlobal('sdkRoleInfo', report);
  onTestFinished(() => void vi.unstubAllGlobals());
  const game = await playGame('new');
  expect(reports).toEqual([]);
  service().rpc('profileRO', 'create', [GameData.loginResult.id, '渡河人', 101]);
  await game.settle();
  expect(reports).toEqual(['createProfile 渡河人', 'enterGame 渡河人']);
  await game.logInAnew();
  expect(reports.at(-1)).toBe('enterGame 渡河人');
});

it("fills the rest of the role when parts of it can't be read", () => {
  const game = testGame(ProfileService);
  const sink = setFaultSink(() => {});
  onTestFinished(() => void setFaultSink(sink));
  game.answer(1008, {
    areas: { nobodyKnows: { it: 1 }, openWeaponData: { dailyLoginReceived: [3] } },
  });
  expect(GameData.openWeaponData.dailyLoginReceived).toEqual([3]);
});

it('ends a festival that the whole record of the server leaves out, and not with a part of it', () => {
  const game = testGame(ProfileService);
  const seen = [{ openTime: 1, festival: 7 }, { snowManStage: 2 }, { openTime: 1 }].map((record) => {
    game.answer(103, record);
    return GameData.globalInfo.festival;
  });
  expect([seen, game.notices.filter(([name]) => name === 'FESTIVAL_CHANGE').length]).toEqual([[7, 7, 0], 2]);
});

it('brings what the player has done at the festival, and keeps over a lost line what only the client knows', () => {
  const { snowMan, threeLogin, eggs, beast } = GameData.festivalData;
  const state = () => [snowMan.score, snowMan.height, threeLogin.day, eggs.goldenEggCount, beast.monsterFloor];
  const game = testGame(ProfileService);
  game.answer(103, { snowManTotalHight: 12.5 });
  game.answer(1008, {
    festivalData: { festivalSnowManScore: 4, threeLoginDay: 2, goldenEggCount: 3, monsterFloor: 5 },
  });
  expect(state()).toEqual([4, 12.5, 2, 3, 5]);
  snowMan.isAuto = eggs.goldenEggSkip = beast.autoMonster = true;
  GameData.reconnect = true;
  game.answer(1008, { festivalData: { threeLoginDay: 3 } });
  expect(state()).toEqual([0, 12.5, 3, 0, 0]);
  expect([snowMan.isAuto, eggs.goldenEggSkip, beast.autoMonster]).toEqual([true, true, true]);
});

it('empties what the role leaves out that comes back after days, and keeps what only the client knows', () => {
  const { battleData, battlePassData, profile } = GameData;
  const game = testGame(ProfileService);
  const areas = {
    battlePassData: { templateId: 1, battlePassExp: 40, baseReceives: [1, 2] },
    battleData: { myBattlePreScore: 900, battleAwardPre: [1] },
  };
  const today = { templateId: 2001, startTime: DateUtil.now() };
  game.answer(1008, { clanId: 5, simpleData: { shareNodeReceiveds: [3] }, cds: [{ ...today, value: 3 }], areas });
  profile.activityData.mergeRecharge.mergeRechareReceived = [201];
  profile.simpleData.soulSelect = true;
  GameData.reconnect = true;
  game.answer(1008, { level: 60, cds: [today], areas: { battlePassData: { templateId: 2 }, battleData: {} } });
  expect(profile.getCd(CounterId.ARENA).value).toBe(0);
  expect(profile).toMatchObject({
    ...{ level: 60, clanId: 0 },
    simpleData: { shareNodeReceiveds: [], soulSelect: true },
    activityData: { mergeRecharge: { mergeRechareReceived: [] }, mergeGifts: { mergeGiftBatch: 1 } },
  });
  expect(battlePassData).toMatchObject({ templateId: 2, battlePassExp: 0, baseReceives: [] });
  expect(battleData).toMatchObject({ myBattlePreScore: 0, battleAwardPre: [] });
});

it.each([
  [1001, 'NotWhiteCmd', 0],
  [2, 'SurfaceCmd', 1],
])(
  'begins with small game %i if that can be played after the login, else in the scene',
  async (smallGameId, last, scenes) => {
    const game = await playGame('player');
    Object.assign(ClientConfig, { smallGameId, skipSmallGame: false });
    onTestFinished(() => void (ClientConfig.smallGameId = 0));
    const enter = vi.spyOn(Facade.getService(PveService), 'checkEnterScene').mockImplementation(() => {});
    service().init();
    expect([game.opened.at(-1)![0], enter.mock.calls.length]).toEqual([last, scenes]);
  },
);

it('tells of the same kind of tap once in a while', async () => {
  const game = await playGame('player');
  const taps = () => game.calls.filter((call) => call.includes('logProfileClick')).length;
  service().logProfileClick(1, 1003, '主角');
  service().logProfileClick(1, 1004, '夥伴');
  service().logProfileClick(3, 10000020, '渡口');
  expect(taps()).toBe(2);
  await game.settle();
  vi.spyOn(DateUtil, 'now').mockReturnValue(DateUtil.now() + 5000);
  service().logProfileClick(1, 1004, '夥伴');
  expect(taps()).toBe(3);
  vi.mocked(DateUtil.now).mockRestore();
});

describe('the start of play', () => {
  it('waits for the checks of all services, once, and not after a new loss of the connection', () => {
    const game = testGame(ProfileService);
    const check = vi.fn(() => game.opened.length);
    game.answer(1009);
    Facade.notify('SOCKET_CLOSE');
    clock.advance(200);
    expect(game.opened).toEqual([]);

    CallLater.add(null, check);
    game.answer(1009);
    game.answer(1009);
    clock.advance(200);
    expect(check).toHaveReturnedWith(0);
    expect(game.opened).toEqual([['MainCmd'], ['SurfaceCmd'], ['NameCmd']]);
  });

  it('never comes when the game has ended before', () => {
    const game = testGame(ProfileService);
    game.answer(1009);
    Facade.reset();
    clock.advance(200);
    expect(game.opened).toEqual([]);
  });

  it.each([
    ['an adult', AgeClass.ADULT, false, [], 0],
    ['nobody unverified', AgeClass.UNKNOWN, false, ['FcmAuthCmd'], 0],
    ['nobody unverified while the form is open', AgeClass.UNKNOWN, true, [], 0],
    ['no minor while the feature for them is closed', AgeClass.JUVENILE, false, [], 1],
  ])('lets in %s', (_, age, formOpen, opened, alerts) => {
    const game = testGame(ProfileService);
    if (formOpen) GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_FCM);
    game.answer(102, age);
    expect(service().checkFcm()).toBe(age !== AgeClass.ADULT);
    expect(game.opened.map(([command]) => command)).toEqual(opened);
    expect(game.shown('AlertView.alert').length).toBe(alerts);
  });
});

describe('a refused login', () => {
  it('says why, and shows the servers to a player who went straight in', () => {
    const game = testGame(ProfileService);
    game.answer(1007, '維護至十點');
    game.answer(1007, null);
    expect(game.shown('TipsView.showAlert')).toEqual([['維護至十點'], ['伺服器暫停登入，請稍後再試！']]);
    expect(game.opened.map(([command]) => command)).toEqual(['ServerInfoCmd', 'ServerInfoCmd']);
    expect(game.notices[0]).toEqual(['LOGIN_ERROR', undefined]);
  });

  it('ends the play of an account that has logged in elsewhere', () => {
    const game = testGame(ProfileService);
    GameData.inited = true;
    game.answer(1000);
    const [[alert]] = game.shown('AlertView.alert');
    expect(alert).toMatchObject({ content: '您的帳號已在其他裝置登入！', yesLabel: '重新登入', closable: false });
    expect(GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_REFUSED)).toBe(true);
  });
});

it.each([
  ['the step that the player sees', 10203, 10203, true, [10201]],
  ['not another step', 10202, 10203, true, []],
  ['another step when it is forced', 10202, 10203, false, [10201]],
  ['a known step that is not shown, when it is forced', 0, 10203, false, [10201]],
  ['no unknown step', 0, 99901, false, []],
])('finishes %s', (_, current, finished, check, groups) => {
  GameConfig.load({ guide: [{ id: 10201 }, { id: 10203 }] });
  const game = testGame(ProfileService);
  const guide: any = { current: () => (current ? { id: current, dialogue: 0 } : null), check() {} };
  installView(GuideView, guide);
  service().finishGuide(finished, check);
  installView(GuideView, null);
  expect(game.calls.map(([, , group]) => group)).toEqual(groups);
});

it('plays the dialogues of two guides one after the other', () => {
  GameConfig.load({
    guide: [
      { id: 101, dialogue: 5 },
      { id: 201, dialogue: 6 },
    ],
  });
  const game = testGame(ProfileService);
  service().finishGuide(101, false);
  GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_DIALOGUE);
  service().finishGuide(201, false);
  expect(game.opened.length).toBe(1);
  GameData.uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_DIALOGUE);
  game.opened[0][1].callback();
  expect(game.opened.map(([, context]) => context.dialogues)).toEqual([[5], [6]]);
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
