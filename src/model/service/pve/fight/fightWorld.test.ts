/*
 * Plays fights from opening to awards through the client's services against a world that playGame
 * sets up, and checks both what the player sees and what the bag and quests hold. Each test enters
 * its own world, so victories, copper and lineups start afresh. A fight runs in a fixed order: a
 * service call opens it, startFight and at times useSkill or quickEnd bring its result, and
 * playEnd closes it once the awards are in. The later tests drop a question or an answer at one
 * point of that path and expect the reconnect, or a renewed question, to make up for it.
 */
import { describe, expect, it, vi } from 'vitest';
import { COPPER } from '@/conf/goods';
import { Facade, Service } from '@/core/mvc';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { questsOf } from '../../../../../world/features/quests/quests';
import { playGame } from '../../../../../world/playGame';
import { FightReplayService } from './FightReplayService';
import { FightService } from './FightService';

const MIST_OX = 1;
/** The next one that the player can climb to. */
const TOWER_POINT = 206;
/**
 * The target that open falls back on. It is sent as the templateId and comes back as the
 * defender's playerId.
 */
const ROBBER = 10050021;
const PROTAGONIST = 101;
/** A quest of the week. */
const VICTORIES = 72000040;
/** Whom a kind fights that knows no robber. */
const TARGETS: Record<number, number | undefined> = { 6: 24, 17: MIST_OX, 18: MIST_OX, 35: TOWER_POINT };
/** Right above the player on the arena's ladder. */
const WEAK_RIVAL = { rank: 24, name: '顧晚照' };

/**
 * The fight on screen right now. It is null again once a fight has ended, so it must be read anew
 * after each step rather than kept.
 */
const shown = () => GameData.fightData.fight;

async function enterWorld(account = 'player') {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await playGame(account, FightService, WarriorService);
  const service = Facade.getService(FightService);
  // Sends a question as the fight screen would and waits until its effects are in. It goes through
  // service.rpc, so a spy on that method would catch these calls too and has to be set after the
  // last ask that must get through.
  const ask = async (method: string, ...args: unknown[]) => {
    service.rpc('fightRO', method, args);
    await game.settle();
  };
  return {
    ...game,
    service,
    ask,
    /** Opens a fight, which a scene shows at once. */
    async open(type = 14, templateId = ROBBER) {
      // The params carry a rank, a name and a targetId besides the templateId, because each kind
      // picks its own: the arena takes rank and name, kind 29 the targetId, kind 14 the
      // templateId.
      service.startFight(new FightParamsContext(type, { templateId, ...WEAK_RIVAL, targetId: 7 }));
      await game.settle();
      // Kinds with an announcement, such as 1 and 5, leave it to a scene to show the fight. No
      // scene does so here, so the record is taken from the last notice, a pair of name and
      // payload, and shown by hand.
      const record = shown() ?? (game.notices.at(-1)![1] as FightRecord);
      if (!shown()) service.showFight(record);
      return shown()!;
    },
  };
}

it('plays the kinds of fights that anybody can ask for, one after another, and counts each victory', async () => {
  const { service, player, open, ask, settle } = await enterWorld();
  // Kinds missing from TARGETS pass undefined, which makes open use its default, the robber. A
  // fight left open by one kind would spoil the next, so every pass ends with an empty screen.
  for (const [i, type] of [1, 3, 5, 6, 14, 17, 18, 19, 29, 32, 35].entries()) {
    const record = await open(type, TARGETS[type]);
    expect(record).toMatchObject({ type, status: 1, actionList: [] });
    expect(record.attacker.getMajorWarrior()).toMatchObject({ templateId: PROTAGONIST, side: 8 });
    expect(record.defender.hp).toBeGreaterThan(0);

    await ask('startFight', record.data.id);
    // Some fights are decided by startFight alone. The others wait for the player's move, so a
    // skill is used only while no result has come.
    if (!record.receiveResult) await ask('useSkill', record.data.id, 1, 0);
    expect([record.type, record.isWin(), record.hasAwards()]).toEqual([type, true, true]);
    service.playEnd(record);
    await settle();
    // The quest counts on across kinds: 1 after the first pass, 11 after the last.
    expect([shown(), questsOf(player).held[VICTORIES].num]).toEqual([null, i + 1]);
  }
});

it('loses the one fight that the operator has doomed, however strong the player is', async () => {
  const { service, open, ask, press, settle } = await enterWorld();
  await press('fightRO', '輸掉下一場');
  // The same rival is fought twice: the first fight is lost and the second won, which shows that
  // the order is used up by one fight.
  for (const isWin of [false, true]) {
    const record = await open(3);
    await ask('startFight', record.data.id);
    expect(record.isWin()).toBe(isWin);
    service.playEnd(record);
    await settle();
  }
});

describe('a formation', () => {
  const NOBODY = 999;
  // Columns: the hero to move, the cell asked for, the cells that heroes must hold afterwards, and
  // the alert. Cells run from 0 to 8, and -1 means that the hero is not in the lineup. A refused
  // move leaves the old cell, so 201 sent to cell 9 stays at -1.
  it.each([
    ['takes a hero from the list', 201, 8, [[201, 8]], ''],
    [
      'lets two heroes change places',
      221,
      2,
      [
        [221, 2],
        [223, 1],
      ],
      '',
    ],
    [
      'sends whose cell is taken back to the list',
      204,
      1,
      [
        [204, 1],
        [221, -1],
      ],
      '',
    ],
    ['lets a hero go', 221, -1, [[221, -1]], ''],
    ['never goes without the protagonist', PROTAGONIST, -1, [[PROTAGONIST, 0]], '主角不能下陣'],
    ['knows no strangers', NOBODY, 8, [], '夥伴不存在'],
    ['has nine cells', 201, 9, [[201, -1]], '該位置尚未開放'],
  ])('%s', async (_, hero, pos, places, refusal) => {
    const { open, ask, shown: told } = await enterWorld();
    const { data, attacker } = await open();
    expect(attacker.warriorList.map((one) => [one.templateId, one.pos])).toEqual([
      [PROTAGONIST, 0],
      [221, 1],
      [223, 2],
      [216, 3],
      [213, 4],
    ]);
    await ask('changePosition', data.id, 0, hero, pos);
    // Looks through all heroes and not just the lineup, since one who was sent away is no longer
    // in warriorList.
    for (const [id, cell] of places) expect(attacker.getWarriorInAllList(id)?.pos).toBe(cell);
    expect(told('TipsView.showAlert')).toEqual(refusal ? [[refusal]] : []);
  });

  // The lineup starts with five heroes. 201 makes it six, and 202 is refused although cell 6 is
  // free.
  it('holds as many heroes as the player has levels for', async () => {
    const { open, ask, shown: told } = await enterWorld();
    const { data, attacker } = await open();
    await ask('changePosition', data.id, 0, 201, 5);
    await ask('changePosition', data.id, 0, 202, 6);
    expect(attacker.warriorList).toHaveLength(6);
    expect(told('TipsView.showAlert')).toEqual([['上陣人數已達上限！']]);
  });

  it('fights in the order that the player gives its teams', async () => {
    const { open, ask, notices } = await enterWorld();
    const { data, attackerTeam } = await open(35, TOWER_POINT);
    const [first, second] = attackerTeam!.formationList.map(({ warriorList }) => warriorList[0]);
    // The teams are counted from 0 here, so 1 means the second, while the order below names them
    // from 1.
    await ask('changePosition', data.id, 1, second.templateId, 8);
    expect([first.pos, second.pos]).toEqual([0, 8]);
    await ask('changeFormationOrder', data.id, [2, 1]);
    expect(notices.at(-1)).toEqual(['FIGHT_FORMATION_ORDER_UPDATE', [2, 1]]);
  });
});

it('ends a fight that is given up, refused or skipped, and opens the next', async () => {
  const { service, open, ask, settle, world, shown: told, notices } = await enterWorld();
  service.fightGiveUp(await open());
  await settle();
  expect(shown()).toBeNull();

  // The refusal strikes one call of this method: the same kind opens normally a few lines further
  // on.
  world.faults.refuse('對手正在休息', 'branchPointFight');
  service.startFight(new FightParamsContext(14, { templateId: ROBBER }));
  await settle();
  expect([told('TipsView.showAlert'), notices.at(-1)![0]]).toEqual([[['對手正在休息']], 'FIGHT_ERROR']);

  const record = await open();
  await ask('startFight', record.data.id);
  expect([record.receiveResult, record.actionList.at(-1)!.op]).toEqual([false, 101]);
  await ask('quickEnd', record.data.id);
  expect(record).toMatchObject({ quickEnd: true, receiveResult: true });
});

it('lets a fight begin whose button was tapped again while its screen was loaded', async () => {
  const { service, open, ask, settle } = await enterWorld();
  const left = await open(6, TARGETS[6]);
  service.fightGiveUp(left);
  const record = await open(6, TARGETS[6]);
  // Asks again for the fight that is already open. The record on screen must stay the same object,
  // or the actions that startFight brings would land in another one.
  service.startFight(new FightParamsContext(6, { templateId: TARGETS[6] }));
  await settle();
  await ask('startFight', record.data.id);
  expect([record === left, shown() === record, record.actionList.length > 0]).toEqual([false, true, true]);
});

it('shows a fight of the past to who asks for it', async () => {
  const { service, open, ask, settle, shown: told } = await enterWorld();
  const record = await open(3);
  await ask('startFight', record.data.id);
  service.playEnd(record);
  await settle();

  const replays = Facade.getService(FightReplayService);
  replays.loadFightReplay(record.data.id);
  await settle();
  expect(shown()).toMatchObject({ replay: true, receiveResult: true, defender: { name: WEAK_RIVAL.name } });
  service.playEnd(shown()!);
  // No fight has this id yet, so the server refuses it and the screen stays empty after the first
  // replay has closed.
  replays.loadFightReplay(record.data.id + 1);
  await settle();
  expect([shown(), told('TipsView.showAlert')]).toEqual([null, [['戰報已失效']]]);
});

describe('a lost connection', () => {
  it.each([
    ['the question for the awards', 'fightAward', 0],
    ['the answer with the awards', '', 1112],
  ])('gives the awards once when it has swallowed %s', async (_, method, code) => {
    const { service, open, ask, settle, reconnect, world, player } = await enterWorld();
    const copper = player.bag.count(COPPER);
    const record = await open(3);
    await ask('startFight', record.data.id);
    // The amount is read before playEnd, so the final sum can be checked exactly: awards given
    // twice would make copper + 2 * won.
    const won = record.getResultAction()!.reliableList!.find(({ id }) => id === COPPER)!.num;
    if (code) world.faults.lose(code);
    else vi.spyOn(service, 'rpc').mockImplementationOnce((_object, called) => expect(called).toBe(method));
    // Swallows just the next call, and checks that it was the question for the awards.
    service.playEnd(record);
    await settle();
    expect(shown()).toBe(record);

    await reconnect();
    expect([shown(), player.bag.count(COPPER)]).toEqual([null, copper + won]);
  });

  it('keeps the fight until the awards are in, when the socket ends with the question on its way', async () => {
    const { service, open, ask, reconnect, player } = await enterWorld();
    const copper = player.bag.count(COPPER);
    const record = await open(3);
    await ask('startFight', record.data.id);
    const won = record.getResultAction()!.reliableList!.find(({ id }) => id === COPPER)!.num;
    // Here rpc itself runs through and the socket drops the message, unlike the test above, where
    // the call is replaced.
    vi.spyOn(Service.socket!, 'send').mockImplementationOnce(() => {});
    service.playEnd(record);

    await reconnect();
    expect([shown(), player.bag.count(COPPER)]).toEqual([null, copper + won]);
  });

  it('shows the fight that the server opened just before the socket ended', async () => {
    const { service, reconnect } = await enterWorld();
    const lost = vi.spyOn(Service, 'receive').mockReturnValue(true);
    service.startFight(new FightParamsContext(14, { templateId: ROBBER }));
    // Every answer is swallowed until 1108 has come in. The real receive must be back before the
    // reconnect, whose answers would be lost otherwise.
    await vi.waitFor(() => expect(lost.mock.calls.map(([code]) => code)).toContain(1108));
    lost.mockRestore();

    await reconnect();
    expect(shown()?.defender.playerId).toBe(ROBBER);
  });

  it('leaves the player the fight that was opened meanwhile, and what it has missed', async () => {
    const { service, open, ask, settle, reconnect, world } = await enterWorld();
    world.faults.lose(1108);
    service.startFight(new FightParamsContext(14, { templateId: ROBBER }));
    await settle();
    await reconnect();
    const record = shown()!;
    world.faults.lose(1101);
    await ask('startFight', record.data.id);
    // Tells the server how many actions have arrived. The list must then hold each action once,
    // with none missing or doubled.
    await ask('checkFightExist', record.data.id, record.actionList.length);
    expect(record.actionList.map(({ op }) => op)).toEqual([20, 101]);

    world.faults.lose(1105);
    await ask('useSkill', record.data.id, 1, 0);
    await ask('checkFightResult', record.data.id);
    expect(record.receiveResult).toBe(true);
    service.playEnd(record);
    await settle();
    // Ids rise by one, so this proves that no other fight was opened in between.
    expect((await open()).data.id).toBe(record.data.id + 1);
  });

  it('ends a fight at once whose screen has closed before the word came that it is decided', async () => {
    const { open, ask, settle, player, world } = await enterWorld();
    const copper = player.bag.count(COPPER);
    const record = await open(3);
    world.faults.aim('loseAnswer', 'startFight');
    await ask('startFight', record.data.id);
    // Set by hand, as the lost answer has told the client nothing; an open fight has status 1.
    record.status = 2;
    Facade.notify('FIGHT_NOT_OPENED', record);
    await settle();
    await settle();
    expect([shown(), player.bag.count(COPPER) > copper]).toEqual([null, true]);
  });
});

it('stays connected when the server sends a linked fight to who has followed no link', async () => {
  const game = await playGame('player', FightReplayService);
  game.answer(1121, null);
  expect([Service.isConnected(), game.shown('TipsView.showBlackAlertAlways')]).toEqual([true, []]);
});
