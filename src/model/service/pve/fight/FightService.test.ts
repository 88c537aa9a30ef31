import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { FightTypeTemplate } from '@/conf/fight/FightTypeTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { Facade, type NoticeName, Service } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { clock, runCallback, Sprite, setFaultSink } from '@/engine';
import { type FightAction, FightOp } from '@/model/meta/fight/FightAction';
import { type FightParams, FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import type { FightInit, FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { Quests } from '@/model/meta/quests/Quests';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { DeliveryGiftService } from '@/model/service/common/shop/DeliveryGiftService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { DateUtil } from '@/utils/DateUtil';
import { FightReplayService } from './FightReplayService';
import { FightService } from './FightService';

const ME = 1;
const POINT = 1001;
const TALKING_POINT = 1002;
const PROTAGONIST = 1;
const FIGHT_QUEST = 1;
const OTHER_QUEST = 2;
const ITEM_QUEST = 3;
const ALL = FightTypeTemplate.FIGHT_TYPE_ALL;

let game: ReturnType<typeof testGame>;
const service = () => Facade.getService(FightService);
const shown = () => GameData.fightData.fight;
const raised = () => game.notices.map(([name]) => name);

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  GameConfig.load({
    fightType: [{ id: 1, manualFight: true }, { id: 14 }, { id: 16, bg: 'arena' }],
    pvePoint: [
      { id: POINT, fightLoseGuide: 1 },
      { id: TALKING_POINT, fightEndDialogue: 70 },
    ],
    quests: [
      { id: FIGHT_QUEST, type: 1, needType: 'fight' },
      { id: OTHER_QUEST, type: 1, needType: 'npc' },
      { id: ITEM_QUEST, type: 1, needType: 'handItemList', needParams: ['5_1'] },
    ],
    questsType: [{ id: 'fight', fightTypes: [14] }, { id: 'npc' }, { id: 'handItemList' }],
    pveWarrior: [],
    itemCategory: [],
    equipChain: [],
    strengthenChain: [],
    item: [{ id: 5 }],
    cd: [{ id: 2101, max: 3, cycle: 1 }],
    warrior: [{ id: PROTAGONIST, initForm: 10, major: true }],
    warriorForm: [{ id: 10, warriorId: PROTAGONIST }],
  });
  game = testGame(FightService, FightReplayService, WarriorService);
  GameData.profile.setData({ id: ME, templateId: PROTAGONIST });
  GameData.warriorData.setWarriors([{ templateId: PROTAGONIST, level: 9 }]);
});

afterEach(() => void vi.restoreAllMocks());

const fight = (id: number, more: Partial<FightInit> = {}): FightInit => ({
  id,
  type: 14,
  status: 1,
  attacker: { id: 1, playerId: ME, warriorList: [{ id: 11, templateId: PROTAGONIST, pos: 4, hp: 100 }] },
  defender: { id: 2, playerId: POINT, warriorList: [{ id: 21, templateId: 3, type: 2, pos: 4, hp: 50 }] },
  ...more,
});

const result = (fightId: number, more = {}): FightAction => ({ op: FightOp.RESULT, fightId, score: 1, ...more });
const AWARDS = { reliableList: [{ id: 5, num: 1 }] };

/** Opens a fight and lets it come to its result. */
function play(id: number, outcome = {}, more: Partial<FightInit> = {}): FightRecord {
  game.answer(1108, fight(id, more));
  game.answer(1105, { actionList: [result(id, outcome)] });
  return shown()!;
}

/** Kind, what it is asked for with, the request, then who shows it: a scene by a notification, or a screen. */
const KINDS: [type: number, params: FightParams | null, request: unknown[] | null, shower: string][] = [
  [1, { templateId: 7 }, ['pveRO', 'attack', 7, 1], 'PVE_SCENE_FIGHT'],
  [3, { rank: 12, name: '石七' }, ['arenaRO', 'attack', 12, '石七'], 'FightFormationCmd'],
  [5, { templateId: 7 }, ['pveRO', 'attackNpc', 7], 'PVE_SCENE_FIGHT'],
  [6, { templateId: 7, autoFight: true }, ['trialRO', 'attackTowerPoint', 7, true], 'FightFormationCmd'],
  [11, { templateId: 7 }, ['mazeRO', 'attackMonster', 7], 'MAZE_FIGHT'],
  [12, { templateId: 7 }, ['xuyuMirageRO', 'attackTarget', 7], 'FightFormationCmd'],
  [13, { templateId: 7 }, ['clanRO', 'attackClanBoss', 7], 'FightFormationCmd'],
  [14, { templateId: 7 }, ['pveRO', 'branchPointFight', 7], 'FightFormationCmd'],
  [15, { targetId: 8 }, ['battleRO', 'initPreliminaryFight', 8], 'FightFormationCmd'],
  [17, { templateId: 7 }, ['demonRO', 'attack', 7], 'FightFormationCmd'],
  [18, { templateId: 7 }, ['demonRO', 'attackForce', 7], 'FightFormationCmd'],
  [19, { rank: 3, name: '葦' }, ['arenaRO', 'initAreaArenaFight', 3, '葦'], 'ArenaFightFormationCmd'],
  [21, null, null, 'FightFormationCmd'],
  [24, { templateId: 7 }, ['warriorUpRO', 'attackBoss', 7], 'FightFormationCmd'],
  [25, {}, ['sharpPlusRO', 'attackBoss'], 'SharpPlusFightFormationCmd'],
  [26, null, ['dragonRO', 'initPreFight'], 'DragonPreFightFormationCmd'],
  [28, { templateId: 7 }, ['pveRO', 'attackSwordTrain', 7], 'FightFormationCmd'],
  [29, { targetId: 7 }, ['pveRO', 'initSurpriseFight', 7], 'FightFormationCmd'],
  [31, { templateId: 7 }, ['pveRO', 'attackSceneBox', 7], 'FightFormationCmd'],
  [32, { targetId: 7 }, ['innRO', 'initInnTakeoutFight', 7], 'FightFormationCmd'],
  [33, null, null, 'HANG_UP_SCENE_FIGHT'],
  [34, { templateId: 7 }, ['pveRO', 'attackElementPoint', 7], 'FightFormationCmd'],
  [35, { templateId: 7 }, ['resonateArenaRO', 'attackResonateArena', 7], 'ResonateArenaFightFormationCmd'],
  [36, { templateId: 7, mode: 2 }, ['clanBattleRO', 'attackPoint', 7, 2], 'ClanBattleFightFormationCmd'],
  [37, { autoFight: true, first: true }, ['yamaRO', 'attackPoint', true, true], 'FightFormationCmd'],
  [38, { templateId: 7 }, ['yamaRO', 'attackOwner', 7], 'FightFormationCmd'],
  [39, {}, ['yamaRO', 'attackBoss'], 'FightFormationCmd'],
  [40, null, null, 'FightFormationCmd'],
  [41, { templateId: 7, warriorList: [] }, ['trialRO', 'initTowerFight', 7, { warriorList: [] }], 'FightFormationCmd'],
  [42, null, ['apexRO', 'initPreFight'], 'APEX_START_PRE_FIGHT'],
  [999, null, null, 'FightFormationCmd'],
];

describe('every kind of fight', () => {
  it.each(KINDS)('%i is asked for, and shown by whoever it belongs to', (type, params, request, shower) => {
    service().startFight(new FightParamsContext(type, params ?? {}));
    expect(game.calls).toEqual(request ? [request] : []);
    expect(raised()).toEqual(request ? ['LOCK_FIGHT_PVE_POINT'] : ['LOCK_FIGHT_PVE_POINT', 'FIGHT_ERROR']);

    Facade.addNotify(shower as NoticeName, game, () => {});
    game.answer(1108, { id: 5, type, status: 1 });
    if (shower.endsWith('Cmd')) expect(game.opened).toEqual([[shower, shown()]]);
    else {
      expect(shown()).toBeNull();
      const [notice, record] = game.notices.at(-1)!;
      expect(notice).toBe(shower);
      service().showFight(record);
      expect(shown()).toBe(record);
    }
  });

  it('shows at once when the scene that it belongs to is not there', () => {
    game.answer(1108, { id: 5, type: 11, status: 1 });
    expect(game.opened).toEqual([['FightFormationCmd', shown()]]);
  });

  it('begins by itself unless it is fought by hand, and always for a player who wants that', () => {
    const auto = (type: number) => {
      game.answer(1108, { id: 5, type });
      const record = shown() ?? game.notices.at(-1)![1];
      Facade.notify('LOGOUT');
      return record.autoFight;
    };
    expect([auto(1), auto(14)]).toEqual([false, true]);
    GameData.setLocalValue(`${ME}LOCAL_FIGHT_AUTO`, true);
    expect(auto(1)).toBe(true);
    GameData.setLocalValue(`${ME}LOCAL_FIGHT_AUTO`, false);
    expect([auto(1), auto(14)]).toEqual([false, true]);
  });
});

it('goes from the request over awards and level-up to the end, in this order', () => {
  const told: string[] = [];
  const tell = (what: string) => (record: FightRecord) => told.push(`${what} ${record.id} ${raised().at(-1)}`);
  service().registerFightStart(14, tell('start'));
  service().registerFightBeforeAward(14, tell('award'));
  service().registerFightEnd(ALL, tell('end of all'));
  service().registerFightEnd(14, tell('end'));
  service().startFight(new FightParamsContext(14, { templateId: POINT }));
  game.answer(1108, fight(5));
  const record = shown()!;

  game.answer(1102, { fightId: 5, formation: { id: 1, playerId: ME, warriorList: [] } });
  record.majorWaitStartTime = 99;
  game.answer(1101, { fightId: 5, actionList: [{ op: FightOp.ROUND, round: 1 }], nextFightTime: 8, finish: false });
  expect(record).toMatchObject({ nextFightTime: 8, majorWaitStartTime: 0, finish: false });
  game.answer(1101, { fightId: 6, actionList: [{ op: FightOp.ROUND }], nextFightTime: 9, finish: true });
  game.answer(1105, { actionList: [{ op: FightOp.ROUND, round: 2 }] });
  game.answer(1105, { actionList: [] });
  const decided = { actionList: [{ op: FightOp.ROUND, round: 2 }, result(5, AWARDS)] };
  for (let time = 0; time < 2; time++) game.answer(1105, decided);
  expect(record.actionList.map(({ op }) => op)).toEqual([20, 20, 21]);

  service().playEnd(record);
  service().playEnd(record);
  expect(game.calls).toEqual([
    ['pveRO', 'branchPointFight', POINT],
    ['fightRO', 'fightAward'],
  ]);
  game.answer(1112, { oldLevel: 8, newLevel: 9, oldLevelStrengthen: 3 });
  expect(shown()).toBe(record);
  const [command, context] = game.opened.at(-1)!;
  expect([command, context]).toMatchObject(['MajorUpgradeCmd', { oldLevel: 8, newLevel: 9, oldLevelStrengthen: 3 }]);

  context.handler();
  expect(shown()).toBeNull();
  expect(raised()).toEqual([
    'LOCK_FIGHT_PVE_POINT',
    'PATH_STOP',
    'LOCK_FIGHT_PVE_POINT',
    'STAGE_TAKEN',
    'FIGHT_FORMATION_UPDATE',
    'FIGHT_CHARGE',
    'FIGHT_END',
  ]);
  expect(told).toEqual([
    'start 5 LOCK_FIGHT_PVE_POINT',
    'award 5 FIGHT_CHARGE',
    'end 5 FIGHT_END',
    'end of all 5 FIGHT_END',
  ]);

  game.answer(1108, fight(6));
  context.handler();
  expect(shown()?.id).toBe(6);
});

it('asks once for a fight, however often the button is pressed, also while its scene fades out', () => {
  Facade.addNotify('PVE_SCENE_FIGHT', game, () => {});
  const tap = () => service().startFight(new FightParamsContext(1, { templateId: POINT }));
  tap();
  tap();
  game.answer(1108, fight(5, { type: 1 }));
  tap();
  expect(game.calls).toHaveLength(1);
});

it('asks for a fight while one of the idle scene is on its way', () => {
  Facade.addNotify('HANG_UP_SCENE_FIGHT', game, () => {});
  game.answer(1108, fight(5, { type: 33 }));
  service().startFight(new FightParamsContext(14, { templateId: POINT }));
  expect(game.calls).toHaveLength(1);
});

it('asks for no awards where there are none, or where they were given long ago', () => {
  for (const outcome of [{}, { reliableList: [] }, { teamReliableMap: {} }]) service().playEnd(play(5, outcome));
  expect(shown()).toBeNull();
  service().setReviewData(fight(5, { actionList: [result(5, AWARDS)] }));
  service().playEnd(shown()!);
  game.answer(1111, fight(5, { actionList: [result(5, AWARDS)] }));
  service().playEnd(shown()!);
  expect(game.calls).toEqual([]);

  service().playEnd(play(6, { teamReliableMap: { 7: [] } }));
  expect(game.calls).toEqual([['fightRO', 'fightAward']]);
});

describe('a formation update', () => {
  const sides = () => [shown()!.attacker, shown()!.defender].map(({ fc }) => fc);
  it.each([
    ['replaces the side of its player', { playerId: ME, fc: 3 }, undefined, 8, [3, 0]],
    ['replaces the enemy', { playerId: POINT, fc: 3 }, 0, 4, [0, 3]],
    ['of a later team leaves the side', { playerId: ME, fc: 3 }, 1, 8, [0, 0]],
    ['of a stranger changes nothing', { playerId: 77, fc: 3 }, 0, 0, [0, 0]],
  ])('%s', (_, formation, formationIndex, side, powers) => {
    game.answer(1108, fight(5, { attackerTeam: { name: 'a' } }));
    game.answer(1102, { fightId: 5, formation, formationIndex, fightTeam: { name: 'b' } });
    expect(game.notices.at(-1)).toEqual(['FIGHT_FORMATION_UPDATE', side]);
    expect(sides()).toEqual(powers);
    expect(shown()!.attackerTeam!.name).toBe(side === 8 ? 'b' : 'a');
  });
});

describe('the next fight opens', () => {
  const { fightData } = GameData;
  const opens = () => {
    game.answer(1108, fight(100));
    expect(shown()?.id).toBe(100);
    expect(fightData.isLock()).toBe(false);
  };

  it('after one that was given up', () => {
    const gone = vi.fn();
    service().registerFightGiveUp(14, () => {
      throw new Error('broken');
    });
    service().registerFightGiveUp(ALL, gone);
    const sink = setFaultSink(() => {});
    fightData.lock();
    game.answer(1108, fight(5));
    const record = shown()!;
    service().fightGiveUp(record);
    expect([game.calls, shown()]).toEqual([[['fightRO', 'giveUp', 5]], record]);
    game.answer(1103, 6);
    game.answer(1103, 5);
    setFaultSink(sink);
    expect(gone).toHaveBeenCalledWith(record);
    expect(raised().at(-1)).toBe('FIGHT_ENDED');
    opens();
  });

  it('after one that was given up before its scene had shown it', () => {
    Facade.addNotify('PVE_SCENE_FIGHT', game, () => {});
    game.answer(1108, fight(5, { type: 1 }));
    const record = game.notices.at(-1)![1];
    game.answer(1103, 5);
    service().showFight(record);
    expect(shown()).toBeNull();
    opens();
  });

  it.each([
    ['a refusal', () => Facade.notify('REQUEST_REFUSED', { object: 'clanRO', method: 'attackClanBoss', text: '' })],
    ['a refusal of its own', () => game.answer(1107, { fightId: 0, text: '首領已離開' })],
  ])('after %s', (_, refuse) => {
    fightData.lock();
    service().startFight(new FightParamsContext(13, { templateId: 7 }));
    Facade.notify('REQUEST_REFUSED', { object: 'clanRO', method: 'donate', text: '' });
    expect(raised()).not.toContain('FIGHT_ERROR');
    refuse();
    expect(raised().at(-1)).toBe('FIGHT_ERROR');
    opens();
  });

  it('after one that the server has lost, whose text is shown', () => {
    game.answer(1108, fight(5));
    game.answer(1107, { fightId: 5, text: '戰鬥已結束' });
    expect(game.shown('TipsView.showAlert')).toEqual([['戰鬥已結束']]);
    expect(raised().at(-1)).toBe('FIGHT_ENDED');
    opens();
  });

  it('after two taps on a replay, but no replay opens over a fight', () => {
    game.answer(1111, fight(5));
    game.answer(1111, fight(6));
    expect(shown()).toMatchObject({ id: 6, replay: true, quickEndAble: true });
    service().playEnd(shown()!);
    game.answer(1111, null);
    expect(game.shown('TipsView.showAlert')).toEqual([['戰報已失效']]);
    opens();
    game.notices.length = 0;
    game.answer(1111, fight(7));
    expect([shown()!.id, raised()]).toEqual([100, []]);
  });

  it('over one that plays inside a scene, which hears of its end', () => {
    const end = vi.fn();
    service().registerFightEnd(14, end);
    for (const code of [1108, 1111] as const) {
      game.answer(1108, fight(5));
      const inScene = Object.assign(shown()!, { container: new Sprite() });
      game.answer(code, fight(6));
      expect([shown()!.id, end.mock.lastCall]).toEqual([6, [inScene]]);
      service().playEnd(shown()!);
    }
    opens();
  });

  it('after the player has logged out, without callbacks', () => {
    const end = vi.fn();
    service().registerFightEnd(ALL, end);
    game.answer(1108, fight(5));
    Facade.notify('LOGOUT');
    expect(raised().at(-1)).toBe('FIGHT_END');
    expect(end).not.toHaveBeenCalled();
    opens();
  });

  it('a hundred times in a row', () => {
    const end = vi.fn();
    service().registerFightEnd(14, end);
    for (let id = 1; id <= 100; id++) service().playEnd(play(id));
    expect(end).toHaveBeenCalledTimes(100);
    opens();
  });
});

it('leaves the fight that shows alone when another one is announced', () => {
  game.answer(1108, fight(5));
  game.notices.length = 0;
  game.answer(1108, fight(6));
  game.answer(1108, fight(7, { type: 1 }));
  game.answer(1106, 6);
  expect([shown()!.id, shown()!.quickEnd, raised()]).toEqual([5, false, []]);
  game.answer(1106, 5);
  expect([shown()!.quickEndMode, raised()]).toEqual([true, ['FIGHT_QUICK_END']]);
});

it('sends a scene back that has made way for a fight before which another one opened', () => {
  const back = vi.fn();
  service().registerFightGiveUp(11, back);
  Facade.addNotify('MAZE_FIGHT', game, () => {});
  game.answer(1108, fight(5, { type: 11 }));
  const announced = game.notices.at(-1)![1];
  game.answer(1108, fight(6));
  service().showFight(announced);
  expect([shown()!.id, back.mock.calls, service().isFightComing()]).toEqual([6, [[announced]], false]);
});

it('shows a fight once more as it began, and tells of its end after that', () => {
  const ended: FightRecord[] = [];
  service().registerFightEnd(14, (record: FightRecord) => ended.push(record));
  const record = play(5);
  record.attacker.warriorList.pop();
  record.defender.warriorList[0].hp = 0;
  GameData.fightData.replayFight = record.data;
  service().playEnd(record);

  const review = shown()!;
  expect(review).toMatchObject({ review: true, endFightReplay: true, quickEndAble: true, autoFight: true });
  expect([review.attacker.hp, review.defender.hp]).toEqual([100, 50]);
  expect(ended).toEqual([]);
  service().playEnd(review);
  expect(ended).toEqual([review]);
});

describe('after a fight the story', () => {
  const story = () => Facade.getService(QuestsStoryService);
  const follow = (templateId: number, status = Quests.STATUS_ACCEPTED) => {
    GameData.questsData.setData({ quests: [{ templateId, status }], finished: [] });
    GameData.questsData.lastQuests = GameData.questsData.questsDic![templateId];
  };

  it.each([
    ['goes on when the followed quest wanted it', 1, FIGHT_QUEST, Quests.STATUS_ACCEPTED, {}, 1],
    ['waits when the quest wanted something else', 1, OTHER_QUEST, Quests.STATUS_ACCEPTED, {}, 0],
    ['waits after a defeat', 0, FIGHT_QUEST, Quests.STATUS_ACCEPTED, {}, 0],
    ['goes on after a defeat that was enough', 0, FIGHT_QUEST, Quests.STATUS_COMPASSABLE, {}, 1],
    ['goes on when the fight brought what was asked for', 0, ITEM_QUEST, Quests.STATUS_ACCEPTED, AWARDS, 1],
  ])('%s', (_, score, quest, status, awards, checks) => {
    const check = vi.spyOn(story(), 'checkQuestsAndDrama').mockReturnValue();
    follow(quest, status);
    const record = play(5, { score, ...awards });
    service().playEnd(record);
    if (record.getFightAward) game.answer(1112, { oldLevel: 9, newLevel: 9 });
    expect(check).toHaveBeenCalledTimes(checks);
    expect(GameData.pveData.fightBeforeList).toEqual(score ? [] : [POINT]);
  });

  it('goes on when the words after the victory have been said', () => {
    const check = vi.spyOn(story(), 'checkQuestsAndDrama').mockReturnValue();
    const finish = vi.spyOn(story(), 'finishNpcDialogue').mockReturnValue();
    const talk = vi.spyOn(story(), 'startDialogue').mockReturnValue();
    follow(FIGHT_QUEST);
    service().playEnd(play(5, {}, { defender: { id: 2, playerId: TALKING_POINT } }));
    const [context] = talk.mock.lastCall!;
    expect([context.dialogues, check.mock.calls.length]).toEqual([[70], 0]);
    runCallback(context.callback, context);
    expect(finish).toHaveBeenCalledWith(TALKING_POINT, context);
    expect(check).toHaveBeenCalledOnce();
    context.run('left');
    expect([finish.mock.calls.length, check.mock.calls.length]).toEqual([1, 2]);
  });

  it('begins each day with an offer for the first loser', () => {
    let now = 1_750_000_000_000;
    vi.spyOn(DateUtil, 'now').mockImplementation(() => now);
    const offer = vi.spyOn(Facade.getService(DeliveryGiftService), 'checkDeliveryGift').mockReturnValue();
    const lose = () => service().playEnd(play(5, { score: 0 }));
    lose();
    lose();
    expect(offer.mock.calls).toEqual([[]]);
    now += 86_400_000;
    lose();
    expect(offer).toHaveBeenCalledTimes(2);
  });
});

describe('a lost connection', () => {
  it('costs no awards', () => {
    const end = vi.fn();
    service().registerFightEnd(14, end);
    const record = play(5, AWARDS);
    Service.handshaken = false;
    service().playEnd(record);
    expect(game.calls).toEqual([]);

    GameData.reconnect = true;
    game.play();
    Service.handshaken = true;
    Facade.notify('RECONNECTED');
    expect([shown(), game.calls]).toEqual([record, [['fightRO', 'fightAward']]]);
    Facade.notify('RECONNECTED');
    game.answer(1112, { oldLevel: 9, newLevel: 9 });
    game.answer(1112, { oldLevel: 9, newLevel: 9 });
    expect(end).toHaveBeenCalledOnce();
  });

  it('keeps what a fight has brought whose screen has closed', () => {
    game.answer(1108, fight(5, { status: 2 }));
    Service.handshaken = false;
    Facade.notify('FIGHT_NOT_OPENED', shown()!);
    Service.handshaken = true;
    Facade.notify('RECONNECTED');
    expect(game.calls).toEqual([
      ['fightRO', 'quickEnd', 5],
      ['fightRO', 'checkFightResult', 5],
    ]);
    game.answer(1105, { actionList: [result(5, AWARDS)] });
    expect(game.calls.at(-1)).toEqual(['fightRO', 'fightAward']);
  });

  it.each([
    ['a lost connection', () => Facade.notify('RECONNECTED')],
    ['a long silence', () => clock.advance(9000)],
  ])('lets the player ask after a fight that he never saw, after %s', (_, wait) => {
    service().startFight(new FightParamsContext(14, { templateId: POINT }));
    wait();
    expect(game.calls.at(-1)).toEqual(['fightRO', 'checkFightExist', 0, 0]);
    game.answer(1107, { fightId: 0, text: '' });
    expect(raised().at(-1)).toBe('FIGHT_ERROR');
    game.calls.length = 0;
    wait();
    expect(game.calls).toEqual([]);
  });

  it('asks for no fight, and lets the scene go on', () => {
    Service.handshaken = false;
    service().startFight(new FightParamsContext(14, { templateId: POINT }));
    expect([Service.loginParam, raised()]).toEqual([null, ['LOCK_FIGHT_PVE_POINT', 'FIGHT_ERROR']]);
  });
});

describe('a server that never answers', () => {
  const LONG = 30_000;

  it('keeps nobody in a fight that he has left or won', () => {
    game.answer(1108, fight(5));
    service().fightGiveUp(shown()!);
    clock.advance(LONG);
    expect([shown(), raised().at(-1)]).toEqual([null, 'FIGHT_ENDED']);
    service().playEnd(play(6, AWARDS));
    expect(shown()?.id).toBe(6);
    clock.advance(LONG);
    expect([shown(), raised().at(-1)]).toEqual([null, 'FIGHT_END']);
  });

  it('keeps nobody from the next fight for one whose screen has closed', () => {
    game.answer(1108, fight(5, { status: 2 }));
    Facade.notify('FIGHT_NOT_OPENED', shown()!);
    clock.advance(LONG);
    expect([shown(), raised().at(-1)]).toEqual([null, 'FIGHT_ENDED']);
  });

  it('lets the scene go on without the fight that was asked for', () => {
    service().startFight(new FightParamsContext(14, { templateId: POINT }));
    clock.advance(5000);
    clock.advance(5000);
    expect([game.calls.length, raised().at(-1)]).toEqual([2, 'FIGHT_ERROR']);
  });
});

it('ends a fight that no screen has taken', () => {
  game.answer(1108, fight(5));
  Facade.notify('FIGHT_NOT_OPENED', shown()!);
  game.answer(1103, 5);
  game.answer(1108, fight(6, { status: 2 }));
  Facade.notify('FIGHT_NOT_OPENED', shown()!);
  game.answer(1101, { fightId: 6, actionList: [{ op: FightOp.ROUND, round: 1 }], nextFightTime: 0, finish: true });
  expect(game.calls).toEqual([
    ['fightRO', 'giveUp', 5],
    ['fightRO', 'quickEnd', 6],
    ['fightRO', 'checkFightResult', 6],
    ['fightRO', 'checkFightResult', 6],
  ]);
  game.answer(1105, { actionList: [result(6)] });
  expect(shown()).toBeNull();
});
