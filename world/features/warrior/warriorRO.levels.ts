/*
 * Raises partners by feeding them experience pills, either up to a wanted number of levels or one
 * chosen pill at a time. Both ways pass pupilOf first, which shuts out the protagonist and holds
 * partners at or below the player's level, and end in gainExperience. The highest partner level is
 * also offered as a standing, which is checked again when somebody is recruited.
 */
import { count, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { rowsOf } from '../../sheets';
import { checkStanding } from '../quests/quests';
import { gainExperience, partnerLacks } from './growth';
import { PROTAGONIST } from './heroes';
import { ownWarriors, warriorOf } from './warriors';

const PILLS = 331;
const TEN = 10;

/** From the smallest to the largest. */
const pills = rowsOf('item')
  .filter(({ category }) => category === PILLS)
  .map(({ id = 0, resNum = 0 }) => ({ id, exp: resNum }))
  .sort((a, b) => a.exp - b.exp);

/** A partner who may still rise. */
function pupilOf(player: Player, templateId: number) {
  const warrior = warriorOf(player, templateId);
  if (templateId === PROTAGONIST) player.refuse('主角不可使用升級道具');
  if (warrior.level >= player.profile.level) player.refuse('夥伴等級不能超過主角等級');
  return warrior;
}

/** Takes the smallest pills first, until they are worth so much or none is left. Gives their worth. */
function takePills(player: Player, wanted: number): number {
  let taken = 0;
  for (const { id, exp } of pills) {
    // Rounding up may overshoot. For 250 wanted, with one pill of 100 and some of 500, it takes
    // the 100, then one 500 for the missing 150, and gives 600. Once enough is taken, the number
    // is 0 or less and larger pills are skipped.
    const num = Math.min(player.bag.count(id), Math.ceil((wanted - taken) / exp));
    if (num <= 0) continue;
    player.bag.take([{ id, num }]);
    taken += num * exp;
  }
  return taken;
}

/** Partners grow by pills. */
export default remote({
  standings: {
    partnerLevel: (player) =>
      Math.max(0, ...ownWarriors(player).map(({ templateId, level }) => (templateId === PROTAGONIST ? 0 : level))),
  },

  /** He may come with a level that somebody waits for. */
  recruited: (player) => checkStanding(player, 'partnerLevel'),

  methods: {
    upgradeWarriorLevel: takes([int, count], (player, templateId, levels) => {
      const pupil = pupilOf(player, templateId);
      const { level } = pupil;
      // The player's own level is the ceiling: from 48 with 10 levels asked and the player at 50,
      // the goal is 50.
      const goal = Math.min(level + levels, player.profile.level);
      const wanted = partnerLacks(pupil, goal);
      const taken = takePills(player, wanted);
      // With nothing lacking, no pills are needed and the call goes on with 0.
      if (!taken && wanted > 0) player.refuse('經驗丹不足');
      // The last argument is true just when ten levels were asked, the player's level cut the goal
      // short, and the pills sufficed for that goal.
      gainExperience(player, templateId, taken, levels === TEN && goal < level + levels && taken >= wanted);
    }),

    useExpDan: takes([int, int], (player, templateId, itemId) => {
      pupilOf(player, templateId);
      // Only items of the pill category are in this list, so no other item can be spent here.
      const { id, exp } = pills.find((pill) => pill.id === itemId) ?? player.refuse('這不是經驗丹');
      player.bag.take([{ id, num: 1 }]);
      gainExperience(player, templateId, exp);
    }),
  },
});
