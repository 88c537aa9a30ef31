import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { RelationFriend } from '@/model/meta/social/RelationFriend';
import { Updater } from '@/model/meta/Updater';

/** What anybody may see of a player. */
export class ProfilePreview extends Updater {
  /** The key of `relationMap` that holds the friend type. */
  static readonly FRIEND_TYPE = 1;

  profileId = 0;
  profileName = '';
  level = 0;
  fc = 0;
  /** Empty without a clan. */
  clanName = '';
  avatar = 0;
  avatarBox = 0;
  bodyAssets = 0;

  relationMap: Record<number, number> = {};
  /** He stands on the player's black list. */
  banned = false;

  /** The player's own. */
  static ofPlayer(): ProfilePreview {
    const { profile, clanData } = GameData;
    const { id, name, level, fc, avatar, avatarBox } = profile;
    const preview = new ProfilePreview();
    preview.setData({ profileId: id, profileName: name, level, fc, avatar, avatarBox });
    preview.bodyAssets = profile.getBodyAssets();
    preview.clanName = clanData.clan?.name ?? '';
    return preview;
  }

  get isOwn(): boolean {
    return this.profileId === GameData.profile.id;
  }

  get friendType(): number {
    return this.relationMap[ProfilePreview.FRIEND_TYPE] ?? RelationFriend.FRIEND_TYPE_NULL;
  }

  getRoleData(): RoleData {
    const role = new RoleData();
    role.bodyAssets = this.bodyAssets;
    return role;
  }

  /** Without a relation the two are strangers. */
  setRelation(relation: RelationFriend | undefined): void {
    this.relationMap[ProfilePreview.FRIEND_TYPE] = relation?.friendType ?? RelationFriend.FRIEND_TYPE_NULL;
    this.banned = relation?.banned ?? false;
    this.update();
  }
}
