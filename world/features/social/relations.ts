import { area } from '../../game/area';
import { neighbours, personOf, personOfPlayer, playerOf } from '../../game/neighbours';
import type { Player } from '../../game/Player';

/** How a player stands to somebody. Between two played roles each keeps his own, and they mirror each other. */
export interface Tie {
  follows: boolean;
  followed: boolean;
  banned: boolean;
  bannedBy: boolean;
  friendPoint: number;
  /** When the last crystal went to him, came from him, and was taken. */
  sentAt: number;
  cameAt: number;
  takenAt: number;
}

export const RELATION_CHANGED = 2903;
export const VALUE_CHANGED = 2912;

/** The values of a relation that can be sent alone. */
export const VALUE_TYPES = { friendPoint: 1, fc: 2, online: 3, name: 4, avatarBox: 5 };

export const NONE = 0;
export const FOLLOWED = 1;
export const FOLLOWER = 2;
export const MUTUAL = 3;
export const BLACK = 4;

const NO_TIE: Tie = {
  follows: false,
  followed: false,
  banned: false,
  bannedBy: false,
  friendPoint: 0,
  sentAt: 0,
  cameAt: 0,
  takenAt: 0,
};

const mutual = { follows: true, followed: true };

/** Who has played for long knows all neighbours but the last. */
const ACQUAINTED: Partial<Tie>[] = [
  { ...mutual, friendPoint: 1260 },
  { ...mutual, friendPoint: 340 },
  { ...mutual, friendPoint: 90 },
  { follows: true },
  { ...mutual, friendPoint: 20 },
  { follows: true },
  mutual,
  { followed: true },
  { followed: true },
  { followed: true },
  { banned: true, followed: true },
];

/** By the other's profile id. */
export const tiesOf = (player: Player): Record<number, Tie> => relations(player).ties;

const relations = area('relations', ({ practised }) => ({
  ties: Object.fromEntries(
    (practised ? ACQUAINTED : []).map((tie, i) => [neighbours[i].profileId, { ...NO_TIE, ...tie }]),
  ),
}));

export const tieOf = (player: Player, profileId: number): Readonly<Tie> => tiesOf(player)[profileId] ?? NO_TIE;

/** Whether somebody stands on the player's black list. */
export const hasBanned = (player: Player, profileId: number): boolean => tieOf(player, profileId).banned;

export function kindOf({ follows, followed, banned, bannedBy }: Tie): number {
  if (banned || bannedBy) return BLACK;
  if (follows) return followed ? MUTUAL : FOLLOWED;
  return followed ? FOLLOWER : NONE;
}

/** Changes a tie on both sides. Gives back the other side, when that is a played role. */
export function changeTie(player: Player, profileId: number, change: Partial<Tie>): Player | null {
  const tie = { ...tieOf(player, profileId), ...change };
  tiesOf(player)[profileId] = tie;
  const other = playerOf(player.world, profileId);
  if (!other) return null;
  const { id } = player.profile;
  tiesOf(other)[id] = {
    ...tieOf(other, id),
    follows: tie.followed,
    followed: tie.follows,
    banned: tie.bannedBy,
    bannedBy: tie.banned,
    friendPoint: tie.friendPoint,
    cameAt: tie.sentAt,
  };
  return other;
}

/** A relation as the client gets it. */
export function relationRecord(player: Player, profileId: number) {
  const { world } = player;
  const tie = tieOf(player, profileId);
  const [sended, canReceive, received] = [tie.sentAt, tie.cameAt, tie.takenAt].map((at) => world.clock.isToday(at));
  return {
    ...personOf(world, profileId)!,
    friendType: kindOf(tie),
    banned: tie.banned,
    friendPoint: tie.friendPoint,
    sended,
    canReceive,
    received,
  };
}

/** Tells everybody who has the player in a list that something about him is new. */
export function showChange(player: Player, field: 'fc' | 'online' | 'name' | 'avatarBox' | 'avatar') {
  const person = personOfPlayer(player);
  const { profileId } = person;
  for (const other of player.world.online) {
    if (kindOf(tieOf(other, profileId)) === NONE) continue;
    // A head has no value type: it travels with the whole record.
    if (field === 'avatar') other.push(RELATION_CHANGED, relationRecord(other, profileId));
    else other.push(VALUE_CHANGED, { profileId, valueType: VALUE_TYPES[field], value: person[field] });
  }
}
