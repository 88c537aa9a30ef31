/*
 * Offers one choice a day: a gift of jade, or the goods of four daily tasks without playing them.
 * The request checks the activity, the day and the choice, then builds a single answer of goods
 * and feature ids that is both given and sent. One time in the profile covers both choices, so
 * taking either closes the other until the next day.
 */
import type { LightenTask } from '@/model/meta/festival/LightenTemplate';
import { flag, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow } from '../../sheets';
import { activity } from '../activity/blocks';
import { finishToday } from '../elf/elfRO.tracking';
import { FOREST_MAP } from '../elf/kinds';
import { idleToday } from '../pve/idling';
import { copper, goods, jade } from './goods';

const [OFFER, RECEIVED] = [65307, 65308] as const;
const [JADE_CHOICE, FINISH_CHOICE] = [1, 2];
const [MAZE, TRACKING, IDLING, MIRAGE] = [7002, 1900105, 31001, 10050103];
const DOUBLE_PRICE = 1903;

const holiday = activity(6006);
const gift = jade(200);

const tasks: Required<LightenTask>[] = [
  { featureId: MAZE, name: '迷宮', awardList: [copper(30_000), goods(32400011, 4), goods(34000022, 2)] },
  { featureId: TRACKING, name: '禦靈尋蹤', awardList: [goods(FOREST_MAP, 3), copper(8000)] },
  { featureId: IDLING, name: '幻境除妖', awardList: [copper(40_000), goods(34000020, 12)] },
  { featureId: MIRAGE, name: '須臾幻境', awardList: [goods(34000021, 2), goods(32000002, 6)] },
];

const holidayOf = holiday.area('holiday', () => ({ hasLists: true }));

/**
 * Without lists the tasks keep only id and name, which makes finishTasks find nothing to give and
 * refuse.
 */
const tasksOf = (player: Player): LightenTask[] =>
  holidayOf(player).hasLists ? tasks : tasks.map(({ featureId, name }) => ({ featureId, name }));

const showOffer = (player: Player) =>
  player.push(OFFER, holiday.isOn(player.world) ? { awardItem: gift, taskList: tasksOf(player) } : null);

/** The tasks that have something to give are done for today. */
function finishTasks(player: Player, buysDouble: boolean) {
  const given = tasksOf(player).filter(({ awardList }) => awardList?.length);
  const ids = given.map(({ featureId }) => featureId);
  // Paying for the double needs MIRAGE among the tasks that give something, so the flag alone
  // costs nothing.
  const doubles = buysDouble && ids.includes(MIRAGE);
  if (!given.length) player.refuse('暫無獎勵');
  if (doubles) {
    // The price is stored as text, an id and a number joined by an underscore: '5_20' would mean
    // 20 of item 5. It is taken before the tasks below are marked, so a payment that fails leaves
    // them open.
    const [id, num] = String(needRow('constant', DOUBLE_PRICE).value).split('_').map(Number);
    player.bag.take([{ id, num }]);
  }
  if (ids.includes(TRACKING)) finishToday(player);
  if (ids.includes(IDLING)) idleToday(player);
  // Only the goods of MIRAGE are doubled, from 2 and 6 to 4 and 12. New objects are built, so the
  // shared task table keeps its numbers.
  const awardList = given.flatMap(({ featureId, awardList: list = [] }) =>
    list.map(({ id, num }) => ({ id, num: doubles && featureId === MIRAGE ? num * 2 : num })),
  );
  return { awardList, lightenFeatures: ids };
}

/** Once a day some jade, or the day's tasks finished at once. */
export default remote({
  methods: {
    getLightenTemplate: showOffer,

    receiveLightenAward: takes([int, flag], (player, type, buysDouble) => {
      const { profile, world } = player;
      holiday.need(player);
      if (world.clock.isToday(profile.festivalData.lightenTime ?? 0)) player.refuse('今日已領取');
      // This check has to come first, because any type other than JADE_CHOICE goes to finishTasks
      // below.
      if (type !== JADE_CHOICE && type !== FINISH_CHOICE) player.refuse('請選擇獎勵');
      const choice =
        type === JADE_CHOICE ? { awardList: [gift], lightenFeatures: [] } : finishTasks(player, buysDouble);
      // The day is marked only once the choice has been built, so a refusal in finishTasks leaves
      // today's choice open.
      profile.festivalData.lightenTime = world.clock.now();
      player.bag.give(choice.awardList, true);
      player.push(RECEIVED, choice);
    }),
  },

  activities: [holiday],
  // The client asks for it once; each further day brings its own.
  daily: showOffer,

  switches: {
    輕鬆假日有無通關獎勵: (player) => {
      holidayOf(player).hasLists = !holidayOf(player).hasLists;
      showOffer(player);
    },
    // A time of 0 doesn't count as today, which reopens the choice.
    輕鬆假日可再領取: (player) => player.changeProfile({ festivalData: { lightenTime: 0 } }),
  },
});
