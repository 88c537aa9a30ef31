import { Refusal } from '../../game/Refusal';
import { remote } from '../../game/remote';
import type { World } from '../../game/World';
import { end, entriesIn, followRow, makeOlder, nextStage, open } from './byHand';
import { type Entry, entriesOf, greet, groupRecordsOf, keepCalendar, listenersOf, recordOf, runOf } from './calendar';
import { type Kind, RUNNING } from './schedule';

type Operation = (world: World, entry: Entry) => void;

const recordsOf = (world: World, kind: Kind) => entriesOf(kind).map((entry) => recordOf(world, entry));

const forAll = (operate: Operation) => (world: World, text: string) => {
  for (const entry of entriesIn(text)) operate(world, entry);
};

/** Of a family, those that don't run are left alone. */
const forRunning = (operate: Operation) => (world: World, text: string) => {
  const running = entriesIn(text).filter((entry) => runOf(world, entry).status === RUNNING);
  if (!running.length) throw new Refusal('活動不在進行中');
  for (const entry of running) operate(world, entry);
};

/** No client asks the calendar anything: it is told. */
export default remote({
  start: keepCalendar,
  arrive: greet,
  listeners: listenersOf,

  areas: (player) => ({
    activityData: recordsOf(player.world, 'activity'),
    areaActivityData: recordsOf(player.world, 'areaActivity'),
    regionActivityData: recordsOf(player.world, 'regionActivity'),
    circleActivityGroupData: groupRecordsOf(player, entriesOf('activity')),
  }),

  worldSwitches: {
    '開啟活動 (3001 a1004 r1002 6001-6021)': forAll(open),
    '結束活動 (編號)': forAll(end),
    '活動下一階段 (編號)': forRunning(nextStage),
    '活動過一天 (編號)': forRunning(makeOlder),
    '活動回到日曆 (編號)': forAll(followRow),
  },
});
