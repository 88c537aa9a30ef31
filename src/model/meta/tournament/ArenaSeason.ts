import { Updater } from '@/model/meta/Updater';

/** How a season of the arena between the servers has ended for the player. */
export class ArenaSeason extends Updater {
  /** His fights; without any there is nothing to show. */
  count = 0;
  winCount = 0;
  score = 0;
  rank = 0;
}
