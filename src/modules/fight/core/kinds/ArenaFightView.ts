import { FightView } from '../FightView';

const ARENA = 3;

/** A duel on the ladder. The arena across servers has this screen too, but doesn't tell who moves first. */
export class ArenaFightView extends FightView {
  protected override get marksFirst(): boolean {
    return this.record.type === ARENA;
  }
}
