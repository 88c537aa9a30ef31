import { INN_COPPER, INN_EXP, InnIncome, YAOHE_ITEM } from '@/conf/inn/InnConstants';
import { CounterId } from '@/conf/profile/CounterId';
import { HOUR, MINUTE } from '@/utils/spans';
import { flag, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow, row } from '../../sheets';
import { progress } from '../quests/quests';
import { addExp, copper, fillTill, innOf, isOpen, madeBy, pushTill, tillLimit, WAITER } from './inn';

const COLLECTED = 4312;
const TILL_AFTER_ABSENCE = 4332;
const ABSENCE = 4335;
const SHOUTED = 4344;

/** Absence pays from the first to the second. */
const [SHORTEST, LONGEST] = [10 * MINUTE, 12 * HOUR];
/** What a minute of it brings a full staff, for each level of the inn. */
const A_MINUTE = { copper: 6, exp: 0.25 };
/** Nobody carries more copper. */
const FULL_PURSE = 99_999_999;

function payAbsence(player: Player, away: number) {
  if (away < SHORTEST || !isOpen(player)) return;
  const { inn, staff } = innOf(player);
  const places = staff.filter(({ type }) => type === WAITER);
  const [currWaiterNum, maxWaiterNum] = [places.filter(({ warriorId }) => warriorId).length, places.length];
  const awardRate = 60 + (40 * currWaiterNum) / maxWaiterNum;
  const offlineTime = Math.min(away, LONGEST);
  const earned = (rate: number) => Math.floor(((offlineTime / MINUTE) * rate * inn.level * awardRate) / 100);
  const [currency, exp] = [fillTill(player, earned(A_MINUTE.copper)), earned(A_MINUTE.exp)];
  addExp(player, exp);
  player.push(TILL_AFTER_ABSENCE, inn.currency);
  player.push(ABSENCE, {
    currency,
    exp,
    offlineTime,
    currWaiterNum,
    maxWaiterNum,
    awardRate,
    showFullCurrency: currency < earned(A_MINUTE.copper),
    showFullExp: away > LONGEST,
  });
}

export default remote({
  methods: {
    receiveFurnitureAward: takes([int], (player, kind) => {
      const { inn, furniture } = innOf(player);
      const isCopper = kind === InnIncome.COPPER;
      const makers = furniture.filter((piece) => {
        const made = madeBy(player, piece);
        return made && (made.id === INN_COPPER) === isCopper;
      });
      const goods = makers.map((piece) => madeBy(player, piece)!);
      if (isCopper && inn.currency) goods.push(copper(inn.currency));
      if (!goods.length) player.refuse('暫無可領取的收益');
      const showFly = !isCopper || player.bag.count(INN_COPPER) < FULL_PURSE;
      if (showFly) {
        player.bag.give(goods);
        for (const piece of makers) Object.assign(piece, { lastAwardTime: player.world.clock.now(), award: null });
        if (isCopper) inn.currency = 0;
      }
      const furnitureList = showFly ? makers.map((piece) => ({ ...piece })) : [];
      player.push(COLLECTED, { furnitureList, innVO: { currency: inn.currency, receiveType: kind }, showFly });
    }),

    yaohe: takes([flag], (player, auto) => {
      const { inn } = innOf(player);
      const now = player.world.clock.now();
      if (!isOpen(player) || (auto && !player.hasFeature(100215))) player.refuse('功能尚未開放');
      if (inn.yaoheStartTime + inn.yaoheContinueTime > now) player.refuse('當前正在吆喝中！');
      const [each, most] = String(needRow('constant', 2808).value)
        .split('_')
        .map((seconds) => Number(seconds) * 1000);
      const from = Math.max(now, inn.yaoheFinishTime);
      const fitting = Math.floor((now + most - from) / each);
      if (fitting < 1) player.refuse('吆喝時長已達上限');
      const { left } = player.counter(CounterId.YAOHE);
      const count = auto ? Math.max(1, Math.min(fitting, left + player.bag.count(YAOHE_ITEM))) : 1;
      if (left) player.counter(CounterId.YAOHE).spend(Math.min(left, count));
      if (count > left) player.bag.take([{ id: YAOHE_ITEM, num: count - left }]);
      inn.yaoheStartTime = now;
      inn.yaoheContinueTime = row('innInfo', inn.level)?.yaoheTime ?? 0;
      inn.yaoheFinishTime = from + each * count;
      player.push(SHOUTED, count);
      progress(player, 'innShout');
    }),
  },

  areas(player) {
    const { inn, furniture, skins, staff } = innOf(player);
    const skinRecords = skins.map((skin) => ({ ...skin, active: true }));
    return { innData: { inn, furnitureList: furniture, skinRecords, professionList: staff } };
  },

  enter(player) {
    const { leftTime } = innOf(player);
    innOf(player).leftTime = 0;
    if (leftTime) payAbsence(player, player.world.clock.now() - leftTime);
  },

  leave(player) {
    innOf(player).leftTime = player.world.clock.now();
  },

  valueItems: { [INN_EXP]: { count: (player) => innOf(player).inn.exp, add: addExp } },

  switches: {
    '客棧離線 (小時)': (player, hours) => payAbsence(player, (Number(hours) || 3) * HOUR),
    客棧錢箱裝滿: (player) => {
      fillTill(player, tillLimit(player));
      pushTill(player);
    },
  },
});
