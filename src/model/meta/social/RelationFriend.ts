import { Updater } from '@/model/meta/Updater';

/** A relation as the server sends it. */
export type RelationRecord = Pick<RelationFriend, 'profileId'> & Partial<Omit<RelationFriend, keyof Updater>>;

/** Another player, and how he and the player stand to each other. */
export class RelationFriend extends Updater {
  static readonly FRIEND_TYPE_NULL = 0;
  /** The player follows him. */
  static readonly FRIEND_TYPE_ATTENTION = 1;
  /** He follows the player. */
  static readonly FRIEND_TYPE_FOLLOWER = 2;
  /** Each follows the other. */
  static readonly FRIEND_TYPE_FRIEND = 3;
  /** One has black-listed the other; `banned` says whether it was the player. */
  static readonly FRIEND_TYPE_BLACK = 4;

  profileId = 0;
  friendType: number = RelationFriend.FRIEND_TYPE_NULL;
  /** He stands on the player's black list. */
  banned = false;
  friendPoint = 0;

  name = '';
  level = 0;
  fc = 0;
  avatar = 0;
  avatarBox = 0;
  bodyAssets = 0;
  online = false;
  /** 0 while he is online. */
  logoutTime = 0;

  /** Today's crystal has gone to him. */
  sended = false;
  /** Today's crystal has come from him. */
  canReceive = false;
  /** That crystal has been taken. */
  received = false;

  static create(record: RelationRecord): RelationFriend {
    const relation = new RelationFriend();
    relation.setData(record);
    return relation;
  }

  /** Whatever else he was, a black-listed player is only that. */
  get kind(): number {
    return this.banned ? RelationFriend.FRIEND_TYPE_BLACK : this.friendType;
  }

  get isFollowed(): boolean {
    return this.kind === RelationFriend.FRIEND_TYPE_ATTENTION || this.kind === RelationFriend.FRIEND_TYPE_FRIEND;
  }

  get isFollowing(): boolean {
    return this.kind === RelationFriend.FRIEND_TYPE_FOLLOWER || this.kind === RelationFriend.FRIEND_TYPE_FRIEND;
  }

  canReceiveFriendCrystal(): boolean {
    return this.canReceive && !this.received;
  }
}
