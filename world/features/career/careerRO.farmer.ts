import { loot } from '@/conf/career/cropYield';
import { CareerType } from '@/model/meta/career/CareerData';
import { int, listOf } from '../../game/args';
import { globalInfoOf } from '../../game/globalInfo';
import { neighbours } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each } from '../../game/today';
import { needRow, row, rowsOf } from '../../sheets';
import { enemiesOf, openFight } from '../fight/fights';
import { progress } from '../quests/quests';
import { careerOf, gainCareerExp } from './careers';
import { FARMING, farmContest, scoreInContest } from './contests';
import {
  clear,
  compareWithFarmRecords,
  farmerOf,
  farmerRecord,
  farmList,
  farmLogsOf,
  isOn,
  isRipe,
  isStranger,
  landRecord,
  note,
  ownLands,
  type Plot,
  plantOf,
  plotsOf,
  sow,
  stage,
  trouble,
  visitorsOf,
  yieldOf,
} from './farmer';

const UNLOCKED = 3101;
const UPGRADED = 3102;
const SOWN = 3103;
const REAPED = 3104;
const SEEN_TO = 3106;
const OWN_LANDS = 3107;
const HELPED = 3108;
const NEWS = 3109;
const SOLD = 3110;
const OTHER_FARMS = 3111;
const BEEN_HELPED = 3112;
const OWN_LAND = 3114;
const FARMS = 3115;
const FARMER = 3117;
const OWN_RECORD = 3118;
const RECORDS = 3120;
const [NEIGHBOUR_SOWN, NEIGHBOUR_UNLOCKED, NEIGHBOUR_UPGRADED, NEIGHBOUR_CHANGED] = [3121, 3124, 3125, 3126] as const;
const NEIGHBOUR_REAPED = 3122;
const NEIGHBOUR_HELPED = 3127;
const STOLEN = 3128;
const LEVEL_AWARDED = 3132;
const PHOTO_ACTIVATED = 3135;

const FEATURE = 10030603;
const [VITALITY, THEFTS, HELP, REFRESHES] = [2002, 2174, 2177, 2176];
const GUARD_FIGHT = 40;
/** So many thefts wake a guard once. */
const LIGHT_SLEEP = 3;
const MOST_THEFTS = 2;
const FARM_COIN = 10100028;
const HELPERS_COINS = 5;
const EXP_A_MINUTE = 0.5;
const LEAST_EXP = 6;
/** Kinds of news on a farm. */
const [TAKEN, CHASED, HARVESTED, HELPED_BY] = [1, 2, 3, 4];

const levelOf = (player: Player) => careerOf(player, CareerType.FARMER).level;
const plotAt = (player: Player, plots: readonly Plot[], pos: number): Plot =>
  plots.find((plot) => plot.pos === pos) ?? player.refuse('土地不存在');

function ownPlot(player: Player, pos: number): Plot {
  if (!player.hasFeature(FEATURE)) player.refuse('農夫尚未開啟');
  return plotAt(player, farmerOf(player).plots, pos);
}

type Code = typeof NEIGHBOUR_SOWN | typeof NEIGHBOUR_UNLOCKED | typeof NEIGHBOUR_UPGRADED | typeof NEIGHBOUR_CHANGED;

/** Whoever has the farm on his list sees what happens there. */
function showNeighbours({ world }: Player, profileId: number, code: Code, plot: Plot) {
  for (const other of visitorsOf(world, profileId)) other.push(code, landRecord(plot, profileId));
}

function reap(player: Player, plot: Plot): number {
  const farmer = farmerOf(player);
  const now = player.world.clock.now();
  const { id, type, halfRipeTime, ripeTime } = plantOf(plot);
  const { itemTemplateId = 0 } = needRow('plantPhoto', id);
  const num = yieldOf(plot, now);
  const isBid = farmContest.isOn(player.world) && type === globalInfoOf(player.world).farmContestPlantType;
  clear(plot);
  player.bag.give([{ id: itemTemplateId, num }]);
  const count = (farmer.plantCountInfo[id] ?? 0) + num;
  const best = Math.max(farmer.plantReapInfo[id] ?? 0, num);
  farmer.plantCountInfo[id] = count;
  farmer.plantReapInfo[id] = best;
  player.push(OWN_RECORD, { templateId: id, reap: best, count });
  compareWithFarmRecords(player, { profileId: player.profile.id, name: player.profile.name }, id, num);
  note(player, player.profile.id, HARVESTED, plot.pos, num, itemTemplateId);
  gainCareerExp(player, CareerType.FARMER, Math.max(LEAST_EXP, (halfRipeTime + ripeTime) * EXP_A_MINUTE));
  progress(player, 'farmReap', id);
  return isBid ? num * 10 : 0;
}

/** Ends an event that has begun. */
function seeTo(player: Player, plot: Plot, type: number) {
  const now = player.world.clock.now();
  const event = plot.events.find((one) => one.type === type && isOn(one, now));
  if (!event) return player.refuse('這塊地已經有人照料過了');
  event.finished = true;
  return { ...event, pos: plot.pos };
}

function tellOwnLands(player: Player) {
  player.push(OWN_LANDS, ownLands(player));
  for (const plot of farmerOf(player).plots) showNeighbours(player, player.profile.id, NEIGHBOUR_CHANGED, plot);
}

/** A resident comes by. */
function visit(player: Player, call: (plot: Plot, visitor: { profileId: number; name: string }) => void) {
  const { thefts, plots } = farmerOf(player);
  const plot = plots.find(({ plant }) => plant) ?? player.refuse('田裡什麼都沒有');
  call(plot, neighbours[thefts % neighbours.length]);
}

export default remote({
  today: [
    // What was ripe is sold, and the rest is looked after.
    (player) => {
      for (const plot of farmerOf(player).plots) {
        if (isRipe(plot, player.world.clock.now())) clear(plot);
        for (const event of plot.events) event.finished = true;
      }
    },
    ...each(
      'receiveFarmerLevelAward',
      rowsOf('farmerLevel').map(({ level }) => level),
    ),
    ...each('activePlantPhoto', rowsOf('plantPhoto')),
  ],

  methods: {
    unLockLand: takes([int], (player, pos) => {
      const plot = ownPlot(player, pos);
      const { level = 0, consume = [] } = needRow('farmLand', pos);
      const before = farmerOf(player).plots.find((other) => other.pos === pos - 1);
      if (plot.level || before?.level === 0 || levelOf(player) < level) player.refuse('該土地尚無法解鎖');
      player.bag.take(consume);
      plot.level = 1;
      player.push(UNLOCKED, landRecord(plot, player.profile.id));
      showNeighbours(player, player.profile.id, NEIGHBOUR_UNLOCKED, plot);
    }),

    upgradeLand: takes([int], (player, pos) => {
      const plot = ownPlot(player, pos);
      const { consume = [] } = row('farmLandUpgrade', pos, plot.level) ?? {};
      const { unlockLevel = 0 } = row('farmLandUpgrade', pos, plot.level + 1) ?? player.refuse('該土地無法升級');
      if (!plot.level || levelOf(player) < unlockLevel) player.refuse('農夫等級不足');
      player.bag.take(consume);
      plot.level++;
      player.push(UPGRADED, landRecord(plot, player.profile.id));
      showNeighbours(player, player.profile.id, NEIGHBOUR_UPGRADED, plot);
    }),

    plant: takes([int, int], (player, pos, seedId) => {
      const plot = ownPlot(player, pos);
      const { category, target = 0 } = row('item', seedId) ?? {};
      if (category !== 2401 || !plot.level || plot.plant) player.refuse('這塊地不能播種');
      const { consumeStrengthen } = plantOf({ plant: target });
      if (player.counter(VITALITY).left < consumeStrengthen) player.refuse('活力不足');
      player.bag.take([{ id: seedId, num: 1 }]);
      player.counter(VITALITY).spend(consumeStrengthen);
      sow(plot, target, player.world.clock.now());
      player.push(SOWN, landRecord(plot, player.profile.id));
      progress(player, 'farmPlant');
      showNeighbours(player, player.profile.id, NEIGHBOUR_SOWN, plot);
    }),

    reap: takes([listOf(int)], (player, positions) => {
      const now = player.world.clock.now();
      const ripe = [...new Set(positions)].map((pos) => ownPlot(player, pos)).filter((plot) => isRipe(plot, now));
      if (!ripe.length) player.refuse('沒有可收取的作物');
      const scores = ripe.map((plot) => reap(player, plot)).filter((score) => score > 0);
      for (const score of scores) {
        scoreInContest(player, FARMING, score);
        progress(player, 'contestReap');
      }
      const lands = ripe.map((plot) => landRecord(plot, player.profile.id));
      player.push(REAPED, { farmLands: lands, scoreList: scores });
      for (const other of visitorsOf(player.world, player.profile.id)) other.push(NEIGHBOUR_REAPED, lands);
    }),

    finishEvent: takes([int, int], (player, pos, type) => {
      const event = seeTo(player, ownPlot(player, pos), type);
      const awardItem = { id: FARM_COIN, num: HELPERS_COINS };
      player.bag.give([awardItem], true);
      player.push(SEEN_TO, { farmEventVO: event, awardItem });
      const profileId = player.profile.id;
      for (const other of visitorsOf(player.world, profileId)) other.push(NEIGHBOUR_HELPED, { ...event, profileId });
    }),

    helpEvent: takes([int, int, int], (player, profileId, pos, type) => {
      const { world } = player;
      if (!farmerOf(player).hosts.includes(profileId)) player.refuse('這塊地不在附近');
      player.counter(HELP).spend();
      const event = seeTo(player, plotAt(player, plotsOf(world, profileId), pos), type);
      const awardItem = { id: FARM_COIN, num: HELPERS_COINS * 2 };
      player.bag.give([awardItem], true);
      player.push(HELPED, { farmEventVO: { ...event, profileId }, awardItem });
      progress(player, 'farmHelp');
      for (const other of visitorsOf(world, profileId)) {
        if (other !== player) other.push(NEIGHBOUR_HELPED, { ...event, profileId });
      }
      world.online.find((host) => host.profile.id === profileId)?.push(BEEN_HELPED, event);
      note(player, profileId, HELPED_BY, player.profile.name, type);
    }),

    getFarmList: (player) => player.push(FARMS, farmList(player)),

    refreshOtherLand(player) {
      player.counter(REFRESHES).spend();
      farmerOf(player).shift++;
      player.push(OTHER_FARMS, farmList(player));
    },

    steal: takes([int, int], (player, profileId, pos) => {
      const farmer = farmerOf(player);
      const { world, profile } = player;
      if (!farmer.hosts.includes(profileId)) player.refuse('這塊地不在附近');
      if (!isStranger(player, profileId)) player.refuse('不能偷取本服玩家');
      const plot = plotAt(player, plotsOf(world, profileId), pos);
      if (!isRipe(plot, world.clock.now())) player.refuse('作物還沒成熟');
      if (plot.stealNum >= MOST_THEFTS) player.refuse('這顆作物被偷得太多了，行行好吧！');
      if (plot.stealProfiles.includes(profile.id)) player.refuse('已經摘過了，不要貪得無厭！');
      player.counter(THEFTS).spend();
      const { id, num } = plantOf(plot);
      const awardItem = { id: needRow('plantPhoto', id).itemTemplateId!, num: loot(num, plot.mutate) };
      plot.stealNum++;
      plot.stealProfiles.push(profile.id);
      const isFight = ++farmer.thefts % LIGHT_SLEEP === 0;
      farmer.atStake = isFight ? awardItem : null;
      if (!isFight) player.bag.give([awardItem], true);
      player.push(STOLEN, { targetId: profileId, farmLand: landRecord(plot, profileId), isFight, awardItem });
      progress(player, 'farmSteal');
      for (const other of visitorsOf(world, profileId)) {
        if (other !== player) other.push(NEIGHBOUR_REAPED, [landRecord(plot, profileId)]);
      }
      if (isFight) openFight(player, GUARD_FIGHT, profileId, { name: '看門犬' });
    }),

    sellFarm: takes([listOf(int)], (player, ids) => {
      const items = [...new Set(ids)].map((id) => player.bag.item(id));
      const coins = items.reduce((sum, { templateId, num }) => {
        const { category, target = 0 } = needRow('item', templateId);
        return category === 2402 ? sum + plantOf({ plant: target }).price * num : player.refuse('收糧人不收這個');
      }, 0);
      if (!coins) player.refuse('沒有可出售的農作物');
      player.bag.takeItems(items.map(({ id, num }) => ({ id, num })));
      player.bag.give([{ id: FARM_COIN, num: coins }]);
      player.push(SOLD, null);
    }),

    activePlantPhoto: takes([int], (player, id) => {
      const { plantCountInfo, plantActived } = farmerOf(player);
      if (!plantCountInfo[id] || plantActived.includes(id)) player.refuse('該圖鑑無法啟動');
      plantActived.push(id);
      const [item, num] = needRow('constant', 5850).value!.split('_').map(Number);
      player.bag.give([{ id: item, num }], true);
      player.push(PHOTO_ACTIVATED, id);
    }),

    receiveFarmerLevelAward: takes([int], (player, level) => {
      const { levelAwardReceiveds } = farmerOf(player);
      const { awards = [] } = row('farmerLevel', level) ?? {};
      if (!awards.length || level > levelOf(player) || levelAwardReceiveds.includes(level)) {
        player.refuse('無法領取該獎勵');
      }
      levelAwardReceiveds.push(level);
      player.bag.give(awards);
      player.push(LEVEL_AWARDED, level);
    }),

    getFarmerRecordLog: (player) => player.push(RECORDS, farmLogsOf(player)),
    getFarmPlantLog: (player) => player.push(NEWS, farmerOf(player).news),
  },

  areas: (player) => ({ careerData: { farmerInfo: farmerRecord(player) } }),

  deeds: {
    opened(player, features) {
      if (features.includes(FEATURE)) player.push(FARMER, farmerRecord(player));
    },
    renamed(player) {
      const { id, name } = player.profile;
      for (const log of farmLogsOf(player)) {
        if (log.profileId === id) log.profileName = name;
        if (log.lastProfileId === id) log.lastProfileName = name;
      }
    },
  },

  fights: {
    [GUARD_FIGHT]: {
      enemies: () => enemiesOf(GUARD_FIGHT, [351, 352]),
      beaten(player) {
        const { atStake } = farmerOf(player);
        farmerOf(player).atStake = null;
        if (atStake) player.bag.give([atStake], true);
      },
    },
  },

  playerOwns: {
    ...Object.fromEntries([1, 2, 3, 4, 5, 6].map((id) => [240100000 + id, 12 - id])),
    240200001: 36,
    240200003: 28,
    240200004: 9,
  },
  newOwns: { 240100001: 3 },

  once: {
    farming(player) {
      if (!player.practised) return;
      const farmer = farmerOf(player);
      const now = player.world.clock.now();
      Object.assign(careerOf(player, CareerType.FARMER), { level: 5, exp: 160 });
      for (const plot of farmer.plots) plot.level = [0, 2, 1, 1, 3, 1][plot.pos] ?? 0;
      const [, growing, ripe, mutant, troubled] = farmer.plots;
      stage(growing, 5, 0.7, now);
      stage(ripe, 3, 1.2, now);
      stage(mutant, 4, 1.1, now, { mutate: true });
      stage(troubled, 6, 0.6, now, { events: [trouble(1, now), trouble(2, now)] });
      for (const [plant, count, best] of [
        [1, 60, 8],
        [2, 44, 9],
        [3, 30, 17],
        [4, 12, 12],
      ]) {
        farmer.plantCountInfo[plant] = count;
        farmer.plantReapInfo[plant] = best;
        farmer.plantActived.push(plant);
      }
      // One photo and one award wait.
      farmer.plantActived.pop();
      farmer.levelAwardReceiveds = [2];
      farmer.news = [
        { templateId: 1, dataList: [neighbours[3].name, '240200003'], createTime: now - 20 * 60_000 },
        { templateId: 4, dataList: [neighbours[0].name, '2'], createTime: now - 5 * 3_600_000 },
        { templateId: 3, dataList: ['2', '17', '240200003'], createTime: now - 26 * 3_600_000 },
      ];
    },
  },

  switches: {
    作物全熟(player) {
      const { plots } = farmerOf(player);
      for (const plot of plots) if (plot.plant) stage(plot, plot.plant, 1, player.world.clock.now(), keep(plot));
      tellOwnLands(player);
    },
    作物生蟲: (player) => befall(player, 1),
    土地乾旱: (player) => befall(player, 2),
    居民來偷菜: (player) =>
      visit(player, (plot, { profileId, name }) => {
        if (plot.stealNum >= MOST_THEFTS) {
          note(player, player.profile.id, CHASED, name);
          return;
        }
        plot.stealNum++;
        plot.stealProfiles.push(profileId);
        player.push(OWN_LAND, landRecord(plot, player.profile.id));
        note(player, player.profile.id, TAKEN, name, needRow('plantPhoto', plot.plant).itemTemplateId!);
      }),
    居民來幫忙: (player) =>
      visit(player, (_, { name }) => {
        const now = player.world.clock.now();
        const plot = farmerOf(player).plots.find(({ events }) => events.some((event) => isOn(event, now)));
        if (!plot) return player.refuse('田裡沒有要幫的忙');
        const event = seeTo(player, plot, plot.events.find((one) => isOn(one, now))!.type);
        player.push(BEEN_HELPED, event);
        note(player, player.profile.id, HELPED_BY, name, event.type);
      }),
    別人創下豐收紀錄(player) {
      const kinds = rowsOf('plant');
      const { length } = farmLogsOf(player);
      const plant = kinds[length % kinds.length].id!;
      const best = Math.max(20, ...farmLogsOf(player).map((log) => (log.templateId === plant ? log.reap : 0)));
      compareWithFarmRecords(player, neighbours[length % neighbours.length], plant, best + 3);
    },
  },
});

const keep = ({ mutate, stealNum, stealProfiles, events }: Plot) => ({ mutate, stealNum, stealProfiles, events });

/** The same trouble on every planted plot. */
function befall(player: Player, type: number) {
  for (const plot of farmerOf(player).plots) {
    if (!plot.plant) continue;
    plot.events = [...plot.events.filter((event) => event.type !== type), trouble(type, player.world.clock.now())];
  }
  tellOwnLands(player);
}
