import { clock, loader, reachesFiles } from '@/engine';
import type { Service } from './Service';
import type { Ctor } from './types';

/** The script that brings a screen, by the name of its command, or a tab's page, by its feature id. The build fills it. */
export const scriptOf: Record<string, string | undefined> = {};

/** The script of the services that the first scene does without. Every later one needs it. */
export const REST = 'rest';

/** Those services: that script lists them. */
export const laterServices: Ctor<Service>[] = [];

/** After three quick tries that have failed the line gets some rest. */
const AGAIN_MS = 5000;

/** Brings those services, however often it takes. */
export function bringRest(): void {
  loader.loadScript(REST, (ready: boolean) => ready || clock.once(null, AGAIN_MS, REST, bringRest));
}

/** Something needs a file that comes later, and it couldn't be had at once. */
export class NotHere extends Error {}

export const NETWORK_LOST = '網路連接失敗，請確認您的網路環境\n良好後再重新連接！';
const DATA_LOST = '遊戲資料載入失敗，請稍後再試！';

/** What the player reads when a script or a sheet doesn't come. */
export const loss = { text: NETWORK_LOST };

/** One hasn't come. The operator may lack it, and then no other network helps. */
export async function findLoss(): Promise<void> {
  loss.text = (await reachesFiles()) ? DATA_LOST : NETWORK_LOST;
}
