/*
 * Asks ResonateArenaService for the two teams and saves them there; the answers arrive as
 * notifications, upon which the view takes the teams from GameData.resonateArenaData.
 */
import { GameData } from '@/model/meta/GameData';
import { ResonateArenaService } from '@/model/service/pve/trial/ResonateArenaService';
import { TeamsFormationMediator } from './TeamsFormationMediator';

export class ResonateArenaFormationViewMediator extends TeamsFormationMediator {
  protected readonly arena = this.getService(ResonateArenaService);

  override listNotify(): void {
    super.listNotify();
    const { resonateArenaData } = GameData;
    // fightTeam is read at each notification, so the view gets the team object that is current
    // then.
    this.onNotify('RESONATE_ARENA_GET_FORMATION', () => this.view.setData(resonateArenaData.fightTeam!));
    this.onNotify('RESONATE_ARENA_SYNC_FORMATION', () => this.onSaved(resonateArenaData.fightTeam));
  }

  protected getFormationData(): void {
    this.arena.getResonateArenaFormation();
  }

  protected save(formationList: string): void {
    this.arena.syncFormation(formationList);
  }
}
