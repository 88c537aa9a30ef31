import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each } from '../../game/today';
import { row, rowsOf } from '../../sheets';
import { ownWarriors, recruit } from '../warrior/warriors';
import { activity, Ladder } from './blocks';

const CLAIMED = 46301;
const COUNTED = 46302;

const season = activity(3003);
const daysOf = season.area('sevenDays', () => ({ total: 0, last: 0 }));
const gifts = new Ladder(season, 'sevenDayLogin', {
  rungs: rowsOf('sevenDayLogin').map(({ id, totalDay = 0, awardItem }) => ({
    id,
    need: totalDay,
    awards: awardItem ? [{ id: awardItem.id!, num: awardItem.num! }] : [],
  })),
  measure: (player) => daysOf(player).total,
});

/** The profile has them, too. At midnight the client counts its day by itself. */
function show(player: Player): void {
  const { total, last } = daysOf(player);
  Object.assign(player.profile.activityData, {
    sevenDayLoginTotalDay: total,
    sevenDayLoginLastTime: last,
    sevenDayLoginReceived: gifts.of(player).taken,
  });
}

function count(player: Player): void {
  const days = daysOf(player);
  days.total++;
  days.last = player.world.clock.now();
  show(player);
  player.push(COUNTED, { total: days.total, last: days.last });
}

/** A run that begins while he plays has its first day, too. */
function countToday(player: Player): void {
  const { clock } = player.world;
  if (clock.dayStart(daysOf(player).last) !== clock.dayStart()) count(player);
}

season.on({ join: countToday, login: countToday });

/** A hero comes to whoever lacks him; for others his card becomes fragments. The client shows him by itself. */
function useCard(player: Player, cardId: number): void {
  const hero = rowsOf('warrior').find(({ card }) => card === cardId);
  if (!hero) return;
  player.bag.take([{ id: cardId, num: 1 }]);
  const { id = 0, initForm = 0, cardToFragmentNum: num = 0 } = hero;
  if (ownWarriors(player).some(({ templateId }) => templateId === id)) {
    player.bag.give([{ id: row('warriorForm', initForm)!.fragment!, num }], true);
  } else recruit(player, id, false);
}

/** The seven days of logging in. Its codes begin at 46301. */
export default remote({
  activities: [season],
  arrive: show,
  today: each('receiveSevenDayLogin', [2, 3]),

  methods: {
    receiveSevenDayLogin: takes([int], (player, day) => {
      const [awardItem] = gifts.claim(player, day);
      useCard(player, awardItem.id);
      show(player);
      player.push(CLAIMED, { templateId: day, awardItem });
    }),
  },
  once: {
    sevenDays(player) {
      if (!player.practised) return;
      // Today's login is still to be counted.
      daysOf(player).total = 2;
      gifts.of(player).taken = [1];
    },
  },
  switches: { 七日登入多算一日: count },
});
