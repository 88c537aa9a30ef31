import { TextCmd } from '../display/DrawCmd';
import type { Sprite } from '../display/Sprite';
import { clock } from '../time/Clock';
import { AssetsPool } from './AssetsPool';

const pictures = new AssetsPool();

/** What nobody sees yet has time for its letters; but whoever can't have them isn't to wait each time anew. */
const LETTERS_MS = 10_000;

/**
 * For a sprite that waits unseen: asks for the letters of its titles, and for pictures whose memory was given back, which would
 * else come only once they are seen. What it has stays from now on as long as its `owner`, also what follows later in a show, and
 * is still here for the next one. True when its letters are here and the card has all of its pictures, but for those that fail to
 * come.
 */
export function makeReady(s: Sprite, owner = s): boolean {
  // While time passes by hand nothing goes to the card, and letters take as long as the machine likes.
  let isReady = true;
  for (const cmd of s.ownGraphics?.cmds ?? []) {
    if (cmd instanceof TextCmd && cmd.text.awaitsLetters(LETTERS_MS) && clock.isRunning) isReady = false;
    for (const { source, url } of cmd.textures) {
      if (!source.restore) continue;
      pictures.hold(url, owner);
      if (source.destroyed ? source.restore() : clock.isRunning && !source.isOnCard) isReady = false;
    }
  }
  for (const child of s.children) isReady = makeReady(child, owner) && isReady;
  return isReady;
}
