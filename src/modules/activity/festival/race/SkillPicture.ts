import { drawPicture, Sprite } from '@/engine';
import type { RaceBuff } from '@/model/meta/festival/race/PetRaceData';

/** The picture of a race's skill. */
export class SkillPicture extends Sprite {
  constructor(size: number) {
    super();
    this.size(size, size);
  }

  show({ icon }: RaceBuff): void {
    this.graphics.clear();
    drawPicture(this.graphics, `ui/petrace/${icon}.png`, 0, 0, this.width, this.height);
  }
}
