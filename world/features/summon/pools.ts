import { JADE } from '@/conf/goods';
import { DAY } from '@/utils/spans';
import { pick, type Random, random } from '../../art/draw';
import { area } from '../../game/area';
import { did } from '../../game/deeds';
import type { Player } from '../../game/Player';
import type { Goods } from '../../game/sheet';
import { needRow, rowsOf } from '../../sheets';
import { activity } from '../activity/blocks';
import { progress } from '../quests/quests';
import { cardOf } from '../warrior/heroes';
import { BLUE, COMMON_POOL, GREEN, LIMIT_POOL, MEET_POOL, NEW_POOL, ORANGE, PURPLE, RED } from './goods';

const FREE_DRAWS = 2011;
const DAILY_DRAWS: Record<number, number> = { [COMMON_POOL]: 2012, [MEET_POOL]: 2019, [LIMIT_POOL]: 2018 };
const noDailyLimit = activity(3998);

const WEIGHTS: Record<number, number> = { [GREEN]: 34, [BLUE]: 38, [PURPLE]: 22, [ORANGE]: 5, [RED]: 1 };
/** Of the good draws in a pool with a wish, so many are the wish. */
const WISH_SHARE = 0.3;
const FAKE_CARDS = 503;

declare module '../../game/deeds' {
  interface Deeds {
    summoned(player: Player, pool: number, count: number): void;
  }
}

const newPool = (templateId: number) => ({
  templateId,
  lotteryCount: 0,
  ensureCount: 0,
  weekCount: 0,
  warriorLotteryResetTime: 0,
  meetWarriorFormId: 0,
  meetMap: {} as Record<number, number>,
});

export type Pool = ReturnType<typeof newPool>;

export const summonsOf = area('summons', () => ({
  pools: Object.fromEntries(rowsOf('warriorLotteryType').map(({ type = 0 }) => [type, newPool(type)])),
  /** So many cards of the next draw are good ones. */
  goodCards: 0,
  hasFirstTicket: false,
}));

export const poolOf = (player: Player, type: number): Pool => summonsOf(player).pools[type];

/** The level that its draws have reached. */
export const infoOf = ({ templateId, lotteryCount }: Pick<Pool, 'templateId' | 'lotteryCount'>) =>
  rowsOf('warriorLotteryInfo').findLast(({ type, openLimit = 0 }) => type === templateId && openLimit <= lotteryCount)!;

/** 1 on the day on which the role was made. */
export function dayOfPlay({ world: { clock }, profile }: Player): number {
  return Math.round((clock.dayStart() - clock.dayStart(profile.createTime)) / DAY) + 1;
}

const colorOf = ({ id }: Goods) => needRow('item', id).color ?? 0;
export const isGood = (award: Goods) => colorOf(award) >= ORANGE;
const isFake = ({ id }: Goods) => needRow('item', id).category === FAKE_CARDS;

/** One of the awards of at least a quality: the quality by its weight, then any award of it. */
export function roll(awards: readonly Goods[], luck: Random, least: number): Goods {
  const colors = [...new Set(awards.map(colorOf))].filter((color) => color >= least);
  let point = luck() * colors.reduce((sum, color) => sum + WEIGHTS[color], 0);
  const color = colors.find((one) => (point -= WEIGHTS[one]) < 0) ?? colors[0];
  const alike = awards.filter((award) => colorOf(award) === color);
  return pick(luck, alike);
}

/** What an operator has granted for this draw. */
export function takeGoodCards(player: Player): number {
  const summons = summonsOf(player);
  const { goodCards } = summons;
  summons.goodCards = 0;
  return goodCards;
}

/** Pays for so many draws and makes them. Cards go into the bag without tips: the client uses them as it shows them. */
export function draw(player: Player, type: number, count: number) {
  const pool = poolOf(player, type);
  const { count: most = 0 } = needRow('warriorLotteryType', type);
  const isRest = type === NEW_POOL && count === most - pool.lotteryCount && count < 10;
  if (count !== 1 && count !== 10 && !isRest) player.refuse('召喚次數不正確');
  if (most > 0 && pool.lotteryCount + count > most) player.refuse('召喚次數不足');
  if (DAILY_DRAWS[type] && !(type === COMMON_POOL && noDailyLimit.isOn(player.world))) {
    player.counter(DAILY_DRAWS[type]).spend(count);
  }
  pay(player, pool, count);

  const goodCards = takeGoodCards(player);
  const luck = random(`summon ${player.profile.id} ${type} ${pool.lotteryCount}`);
  const awardItems = Array.from({ length: count }, (_, i) => drawOne(pool, luck, i < goodCards));
  const fakeCardAwards = awardItems.filter(isFake).flatMap(({ id }) => needRow('item', id).awards ?? []);
  player.bag.give([...awardItems.filter((award) => !isFake(award)), ...fakeCardAwards], true);
  if (type === COMMON_POOL) pool.weekCount += count;

  did('summoned', player, type, count);
  for (let i = 0; i < count; i++) progress(player, 'warriorLottery', type);
  return { ...pool, awardItems, fakeCardAwards };
}

function pay(player: Player, pool: Pool, count: number) {
  const { bag } = player;
  const free = player.counter(FREE_DRAWS);
  const { id, num } = infoOf(pool).consume!;
  const takesJade = needRow('warriorLotteryType', pool.templateId).useDiamond && bag.count(id) < num * count;
  if (pool.templateId === COMMON_POOL && count === 1 && free.left > 0) free.spend();
  else bag.take([takesJade ? { id: JADE, num: needRow('item', id).price!.num * count } : { id, num: num * count }]);
}

/** The pity brings the wish, or without one an orange hero or better. */
function drawOne(pool: Pool, luck: Random, isGranted: boolean): Goods {
  const { commonAwards = [], ensure = 0 } = infoOf(pool);
  const { meetWarriorFormId: wish } = pool;
  const isSure = pool.ensureCount >= ensure;
  const isFirst = pool.templateId === NEW_POOL && !pool.lotteryCount;
  const award = roll(commonAwards, luck, isSure || isGranted ? ORANGE : isFirst ? PURPLE : GREEN);
  const comesTrue = wish > 0 && (isSure || (isGood(award) && luck() < WISH_SHARE));
  pool.lotteryCount++;
  pool.ensureCount = (wish ? comesTrue : isGood(award)) ? 0 : pool.ensureCount + 1;
  if (!comesTrue) return award;
  pool.meetMap[wish] = (pool.meetMap[wish] ?? 0) + 1;
  const { card, warriorId = 0 } = needRow('warriorForm', wish);
  return { id: card || cardOf(warriorId), num: 1 };
}
