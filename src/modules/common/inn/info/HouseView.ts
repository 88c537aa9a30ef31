import { Image } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';

const SIZE = { width: 640, height: 560, foot: 40 };

/** The inn's house, from the hut to the tower. It stands on its own point. */
export class HouseView extends Image {
  static readonly height = SIZE.height;

  constructor(grade?: number) {
    super();
    this.size(SIZE.width, SIZE.height).pivot(SIZE.width / 2, SIZE.height - SIZE.foot);
    if (grade !== undefined) this.setGrade(grade);
  }

  setGrade(grade: number): void {
    this.skin = AssetsUtil.getInnUpgradeUrl(grade);
  }
}
