import type { ClanPosTemplate } from '@/conf/clan/clan';
import { GameConfig } from '@/conf/GameConfig';
import { type Fields, Updater } from '@/model/meta/Updater';

export type ClanMemberRecord = Required<Omit<Fields<ClanMember>, keyof BossPlace>>;

/** How somebody stands among the members who fight the clan's boss. */
export interface BossPlace {
  bossScore: number;
  /** 0 for who hasn't fought him. */
  bossScoreRank: number;
}

/** Somebody in the player's clan. */
export class ClanMember extends Updater implements BossPlace {
  profileId = 0;
  name = '';
  level = 0;
  fc = 0;
  bodyAssets = 0;
  avatar = 0;
  avatarBox = 0;
  clanPos = 0;
  /** What his donations have earned since he came, and since Monday. */
  contribution = 0;
  weekContribution = 0;
  online = false;
  logoutTime = 0;
  bossScore = 0;
  bossScoreRank = 0;

  getPosTemplate(): ClanPosTemplate | null {
    return GameConfig.getClanPosTemplate(this.clanPos);
  }
}
