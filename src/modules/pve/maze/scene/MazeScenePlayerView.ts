import { RoleView } from '@/component';
import { notBuilt } from '@/core/mvc';
import { MazeRole } from '@/model/meta/maze/MazeRole';

/** The hero in the maze. */
export class MazeScenePlayerView extends RoleView {
  override setData(...[player, ...more]: Parameters<RoleView['setData']>): void {
    this.role?.off('EFFECT_HP_ADD', this, this.addHPAddEffect);
    super.setData(player, ...more);
    if (player instanceof MazeRole) player.on('EFFECT_HP_ADD', this, this.addHPAddEffect);
  }

  /** He is healed by so much. */
  addHPAddEffect(amount: number): void {
    this.addEffect('buff_zhiliao');
    if (amount > 0) notBuilt('the number over the healed hero');
  }
}
