import { remote } from '../../game/remote';
import { needRow } from '../../sheets';
import { NEW_POOL } from './goods';
import { dayOfPlay, poolOf } from './pools';

const NEW_WARRIOR_CLOSED = 2204;

export default remote({
  methods: {
    /** The first pool goes when its draws or its days are over. */
    closeNewWarrior(player) {
      const { count = 0, days = 0 } = needRow('warriorLotteryType', NEW_POOL);
      if (poolOf(player, NEW_POOL).lotteryCount < count && dayOfPlay(player) < days) player.refuse('新手召喚尚未結束');
      player.profile.simpleData.warriorNewClosed = true;
      player.push(NEW_WARRIOR_CLOSED);
    },
  },
});
