/*
 * Models the farms of players and of residents, from sowing to the records of the server. A
 * player's plots lie in his own area; a resident's are made up from his id at the first look and
 * kept for the world, and plotsOf hides that difference from its callers. Ripeness, troubles and
 * yield aren't stored as states but worked out from start times and the current time, so no timer
 * has to run. farmList also remembers whom it has shown, and visitorsOf relies on that to find who
 * should hear of a change.
 */
import type { PlantTemplate } from '@/conf/career/career';
import { cropYield } from '@/conf/career/cropYield';
import { chance } from '@/engine';
import { CareerType } from '@/model/meta/career/CareerData';
import type { FarmerRecord, FarmPlantLog, FarmRecordLog } from '@/model/meta/career/FarmerInfo';
import type { FarmEventRecord, FarmLandRecord } from '@/model/meta/career/FarmLand';
import type { FarmOtherRecord } from '@/model/meta/career/FarmOtherLand';
import { HOUR, MINUTE } from '@/utils/spans';
import { area, shared } from '../../game/area';
import { personOf, playerOf, residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { Goods } from '../../game/sheet';
import type { World } from '../../game/World';
import { needRow, row, rowsOf } from '../../sheets';
import { serverOf } from '../trial/ladder';
import { careerOf } from './careers';

const RECORD_TIME = 3119;
const NEWS = 3105;

const MOST_NEWS = 50;
const [WORMS, DROUGHT] = [1, 2];
const [MUTANTS, TROUBLED] = [0.1, 0.5];
/** Farms of each sort that a player can visit. */
const FARMS = 4;
/** Residents leave a ripe crop so long. */
const LEFT = 2 * HOUR;

/** A plot of anybody's farm. */
export interface Plot {
  pos: number;
  level: number;
  plant: number;
  startTime: number;
  mutate: boolean;
  stealNum: number;
  stealProfiles: number[];
  events: Required<Pick<FarmEventRecord, 'type' | 'startTime' | 'finished'>>[];
}

export const emptyPlot = (pos: number, level = 0): Plot => ({
  pos,
  level,
  plant: 0,
  startTime: 0,
  mutate: false,
  stealNum: 0,
  stealProfiles: [],
  events: [],
});

/**
 * Plots with an id below 3 start at level 1, the others at level 0. An atStake of null means that
 * nothing is at risk.
 */
export const farmerOf = area('farmer', () => ({
  levelAwardReceiveds: [] as number[],
  plantActived: [] as number[],
  plantCountInfo: {} as Record<number, number>,
  plantReapInfo: {} as Record<number, number>,
  plots: rowsOf('farmLand').map(({ id }) => emptyPlot(id!, id! < 3 ? 1 : 0)),
  /** The newest first. */
  news: [] as FarmPlantLog[],
  /** Whom the list of farms has shown last, and how often it was renewed. */
  hosts: [] as number[],
  shift: 0,
  thefts: 0,
  /** What the player has taken, until he has beaten the guard. */
  atStake: null as Goods | null,
}));

export const plantOf = ({ plant }: Pick<Plot, 'plant'>) => needRow<Required<PlantTemplate>>('plant', plant);
/**
 * The sheet counts in minutes and the clock in milliseconds: 30 and 60 give 90 minutes, or
 * 5,400,000.
 */
const growthOf = (plot: Plot) => (plantOf(plot).halfRipeTime + plantOf(plot).ripeTime) * MINUTE;
/**
 * The test for a plant comes first, so that an empty plot never has its growth looked up.
 */
export const isRipe = (plot: Plot, now: number) => plot.plant > 0 && plot.startTime + growthOf(plot) <= now;
/**
 * A trouble may be entered with a start in the future; it counts only from then until it is
 * finished.
 */
export const isOn = ({ startTime, finished }: Plot['events'][number], now: number) => !finished && startTime <= now;

export function yieldOf(plot: Plot, now: number): number {
  const { mutate, stealNum: thefts, events } = plot;
  // A plot level without a row yields at the plain rate of 1.
  const { rate = 1 } = row('farmLandLevel', plot.level) ?? {};
  return cropYield({
    num: plantOf(plot).num,
    rate,
    mutate,
    thefts,
    troubles: events.filter((e) => isOn(e, now)).length,
  });
}

/** One crop in ten is a mutant, and half of them get worms or a dry soil on the way. */
export function sow(plot: Plot, plant: number, now: number) {
  // The empty plot wipes out thefts, events and the old crop, but position and level are carried
  // over.
  Object.assign(plot, emptyPlot(plot.pos, plot.level), { plant, startTime: now, mutate: chance() < MUTANTS });
  if (chance() < TROUBLED) {
    // Trouble starts after 20 to 70 percent of the growth, so before the crop is ripe. With 100
    // minutes to grow and a chance of 0.6 it comes after 50 minutes.
    const startTime = Math.round(now + growthOf(plot) * (0.2 + chance() * 0.5));
    plot.events.push({ type: chance() < 0.5 ? WORMS : DROUGHT, startTime, finished: false });
  }
}

/**
 * Changes the plot in place, so whoever holds it sees it empty; its level stays.
 */
export const clear = (plot: Plot) => void Object.assign(plot, emptyPlot(plot.pos, plot.level));

/** A plot in a given state, whatever the time. */
export function stage(plot: Plot, plant: number, share: number, now: number, more: Partial<Plot> = {}) {
  // The plant must be set before the next line, because growthOf reads it from the plot.
  Object.assign(plot, emptyPlot(plot.pos, plot.level), { plant });
  // The start is reckoned backwards. A share of 1.2 with 100 minutes to grow means sown 120
  // minutes ago and ripe for 20; a share of 0.7 still lacks 30 minutes.
  Object.assign(plot, { startTime: Math.round(now - growthOf(plot) * share) }, more);
}

/**
 * The default start of 0 lies in the past, so such a trouble is on at once.
 */
export const trouble = (type: number, startTime = 0): Plot['events'][number] => ({ type, startTime, finished: false });

/** The farms of those whom nobody plays. */
const residentFarms = shared('farms', () => ({ plots: {} as Record<number, Plot[]> }));

/** How each of them has left his plots: their share of the growth, and what has befallen them. */
const manners: [share: number, more: Partial<Plot>][][] = [
  [
    [1.2, {}],
    [1.1, { mutate: true }],
    [0.7, {}],
    [1.1, { stealNum: 2, stealProfiles: [900_001, 900_002] }],
  ],
  [
    [0.6, { events: [trouble(DROUGHT)] }],
    [0.3, {}],
    [0.8, {}],
  ],
  [
    [0.7, { events: [trouble(WORMS)] }],
    [0.1, {}],
    [0.9, { events: [trouble(WORMS), trouble(DROUGHT)] }],
  ],
  [
    [0.2, {}],
    [0.8, {}],
  ],
];

/**
 * Hands out the live plots, not copies, so whatever a caller changes on them stays changed. For
 * residents the call itself may sow anew.
 */
export function plotsOf(world: World, profileId: number): Plot[] {
  const player = playerOf(world, profileId);
  if (player) return farmerOf(player).plots;
  const { plots } = residentFarms(world);
  const now = world.clock.now();
  // Built once for each resident and kept from then on. Everything follows from the ids: profile
  // 10 has plots of level 2 and the third of the manners, and on its plot 1 grows plant 2 + 11 % 5
  // = 3.
  plots[profileId] ??= rowsOf('farmLand').map(({ id = 0 }) => {
    const plot = emptyPlot(id, id < 8 ? 1 + (profileId % 3) : 0);
    const [share, more] = manners[Math.floor(profileId / 4) % manners.length][id - 1] ?? [];
    // The clone matters: manners is shared by many farms, and without it a theft or a finished
    // trouble on one would show on the others.
    if (share !== undefined) stage(plot, 2 + ((profileId + id) % 5), share, now, structuredClone(more));
    return plot;
  });
  for (const plot of plots[profileId]) {
    // Asking whether it was ripe two hours ago tells whether it has been ripe that long. The same
    // plant is then sown from now.
    if (plot.plant && isRipe(plot, now - LEFT)) sow(plot, plot.plant, now);
  }
  return plots[profileId];
}

/**
 * The nested lists are copied too, so a record already handed out doesn't change with the plot.
 */
export const landRecord = ({ events, ...plot }: Plot, profileId: number): FarmLandRecord & { profileId: number } => ({
  ...plot,
  stealProfiles: [...plot.stealProfiles],
  events: events.map((event) => ({ ...event })),
  profileId,
});

export const ownLands = (player: Player) => farmerOf(player).plots.map((plot) => landRecord(plot, player.profile.id));

function farmRecord(player: Player, profileId: number): FarmOtherRecord {
  const { world } = player;
  const { name, level, bodyAssets, avatar, avatarBox } = personOf(world, profileId)!;
  // A farm that somebody plays shows his real farmer level; a resident's is made up from his id,
  // from 1 to 9.
  const host = playerOf(world, profileId);
  return {
    profileId,
    name,
    level,
    bodyAssets,
    avatar,
    avatarBox,
    farmerLevel: host ? careerOf(host, CareerType.FARMER).level : 1 + (profileId % 9),
    isAreaFarm: isStranger(player, profileId),
    farmLands: plotsOf(world, profileId).map((plot) => landRecord(plot, profileId)),
  };
}

/** He plays on another server. */
export const isStranger = ({ world, profile }: Player, profileId: number) =>
  serverOf(world, profileId) !== Number(profile.sid);

/** The farms that the player can visit now. Everybody who is played on his server is among them. */
export function farmList(player: Player) {
  const farmer = farmerOf(player);
  const { world, profile } = player;
  // Takes the next four in a ring. Of 10 ids, shift 1 gives places 4 to 7 and shift 2 gives 8, 9,
  // 0, 1. Fewer than four ids appear once each, and an empty list stays empty, because map then
  // never divides by its length.
  const pick = (ids: number[]) => ids.map((_, i) => ids[(i + farmer.shift * FARMS) % ids.length]).slice(0, FARMS);
  const ids = residents.map(({ profileId }) => profileId);
  const played = world.roles
    .map((role) => role.profile.id)
    .filter((id) => id !== profile.id && !isStranger(player, id));
  // Players of the same server come first and aren't limited to four; only the residents behind
  // them are picked in turns.
  const own = [...played, ...pick(ids.filter((id) => !isStranger(player, id)))];
  const others = pick(ids.filter((id) => isStranger(player, id)));
  // Must be kept in step with what is returned, since visitorsOf goes by this list.
  farmer.hosts = [...own, ...others];
  return { farms: own.map((id) => farmRecord(player, id)), areaFarms: others.map((id) => farmRecord(player, id)) };
}

/** Everybody who has that farm on his list. */
export const visitorsOf = (world: World, profileId: number) =>
  world.online.filter((other) => other.profile.id !== profileId && farmerOf(other).hosts.includes(profileId));

/** Enters something into the log of a farm that somebody plays. */
export function note({ world }: Player, profileId: number, templateId: number, ...dataList: (string | number)[]) {
  const host = playerOf(world, profileId);
  // Residents keep no log, so for them nothing is entered.
  if (!host) return;
  const { news } = farmerOf(host);
  news.unshift({ templateId, dataList: dataList.map(String), createTime: world.clock.now() });
  // Entries go in at the front, so cutting behind the fiftieth drops the oldest.
  news.splice(MOST_NEWS);
  host.push(NEWS, news[0]);
}

/** Residents have harvested before the player came: plant, 斤, and hours ago. */
const OLD_RECORDS = [
  [1, 11, 70],
  [3, 24, 52],
  [1, 14, 30],
  [4, 19, 16],
  [6, 21, 4],
];

const recordsOf = shared('farmRecords', (world) => ({
  logs: OLD_RECORDS.map(([templateId, reap, hours], i): FarmRecordLog => {
    // Each record is given to the resident five places after the one before, starting at place 2
    // and wrapping round.
    const { profileId, name } = residents[(i * 5 + 2) % residents.length];
    // Finds the first record for the same plant. Only the third entry has an earlier one: its 14
    // for plant 1 beat the 11 of the first, whose holder it names. The others find themselves and
    // get no predecessor.
    const before = OLD_RECORDS.findIndex(([plant]) => plant === templateId);
    const last = before < i ? residents[(before * 5 + 2) % residents.length] : null;
    return {
      templateId,
      profileId,
      profileName: name,
      reap,
      logTime: world.clock.now() - hours * HOUR,
      ...(last && { lastProfileId: last.profileId, lastProfileName: last.name, lastReap: OLD_RECORDS[before][1] }),
    };
  }),
}));

export const farmLogsOf = (player: Player) => recordsOf(player.world).logs;

/** Enters a harvest among the records of the server, if it is one, and tells everybody. */
export function compareWithFarmRecords(
  player: Player,
  { profileId, name }: { profileId: number; name: string },
  templateId: number,
  reap: number,
) {
  const logs = farmLogsOf(player);
  // New records are appended, so the last one for a plant is also its highest.
  const last = logs.findLast((log) => log.templateId === templateId);
  // A tie leaves the old record standing. The first harvest of a plant without any record always
  // becomes one.
  if (last && last.reap >= reap) return;
  const logTime = player.world.clock.now();
  logs.push({
    templateId,
    reap,
    profileId,
    profileName: name,
    logTime,
    ...(last && { lastProfileId: last.profileId, lastProfileName: last.profileName, lastReap: last.reap }),
  });
  for (const other of player.world.online) other.push(RECORD_TIME, logTime);
}

export function farmerRecord(player: Player): FarmerRecord {
  const { levelAwardReceiveds, plantActived, plantCountInfo, plantReapInfo } = farmerOf(player);
  // Lands are copied, but the award list and the counts are those of the player's area itself. The
  // recordTime is that of the last log, or 0 without logs.
  return {
    levelAwardReceiveds,
    plantActived,
    plantCountInfo,
    plantReapInfo,
    farmLands: ownLands(player),
    recordTime: farmLogsOf(player).at(-1)?.logTime ?? 0,
  };
}

/** A page of his album, to be shown to others. */
export function ownCrop(player: Player, plant: number) {
  const { plantActived, plantReapInfo } = farmerOf(player);
  // Only plants activated in the album may be shown. One activated but not yet reaped shows 0.
  if (!plantActived.includes(plant)) player.refuse('尚未啟動該作物的圖鑑');
  const { name, itemTemplateId } = needRow('plantPhoto', plant);
  return { name: name!, itemTemplateId: itemTemplateId!, reap: plantReapInfo[plant] ?? 0 };
}
