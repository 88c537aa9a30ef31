import { DAY } from '@/utils/spans';
import type { Player } from '../../game/Player';
import type { Goods } from '../../game/sheet';
import type { World } from '../../game/World';
import type { Run } from '../activity/schedule';
import { sendRest } from '../mail/letters';

/** The day, by its midnight, whose draw was the last one before a moment. `time`: when in the day it is. */
export const lastDraw = ({ clock }: World, time: number, moment = clock.now()) => clock.dayStart(moment - time);

/**
 * The event is over, and with it the morning on which the last award could be taken: that comes by letter, as does the award of
 * a day that was cut short.
 */
export function sendLast(
  player: Player,
  { stopTime }: Run,
  draw: { name: string; time: number; awardsOf: (player: Player, day: number) => Goods[] },
) {
  const { world } = player;
  const last = lastDraw(world, draw.time, Math.min(world.clock.now(), stopTime));
  const awards = [last, last + DAY].flatMap((day) => draw.awardsOf(player, day));
  sendRest(player, draw.name, awards);
}
