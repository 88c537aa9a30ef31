import { ink } from '@/component/layout/tokens';
import { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';

const COLORS = ['#71FF45', '#C9F24A', '#FFC53A', '#FF6A3A'];
const [WIDTH, HEIGHT, GAP] = [17, 9, 3];

/** How fast a pet is, in four strokes. */
export class PetRaceBarView extends Sprite {
  private shown = -1;

  constructor() {
    super();
    this.size(COLORS.length * (WIDTH + GAP) - GAP, HEIGHT);
    this.refreshSpeed(0);
  }

  refreshSpeed(speed: number): void {
    const count = strokesOf(speed);
    if (count === this.shown) return;
    this.shown = count;
    const { graphics } = this;
    graphics.clear();
    for (const [i, color] of COLORS.entries()) {
      graphics.drawRect(i * (WIDTH + GAP), 0, WIDTH, HEIGHT, i < count ? color : ink[500], ink[900], 1);
    }
  }
}

/** The last stage isn't tested: who fits into none has reached it. */
function strokesOf(speed: number): number {
  if (speed <= 0) return 0;
  const stages = GameData.petRaceData.speedStageTemplateList;
  const index = stages
    .slice(0, -1)
    .findIndex(({ floorCeil: { floor, ceil } }) => floor <= speed && (ceil <= 0 || ceil >= speed));
  return Math.min(COLORS.length, index < 0 ? stages.length : index + 1);
}
