import { FightView } from '../FightView';

/** A fight in the mirage. */
export class XuyuMirageFightView extends FightView {
  protected override get marksFirst(): boolean {
    return true;
  }
}
