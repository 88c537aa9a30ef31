import { TextCmd, TextureCmd } from './DrawCmd';
import type { Sprite } from './Sprite';

/**
 * Asks for what a sprite will show that waits unseen. Letters of titles, and pictures whose memory was given back, would else
 * come only once it is seen.
 */
export function askAhead(s: Sprite): void {
  if (!s.visible) return;
  for (const cmd of s.ownGraphics?.cmds ?? []) {
    if (cmd instanceof TextCmd) cmd.text.awaitsLetters();
    else if (cmd instanceof TextureCmd && cmd.texture.destroyed) cmd.texture.source.restore?.();
  }
  s.children.forEach(askAhead);
}
