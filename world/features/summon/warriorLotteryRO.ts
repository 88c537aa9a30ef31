import { count, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each } from '../../game/today';
import { needRow, row, rowsOf } from '../../sheets';
import { newWarrior, ownWarriors, warriorOf } from '../warrior/warriors';
import { COMMON_POOL, LIMIT_POOL, MEET_POOL, NEW_POOL, NEW_TICKET, RELATION_POOL } from './goods';
import { dayOfPlay, draw, infoOf, poolOf, summonsOf } from './pools';

const DRAWN = 2201;
const WEEK_AWARD_TAKEN = 2203;
const WEEK_RESET = 2205;
const WISHED = 2230;
const MET = 2231;

const SUMMONING = 5008;
const FEATURES: Record<number, number> = { [NEW_POOL]: 500801, [COMMON_POOL]: 50080202, [RELATION_POOL]: 50080201 };
const MEETING = 500804;
const WEEK_SPAN = 200;
/** The hero whom the first pool shows. */
const SHOWN_HERO = 510;

const takenOf = ({ profile }: Player): number[] => (profile.simpleData.warriorLotteryWeekCountReceiveds ??= []);
const weekAwardsLeft = (player: Player) =>
  rowsOf('warriorLotteryWeekCountAward').filter(({ id }) => !takenOf(player).includes(id));

function needFeature(player: Player, id: number) {
  if (!player.hasFeature(id)) player.refuse('功能尚未開放');
}

function giveFirstTicket(player: Player) {
  const summons = summonsOf(player);
  if (player.practised || summons.hasFirstTicket || !player.hasFeature(SUMMONING)) return;
  summons.hasFirstTicket = true;
  player.bag.give([{ id: NEW_TICKET, num: 1 }]);
}

function checkWish(player: Player, formId: number) {
  const isAmong = (type: number) => infoOf(poolOf(player, type)).advancedIds!.includes(formId);
  if (!isAmong(MEET_POOL) && !isAmong(LIMIT_POOL)) player.refuse('無法指定該夥伴');
  const form =
    warriorOf(player, needRow('warriorForm', formId).warriorId!).forms[formId] ?? player.refuse('形態尚未啟動');
  const isFullyAwakened =
    form.awakenStage > 0 &&
    !row('warriorAwakenStage', formId, form.awakenStage + 1) &&
    form.awakenSkillList.every(({ awakenSkillId, level }) => !row('warriorAwakenSkill', awakenSkillId, level + 1));
  if (!isAmong(MEET_POOL) && !isFullyAwakened) player.refuse('夥伴滿覺醒後即可設定');
}

/** An answer without cards tells how the pool stands. */
const pushPool = (player: Player, type: number) =>
  player.push(DRAWN, { ...poolOf(player, type), awardItems: [], fakeCardAwards: [] });

const amountIn = (value: string) => Math.max(0, Math.floor(Number(value)) || 0);

/** The pools that are always there. */
export default remote({
  today: each('receiveWeekCountAward', [1, 2]),

  methods: {
    lottery: takes([int, count], (player, type, num) => {
      needFeature(player, FEATURES[type]);
      const { days = -1 } = needRow('warriorLotteryType', type);
      const isOver = days >= 0 && dayOfPlay(player) > days;
      if (isOver || (type === NEW_POOL && player.profile.simpleData.warriorNewClosed))
        player.refuse('新手召喚已經結束');
      if (poolOf(player, type).weekCount >= WEEK_SPAN && weekAwardsLeft(player).length) {
        player.refuse('有未領取的獎勵，請領取後再進行召喚');
      }
      player.push(DRAWN, draw(player, type, num));
    }),

    /** The bar begins anew when the last of its awards is taken. */
    receiveWeekCountAward: takes([int], (player, id) => {
      const pool = poolOf(player, COMMON_POOL);
      const { count: need = 0, award = [] } = row('warriorLotteryWeekCountAward', id) ?? player.refuse('獎勵不存在');
      if (takenOf(player).includes(id)) player.refuse('獎勵已領取');
      if (pool.weekCount < need) player.refuse('獎勵尚未達成');
      takenOf(player).push(id);
      player.bag.give(award, true);
      player.push(WEEK_AWARD_TAKEN, id);
      if (weekAwardsLeft(player).length) return;
      takenOf(player).length = 0;
      pool.weekCount = Math.max(0, pool.weekCount - WEEK_SPAN);
      pool.warriorLotteryResetTime = player.world.clock.now();
      player.push(WEEK_RESET);
    }),

    /** The same wish again takes it back. */
    meetWarriorId: takes([int], (player, formId) => {
      needFeature(player, MEETING);
      const pool = poolOf(player, MEET_POOL);
      const isSame = formId === pool.meetWarriorFormId;
      if (!isSame) checkWish(player, formId);
      pool.meetWarriorFormId = isSame ? 0 : formId;
      player.push(WISHED, pool.meetWarriorFormId);
    }),

    meetLottery: takes([count], (player, num) => {
      if (!poolOf(player, MEET_POOL).meetWarriorFormId) player.refuse('選擇心願夥伴後才可召喚');
      player.push(MET, draw(player, MEET_POOL, num));
    }),
  },

  areas: (player) => ({ lotteryData: { pools: Object.values(summonsOf(player).pools) } }),
  arrive: giveFirstTicket,
  deeds: { opened: giveFirstTicket },

  once: {
    /** Who has played for long has drawn the first pool empty, and can wish for the hero whom he got there. */
    summons(player) {
      if (!player.practised) return;
      player.profile.simpleData.warriorNewClosed = true;
      poolOf(player, NEW_POOL).lotteryCount = needRow('warriorLotteryType', NEW_POOL).count!;
      Object.assign(poolOf(player, COMMON_POOL), { lotteryCount: 45, weekCount: 45, ensureCount: 12 });
      ownWarriors(player).push(newWarrior(SHOWN_HERO));
    },
  },

  switches: {
    '本週召喚次數 (次數)': (player, value) => {
      const pool = poolOf(player, COMMON_POOL);
      pool.weekCount = amountIn(value);
      pool.lotteryCount = Math.max(pool.lotteryCount, pool.weekCount);
      pushPool(player, COMMON_POOL);
    },
    '新手召喚剩餘 (次數)': (player, value) => {
      poolOf(player, NEW_POOL).lotteryCount = Math.max(
        0,
        needRow('warriorLotteryType', NEW_POOL).count! - amountIn(value),
      );
      pushPool(player, NEW_POOL);
    },
    '下次召喚全是好卡 (或幾張)': (player, value) => {
      summonsOf(player).goodCards = amountIn(value) || 10;
    },
  },
});
