import { ResonateArenaService } from '@/model/service/pve/trial/ResonateArenaService';
import { AbstractPopupMediator } from '@/view';
import type { ResonateArenaAwardView } from './ResonateArenaAwardView';

export class ResonateArenaAwardViewMediator extends AbstractPopupMediator<ResonateArenaAwardView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const arena = this.getService(ResonateArenaService);
    view.on('E_RECEIVE', arena, arena.receiveResonateArenaFloorAward);
  }

  override listNotify(): void {
    super.listNotify();
    for (const change of ['RESONATE_ARENA_FLOOR_AWARD_RECEIVE', 'RESONATE_ARENA_LOAD_DATA_SUCC'] as const) {
      this.onNotify(change, () => this.view.draw());
    }
  }
}
