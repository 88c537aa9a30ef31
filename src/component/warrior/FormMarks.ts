import type { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import { Image, View } from '@/engine';
import { ElementTypeTip } from '../tooltip/ElementTypeTip';
import { TooltipProxy } from '../tooltip/TooltipProxy';
import { WarriorTypeTip } from '../tooltip/WarriorTypeTip';

const SIZE = 44;
const GAP = 8;

export type FormMark = 'element' | 'type' | 'race';

const PICTURES: Record<FormMark, (form: WarriorFormTemplate) => string> = {
  element: ({ elementType }) => `ui/custom/icon_element_${elementType}.png`,
  type: ({ typeIcon }) => `ui/custom/icon_type_${typeIcon}.png`,
  race: ({ unit }) => `ui/custom/icon_race_${unit}.png`,
};

/** Round signs, side by side, that tell what a form is. A press explains its element and its type. */
export class FormMarks extends View {
  private readonly images = new Map<FormMark, Image>();
  private readonly tips: Partial<Record<FormMark, TooltipProxy>> = {};

  constructor(marks: readonly FormMark[] = ['type', 'race']) {
    super();
    this.size(marks.length * (SIZE + GAP) - GAP, SIZE);
    marks.forEach((mark, i) => {
      const image = this.addChild(new Image()).size(SIZE, SIZE);
      image.x = i * (SIZE + GAP);
      image.name = `${mark}Mark`;
      this.images.set(mark, image);
      if (mark !== 'race')
        this.tips[mark] = new TooltipProxy(image, null, mark === 'type' ? WarriorTypeTip : ElementTypeTip);
    });
  }

  setData(form: WarriorFormTemplate): void {
    const { element, type } = this.tips;
    for (const [mark, image] of this.images) image.skin = PICTURES[mark](form);
    if (element) element.toolTipData = form.elementType;
    if (type) type.toolTipData = form.id;
  }
}
