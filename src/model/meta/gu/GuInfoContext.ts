import type { Gu } from './Gu';

/** Opens the pages of a gu that the player has. */
export class GuInfoContext {
  constructor(readonly gu: Gu) {}
}
