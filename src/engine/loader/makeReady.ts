import { TextCmd, TextureCmd, TileCmd } from '../display/DrawCmd';
import type { Sprite } from '../display/Sprite';
import { AssetsPool } from './AssetsPool';

const pictures = new AssetsPool();

/**
 * For a sprite that waits unseen: asks for the letters of its titles, and for pictures whose memory was given back, which would
 * else come only once they are seen. What it has stays from now on as long as its `owner`, also what follows later in a show. True
 * when the card has all of its pictures, but for those that fail to come.
 */
export function makeReady(s: Sprite, owner = s): boolean {
  let isReady = true;
  for (const cmd of s.ownGraphics?.cmds ?? []) {
    if (cmd instanceof TextCmd) cmd.text.awaitsLetters();
    if (!(cmd instanceof TextureCmd || cmd instanceof TileCmd)) continue;
    const { source, url } = cmd.texture;
    if (!source.restore) continue;
    pictures.putItem(url, owner);
    if (source.destroyed ? source.restore() : !source.isOnCard) isReady = false;
  }
  for (const child of s.children) isReady = makeReady(child, owner) && isReady;
  return isReady;
}
