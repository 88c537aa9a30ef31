import { Flagable } from '@/model/meta/Flagable';
import type { FishTeam, TeamInviteInfo } from './FishTeam';

/** The career contests. Events: "TEAM_LIST_UPDATE" and "INVITE_LIST_UPDATE". */
export class ContestData extends Flagable {
  /** The player's own team is on its way: the list of teams keeps still. */
  static readonly FLAG_CREATING = 1;

  fishTeam: FishTeam | null = null;
  teamList: FishTeam[] = [];
  /** The newest first. */
  inviteList: TeamInviteInfo[] = [];
  /** What the player has fished for in this round. */
  currScore = 0;
  /** When he has last called for strong players; ms. */
  lastContestDalaoTime = 0;
  /** A contest was left open: whether it goes on has to be asked. */
  checkLock = false;
  /** The player's best score in the hunting contest. */
  contestScore = 0;
  contestFlipInfo: any = null;
  puzzleInfo: any = null;

  get teamMap(): Record<number, FishTeam> {
    return Object.fromEntries(this.teamList.map((team) => [team.id, team]));
  }
}
