import { loader } from '@/engine';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { WarriorLotteryResultCmd } from '../commands';

/** Brings the script and the pictures of a screen that the player is about to see. */
export function loadScreenAhead(command: { script: string; initRes(): string[] }): void {
  loader.loadScript(command.script, null);
  AssetsUtil.preLoad(command.initRes());
}

/** Whoever may draw on a screen has the cards by then. */
export const loadCardsAhead = () => loadScreenAhead(new WarriorLotteryResultCmd());
