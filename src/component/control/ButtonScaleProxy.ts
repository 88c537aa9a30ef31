/*
 * Replaces the press answer of `ButtonProxy` with a shrink, undone by the next mouseup anywhere on
 * the stage. Without `repeat`, the action runs once, on the click.
 */
import { type Callback, Ease, type Sprite, Stage, Tween } from '@/engine';
import { ButtonProxy } from './ButtonProxy';

const MS = 80;

/** A button that stays small while it is pressed. */
export class ButtonScaleProxy extends ButtonProxy {
  constructor(
    button: Sprite,
    action: Callback = null,
    private readonly scale = 0.9,
  ) {
    super(button, action);
  }

  override destroy(): void {
    // Destroyed mid-press, it would otherwise still grow the button later.
    Stage.root.off('mouseup', this, this.grow);
    super.destroy();
  }

  protected override answer(): void {
    Tween.to(this.button, { zoom: this.scale }, MS, Ease.sineOut);
    Stage.root.once('mouseup', this, this.grow);
  }

  private grow(): void {
    Tween.to(this.button, { zoom: 1 }, MS, Ease.sineOut);
  }
}
