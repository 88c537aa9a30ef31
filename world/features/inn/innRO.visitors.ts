import { INN_EXP, YAOHE_ITEM } from '@/conf/inn/InnConstants';
import { HOUR } from '@/utils/spans';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { renewShop } from '../shop/shopRO';
import { copper, innOf, isOpen } from './inn';
import { forget, letIn, MERCHANT, sendOff, TROUBLEMAKER, troublemakers, visitors, visitorsOf } from './visitors';

const MAGIC_SHOP = 4325;
const FURNITURE_TROUBLE = 4341;
const SOLVED = 4343;

const TROUBLE_EVERY = HOUR / 2;
const MERCHANT_SHOP = 601;
/** Hours of the day at which he comes, from the last one of yesterday to the first one of tomorrow. */
const MERCHANT_HOURS = [-4, 10, 20, 34];

/** In the order in which they come. Those of furniture name the category that they befall. */
const troubles: { id: number; name: string; category?: number; awards: Goods[] }[] = [
  { id: 4, name: '桌子壞了', category: 1001, awards: [copper(200)] },
  { id: 1, name: '醉漢', awards: [copper(300), { id: INN_EXP, num: 20 }] },
  { id: 6, name: '蜘蛛網', category: 1006, awards: [{ id: INN_EXP, num: 30 }] },
  { id: 3, name: '可疑的箱子', awards: [{ id: YAOHE_ITEM, num: 1 }] },
  { id: 5, name: '灶台走水', category: 1005, awards: [copper(200), { id: INN_EXP, num: 10 }] },
  { id: 2, name: '小賊', awards: [copper(500)] },
];

function makeTrouble(player: Player, { id, category }: (typeof troubles)[number]) {
  if (troublemakers[id]) return letIn(player, TROUBLEMAKER, id);
  const piece = innOf(player).furniture.find((one) => !one.troubleId && Math.floor(one.templateId / 100) === category);
  if (!piece) return;
  piece.troubleId = id;
  player.push(FURNITURE_TROUBLE, { templateId: piece.templateId, troubleId: id });
}

const shopOf = (player: Player) => {
  const merchant = visitorsOf(player).find(({ npcType }) => npcType === MERCHANT);
  return merchant ? { type: MERCHANT_SHOP, refreshTime: merchant.refreshTime, continueTime: 0 } : null;
};

function bringShop(player: Player) {
  renewShop(player, MERCHANT_SHOP);
  letIn(player, MERCHANT);
  player.push(MAGIC_SHOP, shopOf(player));
}

/** Brings what is due, and looks again when the next thing is. However long the player was away, one trouble waits. */
function keepTime(player: Player) {
  const { clock } = player.world;
  const state = innOf(player);
  const now = clock.now();
  const comings = MERCHANT_HOURS.map((hour) => clock.dayStart() + hour * HOUR);
  const last = comings.findLast((time) => time <= now)!;
  if (isOpen(player) && state.merchantTime < last) {
    state.merchantTime = last;
    bringShop(player);
  }
  if (state.troubleTime <= now) {
    if (isOpen(player) && state.troubleTime) makeTrouble(player, troubles[state.troubles++ % troubles.length]);
    state.troubleTime = now + TROUBLE_EVERY;
  }
  player.remind('inn', [...comings, state.troubleTime], (later) => later.connection && keepTime(later));
}

/** He comes, or goes if he is there. */
function toggle(player: Player, npcType: number) {
  if (npcType !== MERCHANT) sendOff(player, npcType) || letIn(player, npcType);
  else if (sendOff(player, MERCHANT)) player.push(MAGIC_SHOP, null);
  else bringShop(player);
}

export default remote({
  methods: {
    solveTrouble: takes([int], (player, id) => {
      const piece = innOf(player).furniture.find(({ templateId }) => templateId === id);
      const troubleId = (piece ?? visitorsOf(player).find((one) => one.id === id))?.troubleId;
      const trouble = troubles.find((one) => one.id === troubleId) ?? player.refuse('麻煩已經過去了');
      if (piece) piece.troubleId = 0;
      else forget(player, id);
      player.bag.give(trouble.awards, true);
      player.push(SOLVED, { id, troubleId: trouble.id, awardList: trouble.awards });
    }),
  },

  areas: (player) => ({ innData: { npcList: visitorsOf(player), magicShop: shopOf(player) } }),

  enter: keepTime,

  switches: Object.fromEntries([
    ...Object.entries(visitors).map(([type, [name]]) => [
      `客棧訪客：${name}`,
      (player: Player) => toggle(player, +type),
    ]),
    ...troubles.map((trouble) => [`客棧麻煩：${trouble.name}`, (player: Player) => makeTrouble(player, trouble)]),
  ]),
});
