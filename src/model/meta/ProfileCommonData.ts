import { Updater } from './Updater';

/** Counters and lists of the player that several areas of the game share. */
export class ProfileCommonData extends Updater {
  /** Features whose opening has been announced. */
  ejectedFeatureList: number[] = [];
  /** The announcement on show; quests and cut-scenes wait for it. */
  ejectedFeature: number | null = null;

  /** VIP levels whose reward was taken. */
  vipActiveList: number[] = [];
  /** VIP gift packs that were bought. */
  vipLevelGiftList: number[] = [];
  smallGamePoint = 0;

  followList: number[] = [];
  clanDonateFlag = 0;
  clanDonateAwardFlag = 0;
  arenaRankReceiveds: number[] = [];
  elementTierAwards: number[] = [];
  resonateLevel = 0;
  openResonateTrough = 0;
  weaponForgeLevel = 0;
  weaponForgeExp = 0;
  weaponLevelReceiveds: number[] = [];
  weaponForging = false;
  elfPos: Record<number, number> = {};
  achieveLevel = 0;
  achieveExp = 0;
  dialogueActionMap: Record<number, any> = {};
  movieCount = 0;
  movieCountReceived: number[] = [];
  lastMovieGiftTime = 0;
  mineCount = 0;
  mineRate = 0;
}
