/*
 * Ties the team popup to the arena service: a click challenges the floor the view was opened for,
 * and both formation notices redraw its teams. The formation is requested on registering and again
 * after a reconnect; neither request draws here, the notices do.
 */
import { ResonateArenaService } from '@/model/service/pve/trial/ResonateArenaService';
import { AbstractPopupMediator } from '@/view';
import type { ResonateTeamCmd } from '../../../commands';
import type { ResonateTeamView } from './ResonateTeamView';

export class ResonateTeamViewMediator extends AbstractPopupMediator<ResonateTeamView, ResonateTeamCmd> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const arena = this.getService(ResonateArenaService);
    view.btnChallenge.on('click', this, () => arena.attackResonateArena(view.templateId));
    arena.getResonateArenaFormation();
  }

  override listNotify(): void {
    super.listNotify();
    // The const assertion keeps both names as literal types, so they are not widened to plain
    // strings before onNotify sees them.
    for (const change of ['RESONATE_ARENA_GET_FORMATION', 'RESONATE_ARENA_SYNC_FORMATION'] as const) {
      this.onNotify(change, () => this.view.drawTeams());
    }
  }

  override onReconnected(): void {
    this.getService(ResonateArenaService).getResonateArenaFormation();
  }
}
