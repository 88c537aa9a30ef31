import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { DateUtil } from '@/utils/DateUtil';
import { playTower } from '../../../../../test/towers';
import { ChatService } from '../../common/social/ChatService';
import { HornService } from '../../common/social/HornService';
import { TrialTowerService } from './TrialTowerService';

const TOWER_JADE = 10100041;
const { trialData, fightData, featureData, profile } = GameData;
const towers = () => Facade.getService(TrialTowerService);
const tower = () => trialData.getTrialTower(101)!;
const dots = () => featureData.getFeature(FeatureId.TRIAL_TOWER).displayTipNum;
const left = (id: number) => profile.getCd(id).getValue();

async function enter(floor?: number) {
  const game = await playTower(TrialTowerService, ChatService);
  const horns: string[] = [];
  Facade.getService(HornService).setChatHornTemplateMsg = ({ params }) => void horns.push(String(params?.[1]));
  if (floor) await game.press('trial', '試煉塔 (層)', String(floor));
  const alerts = () =>
    game.shown('AlertView.alert').map(([context]) => context as { content: string; yesHandler: () => void });
  /** Closes the last message. */
  async function read() {
    runCallback(alerts().at(-1)!.yesHandler);
    await game.settle();
  }
  return { ...game, horns, alerts, read };
}

it('goes on from floor to floor as long as the player wants it, without a formation', async () => {
  const game = await enter(26);
  trialData.autoStartNext = true;
  // The guard of that floor flees.
  towers().attackTowerPoint(26, true);
  await game.settle();
  expect([game.opened('TowerPointFastAttackCmd'), fightData.fight, tower().currentPointId]).toEqual([[26], null, 26]);
  expect(game.raised('FIGHT_ERROR')).toHaveLength(1);
  towers().attackTowerPoint(27, true);
  await game.fightOut(true);
  await game.settle();
  expect([fightData.fight!.defender.playerId, fightData.fight!.isArranging()]).toEqual([28, false]);
  await game.fightOut();
  expect([fightData.fight, tower().currentPointId, left(CounterId.TRIAL_TOWER)]).toEqual([null, 28, 7]);
});

it.each(['callback', 'left'] as const)('stops at the end of a level, and leads up after the talk (%s)', async (end) => {
  const game = await enter();
  towers().attackTowerPoint(24, false);
  await game.fightOut(true);
  expect([game.horns, fightData.fight, trialData.canAttack]).toEqual([['霧嶺秘境第1層'], null, false]);
  towers().attackTowerPoint(25, false);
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
});

it.each([
  [12, '恭喜您已通關<#g>門派試煉<#n>，即將進入下一層'],
  [36, /^恭喜您已通關<#g>霧嶺秘境第2層<#n>（<#o>霧嶺秘境第3層<#n>將在\d天(\d+小時)?後開啟）$/],
  [48, '恭喜您已通關<#g>霧嶺秘境第3層<#n>（當前已通關，等待開啟更多關卡）'],
])('tells what comes after floor %i', async (passed, told) => {
  const game = await enter();
  Object.assign(tower(), { currentPointId: passed, lastLevel: passed / 12 });
  towers().checkTrialTowerLevelUp(tower());
  expect(game.alerts()).toEqual([expect.objectContaining({ content: expect.stringMatching(told) })]);
});

it('pays the awards of passed floors and the produce of the day once', async () => {
  const game = await enter();
  const goods = () => [JADE, TOWER_JADE].map((id) => game.player.bag.count(id));
  const [jade, towerJade] = goods();
  expect(dots()).toBe(3);
  for (const id of [2, 2]) towers().receiveTrialTowerPointAward(id);
  for (const id of [101, 101]) towers().receiveTowerProduce(id);
  await game.settle();
  expect([goods(), dots(), left(CounterId.TOWER_PRODUCE)]).toEqual([[jade + 50, towerJade + 180], 1, 0]);
  // Another server may count the taken produce as bought.
  game.answer(1530, { templateId: CounterId.TOWER_PRODUCE, value: 1, buyCount: 1, buyTime: DateUtil.now() });
  await game.settle();
  expect([dots(), left(CounterId.TOWER_PRODUCE)]).toEqual([1, 1]);
});
