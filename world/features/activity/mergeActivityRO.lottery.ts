import { DAILY_POINTS } from '@/conf/goods';
import { chance } from '@/engine/time/sources';
import { globalInfoOf } from '../../game/globalInfo';
import type { Player } from '../../game/Player';
import { remote } from '../../game/remote';
import { each } from '../../game/today';
import { needRow, rowsOf } from '../../sheets';
import { activity } from './blocks';
import { keepGroup } from './mergeGroups';

const DRAWN = 44415;
const NEW_DAY = 44416;

const STEPS = 7401;

const lottery = activity(7006);
keepGroup(lottery, 'mergeLotteryGroup');

const drawsOf = lottery.area('mergeLottery', () => ({ drawn: [] as number[], bigCount: 0, time: 0 }));

lottery.on({
  login(player) {
    const time = player.world.clock.now();
    Object.assign(drawsOf(player), { drawn: [], time });
    player.push(NEW_DAY, time);
  },
  leave: (player) => Object.assign(drawsOf(player), { drawn: [], bigCount: 0, time: 0 }),
});

export default remote({
  activities: [lottery],
  arrive(player: Player) {
    const { drawn, bigCount, time } = drawsOf(player);
    Object.assign(player.profile.activityData, {
      mergeLotteryAward: drawn,
      mergeLotteryBigCount: bigCount,
      mergeLotteryTime: time,
    });
  },

  today: each('mergeLottery', [1, 2, 3, 4, 5]),

  methods: {
    /** The points of the day unlock draws, and stay. */
    mergeLottery(player) {
      lottery.need(player);
      const draws = drawsOf(player);
      const need = String(needRow('constant', STEPS).value).split('#')[draws.drawn.length];
      if (!need) player.refuse('今日抽獎次數已用完');
      if (player.bag.count(DAILY_POINTS) < Number(need)) player.refuse('每日活躍不足');
      const hung = rowsOf('mergeLottery').filter(
        ({ id, group }) => group === globalInfoOf(player.world).mergeLotteryGroup && !draws.drawn.includes(id),
      );
      const { id, awardItem, bigAward } = hung[Math.floor(chance() * hung.length)] ?? player.refuse('燈籠已經抽完');
      draws.drawn.push(id);
      if (bigAward) draws.bigCount++;
      if (awardItem) player.bag.give([awardItem], true);
      player.push(DRAWN, id);
    },
  },
});
