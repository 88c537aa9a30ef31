import { area } from '../../game/area';
import { flag, int, listOf } from '../../game/args';
import { awakeNeighbours, neighbours, personOf, playerOf, residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each } from '../../game/today';
import { needRow } from '../../sheets';
import { progress } from '../quests/quests';
import {
  BLACK,
  changeTie,
  FOLLOWED,
  FOLLOWER,
  kindOf,
  MUTUAL,
  NONE,
  RELATION_CHANGED,
  relationRecord,
  showChange,
  type Tie,
  tieOf,
  tiesOf,
  VALUE_CHANGED,
  VALUE_TYPES,
} from './relations';

const FOLLOWERS_FULL = 2901;
const FOLLOWING = 2902;
const UNFOLLOWED = 2904;
const RECOMMENDED = 2905;
const CRYSTAL_SENT = 2906;
const CRYSTALS_SENT = 2907;
const CRYSTAL_TAKEN = 2908;
const CRYSTALS_TAKEN = 2909;
const UNBANNED = 2910;
const BANNED = 2911;
const PREVIEW = 2913;
const NONE_RECOMMENDED = 2915;

const MOST_FRIENDS = 401;
const MOST_FOLLOWERS = 402;
const MOST_BANNED = 403;
const SENDINGS = 2031;
const TAKINGS = 2032;

const CRYSTAL = 10100081;
const POINTS_OF_CRYSTAL = 10;
const RECOMMENDED_AT_ONCE = 5;
/** How long a neighbour takes to return a favour. */
const ANSWER_TIME = 3000;
/** The one resident whom too many follow already. */
const CELEBRITY = residents[neighbours.length].profileId;

const recommendations = area('recommendations', () => ({ from: 0 }));

const kindTo = (player: Player, id: number) => kindOf(tieOf(player, id));
const isFollowed = (tie: Tie) => kindOf(tie) === FOLLOWED || kindOf(tie) === MUTUAL;
const isFollowing = (tie: Tie) => kindOf(tie) === FOLLOWER || kindOf(tie) === MUTUAL;

const isFull = (player: Player, limit: number, counts: (tie: Tie) => boolean) =>
  Object.values(tiesOf(player)).filter(counts).length >= Number(needRow('constant', limit).value);

function checkOther(player: Player, id: number) {
  if (id === player.profile.id || !personOf(player.world, id)) player.refuse('玩家不存在');
}

/** After a relation has ended: what is left of it comes as a new one. */
function pushRest(player: Player, id: number, code: typeof FOLLOWING | typeof RELATION_CHANGED) {
  if (kindTo(player, id) !== NONE) player.push(code, relationRecord(player, id));
}

/** Lets a neighbour who is online answer in kind, a little later. */
function expectAnswer({ world, account, server }: Player, id: number, answer: (player: Player, id: number) => void) {
  if (!awakeNeighbours.some(({ profileId }) => profileId === id)) return;
  world.after(ANSWER_TIME, () => answer(world.player(account, server), id));
}

function followedByResident(player: Player, id: number) {
  const tie = tieOf(player, id);
  if (tie.followed || tie.banned) return;
  changeTie(player, id, { followed: true });
  player.push(RELATION_CHANGED, relationRecord(player, id));
}

function crystalFromResident(player: Player, id: number) {
  const { clock } = player.world;
  const tie = tieOf(player, id);
  if (!isFollowing(tie) || clock.isToday(tie.cameAt)) return;
  changeTie(player, id, { cameAt: clock.now() });
  player.push(CRYSTAL_SENT, { profileId: id, sender: false });
}

function crystalsFromNeighbours(player: Player, givers = neighbours) {
  for (const { profileId } of givers) crystalFromResident(player, profileId);
}

/** False when he has all the followers that he may have. */
function follow(player: Player, id: number): boolean {
  const target = playerOf(player.world, id);
  const isCrowded = target ? isFull(target, MOST_FOLLOWERS, (tie) => kindOf(tie) === FOLLOWER) : id === CELEBRITY;
  if (isCrowded && !tieOf(player, id).followed) return false;
  changeTie(player, id, { follows: true });
  player.push(FOLLOWING, relationRecord(player, id));
  progress(player, 'follow');
  target?.push(RELATION_CHANGED, relationRecord(target, player.profile.id));
  expectAnswer(player, id, (later) => isFollowed(tieOf(later, id)) && followedByResident(later, id));
  return true;
}

/** Follows as many of them as there is room for. */
function followAll(player: Player, ids: number[]) {
  for (const id of ids) checkOther(player, id);
  if (isFull(player, MOST_FRIENDS, isFollowed)) player.refuse('好友數量已達上限！');
  const open = [...new Set(ids)].filter((id) => [NONE, FOLLOWER].includes(kindTo(player, id)));
  if (!open.length) {
    player.refuse(ids.some((id) => kindTo(player, id) === BLACK) ? '進入黑名單後無法添加該玩家！' : '已經關注了該玩家');
  }
  const crowded = open.filter((id) => !isFull(player, MOST_FRIENDS, isFollowed) && !follow(player, id));
  if (crowded.length) player.push(FOLLOWERS_FULL);
}

/** Those of `ids` that are due, as many as the day's counter still allows; they are taken off it. */
function countOff(player: Player, counterId: number, due: number[], refusals: [none: string, usedUp: string]) {
  const counter = player.counter(counterId);
  if (!due.length) player.refuse(refusals[0]);
  if (!counter.left) player.refuse(refusals[1]);
  const ids = [...new Set(due)].slice(0, counter.left);
  counter.spend(ids.length);
  return ids;
}

function sendCrystals(player: Player, asked: number[]) {
  const { clock } = player.world;
  const ownId = player.profile.id;
  const due = asked.filter((id) => isFollowed(tieOf(player, id)) && !clock.isToday(tieOf(player, id).sentAt));
  return countOff(player, SENDINGS, due, ['當前沒有可贈送的小夥伴呢', '今日贈送次數已達上限！']).map((id) => {
    const grows = kindTo(player, id) === MUTUAL;
    const friendPoint = tieOf(player, id).friendPoint + (grows ? POINTS_OF_CRYSTAL : 0);
    const other = changeTie(player, id, { sentAt: clock.now(), friendPoint });
    other?.push(CRYSTAL_SENT, { profileId: ownId, sender: false });
    if (grows) {
      const points = { valueType: VALUE_TYPES.friendPoint, value: friendPoint };
      player.push(VALUE_CHANGED, { profileId: id, ...points });
      other?.push(VALUE_CHANGED, { profileId: ownId, ...points });
    }
    expectAnswer(player, id, crystalFromResident);
    progress(player, 'friendGift');
    return { profileId: id, sender: true };
  });
}

function takeCrystals(player: Player, asked: number[]) {
  const { clock } = player.world;
  const due = asked.filter((id) => {
    const tie = tieOf(player, id);
    return ![NONE, BLACK].includes(kindOf(tie)) && clock.isToday(tie.cameAt) && !clock.isToday(tie.takenAt);
  });
  const ids = countOff(player, TAKINGS, due, ['當前沒有可領取的友情晶玉呢', '今日領取次數已達上限！']);
  for (const id of ids) changeTie(player, id, { takenAt: clock.now() });
  player.bag.give([{ id: CRYSTAL, num: ids.length }]);
  return ids;
}

export default remote({
  today: each(
    'receiveFriendCrystal',
    neighbours.map(({ profileId }) => profileId),
  ),

  methods: {
    addAttention: takes([int], (player, id) => followAll(player, [id])),
    fastAddAttention: takes([listOf(int)], followAll),

    cancelAttention: takes([int], (player, id) => {
      if (!isFollowed(tieOf(player, id))) player.refuse('尚未關注該玩家');
      const other = changeTie(player, id, { follows: false, friendPoint: 0 });
      player.push(UNFOLLOWED, { profileId: id, notify: true });
      pushRest(player, id, FOLLOWING);
      if (!other) return;
      other.push(UNFOLLOWED, { profileId: player.profile.id, notify: false });
      pushRest(other, player.profile.id, RELATION_CHANGED);
    }),

    addBlackList: takes([int], (player, id) => {
      checkOther(player, id);
      if (tieOf(player, id).banned) player.refuse('該玩家已在黑名單中');
      if (isFull(player, MOST_BANNED, ({ banned }) => banned)) player.refuse('黑名單已滿');
      const other = changeTie(player, id, { banned: true, follows: false, friendPoint: 0 });
      player.push(BANNED, relationRecord(player, id));
      other?.push(BANNED, relationRecord(other, player.profile.id));
    }),

    removeBlackList: takes([int], (player, id) => {
      if (!tieOf(player, id).banned) player.refuse('該玩家不在黑名單中');
      const other = changeTie(player, id, { banned: false });
      const isOver = kindTo(player, id) !== BLACK;
      player.push(UNBANNED, { profileId: id, removed: true, deleted: isOver });
      pushRest(player, id, FOLLOWING);
      if (!other || !isOver) return;
      other.push(UNBANNED, { profileId: player.profile.id, removed: false, deleted: true });
      pushRest(other, player.profile.id, RELATION_CHANGED);
    }),

    sendFriendCrystal: takes([int], (player, id) => player.push(CRYSTAL_SENT, sendCrystals(player, [id])[0])),
    fastSendFriendCrystal: takes([listOf(int)], (player, ids) => player.push(CRYSTALS_SENT, sendCrystals(player, ids))),
    receiveFriendCrystal: takes([int], (player, id) => player.push(CRYSTAL_TAKEN, takeCrystals(player, [id])[0])),
    fastReceiveFriendCrystal: takes([listOf(int)], (player, ids) =>
      player.push(CRYSTALS_TAKEN, takeCrystals(player, ids)),
    ),

    /** Strangers, played roles first. A refresh goes on to the next ones, and after the last begins again. */
    getRecommendList: takes([flag], (player, refresh) => {
      const played = player.world.roles.filter((role) => role !== player && role.server === player.server);
      const strangers = [
        ...played.map(({ profile }) => profile.id),
        ...residents.map(({ profileId }) => profileId),
      ].filter((id) => id !== CELEBRITY && kindTo(player, id) === NONE);
      const page = recommendations(player);
      if (refresh) page.from += RECOMMENDED_AT_ONCE;
      if (page.from >= strangers.length) page.from = 0;
      const records = strangers
        .slice(page.from, page.from + RECOMMENDED_AT_ONCE)
        .map((id) => relationRecord(player, id));
      if (records.length) player.push(RECOMMENDED, records);
      else player.push(NONE_RECOMMENDED);
    }),

    getProfilePreview: takes([int], (player, id) => {
      checkOther(player, id);
      const { name, level, fc, clanName, avatar, avatarBox, bodyAssets, friendType, banned } = relationRecord(
        player,
        id,
      );
      player.push(PREVIEW, {
        profileId: id,
        profileName: name,
        level,
        fc,
        clanName,
        avatar,
        avatarBox,
        bodyAssets,
        relationMap: { 1: friendType },
        banned,
      });
    }),
  },

  areas(player) {
    const ids = Object.keys(tiesOf(player)).map(Number);
    const known = ids.filter((id) => kindTo(player, id) !== NONE);
    return { relationData: { relations: known.map((id) => relationRecord(player, id)) } };
  },

  enter: (player) => showChange(player, 'online'),
  leave: (player) => showChange(player, 'online'),

  /** Every other neighbour has sent his crystal before the player comes. One sent at midnight would be cleared with the old day's. */
  daily(player) {
    if (player.connection?.inPlay) return;
    crystalsFromNeighbours(
      player,
      neighbours.filter((_, i) => i % 2 === 0),
    );
  },

  switches: {
    鄰居送來晶玉: (player) => crystalsFromNeighbours(player),
    '被人關注 (人數)': (player, value) => {
      const strangers = residents.filter(({ profileId }) => kindTo(player, profileId) === NONE);
      for (const { profileId } of strangers.slice(0, Number(value) || 1)) followedByResident(player, profileId);
    },
  },
});
