import { LiveFormationMediator } from '../LiveFormationMediator';
import type { TeamsFightFormationView } from './TeamsFightFormationView';

/** Arranges one team after another. What the player is asked before the fight, he is asked once. */
export abstract class TeamsFightFormationMediator<V extends TeamsFightFormationView> extends LiveFormationMediator<V> {
  protected alertFlag = false;

  protected override get teamIndex(): number {
    return this.view.selectIndex;
  }

  /** He fights in one of the teams only, and has to leave it for another. */
  protected override get canMajorLeave(): boolean {
    return true;
  }

  override onRegister(): void {
    super.onRegister();
    this.view.on('SELECT_GROUP', this, this.selectFormationGroup);
  }

  onStart(): void {
    if (this.isSettled || this.isEmpty() || this.asks()) return;
    this.start();
  }

  /** Whether the player has to answer first. */
  protected asks(): boolean {
    if (this.alertFlag || !this.hasFreePlaces()) return false;
    this.alertFlag = true;
    this.askToFill(() => this.onStart());
    return true;
  }

  protected selectFormationGroup(num: number): void {
    this.view.selectFormationGroup(num - 1);
  }
}
