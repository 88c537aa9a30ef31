import { type TeamMate, TeamPlaceView } from '@/component';
import type { ApexPlace, ApexTeam } from '@/model/meta/tournament/ApexTeam';

/** Somebody of a team, or a free place: a tap there raises "ON_ADD" with the team. */
export class ApexTeamListHeadView extends TeamPlaceView<ApexPlace, ApexTeam> {
  protected readonly addEvent = 'ON_ADD';

  protected mateOf({ team, member }: ApexPlace): TeamMate | null {
    return member && { ...member, leads: team.leads(member) };
  }

  protected teamOf({ team }: ApexPlace): ApexTeam {
    return team;
  }
}
