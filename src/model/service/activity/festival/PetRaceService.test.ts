import { expect, it } from 'vitest';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { advance, type Pace, TRACK_LENGTH } from '@/model/meta/festival/race/motion';
import { GameData } from '@/model/meta/GameData';
import { NetService } from '@/model/service/common/account/NetService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { MINUTE } from '@/utils/spans';
import { visitOf } from '../../../../../world/features/festival/race/bets';
import { lettersOf } from '../../../../../world/features/mail/letters';
import type { World } from '../../../../../world/game/World';
import { playGameIn } from '../../../../../world/playGame';
import { AreaActivityService } from '../AreaActivityService';
import { PetRaceService } from './PetRaceService';

/** Ten minutes after a race. */
const WAITING = Date.UTC(2027, 0, 6, 4, 10);
const [TICKET, COIN] = [32700001, 36200003];

const data = GameData.petRaceData;
const owned = (id: number) => GameData.itemData.getItemNum(id);

const me = ({ world }: { world: World }) => world.online[0];

async function start(now = WAITING) {
  const game = await playGameIn(
    { now, terse: true },
    'player',
    AreaActivityService,
    PetRaceService,
    ItemService,
    QuestsService,
  );
  const service = Facade.getService(PetRaceService);
  const after = async (run: () => unknown) => {
    run();
    await game.settle();
  };
  const raised = (wanted: string) => game.notices.filter(([name]) => name === wanted).map(([, told]) => told);
  return { ...game, service, after, raised };
}

it('moves a pet by its speed and the skills that act on it', () => {
  expect(advance(70, [], 0, 0, 10_000).moved).toBeCloseTo(700);
  const fast = { startTime: 2000, endTime: 4000, rate: 0.5 };
  expect(advance(70, [fast], 0, 0, 10_000).moved).toBeCloseTo(770);
  const slow = { startTime: 0, endTime: 10_000, rate: -0.9 };
  expect(advance(70, [slow], 0, 0, 10_000).moved).toBeCloseTo(450);
  // A rate of 0 may be left out.
  const shield: Pace = JSON.parse('{"startTime":1000,"endTime":5000}');
  expect(advance(70, [shield], 0, 0, 10_000).moved).toBeCloseTo(700);
  const { moved, finishTime } = advance(70, [], 0, 0, Number.POSITIVE_INFINITY);
  expect([moved, Math.round(finishTime)]).toEqual([TRACK_LENGTH, 100_000]);
  const half = advance(70, [fast], 0, 0, 3000).moved;
  expect(advance(70, [fast], half, 3000, 10_000).moved).toBeCloseTo(770);
});

it('takes one bet a race, and tells everybody of it', async () => {
  const game = await start();
  await game.after(() => game.service.getPetRaceInfo());
  const support = data.racePetMap[2].supportCount;
  const before = owned(TICKET);
  await game.after(() => game.service.onRacePetBet(1, 2));
  expect([data.betPetRaceId, data.raceBetType, data.racePetMap[2].supportCount]).toEqual([2, 1, support + 1]);
  expect(owned(TICKET)).toBe(before - 10);
  expect(game.raised('PET_RACE_BET_SUCC')).toHaveLength(1);
});

it('knows of a player who has neither a bet nor a skill', async () => {
  const game = await start();
  await game.after(() => game.service.onRacePetBet(1, 2));
  const nothing = { bets: [], buffs: [], speedStages: [], maps: [], shop: [], bet: null };
  await game.after(() => game.player.push(44652, nothing));
  await game.after(() => game.player.push(44653, { pets: null, buffs: null }));
  expect([data.betPetRaceId, data.raceBetType, data.raceBuffMap, data.racePetList]).toEqual([0, 0, {}, []]);
});

it('has nothing of the last race in the next, though its record leaves that out', async () => {
  const game = await start();
  const skill = { id: 1, templateId: 1, profileId: 5, startTime: 1, endTime: 2, rate: 0.5 };
  const run = { rank: 1, supportCount: 9, startTime: 1, buffList: [skill], changeBuffList: [skill] };
  const pets = [1, 2].map((templateId) => ({ templateId, speed: 70 }));
  const tell = (records: object[]) => game.answer(44653, JSON.parse(JSON.stringify({ pets: records })));
  tell(pets.map((pet) => ({ ...pet, ...run })));
  tell(pets);
  data.racePetMap[1].addBuff(skill);
  const waiting = { rank: 0, supportCount: 0, startTime: 0, changeBuffList: [] };
  expect(data.racePetList).toMatchObject([
    { ...waiting, buffList: [skill] },
    { ...waiting, buffList: [] },
  ]);
});

it('knows a pace for every pet, from a standstill up', async () => {
  await start();
  const gaps = data.speedStageTemplateList.map(({ floorCeil }) => floorCeil);
  expect([gaps[0].floor, gaps.at(-1)?.ceil]).toEqual([0, 0]);
});

it('refuses a bet without a guess left, in a race, and a second one', async () => {
  const game = await start();
  await game.after(() => game.service.getPetRaceInfo());
  game.service.onRacePetBet(1, 2);
  await game.settle();
  game.world.step(() => me(game).counter(CounterId.RACE_GUESSES).spend(9));
  await game.settle();
  game.service.onRacePetBet(1, 2);
  expect(game.shown('TipsView.showAlert').at(-1)).toEqual(['今日競猜次數不足']);
});

it('runs the race that was bet on, with its bags and skills, and pays', async () => {
  const game = await start();
  await game.after(() => game.service.getPetRaceInfo());
  await game.after(() => game.service.onRacePetBet(1, 2));
  await game.press('festival', '十秒後開賽');
  await game.after(() => game.world.advance(10_000));
  expect(game.service.isRacing()).toBe(true);
  await game.press('festival', '我競猜的靈寵必勝');

  // A bag falls, and is opened in time.
  const bags = () => game.raised('PET_RACE_SILK_BAG_REFRESH');
  await game.after(() => game.world.advance(15_000));
  const bag = bags().at(-1);
  await game.after(() => game.service.receiveSilk(bag.id));
  expect(data.raceBuffMap).toEqual({ [bag.type]: 1 });
  await game.after(() => game.service.addRacePetBuff(bag.type, 2));
  expect(data.raceBuffMap).toEqual({ [bag.type]: 0 });
  expect(data.racePetMap[2].buffList).toHaveLength(1);
  await game.after(() => game.world.advance(15_000));
  await game.after(() => game.world.advance(46_000));
  await game.after(() => game.service.receiveSilk(bag.id + 1));
  expect(game.raised('PET_RACE_SILK_RECEIVE_FAIL')).toEqual([{ id: bag.id + 1 }]);

  const before = [owned(TICKET), owned(COIN)];
  const wins = data.racePetMap[2].oldWinRate;
  await game.after(() => game.world.advance(60_000));
  const log = game.opened.find(([name]) => name === 'PetRaceEndCmd')?.[1];
  expect([log.getGuessRank().rank, log.racePetId, log.raceBetType]).toEqual([1, 2, 1]);
  expect([owned(TICKET), owned(COIN)]).toEqual([before[0] + 10, before[1] + Math.round(20 * log.odds)]);
  expect([data.racePetMap[2].oldWinRate, data.racePetMap[2].joinCount]).toEqual([wins + 1, 13]);

  // The next race begins on the full hour again.
  await game.after(() => game.world.advance(3 * MINUTE));
  await game.after(() => game.service.getPetRaceInfo());
  expect([data.betPetRaceId, data.racePetMap[2].startTime]).toEqual([0, Date.UTC(2027, 0, 6, 5)]);
});

it('writes to who is away, and asks him back at his login', async () => {
  const game = await start();
  await game.after(() => game.service.getPetRaceInfo());
  await game.after(() => game.service.onRacePetBet(1, 2));
  const { player } = game;
  Facade.getService(NetService).close();
  await game.settle();
  game.world.advance(2 * 60 * MINUTE);
  const [letter] = lettersOf(player).filter(({ title }) => title === '靈寵賽跑');
  expect(letter.attachment.map(({ id }) => id)).toEqual([TICKET, COIN]);
  await game.logInAnew();
  await game.settle();
  expect(game.shown('AlertView.confirm').at(-1)?.[0].content).toContain('已結束');
  expect(data.betPetRaceId).toBe(0);
});

it('calls who has bet while the race runs, unless he looks on', async () => {
  const game = await start();
  await game.after(() => game.service.getPetRaceInfo());
  await game.after(() => game.service.onRacePetBet(1, 1));
  const shows = () => [1, 2].flatMap((type) => GameData.promptData.getListByType(type)).some(({ id }) => id === 2007);
  await game.after(() => game.world.advance(50 * MINUTE));
  expect([game.service.isRacing(), shows()]).toEqual([true, true]);
  await game.after(() => game.world.advance(4 * MINUTE));
  expect([game.service.isRacing(), shows(), data.betPetRaceId]).toEqual([false, false, 0]);
});

it('shows a cast to everybody on the track, and tells nobody twice', async () => {
  const game = await start();
  const { world } = game;
  await game.after(() => game.service.getPetRaceInfo());
  await game.after(() => game.service.onRacePetBet(1, 2));
  const mate = world.player('mate', me(game).server);
  const told: [code: number, payload: any][] = [];
  const connection = { player: mate, inPlay: true, send: (answer: [number, any]) => told.push(answer), sendTime() {} };
  Object.assign(mate, { connection });
  world.connections.add(connection as never);
  visitOf(mate).track = true;
  await game.after(() => world.advance(50 * MINUTE));
  await game.press('festival', '落下福袋');
  told.length = 0;
  const { id, type } = game.raised('PET_RACE_SILK_BAG_REFRESH').at(-1);
  await game.after(() => game.service.receiveSilk(id));
  await game.after(() => game.service.addRacePetBuff(type, 1));
  expect(told.map(([code]) => code)).toEqual([44663]);
  expect(told[0][1].changVOList[0].addBuff).toEqual(data.racePetMap[1].buffList[0]);
  expect(data.racePetMap[1].buffList).toHaveLength(1);
  // He hasn't bet: only the event's page would bring him the result.
  await game.after(() => world.advance(4 * MINUTE));
  world.connections.delete(connection as never);
  expect(told.map(([code]) => code)).not.toContain(44661);
});
