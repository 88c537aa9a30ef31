/** Where everybody stands on the sacred tree, and who holds its tiers. */

import type { YamaTierRecord } from '@/model/meta/trial/YamaTier';
import type { YamaOwnerRecord } from '@/model/meta/trial/YamaTierData';
import { MINUTE } from '@/utils/spans';
import { personOf, playerOf, residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { Goods } from '../../game/sheet';
import type { World } from '../../game/World';
import { needRow } from '../../sheets';
import { areaActivity, Ranking } from '../activity/blocks';
import { serverOf } from './ladder';
import { bossRankAwards, yamaBosses, yamaTiers } from './yamaTiers';

const OWNER = 21214;
const PROMPT = 21220;
const OWNER_TIME = 21221;
const RECORD = 21222;

const DAY_LIMIT = Number(needRow('constant', 7430).value) * MINUTE;
const PRACTISED = 17;
/** Nobody holds every so many tiers. */
const [EVERY, FREE] = [5, 3];
const RECORDS = 20;

/** With each run everybody begins at its foot again. */
export const sacredTree = areaActivity(1008);

export const yamaOf = sacredTree.area('yama', (player) => ({
  yamaTier: sacredTree.isPractised(player) ? PRACTISED : 0,
  yamaStage: 1,
  lastTier: sacredTree.isPractised(player) ? PRACTISED : 1,
  /** How long he has held tiers today, without the one that he holds. */
  yamaOwnerTime: 0,
  dailyAwardReceiveTime: 0,
  records: [] as YamaOwnerRecord[],
  /** The tier whose owner he fights. */
  siege: 0,
  /** The damage awards that he has taken, by the boss's stage. */
  hurtAwards: {} as Record<number, number[]>,
}));

export const bossRankings = yamaBosses.map(
  ({ stage, life }) =>
    new Ranking(sacredTree, `yamaBoss${stage}`, {
      title: '神樹首領',
      top: life * 0.8,
      awards: bossRankAwards
        .filter((award) => award.stage === stage)
        .map(({ ceil, awards }) => ({ upTo: ceil < 0 ? Number.POSITIVE_INFINITY : ceil, awards })),
    }),
);

interface Seat {
  ownerId: number;
  ownerTime: number;
  ownerTotalTime: number;
}

const seatsOf = sacredTree.shared('yamaSeats', (world) => {
  const now = world.clock.now();
  const seats: Record<number, Seat> = {};
  for (const { tier } of yamaTiers) {
    const ownerTime = Math.max(world.clock.dayStart(), now - (20 + ((tier * 37) % 200)) * MINUTE);
    const ownerId = tier % EVERY === FREE ? 0 : firstOwner(tier);
    seats[tier] = { ownerId, ownerTime: ownerId && ownerTime, ownerTotalTime: 0 };
  }
  return seats;
});

/** The higher the tier, the stronger he is. */
const firstOwner = (tier: number) => residents[Math.round((yamaTiers.length - tier) * 1.4)].profileId;

/** How high somebody has climbed. Of the residents the strong have come farther. */
export function climbedTier(world: World, profileId: number): number {
  const player = playerOf(world, profileId);
  if (player) return yamaOf(player).yamaTier;
  return Math.max(1, yamaTiers.length - 1 - Math.round((profileId - residents[0].profileId) * 0.6));
}

export const nameOnTree = (world: World, profileId: number): string =>
  `s${serverOf(world, profileId)}.${personOf(world, profileId)?.name ?? ''}`;

export function tierRecord(world: World, tier: number): YamaTierRecord {
  const seat = seatsOf(world)[tier];
  const { fc = 0, bodyAssets = 0, avatar = 0, avatarBox = 0 } = personOf(world, seat.ownerId) ?? {};
  const name = seat.ownerId ? nameOnTree(world, seat.ownerId) : '';
  return { ...seat, tier, pointFc: yamaTiers[tier - 1].power, name, fc, bodyAssets, avatar, avatarBox };
}

const heldTime = (world: World, { ownerTime }: Seat) => world.clock.now() - ownerTime;

/** The tier that somebody holds; 0 for none. */
export function tierHeldBy(world: World, profileId: number): number {
  const seats = seatsOf(world);
  return yamaTiers.find(({ tier }) => seats[tier].ownerId === profileId)?.tier ?? 0;
}

/** With each day the owners' time begins anew. Whoever has used it up leaves, and a resident finds somebody to follow him. */
export function keepSeats(world: World) {
  const midnight = world.clock.dayStart();
  for (const [tier, seat] of Object.entries(seatsOf(world))) {
    if (!seat.ownerId) continue;
    if (seat.ownerTime < midnight) Object.assign(seat, { ownerTime: midnight, ownerTotalTime: 0 });
    if (heldTime(world, seat) + seat.ownerTotalTime < DAY_LIMIT) continue;
    const next = playerOf(world, seat.ownerId) ? 0 : freeResident(world);
    leave(world, Number(tier), '');
    Object.assign(seat, { ownerId: next, ownerTime: next && world.clock.now() });
    showOwner(world, Number(tier));
  }
}

const freeResident = (world: World) =>
  residents.findLast(({ profileId }) => !tierHeldBy(world, profileId))?.profileId ?? 0;

function showOwner(world: World, tier: number) {
  for (const one of world.online) one.push(OWNER, tierRecord(world, tier));
}

/** Whoever holds the tier gives it up to the one with that name, or to nobody. */
function leave(world: World, tier: number, name: string) {
  const seat = seatsOf(world)[tier];
  const owner = playerOf(world, seat.ownerId);
  const total = Math.min(DAY_LIMIT, seat.ownerTotalTime + heldTime(world, seat));
  Object.assign(seat, { ownerId: 0, ownerTime: 0, ownerTotalTime: 0 });
  if (!owner) return;
  yamaOf(owner).yamaOwnerTime = total;
  owner.push(OWNER_TIME, total);
  note(owner, { tier, name, won: false });
  if (!name) return;
  owner.profile.simpleData.yamaPrompInfo = `${name}#${tier}`;
  owner.push(PROMPT, owner.profile.simpleData.yamaPrompInfo);
}

/** He gives up the tier that he holds, and nobody has driven him away. */
export function giveUpTier(player: Player) {
  const tier = tierHeldBy(player.world, player.profile.id);
  if (!tier) return;
  leave(player.world, tier, '');
  showOwner(player.world, tier);
}

function note(player: Player, record: Omit<YamaOwnerRecord, 'time'>) {
  const { records } = yamaOf(player);
  const noted = { ...record, time: player.world.clock.now() };
  records.push(noted);
  if (records.length > RECORDS) records.shift();
  player.push(RECORD, noted);
}

/** Somebody becomes the owner of a tier. Nobody holds two. Gives back what a player gets for it: each tier pays him once a day. */
export function takeTier(world: World, profileId: number, tier: number): Goods[] {
  keepSeats(world);
  const player = playerOf(world, profileId);
  const seats = seatsOf(world);
  const beaten = seats[tier].ownerId;
  const held = tierHeldBy(world, profileId);
  if (held) {
    const { ownerTotalTime } = seats[held];
    if (player) yamaOf(player).yamaOwnerTime = ownerTotalTime + heldTime(world, seats[held]);
    Object.assign(seats[held], { ownerId: 0, ownerTime: 0, ownerTotalTime: 0 });
  }
  if (beaten) leave(world, tier, nameOnTree(world, profileId));
  const ownerTotalTime = player ? yamaOf(player).yamaOwnerTime : 0;
  Object.assign(seats[tier], { ownerId: profileId, ownerTime: world.clock.now(), ownerTotalTime });
  showOwner(world, tier);
  if (!player) return [];
  const isPaid = yamaOf(player).records.some(
    (record) => record.won && record.tier === tier && world.clock.isToday(record.time),
  );
  note(player, { tier, name: beaten ? nameOnTree(world, beaten) : '', won: true });
  return isPaid ? [] : yamaTiers[tier - 1].dailyAwards;
}

/** How much longer a player may hold tiers today. */
export function restOwnerTime(player: Player): number {
  const { world, profile } = player;
  const seat = seatsOf(world)[tierHeldBy(world, profile.id)];
  return DAY_LIMIT - (seat ? seat.ownerTotalTime + heldTime(world, seat) : yamaOf(player).yamaOwnerTime);
}

const SECOND_BOSS = 4;

/** The boss who is there, or was last. */
export const bossStageOf = (world: World): number => (sacredTree.run(world).stage < SECOND_BOSS ? 1 : 2);
