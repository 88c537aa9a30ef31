import { type TeamMate, TeamPlaceView } from '@/component';
import type { FishTeam, FishTeamMember } from '@/model/meta/career/FishTeam';

/** Somebody of a team, or a free place: a tap there raises "E_ADD" with the team. */
export class FishTeamMemberView extends TeamPlaceView<FishTeamMember, FishTeam> {
  protected readonly addEvent = 'E_ADD';

  protected mateOf({ id, leader: leads, ...member }: FishTeamMember): TeamMate | null {
    return id > 0 ? { ...member, leads } : null;
  }

  protected teamOf({ team }: FishTeamMember): FishTeam {
    return team;
  }
}
