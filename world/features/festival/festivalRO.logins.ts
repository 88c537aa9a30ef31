/*
 * Builds two login festivals, a long and a short one, from the same function. Each call makes an
 * activity, a ladder with one rung for each day and the handlers that report the rungs or claim
 * one. The ladder holds what a player has taken, while the activity's current day sets how far he
 * has come. The length of the long festival is shared by the world and read whenever the rungs are
 * asked for.
 */
import { type LoginRules, loginRules } from '@/model/meta/festival/FestivalLogin';
import { shared } from '../../game/area';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { each } from '../../game/today';
import { activity, Ladder, type Timed } from '../activity/blocks';
import { copper, flowers, goods, jade } from './goods';

const WEEK = 7;

/** The long festival may be made longer or shorter. */
const lengthOf = shared('festivalLogin', () => ({ days: WEEK }));

const longAwards: Goods[][] = [
  [flowers(30), copper(20_000)],
  [jade(60), goods(32000002, 5)],
  [flowers(50), goods(34000020, 10)],
  [jade(80), goods(32400011, 5)],
  [flowers(80), goods(34000022, 3)],
  [jade(100), goods(32000003, 3)],
  [jade(280), goods(34000021, 5)],
  [flowers(60), copper(50_000)],
  [jade(60), goods(32000002, 5)],
  [flowers(80), goods(34000020, 10)],
  [jade(80), goods(32400011, 5)],
  [jade(388), goods(32400012, 3)],
];
const shortAwards: Goods[][] = [
  [flowers(40), copper(30_000), goods(32000002, 3)],
  [jade(100), goods(34000020, 10), goods(32400011, 5)],
  [jade(200), goods(32000003, 5), goods(34000021, 3)],
];

/**
 * Each place allows just its own two codes, so passing them in the wrong order doesn't compile.
 */
type Codes = [state: 65301 | 65302, list: 65303 | 65304, award: 65305 | 65306];

function login(name: string, { activityId }: LoginRules, awards: Goods[][], [STATE, LIST, AWARD]: Codes) {
  const timed: Timed = activity(activityId);
  // Ids are the activity's id times 100 plus the day: with an activityId of 6001 the second day is
  // 600102. The ids named under `today` below have to fit this rule.
  const days = awards.map((list, i) => ({ id: activityId * 100 + i + 1, need: i + 1, awards: list }));
  const ladder = new Ladder(timed, name, {
    // The long festival is recognised by being the very same array, so a copy of longAwards would
    // no longer be shortened. It starts at 7 of its 12 days.
    rungs: ({ world }) => (awards === longAwards ? days.slice(0, lengthOf(world).days) : days),
    // Progress is the day of the activity in this world, not a count of the player's own logins.
    measure: ({ world }) => timed.day(world),
  });
  const templatesOf = (player: Player) =>
    ladder.records(player).map(({ templateId: id, need: loginDay, awards: list }) => ({ id, loginDay, awards: list }));

  return {
    timed,
    ladder,
    first: days[0].id,
    tellState: (player: Player) =>
      player.push(STATE, {
        day: timed.day(player.world),
        receiveds: [...ladder.of(player).taken],
        templates: templatesOf(player),
      }),
    tellList: (player: Player) => player.push(LIST, templatesOf(player)),
    receive: takes([int], (player, id) => player.push(AWARD, { id, awards: ladder.claim(player, id) })),
  };
}

const seven = login('festivalSeven', loginRules.seven, longAwards, [65301, 65303, 65305]);
const three = login('festivalThree', loginRules.three, shortAwards, [65302, 65304, 65306]);

export default remote({
  today: [...each('receiveSevenLoginAward', [600102, 600103]), ...each('receiveThreeLoginAward', [601502, 601503])],

  methods: {
    checkSevenLoginTips: seven.tellState,
    checkTHREELoginTips: three.tellState,
    getSevenLoginTemplateList: seven.tellList,
    getThreeLoginTemplateList: three.tellList,
    receiveSevenLoginAward: seven.receive,
    receiveThreeLoginAward: three.receive,
  },

  activities: [seven.timed, three.timed],

  once: {
    // Practised players begin with the first day already taken. This sets the whole list, so
    // anything in it before is replaced.
    festivalLogins(player) {
      if (player.practised) for (const { ladder, first } of [seven, three]) ladder.of(player).taken = [first];
    },
  },

  worldSwitches: {
    '節慶登入天數 (1–12)': (world, value) => {
      // The result stays between 1 and 12: 20 becomes 12 and -3 becomes 1, while 0 or text that
      // isn't a number falls back to 7.
      lengthOf(world).days = Math.min(longAwards.length, Math.max(1, Math.floor(Number(value)) || WEEK));
      // Players who are online get the new set of days at once.
      for (const player of world.online) seven.tellState(player);
    },
  },
});
