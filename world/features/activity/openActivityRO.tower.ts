import { flag, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { row } from '../../sheets';
import { activity } from './blocks';
import { payWithJade } from './payWithJade';

const MADE = 30081;
const REMINDS = 30082;
const RENEWED = 30083;

const VOUCHER = 10100144;

const tower = activity(3021);
const made = tower.area('towerExchange', () => ({ times: {} as Record<number, number>, reminds: [] as number[] }));

function show(player: Player): void {
  const { times, reminds } = made(player);
  Object.assign(player.profile.activityData, { towerExchangeTimes: times, towerExchangeReminds: reminds });
}

tower.on({
  join(player) {
    show(player);
    player.push(RENEWED);
  },
});

/** Tower vouchers buy awards, each so many times. */
export default remote({
  activities: [tower],
  arrive: show,
  playerOwns: { [VOUCHER]: 30 },
  methods: {
    towerExchange: takes([int], (player, id) => {
      tower.need(player);
      const { num = 0, awardItem, consumeItems = [] } = row('towerExchange', id) ?? player.refuse('兌換不存在');
      const { times } = made(player);
      if ((times[id] ?? 0) >= num) player.refuse('兌換次數已用完');
      payWithJade(player, consumeItems);
      times[id] = (times[id] ?? 0) + 1;
      player.bag.give([{ id: awardItem!.id!, num: awardItem!.num! }]);
      show(player);
      player.push(MADE, { templateId: id, times: times[id] });
    }),

    remindTowerExchange: takes([int, flag], (player, id, remind) => {
      const state = made(player);
      state.reminds = [...state.reminds.filter((one) => one !== id), ...(remind ? [id] : [])];
      show(player);
      player.push(REMINDS, state.reminds);
    }),
  },
});
