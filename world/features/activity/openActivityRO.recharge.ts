import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { rowsOf } from '../../sheets';
import { sendRest } from '../mail/letters';
import { renewTodayRecharge } from '../shop/payments';
import { activity, Ladder } from './blocks';
import { daysOf } from './calendar';

const TAKEN = 21701;

const recharge = activity(3012);

/** Those of the run's present day. The next day has its own, and begins with nothing paid. */
const prizes = new Ladder(recharge, 'openRecharge', {
  rungs: ({ world }) =>
    rowsOf('openRecharge')
      .filter(({ day }) => day === recharge.day(world))
      .map(({ id, needMoney: need = 0, awards = [] }) => ({ id, need, awards })),
  measure(player) {
    renewTodayRecharge(player);
    return player.profile.activityData.todayRecharge ?? 0;
  },
});

/** By letter, what he has paid for on a day that is over. He may have been away since. */
function sendRestOfDay(player: Player) {
  const { todayRecharge = 0, todayRechargeRefreshTime: paidAt = 0 } = player.profile.activityData;
  const paidOn = daysOf(player.world, { ...recharge.run(player.world), stopTime: paidAt + 1 });
  const { taken } = prizes.of(player);
  const due = rowsOf('openRecharge').filter(
    ({ id, day, needMoney = 0 }) => day === paidOn && needMoney <= todayRecharge && !taken.includes(id),
  );
  taken.push(...due.map(({ id }) => id));
  const awards = due.flatMap(({ awards = [] }) => awards);
  sendRest(player, '開服儲值', awards, true);
}

recharge.on({ payDayOver: sendRestOfDay });

const showTaken = (player: Player) => {
  player.profile.activityData.openRechargeReceived = prizes.of(player).taken;
};

export default remote({
  activities: [recharge],
  arrive: showTaken,
  methods: {
    receiveOpenRecharge: takes([int], (player, id) => {
      prizes.claim(player, id);
      player.push(TAKEN, id);
    }),
  },
});
