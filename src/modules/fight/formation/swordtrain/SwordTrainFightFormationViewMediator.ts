import { TipsView } from '@/core/ui';
import { FightFormationViewMediator } from '../FightFormationViewMediator';
import type { SwordTrainFightFormationView } from './SwordTrainFightFormationView';

const ONLY_MOVES = '戰鬥中不能上下陣，只能修改夥伴位置！';

/** Between two waves the heroes change their cells, and nothing else. However the screen goes, the fight goes on. */
export class SwordTrainFightFormationViewMediator extends FightFormationViewMediator<SwordTrainFightFormationView> {
  override onClickPos(): void {
    TipsView.showAlert(ONLY_MOVES);
  }

  override onRemovePos(): boolean {
    TipsView.showAlert(ONLY_MOVES);
    return false;
  }

  override openElfChange(): void {
    TipsView.showAlert('戰鬥中不能修改禦靈！');
  }

  override onStart(): void {
    this.closeHandler();
  }

  override closeHandler(): void {
    this.removeMediator(this);
  }

  protected override leaveFight(): void {
    this.fights.resumeFight(this.record);
  }
}
