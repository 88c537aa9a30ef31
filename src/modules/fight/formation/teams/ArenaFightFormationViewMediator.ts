import { Facade, type Notice } from '@/core/mvc';
import { SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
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
    this.onNotify('FIGHT_FORMATION_ORDER_UPDATE', this.setOrder);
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

  /** The opponent's teams stay where they are. */
  private setOrder({ data: order }: Notice<'FIGHT_FORMATION_ORDER_UPDATE'>): void {
    const team = this.record.data.attackerTeam!;
    const formationList = order.map((place) => team.formationList![place - 1]);
    this.record.setFormation(SIDE_ATTACKER, formationList[0], { ...team, formationList });
    this.view.setData();
  }
}
