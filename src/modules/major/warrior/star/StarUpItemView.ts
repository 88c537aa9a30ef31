import { NodeTrack, STEPS } from '@/component/growth/NodeTrack';
import { describeNodes } from '@/component/growth/NodeView';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';

const [LEFT, GAP, MIDDLE] = [42, 53, 80];
/** How far each node lies from the middle. Each star reads the list from another place, so each has its own figure. */
const SWINGS = [34, -8, -42, 6, 40, -30, 22, -40, -4, 38, -24];
const STAR = { x: 586, scale: 1.35 };

/** The constellation of a star: its ten steps, and at their end the next star. */
export class StarUpItemView extends NodeTrack {
  constructor() {
    super(['ui/growth/star_off.png', 'ui/growth/star_on.png'], STEPS + 1);
    this.attributeViewList[STEPS].pos(STAR.x, MIDDLE).scale(STAR.scale);
  }

  setForm({ star, starStep, starStepAttributeList, starAttribute }: WarriorFormState): void {
    for (let i = 0; i < STEPS; i++) {
      this.attributeViewList[i].pos(LEFT + i * GAP, MIDDLE + SWINGS[(i + star) % SWINGS.length]);
    }
    const nodes = describeNodes('升星節點屬性', [...starStepAttributeList, ...(starAttribute ? [starAttribute] : [])]);
    // The top star has no next one: it shines at the end itself.
    const isDone = !starAttribute && starStep >= STEPS;
    this.setData(
      starAttribute ? nodes : [...nodes, { title: '升星節點屬性', lines: ['已滿星'] }],
      starStep + Number(isDone),
    );
  }
}
