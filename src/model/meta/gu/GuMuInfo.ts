import { GameConfig } from '@/conf/GameConfig';
import type { GuMuLevelTemplate } from '@/conf/gu/GuMuLevelTemplate';
import type { GuMuMoodTemplate } from '@/conf/gu/gu';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

/** Somebody's gu mother: out for a partner, a friend's, or one that invites the player's. */
export class GuMuInfo extends Updater {
  /** The profile id of her owner. */
  id = 0;
  name = '';
  online = false;
  bodyAssets = 0;
  avatar = 0;
  avatarBox = 0;
  /** The gu mother's. */
  level = 0;
  mood = 0;
  /** The least level of a partner. */
  limit = 1;
  /** When she no longer waits; 0 for one who isn't out. */
  endTime = 0;

  /** An invitation names her owner as `profileId`. */
  static create({ profileId, ...record }: GuMuInfoRecord | InvitationRecord): GuMuInfo {
    const info = new GuMuInfo();
    info.setData(profileId ? { ...record, id: profileId } : record);
    return info;
  }

  get profileId(): number {
    return this.id;
  }

  get isOverTime(): boolean {
    return this.endTime > 0 && this.endTime <= DateUtil.now();
  }

  getLevelTemplate(): GuMuLevelTemplate | null {
    return GameConfig.getGuMuLevelTemplate(this.level);
  }

  getMoodTemplate(): GuMuMoodTemplate | null {
    return GameConfig.getGuMuMoodTemplate(this.mood);
  }

  /** Who is here comes first, then the better partner. */
  static sort(a: GuMuInfo, b: GuMuInfo): number {
    const colorOf = (info: GuMuInfo) => info.getLevelTemplate()?.sureColor ?? 0;
    return (
      Number(b.online) - Number(a.online) ||
      b.level - a.level ||
      colorOf(b) - colorOf(a) ||
      b.mood - a.mood ||
      b.id - a.id
    );
  }
}

export type GuMuInfoRecord = Pick<
  GuMuInfo,
  'id' | 'name' | 'online' | 'bodyAssets' | 'avatar' | 'avatarBox' | 'level' | 'mood'
> &
  Partial<Pick<GuMuInfo, 'limit' | 'endTime'>> & { profileId?: undefined };

export type InvitationRecord = Omit<GuMuInfoRecord, 'id' | 'profileId'> & { profileId: number };
