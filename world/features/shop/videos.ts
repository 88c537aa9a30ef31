import { area } from '../../game/area';
import type { Player } from '../../game/Player';

/** The gifts for videos that a player has taken, and when last. */
export const videosOf = area('videos', () => ({
  gifts: {} as Record<number, { receiveCount: number; receivedTime: number }>,
  last: 0,
}));

/** How often he has taken one of them today. */
export function takenToday(player: Player, id: number): number {
  const { receiveCount = 0, receivedTime = 0 } = videosOf(player).gifts[id] ?? {};
  return player.world.clock.isToday(receivedTime) ? receiveCount : 0;
}

/** Today's, as the client gets them with its profile. */
export function videoRecords(player: Player) {
  const { gifts, last } = videosOf(player);
  const movieGifts = Object.fromEntries(
    Object.entries(gifts).map(([id, gift]) => [id, { ...gift, receiveCount: takenToday(player, Number(id)) }]),
  );
  return { movieGifts, lastMovieGiftReceiveTime: last };
}
