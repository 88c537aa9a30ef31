/** What all screens have in common that only a member can see. */
import type { Command, Mediator } from '@/core/mvc';
import type { Clan } from '@/model/meta/clan/Clan';
import { GameData } from '@/model/meta/GameData';
import { guarded, type Screen } from '@/view';

/** The clan may be gone by the time that the screen's script has come. */
export const forMembers = <K extends Command>(screen: Screen<K>): Screen<K> =>
  guarded((_, open) => GameData.clanData.clan && open(), screen);

/** For screens that open `forMembers` and close with the clan. */
export const ownClan = (): Clan => GameData.clanData.clan!;

/** Closes the screen when the player loses the clan, also while the line is down. Call it in `listNotify`. */
export function closeWithClan(screen: Mediator, close = () => screen.removeMediator(screen)): void {
  const { clan } = GameData.clanData;
  const check = () => {
    if (GameData.clanData.clan !== clan) close();
  };
  screen.onNotify('CLOSE_CLAN', check);
  screen.onNotify('CLAN_KICKED', check);
  screen.onNotify('RECONNECTED', check);
}
