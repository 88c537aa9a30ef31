import { expect, it } from 'vitest';
import { type Ctor, Facade, type Service } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { GameData } from '@/model/meta/GameData';
import { AncientService } from './activity/AncientService';
import { ApexService } from './activity/ApexService';
import { CommonActivityService } from './activity/CommonActivityService';
import { FestivalService } from './activity/FestivalService';
import { FishContestService } from './activity/FishContestService';
import { GoldenHouseService } from './activity/GoldenHouseService';
import { OpenWeaponService } from './activity/OpenWeaponService';
import { CareerService } from './common/career/CareerService';
import { ElfService } from './common/elf/ElfService';
import { CdService } from './common/profile/CdService';
import { SettingService } from './common/profile/SettingService';
import { RelationService } from './common/social/RelationService';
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
  ['fastReceiveFriendCrystal', 2909, null, RelationService],
  ['activeAvatarBox', 4105, { templateId: 1 }, SettingService],
  ['updateElfTreasureLevel', 1466, null, ElfService],
  ['receiveSwordTrainAward', 2120, { templateId: 1, passedPoint: 0 }, SwordTrainService],
])('%s can be asked for again, and shows nothing, when answer %i brings nothing: %j', (method, code, answer, type) => {
  const game = testGame(type);
  const ask = () => Facade.getService(type).rpcOnce('anyRO', method, [1]);
  ask();
  game.answer(code, answer);
  ask();
  expect([game.calls.length, game.shown('AwardResultView.alert')]).toEqual([2, []]);
});

const { ancientData, apexData, festivalData, profile } = GameData;
const exchange = { id: 1, num: 1 };

it.each<[code: number, before: object, after: object, service: Ctor<Service>, read: () => unknown, expected: unknown]>([
  [1530, { templateId: 1, value: 2 }, { templateId: 1 }, CdService, () => profile.getCd(1).value, 0],
  [
    21531,
    { rank: 1, score: 5 },
    {},
    ApexService,
    () => [apexData.myInfo, apexData.maxScore],
    [{ rank: 0, score: 0 }, 5],
  ],
  [
    52904,
    { floor: 1, finalAwardId: 2, nextPos: 3, cells: [{ status: 3, awardTemplateId: 4 }] },
    { floor: 2, cells: [{}] },
    AncientService,
    () => [ancientData.finalAwardId, ancientData.nextPos, ancientData.cellList[0].status],
    [0, 0, 0],
  ],
  [
    65805,
    { fireItemId: 1, monsterFloor: 2, comboCount: 3 },
    { fireItemId: 1, monsterFloor: 2 },
    FestivalService,
    () => [profile.festivalData.monsterWeak, profile.festivalData.monsterWeakComboCount],
    [false, 0],
  ],
  [
    46601,
    { pos: 1, award: { id: 1, num: 1 }, dailyLotteryEnsureCount: 9 },
    { pos: 1, award: { id: 1, num: 1 } },
    CommonActivityService,
    () => profile.activityData.dailyLotteryEnsureCount,
    0,
  ],
  [
    46213,
    { continuousStage: 1, continuousDay: 2, continuousAwards: [1, 2] },
    { continuousStage: 2 },
    CommonActivityService,
    () => [profile.activityData.continuousDay, profile.activityData.continuousAwards],
    [0, []],
  ],
  [
    65405,
    [{ templateId: 1, award: exchange, consumeItem: exchange, count: 2, limitBuy: 2 }],
    [{ templateId: 1, award: exchange, consumeItem: exchange, limitBuy: 2 }],
    FestivalService,
    () => festivalData.exchangeMap[1].count,
    0,
  ],
  [
    65407,
    [{ id: 1, limitNum: 1, buyCount: 1 }],
    [{ id: 1, limitNum: 1 }],
    FestivalService,
    () => profile.festivalData.giftMap[1].left,
    1,
  ],
  [
    65701,
    { goldenEggStage: 1, goldenEggAwardType: 3, goldenEggCount: 10, stages: [], eggs: [] },
    { goldenEggStage: 2, goldenEggCount: 10, stages: [], eggs: [] },
    FestivalService,
    () => profile.festivalData.goldenEggAwardType,
    0,
  ],
  [
    21531,
    { preRecordVO: { dayTime: 1, awardList: [exchange] } },
    { preRecordVO: { dayTime: 1 } },
    ApexService,
    () => apexData.dayRecordList,
    [{ dayTime: 1, awardList: [] }],
  ],
])('what answer %i leaves out is 0 or false', (code, before, after, type, read, expected) => {
  const game = testGame(type);
  game.answer(code, before);
  game.answer(code, after);
  expect(read()).toEqual(expected);
});
