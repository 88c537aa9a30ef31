import { Facade } from '@/core/mvc';
import { openPopup } from '@/view';
import type { ArenaFightFormationView } from './ArenaFightFormationView';
import { ArenaFightFormationOrderView } from './order/ArenaFightFormationOrderView';
import { ArenaFightFormationOrderViewMediator } from './order/ArenaFightFormationOrderViewMediator';
import { TeamsFightFormationMediator } from './TeamsFightFormationMediator';

export class ArenaFightFormationViewMediator extends TeamsFightFormationMediator<ArenaFightFormationView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.strip.orderBtn.on('click', this, this.openOrder);
    view.on('E_AREA_ARENA_FIGHT_START', this, this.autoStart);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FIGHT_TEAMS_MOVED', () => this.view.setData());
  }

  override onRemove(): void {
    this.closeOrder();
    super.onRemove();
  }

  private openOrder(): void {
    openPopup(ArenaFightFormationOrderViewMediator, ArenaFightFormationOrderView, this.record);
  }

  private closeOrder(): void {
    Facade.removeMediatorByType(ArenaFightFormationOrderViewMediator);
  }

  /** The time is up. */
  private autoStart(): void {
    this.closeOrder();
    this.start();
  }
}
