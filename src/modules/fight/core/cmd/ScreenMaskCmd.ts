import { AbstractCmd } from './AbstractCmd';

/** The field darkens around a team skill, or grows light again. */
export class ScreenMaskCmd extends AbstractCmd {
  mask = false;
  /** Who stays bright. */
  warriorList: number[] = [];

  override recover(): void {
    super.recover();
    this.warriorList = [];
  }
}
