import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { ProfilePreview } from '@/model/meta/profile/ProfilePreview';
import { refill } from '@/model/meta/refill';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { RelationFriend, type RelationRecord } from './RelationFriend';

const RECOMMEND_WAIT = 10_000;

/** The lists of the friends' screens. */
export const RelationList = { FRIENDS: 1, FOLLOWERS: 2, BLACK: 3, RECOMMENDED: 4 } as const;

/** What a relation's record may leave out. */
const UNSAID = {
  friendType: RelationFriend.FRIEND_TYPE_NULL,
  banned: false,
  friendPoint: 0,
  online: false,
  logoutTime: 0,
  sended: false,
  canReceive: false,
  received: false,
};

/** Constants that say how long a list may be. */
const LIMITS: Record<number, number> = {
  [RelationList.FRIENDS]: 401,
  [RelationList.FOLLOWERS]: 402,
  [RelationList.BLACK]: 403,
};

/**
 * Friends, followed players, followers and the black list. Lists and counts follow from `relationFriendMap`, so nobody
 * can stand in two of them. Events: "FRIEND_LIST_UPDATE" with a `RelationList` (without one: all of them),
 * "FRIEND_POINT_UPDATE" for crystals, and "PROFILE_PREVIEW_UPDATE" when `preview` has become another player's.
 */
export class RelationData extends Updater {
  relationFriendMap: Record<number, RelationFriend> = {};
  /** Null until the server has told whom it recommends. */
  recommendList: RelationFriend[] | null = null;
  lastRecommendTime = 0;
  /** The other player who was looked at last. */
  readonly preview = new ProfilePreview();

  /** In place: who is online first, then the closest, then the strongest. Every list has this order. */
  static sortList(list: RelationFriend[]): RelationFriend[] {
    return list.sort(
      (a, b) => +b.online - +a.online || b.friendPoint - a.friendPoint || b.fc - a.fc || a.profileId - b.profileId,
    );
  }

  /** Those whom the player follows, and who don't follow him. */
  get attentionList(): RelationFriend[] {
    return this.ofKind(RelationFriend.FRIEND_TYPE_ATTENTION);
  }

  get followerList(): RelationFriend[] {
    return this.ofKind(RelationFriend.FRIEND_TYPE_FOLLOWER);
  }

  /** Mutual friends. */
  get friendList(): RelationFriend[] {
    return this.ofKind(RelationFriend.FRIEND_TYPE_FRIEND);
  }

  get blackList(): RelationFriend[] {
    return Object.values(this.relationFriendMap).filter(({ banned }) => banned);
  }

  /** All relations, as they come with the login. */
  override setData({ relations }: { relations: RelationRecord[] }): void {
    refill(this.relationFriendMap, relations, 'profileId', () => new RelationFriend(), UNSAID);
  }

  /** A copy, free to be sorted. */
  getList(list: number): RelationFriend[] {
    if (list === RelationList.FRIENDS) return [...this.attentionList, ...this.friendList];
    if (list === RelationList.FOLLOWERS) return this.followerList;
    if (list === RelationList.BLACK) return this.blackList;
    return list === RelationList.RECOMMENDED ? [...(this.recommendList ?? [])] : [];
  }

  getLimit(list: number): number {
    return ConstantTemplate.getIntValue(LIMITS[list]);
  }

  isFull(list: number): boolean {
    return this.getList(list).length >= this.getLimit(list);
  }

  /** Those whose crystals "collect all" takes in a list. */
  getGivers(list: number): RelationFriend[] {
    const all =
      list === RelationList.FRIENDS ? this.friendList : list === RelationList.FOLLOWERS ? this.followerList : [];
    return all.filter((one) => one.canReceiveFriendCrystal());
  }

  /** Friends who have had no crystal from the player today. */
  getUnsent(): RelationFriend[] {
    return this.getList(RelationList.FRIENDS).filter(({ sended }) => !sended);
  }

  /** What a list's red dot counts: crystals that wait, while the day allows taking any. */
  getTipNum(list: number): number {
    return GameData.profile.commonData.canReceiveFriendCrystal() ? this.getGivers(list).length : 0;
  }

  checkTipNum(): void {
    const tips = this.getTipNum(RelationList.FRIENDS) + this.getTipNum(RelationList.FOLLOWERS);
    GameData.featureData.getFeature(FeatureId.FRIENDS).setTipNum(tips);
  }

  canAddAttention(): boolean {
    return !this.isFull(RelationList.FRIENDS);
  }

  /** Whether somebody stands on the player's black list. */
  banned(profileId: number): boolean {
    return this.relationFriendMap[profileId]?.banned ?? false;
  }

  inRecommendCD(): boolean {
    return this.getRemainRecommendTime() > 0;
  }

  /** ms until other players can be recommended. */
  getRemainRecommendTime(): number {
    return Math.max(0, this.lastRecommendTime + RECOMMEND_WAIT - DateUtil.now());
  }

  private ofKind(kind: number): RelationFriend[] {
    return Object.values(this.relationFriendMap).filter((one) => one.kind === kind);
  }
}

/** The list that somebody stands in. One who has black-listed the player stands in none. */
export function listOf(relation: RelationFriend): number | null {
  if (relation.banned) return RelationList.BLACK;
  if (relation.isFollowed) return RelationList.FRIENDS;
  return relation.isFollowing ? RelationList.FOLLOWERS : null;
}
