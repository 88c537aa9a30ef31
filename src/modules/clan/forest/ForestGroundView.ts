import { SceneView } from '@/component/scene';
import { TipsView } from '@/core/ui';
import { ForestRoleView } from './ForestRoleView';

const STRIKE = 'forest_strike';

/** The forest itself, with its monsters and all members who are there. */
export class ForestGroundView extends SceneView {
  override createPointView(): ForestRoleView {
    return new ForestRoleView();
  }

  /** Somebody strikes a monster; `landed` runs when the blow has been seen. */
  strike(pointId: number, playerId: number, landed: () => void): void {
    const monster = this.getPoint(pointId);
    this.playerMap[playerId]?.changeAction('skill', undefined, 'stand');
    if (!monster || !this.dynamicLayer.isSeen) {
      landed();
      return;
    }
    TipsView.showEffect(STRIKE, monster, 0, -80, { end: landed });
  }
}
