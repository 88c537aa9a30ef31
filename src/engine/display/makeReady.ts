import { TextCmd, TextureCmd } from './DrawCmd';
import type { Sprite } from './Sprite';

/**
 * For a sprite that waits unseen: asks for the letters of its titles, and for pictures whose memory was given back, which would
 * else come only once it is seen. True when the card has all of its pictures, but for those that fail to come.
 */
export function makeReady(s: Sprite): boolean {
  if (!s.visible) return true;
  let isReady = true;
  for (const cmd of s.ownGraphics?.cmds ?? []) {
    if (cmd instanceof TextCmd) cmd.text.awaitsLetters();
    if (!(cmd instanceof TextureCmd)) continue;
    const { source } = cmd.texture;
    const isComing = source.destroyed ? source.restore?.() : source.restore && !source.isOnCard;
    if (isComing) isReady = false;
  }
  for (const child of s.children) isReady = makeReady(child) && isReady;
  return isReady;
}
