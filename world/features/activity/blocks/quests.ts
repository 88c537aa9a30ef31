import type { Player } from '../../../game/Player';
import type { Found, Goods } from '../../../game/sheet';
import { rowsOf } from '../../../sheets';
import { awardsReached, renew, takeAway } from '../../quests/quests';
import type { Timed } from './Timed';

const LISTED = 3605;

export type QuestRules = {
  type: number;
  /** The item of their awards that counts only in the run. */
  points?: number;
  /** Where not all rows of the type are given at once. */
  isGiven?(player: Player, quest: Found<'quests'>): boolean;
} & (
  | { daily?: undefined; lapses?: number }
  /** They begin anew each day, and not only with each run. */
  | { daily: true; lapses: number }
);

/** Points count only in a run, so they come at once, and not with the letter that brings the rest. */
export function givePoints(player: Player, points: number | undefined, awards: Goods[]): Goods[] {
  for (const award of awards) if (award.id === points) player.bag.give([award], true);
  return awards.filter(({ id }) => id !== points);
}

/**
 * Gives the quests of one type while the activity runs; of a chain the first. `progress` and the quests' own `hand` do the
 * rest. What is reached and not handed in comes by letter, or it `lapses`, as that rule of its page tells. What this gives back
 * begins them anew at any other moment, such as a new stage.
 */
export function giveQuests(activity: Timed, { type, points, daily, lapses, isGiven = () => true }: QuestRules) {
  const rows = () => rowsOf('quests').filter((quest) => quest.type === type);

  function drop(player: Player) {
    for (const { id } of rows()) takeAway(player, id);
  }

  function give(player: Player) {
    drop(player);
    const followers = rows().map(({ next }) => next);
    const given = rows().filter((quest) => !followers.includes(quest.id) && isGiven(player, quest));
    const begun = given.map(({ id }) => ({ ...renew(player, id) }));
    player.push(LISTED, begun);
  }

  const rest = (player: Player) =>
    givePoints(
      player,
      points,
      awardsReached(player, (quest) => quest.type === type),
    );

  activity.on({ [daily ? 'login' : 'join']: give, leave: drop, ...(lapses ? { lapses } : { rest }) });
  return give;
}
