import type { Named } from '@/component/layout';
import { Dispatcher, View } from '@/engine';
import { ButtonProxy } from './ButtonProxy';
import type layout from './NumSelectView.layout';

export interface NumSelectView extends Named<typeof layout> {}

/** Chooses a number from 1 on, by steps, by holding a button, by a slider, or all at once. Raises "NUM_CHANGE" with it. */
export class NumSelectView extends View {
  private max = 1;
  private chosen = 1;

  constructor(withSlider = false) {
    super();
    this.createView('NumSelectView');
    new ButtonProxy(this.minusBtn, () => this.choose(this.chosen - 1), true);
    new ButtonProxy(this.plusBtn, () => this.choose(this.chosen + 1), true);
    this.maxBtn.clickHandler = () => this.choose(this.max);
    this.numSlider.visible = withSlider;
    if (withSlider) this.height = this.numSlider.y + this.numSlider.height;
    this.draw();
  }

  /** Begins anew with 1 of at most `max`. With none to choose from, the number is 0. */
  init(max: number): void {
    this.max = Math.max(0, Math.floor(max) || 0);
    this.chosen = Math.min(1, this.max);
    this.draw();
  }

  get num(): number {
    return this.chosen;
  }

  set num(num: number) {
    this.chosen = Math.max(Math.min(1, this.max), Math.min(this.max, Math.floor(num) || 0));
    this.draw();
  }

  private choose(num: number): void {
    const before = this.chosen;
    this.num = num;
    if (this.chosen !== before) Dispatcher.dispatch(this, 'NUM_CHANGE', this.chosen);
  }

  private draw(): void {
    const { chosen, max, numSlider } = this;
    this.numLabel.text = String(chosen);
    this.minusBtn.disabled = chosen <= 1;
    this.plusBtn.disabled = chosen >= max;
    this.maxBtn.disabled = chosen >= max;
    // A slider reports every change, also those that aren't the player's.
    numSlider.changeHandler = null;
    numSlider.max = Math.max(1, max);
    numSlider.value = chosen;
    numSlider.disabled = max <= 1;
    numSlider.changeHandler = (num: number) => this.choose(num);
  }
}
