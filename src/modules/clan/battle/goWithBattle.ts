import type { Mediator } from '@/core/mvc';
import { closeWithClan } from '../members';

/** Closes the screen when the battle ends, and when the player loses his clan. Call it in `listNotify`. */
export function goWithBattle(screen: Mediator): void {
  screen.onNotify('CLAN_BATTLE_CLOSE_VIEW', () => screen.removeMediator(screen));
  closeWithClan(screen);
}
