import { Updater } from '@/model/meta/Updater';
import type { ClanRank } from './ClanRank';

/** The player's clan; without one, `clan` is null. */
export class ClanData extends Updater {
  clan: any = null;
  self: any = null;
  clanList: any[] = [];
  /** The clans in the order of their ranks. */
  rankList: ClanRank[] = [];
  clanBattleInfo: any = null;
  isNewClan = false;
  shopRed = false;

  /** The three best clans, by rank. */
  getClanMapTop3(): Record<number, ClanRank> {
    return Object.fromEntries(this.rankList.filter(({ rank }) => rank <= 3).map((clan) => [clan.rank, clan]));
  }
}
