/** The script that brings a screen, by the name of its command, or a tab's page, by its feature id. The build fills it. */
export const scriptOf: Record<string, string | undefined> = {};

/** The script of the services that the first scene does without. Every later one needs it. */
export const REST = 'rest';

/** What the player reads when a script doesn't come. */
export const NETWORK_LOST = '網路連接失敗，請確認您的網路環境\n良好後再重新連接！';
