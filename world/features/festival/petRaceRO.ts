import { RuleId } from '@/conf/feature/RuleId';
import { HOUR } from '@/utils/spans';
import { count, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { played } from '../../game/today';
import type { World } from '../../game/World';
import { giveQuests, type Ware, Wares } from '../activity/blocks';
import { setAnchor } from '../activity/calendar';
import { progress } from '../quests/quests';
import { copper, goods, jade } from './goods';
import { betOf, bets, giveOldLogs, guessers, hasBet, logsOf, onlookers, settleMissed, visitOf } from './race/bets';
import { isRacing, petRecords, prepareRace, RACE, raceOf, regatta, startOf, WAIT } from './race/race';
import { castOwn, dropBag, openBag, playRace } from './race/run';

const [BET, ENTRIES, INFO, BAG_LOST, BAG_TAKEN] = [44650, 44652, 44653, 44656, 44657] as const;
const [BOUGHT, LOGS, RANK, MISSED, PETS] = [44658, 44660, 44662, 44664, 44665] as const;
const GUESSES = 2180;
const COIN = 36200003;
const RANK_TYPE = 1020;
const SOON = 10_000;

const buffs = [
  {
    id: 1,
    name: '疾風',
    icon: 'skill_1',
    buffType: '任一靈寵',
    actionEffect: 'race_fast',
    desc: '目標加速35%，持續8秒。',
  },
  {
    id: 2,
    name: '泥沼',
    icon: 'skill_2',
    buffType: '任一靈寵',
    actionEffect: 'race_slow',
    desc: '目標減速35%，持續8秒。',
  },
  {
    id: 3,
    name: '金鐘',
    icon: 'skill_3',
    buffType: '任一靈寵',
    actionEffect: 'race_shield',
    desc: '為目標抵擋下一次減速，最多持續20秒。',
  },
];

const speedStages = [
  { floorCeil: { floor: 0, ceil: 60 } },
  { floorCeil: { floor: 60, ceil: 78 } },
  { floorCeil: { floor: 78, ceil: 95 } },
  { floorCeil: { floor: 95, ceil: 0 } },
];

const ware = (
  id: number,
  award: Goods,
  coins: number,
  limit: number,
  showRed = false,
): Ware & { showRed: boolean } => ({ id, awards: [award], costs: [goods(COIN, coins)], limit, showRed });
const wares = [
  ware(1, goods(32000003, 3), 60, 1, true),
  ware(2, jade(100), 80, 1),
  ware(3, goods(32400012, 1), 40, 5, true),
  ware(4, goods(34000021, 2), 30, 5),
  ware(5, goods(32700001, 10), 5, -1),
  ware(6, copper(5000), 10, -1),
];
const shop = new Wares(regatta, 'petRaceShop', { wares, sold: (player, sale) => player.push(BOUGHT, sale) });

giveQuests(regatta, { type: 29, daily: true, lapses: RuleId.PET_RACE });

const shopRecords = (player: Player) =>
  shop.records(player).map(({ templateId, bought }) => {
    const { awards, costs, limit, showRed } = wares.find(({ id }) => id === templateId)!;
    return { templateId, bought, awardItem: awards![0], consumeItem: costs![0], limitBuy: limit, showRed };
  });

function tellPets(world: World) {
  for (const player of onlookers(world)) player.push(PETS, petRecords(world));
}

/** The time has come to another stage, or was moved. A race that was missed in a leap is paid all the same. */
function turn(world: World) {
  const race = raceOf(world);
  const start = startOf(world);
  if (race.isOver || (race.startTime <= world.clock.now() && race.startTime !== start)) {
    settleMissed(world);
    prepareRace(world);
  } else race.startTime = start;
  tellPets(world);
  playRace(world);
}

/** The race of three pets, each hour, and the bets on it. Its codes begin at 44650. */
export default remote({
  today: [played(GUESSES)],

  methods: {
    getPetRaceTemplate(player) {
      if (!regatta.isOn(player.world)) return;
      const { petId, type, hasMissed } = betOf(player);
      const isIn = hasBet(player);
      const visit = visitOf(player);
      player.push(ENTRIES, {
        bets,
        buffs,
        speedStages,
        maps: ['1', '2'],
        shop: shopRecords(player),
        bet: { betPetId: isIn ? petId : 0, type: isIn ? type : 0 },
      });
      const start = isIn && isRacing(player.world) && !raceOf(player.world).isOver;
      if (visit.hasJustCome && (start || hasMissed)) player.push(MISSED, { start });
      visit.hasJustCome = false;
      betOf(player).hasMissed = false;
    },

    getPetRaceInfo(player) {
      regatta.need(player);
      Object.assign(visitOf(player), { track: true, hasJustCome: false });
      player.push(INFO, { pets: petRecords(player.world), buffs: hasBet(player) ? betOf(player).buffs : {} });
      playRace(player.world);
    },

    racePetBet: takes([int, int], (player, type, petId) => {
      regatta.need(player, WAIT);
      const race = raceOf(player.world);
      const bet = bets.find((one) => one.type === type) ?? player.refuse('競猜不存在');
      const pet = race.pets.find(({ templateId }) => templateId === petId) ?? player.refuse('靈寵不存在');
      if (hasBet(player)) player.refuse('本場已競猜');
      player.counter(GUESSES).spend();
      player.bag.take([bet.item]);
      Object.assign(betOf(player), { race: race.id, petId, type, buffs: {}, bags: [] });
      pet.supportCount++;
      const { id: profileId } = player.profile;
      for (const one of player.world.online) one.push(BET, { betPetId: petId, profileId, type });
      progress(player, 'petRaceBet');
    }),

    addRacePetBuff: takes([int, int], (player, skillId, petId) => {
      regatta.need(player, RACE);
      if (!hasBet(player)) player.refuse('本次未競猜，無法使用技能');
      castOwn(player, skillId, petId);
    }),

    receiveSilk: takes([int], (player, id) => {
      const skillId = openBag(player, id);
      if (skillId) player.push(BAG_TAKEN, { id, skillId });
      else player.push(BAG_LOST, { id });
    }),

    petRaceShopBuy: takes([int, count], (player, id, num) => shop.buy(player, id, num)),

    joinAwardChannel(player) {
      visitOf(player).page = true;
    },

    exitAwardChannel(player) {
      visitOf(player).page = false;
    },

    getMyGussLog: (player) => player.push(LOGS, logsOf(player).list),

    getRaceRank(player) {
      player.push(RANK, { type: RANK_TYPE, rankList: guessers.list(player), myRank: guessers.rank(player) });
    },
  },

  activities: [regatta],

  start: playRace,
  arrive(player) {
    visitOf(player).hasJustCome = true;
  },
  leave(player) {
    Object.assign(visitOf(player), { track: false, page: false });
  },

  once: {
    petRace(player) {
      if (!player.practised) return;
      giveOldLogs(player);
      player.bag.add([goods(32700001, 200), goods(COIN, 120)]);
    },
  },

  switches: {
    我競猜的靈寵必勝: (player) => {
      if (!hasBet(player)) player.refuse('本場未競猜');
      const race = raceOf(player.world);
      race.favourite = betOf(player).petId;
      for (const pet of race.pets) pet.speed = pet.templateId === race.favourite ? 85 : 70;
      tellPets(player.world);
    },
    落下福袋: (player) => dropBag(player, player.world.clock.now()),
  },

  worldSwitches: {
    /** The later ones begin on the full hour again. */
    十秒後開賽(world) {
      const { launchTime, runCount } = regatta.run(world);
      if (!regatta.isOn(world) || isRacing(world)) return;
      const start = world.clock.now() + SOON;
      const moved = launchTime + ((start - launchTime) % HOUR) - HOUR;
      raceOf(world).ownLaunch = launchTime;
      setAnchor(world, regatta, { launchTime: moved, runCount });
    },
  },
});

regatta.on({
  start: prepareRace,
  stage(world, before) {
    turn(world);
    const { ownLaunch } = raceOf(world);
    if (before !== RACE || !ownLaunch) return;
    raceOf(world).ownLaunch = 0;
    const { runCount } = regatta.run(world);
    setAnchor(world, regatta, { launchTime: ownLaunch, runCount });
  },
  moved: turn,
});
