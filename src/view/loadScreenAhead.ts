import type { Command } from '@/core/mvc';
import { loader } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';

/**
 * Brings the script and the pictures of a screen that the player is about to see. Asking for them takes long enough to be felt, so it
 * has a task of its own: mostly another screen is being built now.
 */
export function loadScreenAhead(command: Command): void {
  setTimeout(() => {
    loader.loadScript(command.script, null);
    const urls = command.initRes().map((res) => (typeof res === 'string' ? res : res.url));
    AssetsUtil.preLoad([...urls, ...command.alsoShown()]);
  });
}
