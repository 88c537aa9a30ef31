import { Updater } from './Updater';

/** The player's clan; without one, `clan` is null. */
export class ClanData extends Updater {
  clan: any = null;
  self: any = null;
  clanList: any[] = [];
  rankList: any[] = [];
  clanBattleInfo: any = null;
  isNewClan = false;
  shopRed = false;
}
