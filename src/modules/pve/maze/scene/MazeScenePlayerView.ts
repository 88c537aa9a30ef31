import { RoleView } from '@/component';
import { MazeRole } from '@/model/meta/maze/MazeRole';
import { MazeHpView } from './panels/MazeHpView';

/** The hero in the maze. */
export class MazeScenePlayerView extends RoleView {
  private hpView: MazeHpView | null = null;

  override setData(...[player, ...more]: Parameters<RoleView['setData']>): void {
    this.role?.off('EFFECT_HP_ADD', this, this.addHPAddEffect);
    super.setData(player, ...more);
    if (player instanceof MazeRole) player.on('EFFECT_HP_ADD', this, this.addHPAddEffect);
  }

  /** He is healed by so much. */
  addHPAddEffect(amount: number): void {
    this.addEffect('buff_zhiliao');
    if (amount <= 0) return;
    this.hpView ??= this.nameView.addChild(new MazeHpView());
    this.hpView.num = amount;
    this.hpView.draw();
  }
}
