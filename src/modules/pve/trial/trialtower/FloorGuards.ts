import type { PvePointTemplate } from '@/conf/pve/pve';
import { Sprite } from '@/engine';
import { PointWarriorData } from './PointWarriorData';
import { TowerPointWarriorView } from './TowerPointWarriorView';

const LEADER = 1;
const MEN = 0.76;

/** Those who guard a floor, by their places from the left to the right. The first is the leader, and the others stand behind him. */
export class FloorGuards extends Sprite {
  private readonly figures: TowerPointWarriorView[];
  private readonly ids: readonly number[];

  constructor(point: PvePointTemplate | null, places: readonly number[]) {
    super();
    this.ids = point?.warriors.slice(0, places.length) ?? [];
    this.figures = this.ids.map((_, i) => {
      // Whoever stands in front is drawn last.
      const figure = this.addChildAt(new TowerPointWarriorView(), 0).scale(i ? MEN : LEADER);
      return figure.pos(places[i] - (figure.width / 2) * figure.scaleX, -TowerPointWarriorView.FEET * figure.scaleY);
    });
  }

  /** Those who wait for the player move. */
  show(waits: boolean, isAlone = false): void {
    this.gray = !waits;
    for (const [i, figure] of this.figures.entries()) {
      figure.dataSource = new PointWarriorData(this.ids[i], waits);
      figure.visible = !i || !isAlone;
    }
  }
}
