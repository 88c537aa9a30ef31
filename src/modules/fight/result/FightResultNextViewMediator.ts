import { FightResultViewMediator } from './FightResultViewMediator';

/** For fights that may follow one another by themselves, until the player leaves a result without going on. */
export abstract class FightResultNextViewMediator extends FightResultViewMediator {
  /** The countdown has ended, and the player wants it to lead on. */
  protected abstract readonly autoEvent: string;

  protected abstract stopAuto(): void;

  override onRegister(): void {
    super.onRegister();
    this.view.on(this.autoEvent, this, this.onNext);
  }

  override onRemove(): void {
    if (!this.view.record.resultConfirm) this.stopAuto();
    super.onRemove();
  }

  /** First the player sees his awards. */
  override onNext(): void {
    if (this.view.showEnd) super.onNext();
  }
}
