import { JADE } from '@/conf/goods';
import { chance } from '@/engine/time/sources';
import { DAY } from '@/utils/spans';
import { area } from '../../game/area';
import { count, int, text } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { row, rowsOf } from '../../sheets';
import { givePack, packsOf } from './packs';
import type { PaidGood } from './payments';
import { videoRecords } from './videos';

const CODE_USED = 1605;
const CODE_REFUSED = 1606;
const FIRST_RECHARGE_TAKEN = 4601;
const ZERO_GIFT_BOUGHT = 21350;
const ZERO_GIFT_RETURNED = 21351;
const MINE_DUG = 23101;
const NEWCOMER_STATE = 30021;
const NEWCOMER_DAILY = 30022;
const SUPPLIES_BOUGHT = 30031;
const SUPPLIES_TAKEN = 30032;
const SUPPLIES_RESET = 30033;
const AFTER_RECHARGE_OFFERED = 31101;
const AFTER_RECHARGE_BOUGHT = 31102;

const SUPPLIES = 9201;
const PLATFORM_GIFT = 302;

const codeAwards = [
  { id: JADE, num: 100 },
  { id: 32000001, num: 10 },
];
/** The code that works, and one for each reason to turn a code down. */
const CODE = 'JIANGHU666';
const badCodes: Record<string, number> = {
  EXPIRED: 1002,
  USED: 1003,
  UNUSABLE: 1005,
  BROKEN: 1006,
  EMPTY: 1007,
  BUSY: 1008,
};
const UNKNOWN_CODE = 1001;
const TAKEN_CODE = 1004;

const STONE = 33200001;
/** By how much a dig with each pick brings the miner on. */
const picks: Record<number, number> = { 33200002: 1, 33200003: 10 };
const MINE_RATES = [1, 1, 1, 1, 1, 2, 2, 2, 4, 4, 8, 16];

const newcomerAwards = [{ id: 10100011, num: 2000 }];

interface ZeroGift {
  templateId: number;
  buyTime: number;
  returnTime: number;
}

const giftsOf = area('gifts', () => ({
  codes: [] as string[],
  firstRecharge: [] as number[],
  zero: {} as Record<number, ZeroGift>,
}));

/** Whole days from a moment's day to today. */
const daysSince = ({ world: { clock } }: Player, time: number) =>
  Math.round((clock.dayStart() - clock.dayStart(time)) / DAY);

const afterRecharge = (id: number, duration: number): PaidGood => ({
  isOnOffer: ({ profile, world }) => (profile.triggerAfterRechargeTime[id] ?? 0) + duration > world.clock.now(),
  sold(player) {
    player.profile.triggerAfterRechargeTime[id] = 0;
    player.push(AFTER_RECHARGE_BOUGHT, id);
  },
});

const supplies: PaidGood = {
  isRight: true,
  isOnOffer: ({ profile }) => !profile.simpleData.supplyGiftTime,
  sold(player) {
    player.profile.simpleData.supplyGiftTime = player.world.clock.now();
    player.push(SUPPLIES_BOUGHT, player.profile.simpleData.supplyGiftTime);
  },
};

function resetSupplies(player: Player) {
  Object.assign(player.profile.simpleData, { supplyGiftTime: 0, supplyGiftReceiveds: [] });
  player.push(SUPPLIES_RESET);
}

export default remote({
  today: [['buyZeroGift', 1], ['receiveNewHandDailyAward']],

  methods: {
    useGiftCode: takes([text], (player, code) => {
      const { codes } = giftsOf(player);
      const name = code.trim().toUpperCase();
      const refusal = Object.hasOwn(badCodes, name) ? badCodes[name] : name === CODE ? 0 : UNKNOWN_CODE;
      if (refusal) player.refuse([CODE_REFUSED, refusal]);
      if (codes.includes(name)) player.refuse([CODE_REFUSED, TAKEN_CODE]);
      codes.push(name);
      player.bag.give(codeAwards, true);
      player.push(CODE_USED, codeAwards);
    }),

    receiveFirstRecharge: takes([int], (player, id) => {
      const { firstRecharge } = giftsOf(player);
      const { type = 0, day = 1, awards = [] } = row('firstRecharge', id) ?? player.refuse('獎勵不存在');
      const paid = player.profile.firstRechargeTimes[type];
      if (!paid || daysSince(player, paid) + 1 < day) player.refuse('尚未達到領取條件');
      if (firstRecharge.includes(id)) player.refuse('獎勵已領取');
      firstRecharge.push(id);
      player.bag.give(awards, true);
      player.push(FIRST_RECHARGE_TAKEN, id);
    }),

    triggerAfterRechargeGift: takes([int], (player, id) => {
      const { firstRechargeTimes, triggerAfterRechargeTime } = player.profile;
      const { showDay = 0 } = row('afterRechargeGift', id) ?? player.refuse('禮包不存在');
      const paid = firstRechargeTimes[1];
      if (!paid || daysSince(player, paid) < showDay) player.refuse('禮包尚未開放');
      if (id in triggerAfterRechargeTime) player.refuse('禮包已出現過');
      triggerAfterRechargeTime[id] = player.world.clock.now();
      player.push(AFTER_RECHARGE_OFFERED, id);
    }),

    buyZeroGift: takes([int], (player, id) => {
      const { zero } = giftsOf(player);
      const { buyDiamond = 0, awards = [] } = row('zeroGift', id) ?? player.refuse('禮包不存在');
      if (zero[id]) player.refuse('禮包已購買');
      if (buyDiamond) player.bag.take([{ id: JADE, num: buyDiamond }]);
      zero[id] = { templateId: id, buyTime: player.world.clock.now(), returnTime: 0 };
      player.bag.give(awards, true);
      player.push(ZERO_GIFT_BOUGHT, zero[id]);
    }),

    /** The price comes back on the day after. */
    receiveZeroGift: takes([int], (player, id) => {
      const gift = giftsOf(player).zero[id] ?? player.refuse('禮包尚未購買');
      const { buyDiamond = 0 } = row('zeroGift', id)!;
      if (gift.returnTime || !buyDiamond) player.refuse('獎勵已領取');
      if (!daysSince(player, gift.buyTime)) player.refuse('明日才可領取');
      gift.returnTime = player.world.clock.now();
      player.bag.give([{ id: JADE, num: buyDiamond }], true);
      player.push(ZERO_GIFT_RETURNED, gift);
    }),

    receiveNewHandDailyAward(player) {
      const { simpleData } = player.profile;
      const { clock } = player.world;
      if (clock.isToday(simpleData.newHandDailyAwardTime ?? 0)) player.refuse('今日獎勵已領取');
      simpleData.newHandDailyAwardTime = clock.now();
      player.bag.give(newcomerAwards, true);
      player.push(NEWCOMER_DAILY, newcomerAwards);
    },

    receiveSupplyGift(player) {
      const { simpleData } = player.profile;
      const { supplyGiftTime = 0, supplyGiftReceiveds = [] } = simpleData;
      if (!supplyGiftTime) player.refuse('尚未購買補給');
      const today = daysSince(player, supplyGiftTime) + 1;
      const due = rowsOf('supplyGift').filter(({ id, day = 1 }) => day <= today && !supplyGiftReceiveds.includes(id));
      if (!due.length) player.refuse('今日補給已領取');
      simpleData.supplyGiftReceiveds = [...supplyGiftReceiveds, ...due.map(({ id }) => id)];
      player.bag.give(
        due.map(({ award }) => award!),
        true,
      );
      player.push(
        SUPPLIES_TAKEN,
        due.map(({ id }) => id),
      );
    },

    /** The multiplier of each dig was drawn with the one before. */
    findMine: takes([int, count], (player, pick, num) => {
      const { commonData } = player.profile;
      const step = picks[pick] ?? player.refuse('該物品無法使用');
      player.bag.take([{ id: pick, num }]);
      const { mineCount = 0, mineRate = 0 } = commonData;
      const { floor = 0, ceil = 0 } = rowsOf('mineLevel').findLast((level) => level.count! <= mineCount)?.stone ?? {};
      const stones = num * Math.max(1, mineRate) * Math.round(floor + chance() * (ceil - floor));
      const found = {
        mineRate: MINE_RATES[Math.floor(chance() * MINE_RATES.length)],
        mineCount: mineCount + num * step,
      };
      Object.assign(commonData, found);
      player.bag.give([{ id: STONE, num: stones }], true);
      player.push(MINE_DUG, { num: stones, templateId: STONE, ...found });
    }),

    /** What a platform gives for having been asked to. */
    receiveGift: takes([int], (player, id) => {
      if (row('gift', id)?.type !== PLATFORM_GIFT) player.refuse('禮包不存在');
      givePack(player, id);
    }),
  },

  areas(player) {
    const { firstRecharge, zero } = giftsOf(player);
    return {
      giftData: {
        firstRechargeReceiveds: firstRecharge,
        gifts: Object.values(packsOf(player)),
        ...videoRecords(player),
      },
      zeroGiftData: { gifts: Object.values(zero) },
    };
  },

  daily(player) {
    const { newHandDailyAwardTime = 0, supplyGiftReceiveds = [] } = player.profile.simpleData;
    player.push(NEWCOMER_STATE, { newHandDailyAwardTime });
    // Who has taken all supplies can buy them again.
    if (supplyGiftReceiveds.length === rowsOf('supplyGift').length) resetSupplies(player);
  },

  paidGoods: {
    [SUPPLIES]: supplies,
    ...Object.fromEntries(
      rowsOf('afterRechargeGift').map(({ id = 0, shopItemId, duration = 0 }) => [
        shopItemId,
        afterRecharge(id, duration),
      ]),
    ),
  },

  switches: {
    '挖到礦 (下次的倍率)': (player, value) => {
      const { commonData } = player.profile;
      const mineRate = Number(value);
      if (!MINE_RATES.includes(mineRate)) player.refuse('沒有這個倍率');
      commonData.mineRate = mineRate;
      player.push(MINE_DUG, { num: 0, templateId: STONE, mineRate, mineCount: commonData.mineCount ?? 0 });
    },
    補給重置: resetSupplies,
    /** No message takes a payment back, so the client learns of it when it comes back. */
    忘記首儲: (player) => {
      Object.assign(player.profile, { firstRechargeTimes: {}, triggerAfterRechargeTime: {} });
      player.profile.activityData.totalRecharge = 0;
      giftsOf(player).firstRecharge = [];
      player.connection?.close();
    },
    '改送首儲回禮 (1到6)': (player, value) => {
      const { id = 0 } = row('afterRechargeGift', Number(value)) ?? player.refuse('禮包不存在');
      player.profile.triggerAfterRechargeTime[id] = player.world.clock.now();
      player.push(AFTER_RECHARGE_OFFERED, id);
    },
  },
});
