import { JADE } from '@/conf/goods';
import { chance } from '@/engine/time/sources';
import { area } from '../../game/area';
import { int, listOf } from '../../game/args';
import type { Item } from '../../game/Bag';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { each } from '../../game/today';
import { needRow, row, rowsOf } from '../../sheets';
import { constant, merge, templateOf } from '../item/things';
import { progress } from '../quests/quests';
import { PROTAGONIST } from '../warrior/heroes';
import { pushWarrior, warriorOf } from '../warrior/warriors';
import { armOf, arms, ORANGE } from './arms';
import {
  consumedOf,
  type Growth,
  growthOf,
  handbookOf,
  ownWeapons,
  starRow,
  WEAPONS,
  weaponOf,
  wornBy,
} from './weapons';

const TAKEN_OFF = 1470;
const PUT_ON = 1471;
const HANDBOOK_AWARD = 1472;
const STAR_RAISED = 1473;
const QUALITY_RAISED = 1474;
const RESET = 1475;
const FORGED = 1476;
const LEVEL_AWARD = 1478;
const WOULD_RETURN = 1479;

const SCORE = 10100175;
const HANDBOOK_JADE = { usual: 6701, legendary: 6702 };
const FORGE_COSTS: Record<number, number> = { 1: 6704, 2: 6705 };
const FORGE_SCORES = 7424;
const BAG_LIMIT = 7425;

/** Who has played for long: what he has, who wears it, and how far it has been raised. */
const PRACTISED: [name: string, growth?: Partial<Growth>][] = [
  ['青竹劍', { star: 6, warriorTemplateId: PROTAGONIST }],
  ['潑墨筆', { star: 3, warriorTemplateId: 221 }],
  ['停雲劍', { star: 6, warriorTemplateId: 223 }],
  ...['霽月劍', '負山戟', '七星杖', '潑墨筆', '潑墨筆', '停雲劍', '負山戟'].map((name): [string] => [name]),
  ...['青竹劍', '青竹劍', '蒲葉扇', '蒲葉扇', '撥珠筆', '守更槍', '夜行刀', '提燈杖'].map((name): [string] => [name]),
];
const LOCKED = '守更槍';
/** Their awards in the handbook wait. */
const UNPAID = ['七星杖', '夜行刀'];

const luckOf = area('forgeLuck', () => ({ color: 0, exp: 0 }));

const pairsIn = (id: number): Goods[] =>
  constant(id)
    .split('#')
    .map((pair) => pair.split('_').map(Number))
    .map(([key, num]) => ({ id: key, num }));

const isLegendary = ({ templateId }: { templateId: number }) =>
  !!needRow('warriorForm', needRow('weapon', templateId).formId!).initGrade;

const pushWearer = (player: Player, item: Item) => {
  const { warriorTemplateId } = growthOf(item);
  if (warriorTemplateId) pushWarrior(player, warriorTemplateId);
};

/** Takes what the weapon's next step costs, and remembers it. */
function payStep(player: Player, item: Item, sameIds: number[], commonIds: number[]) {
  const { sameNum = 0, commonNum = 0, advance, consumeList = [] } = starRow(item);
  if (sameIds.length !== sameNum || commonIds.length !== commonNum) player.refuse('消耗的神兵數量不符');
  const fodder = [...sameIds, ...commonIds].map((id) => weaponOf(player, id));
  const isSpared = (other: Item) =>
    other === item || other.lock || growthOf(other).star > 1 || growthOf(other).warriorTemplateId;
  if (new Set(fodder).size < fodder.length || fodder.some(isSpared)) player.refuse('該神兵不能作為升星材料');
  if (fodder.some((other) => templateOf(other).color !== templateOf(item).color)) player.refuse('僅可消耗同品神兵');
  if (fodder.slice(0, sameNum).some(({ templateId }) => templateId !== item.templateId))
    player.refuse('僅可消耗同名神兵');
  if (!advance && fodder.slice(sameNum).some(isLegendary)) player.refuse('傳說神兵不能作為升星材料');
  const costs = consumeList as Goods[];
  player.bag.take(costs);
  player.bag.takeItems(fodder.map(({ id }) => ({ id, num: 1 })));
  const consumed = consumedOf(player);
  const weapons = fodder.map(({ templateId }) => ({ id: templateId, num: 1 }));
  consumed[item.id] = merge([...(consumed[item.id] ?? []), ...weapons, ...costs]);
}

/** What the stars of a weapon have cost that came with them. */
function pastCosts(item: Item): Goods[] {
  const { color } = templateOf(item);
  const other = arms.find((arm) => arm.color === color && arm.id !== item.templateId)!.id;
  const steps = Array.from({ length: growthOf(item).star - 1 }, (_, i) =>
    needRow('weaponStar', item.templateId, i + 1),
  );
  return merge(
    steps.flatMap(({ sameNum = 0, commonNum = 0, consumeList }) => [
      ...[item.templateId, other].map((id, i) => ({ id, num: [sameNum, commonNum][i] })),
      ...(consumeList as Goods[]),
    ]),
  ).filter(({ num }) => num);
}

function drawWeapon(player: Player, type: number): number {
  const luck = luckOf(player);
  const pool = rowsOf('weaponGroup').filter((one) => one.type === type);
  const wished = pool.filter(({ itemId }) => needRow('item', itemId!).color === luck.color);
  luck.color = 0;
  const choices = wished.length ? wished : pool;
  let left = chance() * choices.reduce((sum, { weight = 0 }) => sum + weight, 0);
  return (choices.find(({ weight = 0 }) => (left -= weight) < 0) ?? choices[0]).itemId!;
}

/** What the smith has learnt may lead over several levels at once. */
function learn({ profile: { commonData } }: Player, exp: number) {
  commonData.weaponForgeExp += exp;
  for (;;) {
    const { exp: need = 0 } = needRow('weaponForgeLevel', commonData.weaponForgeLevel);
    const isTop = !row('weaponForgeLevel', commonData.weaponForgeLevel + 1);
    if (isTop) commonData.weaponForgeExp = 0;
    if (isTop || commonData.weaponForgeExp < need) return;
    commonData.weaponForgeExp -= need;
    commonData.weaponForgeLevel++;
  }
}

/** The divine weapons: who wears them, how they are forged and raised, and their handbook. */
export default remote({
  today: [...each('receiveLevelAward', [2, 3]), ...each('receiveActiveAward', [210100008, 210100017])],

  methods: {
    /** A hero's old weapon goes to whoever has worn the new one. */
    equip: takes([int, int], (player, id, warriorId) => {
      const item = weaponOf(player, id);
      warriorOf(player, warriorId);
      const before = growthOf(item).warriorTemplateId;
      if (before === warriorId) player.refuse('已穿戴該神兵');
      const old = wornBy(player, warriorId);
      if (old) growthOf(old).warriorTemplateId = before;
      growthOf(item).warriorTemplateId = warriorId;
      for (const wearer of [warriorId, before]) if (wearer) pushWarrior(player, wearer);
      player.push(PUT_ON, { itemVO: item, ...(old && { oldItemVO: old }) });
    }),

    unequip: takes([int], (player, id) => {
      const item = weaponOf(player, id);
      const { warriorTemplateId } = growthOf(item);
      if (!warriorTemplateId) player.refuse('沒有人穿戴該神兵');
      growthOf(item).warriorTemplateId = 0;
      pushWarrior(player, warriorTemplateId);
      player.push(TAKEN_OFF, item);
    }),

    upgradeStar: takes([int, listOf(int), listOf(int)], (player, id, sameIds, commonIds) => {
      const item = weaponOf(player, id);
      if (!row('weaponStar', item.templateId, growthOf(item).star + 1)) player.refuse('該神兵已滿星');
      payStep(player, item, sameIds, commonIds);
      growthOf(item).star++;
      pushWearer(player, item);
      player.push(STAR_RAISED, item);
    }),

    /** It begins its stars anew, and what went into the old ones can't come back. */
    upgradeColor: takes([int, listOf(int), listOf(int)], (player, id, sameIds, commonIds) => {
      const item = weaponOf(player, id);
      const { nextId } = starRow(item);
      if (!nextId) player.refuse('該神兵無法提升品質');
      payStep(player, item, sameIds, commonIds);
      delete consumedOf(player)[id];
      item.templateId = nextId!;
      growthOf(item).star = 1;
      handbookOf(player)[item.templateId] ??= false;
      pushWearer(player, item);
      player.push(QUALITY_RAISED, item);
    }),

    getResetAwards(player) {
      const entries = ownWeapons(player).map(({ id }) => [id, recordsOf(consumedOf(player)[id] ?? [])]);
      player.push(WOULD_RETURN, Object.fromEntries(entries));
    },

    resetWeapon: takes([int], (player, id) => {
      const item = weaponOf(player, id);
      if (growthOf(item).star === 1) player.refuse('該神兵無需還原');
      const goods = consumedOf(player)[id] ?? [];
      delete consumedOf(player)[id];
      growthOf(item).star = 1;
      player.bag.give(goods, true);
      pushWearer(player, item);
      player.push(RESET, { awardItems: recordsOf(goods), item });
    }),

    forge: takes([int], (player, type) => {
      const cost = FORGE_COSTS[type] ?? player.refuse('沒有這種打造方式');
      if (ownWeapons(player).length >= Number(constant(BAG_LIMIT))) player.refuse('神兵背包已達上限，先前往升星吧！');
      player.bag.take(pairsIn(cost));
      const id = drawWeapon(player, type);
      const newWeapon = !(id in handbookOf(player));
      player.bag.give(
        [
          { id, num: 1 },
          { id: SCORE, num: pairsIn(FORGE_SCORES).find((one) => one.id === type)!.num },
        ],
        true,
      );
      learn(player, needRow('weaponForgeExp', type, needRow('item', id).color!).exp! + luckOf(player).exp);
      luckOf(player).exp = 0;
      progress(player, 'weaponForge');
      const { weaponForgeLevel, weaponForgeExp } = player.profile.commonData;
      player.push(FORGED, { awardItem: { id, num: 1 }, type, newWeapon, weaponForgeLevel, weaponForgeExp });
    }),

    receiveLevelAward: takes([int], (player, level) => {
      const { weaponForgeLevel, weaponLevelReceiveds } = player.profile.commonData;
      const { awardList = [] } = row('weaponForgeLevel', level) ?? player.refuse('沒有這個等級');
      if (level > weaponForgeLevel) player.refuse('神匠等級不足');
      if (weaponLevelReceiveds.includes(level)) player.refuse('獎勵已領取');
      weaponLevelReceiveds.push(level);
      player.bag.give(awardList as Goods[], true);
      player.push(LEVEL_AWARD, level);
    }),

    receiveActiveAward: takes([int], (player, id) => {
      if (handbookOf(player)[id] !== false) player.refuse('獎勵無法領取');
      handbookOf(player)[id] = true;
      const { usual, legendary } = HANDBOOK_JADE;
      const num = Number(constant(isLegendary({ templateId: id }) ? legendary : usual));
      player.bag.give([{ id: JADE, num }], true);
      player.push(HANDBOOK_AWARD, id);
    }),
  },

  singlePacks: [WEAPONS],
  instanceMakers: { [WEAPONS]: (): Growth => ({ star: 1, warriorTemplateId: 0 }) },
  arrivals: {
    [WEAPONS]: (player, { templateId }) => {
      handbookOf(player)[templateId] ??= false;
    },
  },

  areas: (player) => ({ warriorData: { weaponPhotoData: { owned: handbookOf(player) } } }),

  attributes(add, player, { templateId }) {
    const worn = wornBy(player, templateId);
    if (worn) add(row('weapon', worn.templateId), 1 + (starRow(worn).attrRatio ?? 0) / 100);
  },

  playerOwns: { 32400013: 300 },

  once: {
    forge({ profile: { commonData }, practised }) {
      Object.assign(commonData, { weaponForgeLevel: 1, weaponForgeExp: 0, weaponLevelReceiveds: [] });
      if (practised) Object.assign(commonData, { weaponForgeLevel: 2, weaponForgeExp: 40, weaponLevelReceiveds: [1] });
    },
    weapons(player) {
      if (!player.practised) return;
      const given = player.bag.give(
        PRACTISED.map(([name]) => ({ id: armOf(name), num: 1 })),
        true,
      );
      for (const [i, { id }] of given.entries()) Object.assign(player.bag.item(id).instance, PRACTISED[i][1]);
      const locked = given.find(({ templateId }) => templateId === armOf(LOCKED))!;
      player.bag.item(locked.id).lock = true;
      for (const { id } of given) consumedOf(player)[id] = pastCosts(player.bag.item(id));
      for (const id in handbookOf(player)) handbookOf(player)[id] = !UNPAID.map(armOf).includes(Number(id));
    },
  },

  switches: {
    '下次鍛造品質 (3-5)': (player, value) => {
      luckOf(player).color = Number(value) || ORANGE;
    },
    下次鍛造連升兩級: (player) => {
      const { weaponForgeLevel: level } = player.profile.commonData;
      const needs = [level, level + 1].map((one) => row('weaponForgeLevel', one)?.exp ?? 0);
      luckOf(player).exp = needs[0] + needs[1];
    },
    神兵囊裝滿(player) {
      const room = Number(constant(BAG_LIMIT)) - ownWeapons(player).length;
      player.bag.give(
        Array.from({ length: room }, (_, i) => ({ id: arms[i % arms.length].id, num: 1 })),
        true,
      );
    },
  },
});

const recordsOf = (goods: Goods[]) => goods.map(({ id, num }) => ({ templateId: id, num }));
