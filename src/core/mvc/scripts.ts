import { clock, loader } from '@/engine';

/** The script that brings a screen, by the name of its command, or a tab's page, by its feature id. The build fills it. */
export const scriptOf: Record<string, string | undefined> = {};

/** The script of the services that the first scene does without. Every later one needs it. */
export const REST = 'rest';

/** After three quick tries that have failed the line gets some rest. */
const AGAIN_MS = 5000;

/** Brings those services, however often it takes. */
export function bringRest(): void {
  loader.loadScript(REST, (ready: boolean) => ready || clock.once(null, AGAIN_MS, REST, bringRest));
}

/** Something needs a file that comes later, and it couldn't be had at once. */
export class NotHere extends Error {}

/** What the player reads when a script doesn't come. */
export const NETWORK_LOST = '網路連接失敗，請確認您的網路環境\n良好後再重新連接！';
