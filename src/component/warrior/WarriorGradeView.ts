import { LEGEND_LIGHTS } from '@/conf/addresses';
import type { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import { drawPicture, Sprite } from '@/engine';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { EffectView } from '../clip/EffectView';

const WIDTH = 72;
const HEIGHT = 38;
const PAUSE = 75;

/** Tells that a form is a legend. Nothing shows for all others. */
export class WarriorGradeView extends Sprite {
  private effect: EffectView | null = null;

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
  }

  /** `mode` 1: the mark alone, without its light. */
  setData(form: WarriorFormTemplate | WarriorFormState | null, mode = 0): void {
    const template = form && 'getFormTemplate' in form ? form.getFormTemplate() : form;
    this.show(!!template?.initGrade, mode !== 1);
  }

  show(isLegend: boolean, lit = true): void {
    this.graphics.clear();
    if (isLegend) drawPicture(this.graphics, 'ui/custom/legend.png', 0, 0, WIDTH, HEIGHT);
    const shines = isLegend && lit;
    if (shines === !!this.effect) return;
    this.effect?.recover();
    this.effect = shines ? this.addChild(EffectView.create()) : null;
    if (!this.effect) return;
    this.effect.loopDelay = PAUSE;
    this.effect.setData(LEGEND_LIGHTS.sign, true, true);
    this.effect.pos(WIDTH / 2, HEIGHT / 2);
  }
}
