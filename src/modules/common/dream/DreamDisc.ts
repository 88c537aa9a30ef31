/*
 * Builds a moving disc from one stage template. The constructor does everything: it creates the
 * layout, fills its boxes with the picture and the stars, and then sets rings and loose parts in
 * motion.
 */
import { drawTag, hover, Sparkles, turnForever } from '@/component';
import type { Named } from '@/component/layout';
import type { DreamStageTemplate } from '@/conf/quests/quests';
import { View } from '@/engine';
import type layout from './DreamDisc.layout';
import { stagePicture } from './stagePicture';

const RADIUS = 172;
const [LINES_MS, RING_MS] = [60_000, -90_000];
const STARS = ['ui/quest/star_1.png', 'ui/quest/star_2.png'];
const STAR_POINTS = [
  [666, 312],
  [124, 124],
  [60, 180],
  [85, 400],
  [550, 40],
  [660, 200],
  [680, 400],
  [280, 40],
  [440, 60],
  [50, 60],
  [690, 65],
] as const;
/** Ticks of one swing of the floating parts. */
const SWING = 300;

/**
 * Merged with the class, this types the layout's named nodes without declaring fields, whose
 * initializers could overwrite them.
 */
export interface DreamDisc extends Named<typeof layout> {}

/** A stage's picture as a disc: rings turn around it, things float before it, and stars wink behind. */
export class DreamDisc extends View {
  constructor(stage: DreamStageTemplate) {
    super();
    this.createView('DreamDisc');
    this.pictureBox.addChild(stagePicture(stage, RADIUS));
    if (stage.hideDramaId > 0) drawTag(this.hideTag.graphics, '隱藏劇情', 0, 0);
    this.starBox.addChild(new Sparkles([{ ...Sparkles.LIGHTEN, count: 4, points: STAR_POINTS, pictures: STARS }]));
    turnForever(this.linesBg, LINES_MS);
    turnForever(this.circleImg, RING_MS);
    for (const [part, x, y, tick] of [
      [this.partsOne, 4, -4, 0],
      [this.partsTwo, 4, 4, 100],
      [this.partsThree, 4, -4, 200],
      [this.partsFour, 4, 4, 300],
      [this.sayOne, 3, 3, 350],
      [this.sayTwo, 3, 3, 400],
    ] as const) {
      // Turns the tick into a share of a swing, so the parts don't move in step: 0 gives 0, 100 /
      // 300 a third, and 400 / 300 one and a third.
      hover(part, { x, y, phase: tick / SWING });
    }
  }
}
