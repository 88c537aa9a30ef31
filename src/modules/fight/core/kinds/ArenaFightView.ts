import { FightView } from '../FightView';

/** The arena, and the preliminaries of the tournaments between the servers. */
const MARKED = [3, 15, 26, 42];

/** A duel on a ladder. The arena across servers has this screen too, but doesn't tell who moves first. */
export class ArenaFightView extends FightView {
  protected override get marksFirst(): boolean {
    return MARKED.includes(this.record.type);
  }
}
