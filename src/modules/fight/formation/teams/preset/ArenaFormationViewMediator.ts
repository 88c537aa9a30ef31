/*
 * Links the screen of the three teams to AreaArenaService: it asks for the teams and sends them,
 * and the notifications make the view read them from GameData.areaArenaData. It also opens the
 * popup for their order, which may need a save first.
 */
import { GameData } from '@/model/meta/GameData';
import { AreaArenaService } from '@/model/service/pve/trial/AreaArenaService';
import { openPopup } from '@/view';
import { ArenaFormationOrderView } from '../order/ArenaFormationOrderView';
import { ArenaFormationOrderViewMediator } from '../order/ArenaFormationOrderViewMediator';
import type { ArenaFormationView } from './ArenaFormationView';
import { TeamsFormationMediator } from './TeamsFormationMediator';

export class ArenaFormationViewMediator extends TeamsFormationMediator<ArenaFormationView> {
  protected readonly arena = this.getService(AreaArenaService);

  override onRegister(): void {
    super.onRegister();
    this.view.strip.orderBtn.on('click', this, this.openOrder);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FIGHT_TEAMS_MOVED', () => {
      // Copies are kept by place. Left in, the copy of the old first team would show as the new
      // first team.
      this.view.dropCopies();
      this.view.setData(GameData.areaArenaData.arenaFightTeam!);
    });
    this.onNotify('AREA_ARENA_GET_FORMATION', () => this.view.setData(GameData.areaArenaData.arenaFightTeam!));
    // Both ways of saving end in onSaved, which also runs the step that waits for the save.
    for (const saved of ['AREA_ARENA_SYNC_FORMATION', 'AREA_ARENA_SYNC_FORMATION_AUTO'] as const) {
      this.onNotify(saved, () => this.onSaved(GameData.areaArenaData.arenaFightTeam));
    }
  }

  protected getFormationData(): void {
    this.arena.getFormation();
  }

  protected save(formationList: string): void {
    this.arena.syncAreaFormation(formationList);
  }

  /** The popup shows saved teams. */
  private openOrder(): void {
    const { view } = this;
    if (!view.fightTeam) return;
    // Reads fightTeam when it runs, not when it is made: after a save, onSaved has already given
    // the view the new teams.
    const open = () => openPopup(ArenaFormationOrderViewMediator, ArenaFormationOrderView, view.fightTeam!);
    // The popup waits for the answer, and does not open if the player has edited the teams
    // meanwhile. With an empty team onSave shows its alert and sends nothing.
    if (view.isUnsaved) this.onSave(open, (text) => this.arena.syncAreaFormationAuto(text));
    else open();
  }
}
