import { count, int } from '../../game/args';
import { globalInfoOf } from '../../game/globalInfo';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { codeAddress } from '../platform/codes';
import {
  credit,
  forgetHeard,
  lastOrder,
  moneyGood,
  openOrder,
  priceOf,
  renewTodayRecharge,
  settleOrder,
  TOKEN,
  tellUnheard,
} from './payments';

const OPEN = 101;
const PAY_INFO = 90201;
const PAID = 90202;

const PAY_OPEN = 2;
const SMALLEST_OFFER = 101;
const TEST_TOKEN = 38000001;

function checkOpen(player: Player) {
  if (!(globalInfoOf(player.world).flags & PAY_OPEN)) player.refuse('儲值功能尚未開啟');
}

function setOpen({ world }: Player, open: boolean) {
  const info = globalInfoOf(world);
  info.flags = open ? info.flags | PAY_OPEN : info.flags & ~PAY_OPEN;
  for (const player of world.online) player.push(OPEN, open);
}

export default remote({
  methods: {
    /** What the publisher's SDK needs to know of a purchase. */
    getPayInfo: takes([int, count], (player, id, num) => {
      checkOpen(player);
      const good = moneyGood(player, id, num);
      player.push(PAY_INFO, {
        orderId: openOrder(player, id, num),
        productId: String(id),
        productName: good.name,
        count: num,
        amount: priceOf(good, num),
        currency: 'TWD',
        roleId: String(player.profile.id),
        serverId: player.server,
      });
    }),

    /** Pays with tokens in place of money. What is bought answers as after a payment (`Remote.paidGoods`). */
    useToken: takes([int, count], (player, id, num) => {
      checkOpen(player);
      const good = moneyGood(player, id, num);
      const price = priceOf(good, num);
      const isTester = player.profile.authority === 1;
      const token = isTester && player.bag.count(TOKEN) < price ? TEST_TOKEN : TOKEN;
      player.bag.take([{ id: token, num: price }]);
      credit(player, good, num);
    }),
  },

  arrive: renewTodayRecharge,
  enter: tellUnheard,
  leave: forgetHeard,
  daily: renewTodayRecharge,

  profile: () => ({ firstRechargeTimes: {}, triggerAfterRechargeTime: {} }),

  worldSwitches: {
    '已付款 (訂單編號)': (world, orderId) => settleOrder(world, orderId.trim()),
  },

  switches: {
    出示可保存的付款碼: (player) =>
      player.push(PAY_INFO, { qrCode: codeAddress(openOrder(player, SMALLEST_OFFER, 1)) }),
    出示待查詢的付款碼: (player) => player.push(PAY_INFO, { qrUrl: `wx/${openOrder(player, SMALLEST_OFFER, 1)}.png` }),
    掃碼付款: (player) => settleOrder(player.world, lastOrder(player) ?? player.refuse('訂單不存在')),
    '買下商品 (id)': (player, id) => credit(player, moneyGood(player, Number(id), 1), 1),
    卡號或密碼錯誤: (player) => player.push(PAID, { code: 0, msg: '卡號或密碼錯誤' }),
    付款失敗: (player) => player.push(PAID, { code: 0, msg: '付款失敗，請稍後再試！' }),
    開放儲值: (player) => setOpen(player, true),
    關閉儲值: (player) => setOpen(player, false),
    給30仙玉: (player) => void player.bag.give([{ id: TOKEN, num: 30 }]),
    收走仙玉與測試代幣: ({ bag }) => {
      for (const id of [TOKEN, TEST_TOKEN]) bag.take([{ id, num: bag.count(id) }]);
    },
    '測試帳號 (0或1)': (player, value) => player.changeProfile({ authority: value === '1' ? 1 : 0 }),
  },
});
