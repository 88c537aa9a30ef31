import { StarView } from '@/component';
import { DARK_STAR, starsOf } from './elfLooks';

/** A spirit's stars. Given the most that it can reach, the line also has dark places for those that it lacks. */
export class ElfStarsView extends StarView {
  constructor(look: Partial<Pick<StarView, 'vertical' | 'gap' | 'centerX' | 'x' | 'y'>> = {}) {
    super();
    Object.assign(this, { gray: DARK_STAR, ...look });
  }

  setStar(star: number, maxStar = star): void {
    const { lit, total, skin } = starsOf(star, maxStar);
    Object.assign(this, { star: lit, total, skin }).show();
  }
}
