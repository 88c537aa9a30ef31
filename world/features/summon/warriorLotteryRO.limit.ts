import { count, int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { rowsOf } from '../../sheets';
import { activity, Wares } from '../activity/blocks';
import { LIMIT_POOL } from './goods';
import { draw, infoOf, poolOf } from './pools';

const WISHED = 2260;
const DRAWN = 2261;
const GIFT_BOUGHT = 2262;
const GIFTS = 2263;

/** By the kind of a pack's limit. */
const PERIODS = ['run', 'run', 'day', 'week', 'month'] as const;

const limited = activity(3033);

const gifts = new Wares(limited, 'limitLotteryGifts', {
  wares: rowsOf('warriorLimitLotteryGift').map(({ id, award, consume, shopId, limitNum, limitType = 0 }) => ({
    id,
    awards: award,
    costs: consume ? [consume] : [],
    shopItem: shopId,
    limit: limitNum,
    per: PERIODS[limitType],
  })),
  sold: (player, { templateId, bought }) =>
    player.push(GIFT_BOUGHT, { templateId, bought, refreshTime: player.world.clock.now() }),
});

/** The limited pool and its packs. */
export default remote({
  activities: [limited],
  paidGoods: gifts.paidGoods,

  today: [['buyGift', 1]],

  methods: {
    limitWarriorId: takes([int], (player, formId) => {
      limited.need(player);
      const pool = poolOf(player, LIMIT_POOL);
      if (!infoOf(pool).advancedIds!.includes(formId)) player.refuse('無法指定該夥伴');
      pool.meetWarriorFormId = formId;
      player.push(WISHED, formId);
    }),

    limitLottery: takes([count], (player, num) => {
      limited.need(player);
      if (!poolOf(player, LIMIT_POOL).meetWarriorFormId) player.refuse('選擇心願夥伴後才可召喚');
      player.push(DRAWN, draw(player, LIMIT_POOL, num));
    }),

    getLimitGiftList(player) {
      const refreshTime = player.world.clock.now();
      const records = gifts.records(player).map((record) => ({ ...record, refreshTime }));
      player.push(GIFTS, records);
    },

    buyGift: takes([int], (player, id) => gifts.buy(player, id)),
  },
});
