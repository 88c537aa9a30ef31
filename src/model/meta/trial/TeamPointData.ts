import type { Callback } from '@/engine';
import type { TeamInviteInfo } from '@/model/meta/career/FishTeam';
import { Updater } from '@/model/meta/Updater';
import type { Team } from './Team';
import type { TeamPoint, TeamPointGroup } from './TeamPoint';

/** Stands for all fights, or for all groups of them. */
const ALL = -1;

/**
 * Fights for three players, and the player's team. Events: "TEAM_LIST_UPDATE", "INVITE_LIST_UPDATE", and "TEAM_CHAT_UPDATE"
 * when he has entered a team or lost it.
 */
export class TeamPointData extends Updater {
  team: Team | null = null;
  /** Those that can be joined, the hardest fights first. */
  teamList: Team[] = [];
  currentPoint = ALL;
  currentGroup = ALL;
  /** What the player had passed when he came. */
  passedPoints: number[] = [];
  pointMap: Record<number, TeamPoint> = {};
  pointGroupMap: Record<number, TeamPointGroup> = {};
  /** The newest first. */
  inviteList: (TeamInviteInfo & { templateId: number })[] = [];
  /** When each friend was invited last. */
  inviteFriendMap: Record<number, number> = {};
  /** The leader has dismissed the team, which goes with its screen. */
  clearTeam = false;
  /** Waits for the end of a fight. */
  alertHandler: Callback = null;

  /** The player is ready for the team's next fight without being asked. */
  autoPrepareCheck = false;
  /** Asks a leader, or a member, before he fights for nothing. */
  attackCheck = true;
  helpCheck = true;
  activeViewIsOpen = false;

  get pointGroupList(): TeamPointGroup[] {
    return Object.values(this.pointGroupMap);
  }

  getPointByTemplateId(id: number): TeamPoint | null {
    return this.pointMap[id] ?? null;
  }

  isTeamPointPass(id: number): boolean {
    return !!this.pointMap[id]?.pass;
  }

  /** Those of one group, or of all that are open today. */
  getPointListByGroup(group: number): TeamPoint[] {
    return Object.values(this.pointMap).filter((point) => {
      const own = point.getTemplate().group;
      return group === ALL ? this.pointGroupMap[own]?.isOpen : own === group;
    });
  }

  /** The last fight that the player has passed in each group: the next one may open. */
  getLastUnlockTeamPointTemplateId(): number[] {
    const passed = Object.values(this.pointMap).filter(({ pass }) => pass);
    return passed.filter((point) => !point.getNextPoint()?.pass).map(({ templateId }) => templateId);
  }

  getOpenGroup(): TeamPointGroup | null {
    return this.pointGroupList.find(({ isOpen }) => isOpen) ?? null;
  }

  /** Those whose fights the player may join. */
  getUnlockTeamList(): Team[] {
    return this.teamList.filter(({ teamTemplateId }) => this.pointMap[teamTemplateId]?.unlock);
  }
}
