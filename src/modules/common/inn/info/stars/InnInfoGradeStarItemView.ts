import { NodeTrack, STEPS } from '@/component/growth/NodeTrack';
import type { NodeData } from '@/component/growth/NodeView';
import { describeGrade, describeStep } from './gradeLines';

/** From the roof of the house up to the next star. */
const PLACES = [
  [84, 458],
  [170, 384],
  [84, 300],
  [178, 218],
  [300, 280],
  [396, 364],
  [508, 430],
  [630, 376],
  [552, 282],
  [636, 184],
  [436, 94],
];
const STAR = 1.7;

/** The way of stars to the inn's next grade: ten steps, and the star itself. */
export class InnInfoGradeStarItemView extends NodeTrack {
  /** What was set last. While stars are being lit, guests who pay must not set it again. */
  private standing = '';

  constructor() {
    super(['ui/growth/inn_off.png', 'ui/growth/inn_on.png'], STEPS + 1);
    PLACES.forEach(([x, y], i) => {
      this.attributeViewList[i].pos(x, y);
    });
    this.attributeViewList[STEPS].scale(STAR);
  }

  /** Shows the way from a grade with so many steps taken. At the top the last way shines whole. */
  setGrade(grade: number, step: number, isTop: boolean): void {
    const next = isTop ? grade : grade + 1;
    const lit = isTop ? STEPS + 1 : step;
    const standing = `${next} ${lit}`;
    if (standing === this.standing) return;
    this.standing = standing;
    const steps = Array.from({ length: STEPS }, (_, i): NodeData => describeStep(next, i + 1));
    this.setData([...steps, describeGrade(next)], lit);
  }
}
