import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { playGame } from '../../../../../world/playGame';
import { FightService } from '../../pve/fight/FightService';
import { TrialTowerService } from '../../pve/trial/TrialTowerService';
import { PermitService } from './PermitService';

const CAPTAIN_FLOOR = 24;

it('meets a goal as soon as its guard is beaten', async () => {
  const game = await playGame('player', FightService, TrialTowerService, PermitService);
  await game.settle();
  const stage = GameData.permitData.permitTypeMap[2];
  const met = () => stage.permitGoalList.map(({ complete }) => complete);
  const dots = () => GameData.featureData.getFeature(FeatureId.PERMITS).displayTipNum;
  expect([met(), dots()]).toEqual([[true, true, false, false], 5]);

  Facade.getService(TrialTowerService).attackTowerPoint(CAPTAIN_FLOOR, true);
  await game.settle();
  Facade.getService(FightService).rpc('fightRO', 'quickEnd', [GameData.fightData.fight!.id]);
  await game.settle();
  expect([met(), dots()]).toEqual([[true, true, true, false], 6]);
});
