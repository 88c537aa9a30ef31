import { describe, expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { runCallback } from '@/engine';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import type { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { GuTower } from '@/model/meta/trial/GuTower';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { DateUtil } from '@/utils/DateUtil';
import { playGame } from '../../../../../world/playGame';
import { ChatService } from '../../common/social/ChatService';
import { HornService } from '../../common/social/HornService';
import { FightService } from '../fight/FightService';
import { TrialService } from './TrialService';

const [JADE, TOWER_JADE] = [10100001, 10100041];
const [TOWER, GU_TOWER] = [1005010202, 1005010203];
const [CHALLENGES, PRODUCE, GU_CHALLENGES] = [2051, 2140, 2190];
const GU_FIGHT = 41;
const { trialData, guTowerData, fightData, featureData, profile } = GameData;
const trials = () => Facade.getService(TrialService);
const fights = () => Facade.getService(FightService);
const tower = () => trialData.getTrialTower(101)!;
const dots = (id: number) => featureData.getFeature(id).displayTipNum;
const left = (id: number) => profile.getCd(id).getValue();

async function enter(floor?: number) {
  const game = await playGame('player', FightService, TrialService, ChatService);
  vi.spyOn(AssetsUtil, 'preLoadPvePoint').mockImplementation(() => {});
  const horns: string[] = [];
  Facade.getService(HornService).setChatHornTemplateMsg = ({ params }) => void horns.push(String(params?.[1]));
  if (floor) await game.press('trial', '試煉塔 (層)', String(floor));
  const raised = (name: string) => game.notices.filter(([notice]) => notice === name).map(([, data]) => data);
  const opened = (name: string) => game.opened.filter(([command]) => command === name).map(([, context]) => context);
  const alerts = () =>
    game.shown('AlertView.alert').map(([context]) => context as { content: string; yesHandler: () => void });
  /** Closes the last message. */
  async function read() {
    runCallback(alerts().at(-1)!.yesHandler);
    await game.settle();
  }
  /** Plays the fight that has opened, and closes its result. */
  async function fightOut(goesOn = false) {
    await game.settle();
    const record = fightData.fight!;
    if (record.isArranging()) fights().rpc('fightRO', 'startFight', [record.id]);
    await game.settle();
    if (!record.receiveResult) fights().rpc('fightRO', 'quickEnd', [record.id]);
    await game.settle();
    record.resultConfirm = goesOn;
    fights().playEnd(record);
    await game.settle();
    return record;
  }
  return { ...game, horns, raised, opened, alerts, read, fightOut };
}

describe('the trial tower', () => {
  it('goes on from floor to floor as long as the player wants it, without a formation', async () => {
    const game = await enter(26);
    trialData.autoStartNext = true;
    // The guard of that floor flees.
    trials().attackTowerPoint(26, true);
    await game.settle();
    expect([game.opened('TowerPointFastAttackCmd'), fightData.fight, tower().currentPointId]).toEqual([[26], null, 26]);
    expect(game.raised('FIGHT_ERROR')).toHaveLength(1);
    trials().attackTowerPoint(27, true);
    await game.fightOut(true);
    await game.settle();
    expect([fightData.fight!.defender.playerId, fightData.fight!.isArranging()]).toEqual([28, false]);
    await game.fightOut();
    expect([fightData.fight, tower().currentPointId, left(CHALLENGES)]).toEqual([null, 28, 7]);
  });

  it.each(['callback', 'left'] as const)(
    'stops at the end of a level, and leads up after the talk (%s)',
    async (end) => {
      const game = await enter();
      trials().attackTowerPoint(24, false);
      await game.fightOut(true);
      expect([game.horns, fightData.fight, trialData.canAttack]).toEqual([['霧嶺秘境第1層'], null, false]);
      trials().attackTowerPoint(25, false);
      await game.settle();
      expect([fightData.fight, tower().getShownLevel().level]).toEqual([null, 1]);

      (game.opened('DialogueCmd')[0] as DialogueContext).run(end);
      await game.settle();
      expect([trialData.canAttack, tower().getShownLevel().level]).toEqual([true, 2]);
      expect([game.alerts().at(-1)!.content, game.raised('TRIAL_TOWER_LEVEL_UP')]).toEqual([
        '恭喜您已通關<#g>霧嶺秘境第1層<#n>，即將進入下一層<br>您的實力足夠強大時，秘境中弱小的守衛將聞風而逃',
        [],
      ]);
      await game.read();
      expect(game.raised('TRIAL_TOWER_LEVEL_UP')).toHaveLength(1);
    },
  );

  it.each([
    [12, '恭喜您已通關<#g>門派試煉<#n>，即將進入下一層'],
    [36, /^恭喜您已通關<#g>霧嶺秘境第2層<#n>（<#o>霧嶺秘境第3層<#n>將在\d天(\d+小時)?後開啟）$/],
    [48, '恭喜您已通關<#g>霧嶺秘境第3層<#n>（當前已通關，等待開啟更多關卡）'],
  ])('tells what comes after floor %i', async (passed, told) => {
    const game = await enter();
    Object.assign(tower(), { currentPointId: passed, lastLevel: passed / 12 });
    trials().checkTrialTowerLevelUp(tower());
    expect(game.alerts()).toEqual([expect.objectContaining({ content: expect.stringMatching(told) })]);
  });

  it('pays the awards of passed floors and the produce of the day once', async () => {
    const game = await enter();
    const goods = () => [JADE, TOWER_JADE].map((id) => game.player.bag.count(id));
    const [jade, towerJade] = goods();
    expect(dots(TOWER)).toBe(3);
    for (const id of [2, 2]) trials().receiveTrialTowerPointAward(id);
    for (const id of [101, 101]) trials().receiveTowerProduce(id);
    await game.settle();
    expect([goods(), dots(TOWER), left(PRODUCE)]).toEqual([[jade + 50, towerJade + 180], 1, 0]);
    // Another server may count the taken produce as bought.
    game.answer(1530, { templateId: PRODUCE, value: 1, buyCount: 1, buyTime: DateUtil.now() });
    await game.settle();
    expect([dots(TOWER), left(PRODUCE)]).toEqual([1, 1]);
  });
});

describe('the gu tower', () => {
  const floor = (id: number) => guTowerData.guTowerMap[id]!;

  /** Asks for the line-up of a point, and fights as it is. */
  async function fight(game: Awaited<ReturnType<typeof enter>>, pointId: number) {
    trials().getGuTowerFormation(pointId);
    await game.settle();
    const { attacker } = game.opened('GuTowerFightFormationCmd').at(-1) as FightRecord;
    expect(fightData.fight).toBeNull();
    const warriorList = attacker.warriorList.map((one) => ({
      warriorId: one.isNpc() ? one.warriorId : one.templateId,
      type: one.isNpc() ? 2 : 1,
      position: one.pos,
    }));
    fights().startFight(new FightParamsContext(GU_FIGHT, { templateId: pointId, warriorList }));
    return game.fightOut();
  }

  it('counts a challenge only for the first star, and leads on to the next point', async () => {
    const game = await enter();
    await fight(game, 4);
    expect([left(GU_CHALLENGES), floor(1).getPointStar(4) > 0, floor(1).getCurrAttackId()]).toEqual([4, true, 5]);
    expect(game.raised('GU_TOWER_SHOW_TWEEN')).toEqual([true]);
    await fight(game, 4);
    expect(left(GU_CHALLENGES)).toBe(4);
    await fight(game, 5);
    expect([game.raised('GU_TOWER_PASS_ALERT'), floor(2).hasFlag(GuTower.FLAG_LOCKED)]).toEqual([[1], false]);
  });

  it('tells of no passed floor after a lost fight for the last point', async () => {
    const game = await enter();
    game.answer(44631, { templateId: 1, currentPointId: 5, pointStarMap: { 4: 3 } });
    expect(game.raised('GU_TOWER_PASS_ALERT')).toEqual([-1]);
  });

  it('refuses a line-up that stands on closed cells or leaves its ally behind', async () => {
    const game = await enter();
    const start = async (templateId: number, ...cells: number[]) => {
      const warriorList = cells.map((position) => ({ warriorId: 101, type: 1, position }));
      fights().startFight(new FightParamsContext(GU_FIGHT, { templateId, warriorList }));
      await game.settle();
      return game.shown('TipsView.showAlert').at(-1);
    };
    expect(await start(2, 0)).toEqual(['當前位置不可上陣']);
    expect(await start(3, 4)).toEqual(['被保護對象不能改變位置']);
    expect(fightData.fight).toBeNull();
  });

  it('pays all awards that the stars of a floor have reached, once', async () => {
    const game = await enter();
    expect(dots(GU_TOWER)).toBe(2);
    for (const id of [11, 12, 12, 13]) trials().receiveGuTowerProgressAward(id);
    await game.settle();
    expect(game.calls.filter(([, method]) => method === 'receiveGuTowerProgressAward')).toEqual([
      ['trialRO', 'receiveGuTowerProgressAward', 1],
    ]);
    expect([floor(1).pointAwardReceiveds, dots(GU_TOWER)]).toEqual([[11, 12], 1]);
  });

  it('asks for no line-up without a challenge, except where a star was won', async () => {
    const game = await enter();
    game.world.step(() => game.player.counter(GU_CHALLENGES).spend(5));
    await game.settle();
    trials().getGuTowerFormation(4);
    expect(game.shown('TipsView.showAlert')).toEqual([['今日挑戰次數已用盡']]);
    trials().getGuTowerFormation(1);
    await game.settle();
    expect(game.opened('GuTowerFightFormationCmd')).toHaveLength(1);
  });
});
