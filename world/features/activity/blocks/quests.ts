import type { Player } from '../../../game/Player';
import type { Found } from '../../../game/sheet';
import { rowsOf } from '../../../sheets';
import { renew, takeAway } from '../../quests/quests';
import type { Timed } from './Timed';

const LISTED = 3605;

export interface QuestRules {
  type: number;
  /** They begin anew each day, and not only with each run. */
  daily?: boolean;
  /** Where not all rows of the type are given at once. */
  isGiven?(player: Player, quest: Found<'quests'>): boolean;
}

/**
 * Gives the quests of one type while the activity runs; of a chain the first. `progress` and the quests' own `hand` do the
 * rest. What it gives back begins them anew at any other moment, such as a new stage.
 */
export function giveQuests(activity: Timed, { type, daily, isGiven = () => true }: QuestRules) {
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

  activity.on({ [daily ? 'login' : 'join']: give, leave: drop });
  return give;
}
