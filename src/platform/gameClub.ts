// The club of a game's players that WeChat keeps. All builds that run there reach it the same way.
import { callPlatform } from './callPlatform';

/** What only the server can read: signature, data and the start of their key. */
export type GameClubProof = [signature: string, encryptedData: string, iv: string];

/** Asks what the player has done in the club. */
export function getGameClubData(done: (...proof: GameClubProof) => void): void {
  callPlatform('wx', 'getGameClubData', {
    success: ({ signature, encryptedData, iv }: Record<string, string>) => done(signature, encryptedData, iv),
  });
}

export function openGameClub(entered: () => void): void {
  callPlatform('wx', 'openGameClub', { success: entered });
}
