import { AbstractCmd } from './AbstractCmd';

/** What somebody says in a fight. */
export interface FightTalk {
  delay?: number;
  /** Ids of a dialogue, in place of a bubble. */
  dialogue?: number[];
  talk?: string;
  /** Who speaks; else everybody of the template, where 0 is the protagonist. */
  targetId?: number;
  target?: number;
}

/** Fighters speak: in bubbles, or in a dialogue for which the fight stands still. */
export class TalkCmd extends AbstractCmd {
  talkList: FightTalk[] = [];

  override recover(): void {
    super.recover();
    this.talkList = [];
  }
}
