import { chance } from '@/engine/time/sources';
import type { GuMuRecord } from '@/model/meta/gu/GuMu';
import type { GuMuInfoRecord } from '@/model/meta/gu/GuMuInfo';
import { HOUR, MINUTE } from '@/utils/spans';
import { area, shared } from '../../game/area';
import { neighbours, personOf, playerOf } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { rowsOf } from '../../sheets';

export const BREEDINGS = 2154;
const OFFER_TIME = 12 * HOUR;

/** Who has played for long has a level award waiting, and two invitations. */
const PRACTISED = {
  level: 4,
  exp: 35,
  levelAwardReceiveds: [2, 3],
  guMuSoulLevel: 2,
  guMuSoulExp: 210,
  guMuSoulTrainConsumes: 12,
};
const INVITERS = [0, 4];

interface Mother extends GuMuRecord {
  /** Whose invitations wait. */
  invites: number[];
  /** So many of them were not listed yet. */
  unseen: number;
}

export const motherOf = area(
  'guMother',
  ({ practised }): Mother => ({
    name: '',
    mood: 2,
    exp: 0,
    level: 1,
    changeNameCount: 0,
    matchCount: 0,
    matchLevel: 0,
    received: true,
    nextBornTime: 0,
    lastSendTime: 0,
    levelAwardReceiveds: [],
    guMuSoulStage: 0,
    guMuSoulLevel: 0,
    guMuSoulExp: 0,
    guMuSoulTrainConsumes: 0,
    guMuBallExp: [0, 0, 0],
    guMuSoulCurrEvent: 0,
    lastGuMuSoulEventTime: 0,
    ...(practised ? PRACTISED : {}),
    invites: practised ? INVITERS.map((i) => neighbours[i].profileId) : [],
    unseen: practised ? INVITERS.length : 0,
  }),
);

export const recordOf = (player: Player): GuMuRecord => {
  const { invites, unseen, ...record } = motherOf(player);
  return record;
};

export const isBreeding = (player: Player) => !motherOf(player).received;

export const drawMood = () => rowsOf('guMuMood')[Math.floor(chance() * rowsOf('guMuMood').length)].id!;

/** By their places among the neighbours. */
const LEVELS = [6, 3, 8, 2, 5, 4, 7, 1, 9, 3, 10, 5];
/** Out for a partner: the least level of one, and how long she waits. The fourth has waited in vain. */
const OFFERS: Record<number, [limit: number, time: number]> = {
  3: [1, 5 * HOUR],
  5: [1, 3 * HOUR],
  6: [3, 8 * HOUR],
  7: [1, -MINUTE],
  8: [8, 6 * HOUR],
  9: [2, 2 * HOUR],
};
const BUSY = neighbours[1].profileId;
const TIRED = neighbours[4].profileId;

const placeOf = (profileId: number) => neighbours.findIndex((one) => one.profileId === profileId);

/** What holds a neighbour back. */
export const isBusy = (profileId: number) => profileId === BUSY;
export const isTired = (profileId: number) => profileId === TIRED;

/** Anybody's gu mother, as others see her. */
export function infoOf(world: World, profileId: number): GuMuInfoRecord {
  const { name, online, avatar, avatarBox, bodyAssets } = personOf(world, profileId)!;
  const player = playerOf(world, profileId);
  const place = placeOf(profileId);
  const { level, mood } = player ? motherOf(player) : { level: LEVELS[place] ?? 1, mood: (place % 4) + 1 };
  return { id: profileId, name, online, avatar, avatarBox, bodyAssets, level, mood };
}

interface Offer {
  limit: number;
  endTime: number;
}

const market = shared('guMarket', () => ({
  /** Of played roles, by their profile ids. */
  offers: {} as Record<number, Offer>,
  /** When a neighbour's was taken; the next day she is out again. */
  taken: {} as Record<number, number>,
}));

export function offerOf(world: World, profileId: number): Offer | null {
  const { offers, taken } = market(world);
  const [limit, time] = OFFERS[placeOf(profileId)] ?? [];
  if (limit === undefined) return offers[profileId] ?? null;
  if (taken[profileId] && world.clock.isToday(taken[profileId])) return null;
  return { limit, endTime: world.clock.now() + time! };
}

export const offersIn = (world: World): GuMuInfoRecord[] =>
  [...Object.keys(market(world).offers).map(Number), ...neighbours.map(({ profileId }) => profileId)].flatMap((id) => {
    const offer = offerOf(world, id);
    return offer ? [{ ...infoOf(world, id), ...offer }] : [];
  });

export function addOffer({ world, profile }: Player, limit: number) {
  market(world).offers[profile.id] = { limit, endTime: world.clock.now() + OFFER_TIME };
}

export function endOffer(world: World, profileId: number) {
  const { offers, taken } = market(world);
  delete offers[profileId];
  if (placeOf(profileId) >= 0) taken[profileId] = world.clock.now();
}
