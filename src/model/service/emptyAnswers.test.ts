import { expect, it } from 'vitest';
import { type Ctor, Facade, type Service } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { CommonActivityService } from './activity/CommonActivityService';
import { FestivalService } from './activity/FestivalService';
import { FishContestService } from './activity/FishContestService';
import { GoldenHouseService } from './activity/GoldenHouseService';
import { OpenWeaponService } from './activity/OpenWeaponService';
import { CareerService } from './common/career/CareerService';
import { MazeService } from './pve/maze/MazeService';
import { ArenaService } from './pve/trial/ArenaService';
import { SwordTrainService } from './pve/trial/SwordTrainService';

it.each<[method: string, code: number, answer: unknown, service: Ctor<Service>]>([
  ['checkTeamExist', 1662, null, FishContestService],
  ['exchange', 44001, null, OpenWeaponService],
  ['lottery', 44101, null, GoldenHouseService],
  ['lottery', 44101, { lotteryCount: 1, boxNum: 0, lotteryTime: 0 }, GoldenHouseService],
  ['receiveSevenDayLogin', 46301, null, CommonActivityService],
  ['questionnaire', 46305, null, CommonActivityService],
  ['exchangeCircle', 46801, null, CommonActivityService],
  ['festivalSuppleSendGift', 65604, null, FestivalService],
  ['receiveDumplingNpcAward', 65613, null, FestivalService],
  ['exchangeMerchant', 65712, null, FestivalService],
  ['reap', 3104, { farmLands: [] }, CareerService],
  ['finishGame', 4515, { pointId: 1 }, MazeService],
  ['fastAttack', 3404, {}, ArenaService],
  ['receiveSwordTrainAward', 2120, { templateId: 1, passedPoint: 0 }, SwordTrainService],
])('%s can be asked for again, and shows nothing, when answer %i brings nothing: %j', (method, code, answer, type) => {
  const game = testGame(type);
  const ask = () => Facade.getService(type).rpcOnce('anyRO', method, [1]);
  ask();
  game.answer(code, answer);
  ask();
  expect([game.calls.length, game.shown('AwardResultView.alert')]).toEqual([2, []]);
});
