import { int } from '../../game/args';
import { remote } from '../../game/remote';
import { magic } from '../../operator/magic';
import { row } from '../../sheets';
import { end, followRow, makeOlder, nextStage, open } from './byHand';
import type { Kind } from './schedule';

/** By the status that is asked for. The last two are none, and stand for the next stage and the next day. */
const operations: Record<number, typeof open> = { 1: followRow, 2: open, 3: end, 4: nextStage, 5: makeOlder };

const update = (answer: 90007 | 90008 | 90009, kind: Kind) =>
  magic(answer, [int, int], (player, id, status) => {
    if (!row(kind, id)) player.refuse('沒有這個活動');
    const operate = operations[status] ?? player.refuse('沒有這個狀態');
    operate(player.world, { kind, id });
  });

export default remote({
  methods: {
    activityUpdate: update(90007, 'activity'),
    areaActivityUpdate: update(90008, 'areaActivity'),
    regionActivityUpdate: update(90009, 'regionActivity'),
  },
});
