/*
 * Reports the defender's id as TOWER_POINT_REFRESH once the inherited clean-up of the popup has
 * run.
 */
import { FastAttackViewMediator } from './FastAttackViewMediator';

export class TowerPointFastAttackViewMediator extends FastAttackViewMediator {
  override onRemove(): void {
    const { playerId } = this.view.record.defender;
    super.onRemove();
    this.notify('TOWER_POINT_REFRESH', playerId);
  }
}
