import { DAY } from '@/utils/spans';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow } from '../../sheets';
import { sendLetter } from '../mail/letters';
import { regionActivity } from './blocks';

const BOUND = 47911;
const TAKEN = 47912;

const TOKEN = 38000002;
const DAYS = 3;

const rebate = regionActivity(1002);
const recordOf = rebate.area('openRebate', (player) => ({
  /** Paid before the server opened, so it counts in each run. */
  openRebateMoney: player.practised ? 4000 : 0,
  boundRebateTime: 0,
  openRebateReceived: {} as Record<number, number>,
}));

function partOf(player: Player, day: number): number {
  const [limit, first, rest] = needRow('constant', 7426).value!.split('#').map(Number);
  const { openRebateMoney: money } = recordOf(player);
  const sum =
    Math.floor((Math.min(money, limit) * first) / 100) + Math.floor((Math.max(0, money - limit) * rest) / 100);
  return Math.floor(sum / DAYS) + (day === 1 ? sum % DAYS : 0);
}

rebate.on({
  /** Whoever has bound his account in the last days gets the other parts by letter. */
  leave(player) {
    const { boundRebateTime, openRebateReceived: received } = recordOf(player);
    const days = Array.from({ length: DAYS }, (_, i) => i + 1);
    const left = boundRebateTime ? days.filter((day) => !received[day]) : [];
    const num = left.reduce((sum, day) => sum + partOf(player, day), 0);
    const content = '活動已經結束，其餘的返利隨信送上。';
    if (num) sendLetter(player, { title: '開服返利', content, attachment: [{ id: TOKEN, num }] });
  },
});

export default remote({
  activities: [rebate],
  arrive(player) {
    Object.assign(player.profile.commonData, recordOf(player));
  },
  today: [['bound'], ['receiveRebate', 1]],

  methods: {
    bound(player) {
      const record = recordOf(player);
      rebate.need(player);
      if (!record.openRebateMoney) player.refuse('沒有可領取的返利');
      if (record.boundRebateTime) player.refuse('帳號已綁定');
      record.boundRebateTime = player.world.clock.now();
      player.push(BOUND, record.boundRebateTime);
    },

    receiveRebate: takes([int], (player, day) => {
      const { boundRebateTime, openRebateReceived } = recordOf(player);
      const { clock } = player.world;
      rebate.need(player);
      if (!boundRebateTime) player.refuse('請先綁定帳號');
      const today = Math.round((clock.dayStart() - clock.dayStart(boundRebateTime)) / DAY) + 1;
      if (day < 1 || day > DAYS || day > today) player.refuse('尚未達到領取條件');
      if (openRebateReceived[day]) player.refuse('獎勵已領取');
      openRebateReceived[day] = 1;
      const awards = [{ id: TOKEN, num: partOf(player, day) }];
      player.bag.give(awards, true);
      player.push(TAKEN, { day, awards });
    }),
  },
  switches: {
    返利綁定早一日: (player) => {
      const record = recordOf(player);
      if (!record.boundRebateTime) player.refuse('請先綁定帳號');
      record.boundRebateTime -= DAY;
      player.push(BOUND, record.boundRebateTime);
    },
  },
});
