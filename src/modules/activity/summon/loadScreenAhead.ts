import { loader } from '@/engine';
import { AssetsUtil } from '@/utils/AssetsUtil';

/** Brings the script and the pictures of a screen that the player is about to see. */
export function loadScreenAhead(command: { script: string; initRes(): string[] }): void {
  loader.loadScript(command.script, null);
  AssetsUtil.preLoad(command.initRes());
}
