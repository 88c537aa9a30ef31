/*
 * Runs a daily draw in which a player spends tickets to join prize pools before a closing time,
 * then collects what each joined pool brought him. No draw is ever carried out or stored: winning
 * follows from a random value seeded with the day and the pool, so results, logs and payments
 * agree whenever they are worked out. The state keeps the joined pools by midnight and the moment
 * of the last collection, and these two decide whether a result is still open. Quests hand out the
 * tickets and keep their own times in the profile.
 */
import { FestivalFortuneAward } from '@/model/meta/festival/FestivalFortune';
import { DAY, MINUTE } from '@/utils/spans';
import { random } from '../../art/draw';
import { int } from '../../game/args';
import { counterValue } from '../../game/Bag';
import { residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { areaActivity } from '../activity/blocks';
import { lastDraw, sendLast } from './dayDraw';
import { copper, flowers, goods, jade } from './goods';

const [STATE, JOINED, QUESTS, HANDED_IN, RESULT, TAKEN] = [65921, 65922, 65923, 65924, 65925, 65926] as const;
const [CHANCES, TICKET] = [2179, 10300041];
const { CHOOSE_END_TIME } = FestivalFortuneAward;

const draw = areaActivity(1013);

/** `others`: how many take part besides the player. */
const pool = (id: number, award: Goods, preNum: number, others: number) => ({ id, award, preNum, others });
const pools = [pool(1, goods(30800011, 1), 40, 86), pool(2, jade(300), 10, 57), pool(3, flowers(200), 10, 35)];
const CONSOLATION = copper(3000);

const quest = (id: number, minutes: number, needRecharge: number, ...awards: Goods[]) => ({
  id,
  needTime: minutes * MINUTE,
  needRecharge,
  awards,
});
const quests = [
  quest(1, 30, 60, goods(TICKET, 1)),
  quest(2, 60, 300, flowers(20), copper(5000)),
  quest(3, 120, 1000, jade(60), flowers(40)),
];

const stateOf = draw.area('festivalFortune', () => ({
  /** The pools that he was in, by the midnight before. */
  joins: {} as Record<number, number[]>,
  joinTime: 0,
  takenTime: 0,
  /** He wins the first of them on that day. */
  luckyDay: 0,
}));

const timeOfDay = ({ world: { clock } }: Player) => clock.now() - clock.dayStart();

/**
 * The seed holds the day and the pool but not the player, so the three in ten chance falls alike
 * for all who joined that pool that day. luckyDay overrides it for the first pool in that day's
 * list only.
 */
function wins(player: Player, day: number, id: number): boolean {
  const { luckyDay, joins } = stateOf(player);
  return (luckyDay === day && joins[day]?.[0] === id) || random(`fortune ${day} ${id}`)() < 0.3;
}

/** Of the last three draws. In the first of them nobody won one of the pools. */
function logsOf(player: Player) {
  // lastDraw yields a midnight, to which the closing time is added for resultTime. The list runs
  // from the oldest draw to the newest.
  const last = lastDraw(player.world, CHOOSE_END_TIME);
  return [2, 1, 0].map((ago) => {
    const day = last - ago * DAY;
    const winnersOf = (id: number, count: number) => {
      // The winners are neighbours in the list of residents, from a seeded start and wrapping at
      // the end: with 50 residents, a start of 48 and a count of 4, they are 48, 49, 0 and 1.
      const first = Math.floor(random(`winners ${day} ${id}`)() * residents.length);
      const names = Array.from({ length: count }, (_, i) => residents[(first + i) % residents.length].name);
      // A winning player replaces the first name, so the count stays the same. Where the count is
      // 0 he stands alone in the list.
      return stateOf(player).joins[day]?.includes(id) && wins(player, day, id)
        ? [player.profile.name, ...names.slice(1)]
        : names;
    };
    // The counts follow the order of pools: 2, 6 and 0 for the oldest draw, then 2, 30 and 4, then
    // 2, 6 and 4.
    const counts = [2, ago === 1 ? 30 : 6, ago === 2 ? 0 : 4];
    return {
      resultTime: day + CHOOSE_END_TIME,
      logInfoList: pools.map(({ id, award }, i) => ({ award, profileList: winnersOf(id, counts[i]) })),
    };
  });
}

function show(player: Player) {
  const isOn = draw.isOn(player.world);
  const { joins, joinTime, takenTime } = stateOf(player);
  const joined = joins[player.world.clock.dayStart()] ?? [];
  player.push(STATE, {
    awardList: (isOn ? pools : []).map(({ id, award, preNum, others }) => ({
      id,
      award,
      preNum,
      finalAward: id === 1,
      selected: joined.includes(id),
      selectNum: others + Number(joined.includes(id)),
    })),
    logList: isOn ? logsOf(player) : [],
    lastTime: takenTime,
    lastSelectTime: joinTime,
  });
}

/** Null when that day has brought him nothing, or he has taken it. */
function resultOf(player: Player, day: number) {
  const { joins, takenTime } = stateOf(player);
  const joined = joins[day];
  // takenTime is a moment, not a day. Taking the award an hour after a draw closes that draw,
  // while the next one lies later than takenTime and is open again.
  if (!joined || takenTime > day + CHOOSE_END_TIME) return null;
  // Each joined pool pays by itself, so one who joined two and lost both gets 3000 copper twice.
  const awardList = joined.map((id) => {
    const won = wins(player, day, id);
    return { won, award: won ? pools.find((one) => one.id === id)!.award : CONSOLATION };
  });
  return { resultTime: day + CHOOSE_END_TIME, awardList };
}

/**
 * The callers use the result without a check, so refuse must not return here.
 */
function lastResult(player: Player) {
  draw.need(player);
  return resultOf(player, lastDraw(player.world, CHOOSE_END_TIME)) ?? player.refuse('沒有可領取的獎勵');
}

draw.on({
  // resultOf is called directly, because a player with nothing left to collect should yield an
  // empty list here and not a refusal.
  leave: (player, ended) =>
    sendLast(player, ended, {
      name: '祈福抽籤',
      time: CHOOSE_END_TIME,
      awardsOf: (one, day) => resultOf(one, day)?.awardList.map(({ award }) => award) ?? [],
    }),
});

/**
 * The running session counts from login or from midnight, whichever is later: with a login at
 * 23:30, ten past midnight adds 10 minutes, not 40. dailyOnlineTime is added whole, so it must not
 * already contain this session.
 */
function onlineToday({ profile, world: { clock } }: Player): number {
  return profile.dailyOnlineTime + clock.now() - Math.max(profile.loginTime, clock.dayStart());
}

/** The fortune draw. Its codes begin at 65921. */
export default remote({
  activities: [draw],
  valueItems: { [TICKET]: counterValue(CHANCES) },

  today: [['festivalFortuneSelect', 1]],

  methods: {
    getFestivalFortuneData: show,
    festivalFortuneGetQuests: (player) => player.push(QUESTS, draw.isOn(player.world) ? quests : []),

    festivalFortuneSelect: takes([int], (player, id) => {
      draw.need(player);
      const state = stateOf(player);
      const { clock } = player.world;
      const joined = state.joins[clock.dayStart()] ?? [];
      if (!pools.some((one) => one.id === id) || joined.includes(id)) player.refuse('無法參與');
      if (timeOfDay(player) >= CHOOSE_END_TIME) player.refuse('今日已開獎');
      // The ticket is spent after the checks and before the joining is recorded, so a refusal at
      // either point leaves no entry in joins.
      player.counter(CHANCES).spend();
      state.joins[clock.dayStart()] = [...joined, id];
      state.joinTime = clock.now();
      player.push(JOINED, id);
    }),

    festivalFortuneQuestReceive: takes([int], (player, id) => {
      draw.need(player);
      const { activityData, festivalData } = player.profile;
      // Times are kept by quest id. An entry from an earlier day no longer counts as today, so
      // nothing has to be cleared at midnight.
      const received = festivalData.festivalFortuneQuestsReceived ?? {};
      const { clock } = player.world;
      const one = quests.find((entry) => entry.id === id) ?? player.refuse('任務不存在');
      const recharge = activityData.todayRecharge ?? 0;
      if (clock.isToday(received[id] ?? 0)) player.refuse('今日已領取');
      if (timeOfDay(player) > CHOOSE_END_TIME) player.refuse('任務已過期');
      // Either condition is enough. For the second quest, 10 minutes online with a recharge of 300
      // passes, and so does an hour with none.
      if (onlineToday(player) < one.needTime && recharge < one.needRecharge) player.refuse('尚未達成');
      festivalData.festivalFortuneQuestsReceived = { ...received, [id]: clock.now() };
      player.bag.give(one.awards);
      player.push(HANDED_IN, festivalData.festivalFortuneQuestsReceived);
    }),

    festivalFortuneResult: (player) => player.push(RESULT, { ...lastResult(player), logList: logsOf(player) }),

    festivalFortuneReceiveAward(player) {
      // The awards must be read before takenTime is set, since from then on resultOf returns null
      // for this draw.
      const { awardList } = lastResult(player);
      stateOf(player).takenTime = player.world.clock.now();
      player.bag.give(awardList.map(({ award }) => award));
      player.push(TAKEN, stateOf(player).takenTime);
    },
  },

  switches: {
    // It may be used before or after joining, as the first pool is looked up only when the result
    // is worked out.
    今日祈福必中: (player) => {
      draw.need(player);
      stateOf(player).luckyDay = player.world.clock.dayStart();
    },
  },
});
