import { chance } from '@/engine/time/sources';
import { count, flag, int, listOf, optional, record } from '../../game/args';
import type { Item } from '../../game/Bag';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { needRow, row, rowsOf } from '../../sheets';
import { takeOff, wear } from '../gear/gear';
import { checkStanding } from '../quests/quests';
import { gearOf, pushWarrior, recordOf, warriorOf } from '../warrior/warriors';
import { itemUses } from './itemUses';

/** The bag of things that are used. */
const PROPS = 2;

const EQUIPPED = 1406;
const STRENGTHENED = 1407;
const FORGED = 1408;
const FRAGMENTS_MERGED = 1409;
const STONE_WORN = 1410;
const STONE_RAISED = 1411;
const STONES_RESOLVED = 1412;
const USED = 1413;
const SPIRITS_RESOLVED = 1414;
const EXPLORED = 1415;
const FRAGMENTS_RECYCLED = 1417;
const SPIRIT_RESET = 1418;
const ORANGE_STONES = 1419;
const STRENGTH_RESET = 1421;
const STAMINA_BOUGHT = 1440;
const CHAIN_SKILL_CHOSEN = 1446;
const SOUL_STRENGTHENED = 23201;
const SOUL_WORN = 23202;
const SOUL_FORGED = 23203;
const SOUL_WASHED = 23204;
const SOUL_RESET = 23205;
const SOUL_WASH_KEPT = 23207;

const JADE = 10100001;
const STONE_DUST = 10100071;
const SPIRIT_EXPERIENCE = 10100111;
const ANTIQUE_STONE = 10100121;
const STAMINA = 2000;
/** Stamina that one purchase brings. */
const PORTION = 60;

const STAMINA_OF_EXPLORATION = 1501;
const STONE_SLOT_LEVELS = 7410;
const SOUL_RESET_PRICE = 7115;

const ORANGE = 5;
const FREE_GIFT = 308;
const COUNTED_FRAGMENTS = [707, 708, 709];
const ANTIQUE_FRAGMENT = 704;
const SPIRIT = 1101;
const SOUL_MATERIAL = 1601;

const templateOf = ({ templateId }: Item) => needRow('item', templateId);
const constant = (id: number) => needRow('constant', id).value!;
const oneOf = <T>(list: readonly T[]): T => list[Math.floor(chance() * list.length)];
const times = (goods: Goods[], num: number): Goods[] => goods.map((one) => ({ id: one.id, num: one.num * num }));

function merge(goods: Goods[]): Goods[] {
  const sums = new Map<number, number>();
  for (const { id, num } of goods) sums.set(id, (sums.get(id) ?? 0) + num);
  return [...sums].map(([id, num]) => ({ id, num }));
}

/** One of the player's things, if the sheet knows it: equipment, a devil stone or soul equipment. */
function gear(player: Player, id: number, sheet: 'equip' | 'devilStone' | 'soulEquip'): Item {
  const item = player.bag.item(id);
  const known = sheet === 'devilStone' ? row(sheet, item.templateId, 1) : row(sheet, item.templateId);
  return known ? item : player.refuse('這件物品不能這樣使用');
}

/** Whoever wears the thing is stronger or weaker now. */
const pushWearer = (player: Player, { pos }: Item) => pos && pushWarrior(player, pos);

/**
 * Puts things on or takes them off, and tells the warriors concerned. Gives what the answer says: the things that have
 * moved, and the warrior's attributes before and after.
 */
function change(player: Player, warriorId: number, run: () => Item[]) {
  const warrior = warriorOf(player, warriorId);
  const oldWarriorVO = recordOf(player, warrior);
  const wearers = new Map(player.bag.items.map(({ id, pos }) => [id, pos]));
  const moved = [...new Set(run())];
  const concerned = new Set([warriorId, ...moved.flatMap(({ id, pos }) => [pos, wearers.get(id)!])]);
  concerned.delete(0);
  for (const id of concerned) pushWarrior(player, id);
  if (player.world.faults.reversed) moved.reverse();
  return { moved, oldWarriorVO, newWarriorVO: recordOf(player, warrior) };
}

function pushWorn(
  player: Player,
  code: typeof EQUIPPED | typeof STONE_WORN | typeof SOUL_WORN,
  { moved, ...warriors }: ReturnType<typeof change>,
) {
  player.push(code, { resultList: moved.map((updateVO) => ({ updateVO })), ...warriors });
}

/** Orange stones that are worn open the mirages. */
function checkOrangeStones(player: Player) {
  const worn = player.bag.items.filter((item) => item.packIndex === 10 && templateOf(item).color! >= ORANGE).length;
  if (worn <= player.profile.devilStoneEquipMaxNum) return;
  player.profile.devilStoneEquipMaxNum = worn;
  player.push(ORANGE_STONES, worn);
}

/** Takes things away for what they leave. */
function resolve(
  player: Player,
  ids: number[],
  answer: typeof STONES_RESOLVED | typeof SPIRITS_RESOLVED | typeof FRAGMENTS_RECYCLED,
  worth: (item: Item) => Goods,
) {
  const items = ids.map((id) => player.bag.item(id));
  if (items.some((item) => item.pos || item.lock)) player.refuse('穿戴或鎖定中的物品不能分解');
  const awards = merge(items.map(worth));
  player.bag.takeItems(items.map(({ id, num }) => ({ id, num })));
  player.bag.give(awards, true);
  player.push(answer, awards);
}

const soulForgeOf = (item: Item) => {
  const { color = 0, category = 0 } = templateOf(item);
  const slot = needRow('itemCategory', category).category!;
  return row('soulEquipForge', color, slot, row('soulEquip', item.templateId)?.type ?? 0);
};

export default remote({
  methods: {
    /** `choice`: the template of the chosen award, for packs that let the player choose. */
    useItem: takes([int, count, optional(int, 0)], (player, id, num, choice) => {
      const { bag } = player;
      const item = bag.item(id);
      const { category = 0, resNum = 0, awards = [], usable } = templateOf(item);
      if (!usable) player.refuse('該物品無法使用');
      const use = itemUses.get(category);
      if (use?.(player, templateOf(item), num)) {
        bag.takeItems([{ id, num }]);
        return;
      }
      const chosen = category === FREE_GIFT ? awards.filter((award) => award.id === choice) : awards;
      if (!chosen.length) player.refuse('請選擇獎勵');
      bag.takeItems([{ id, num: COUNTED_FRAGMENTS.includes(category) ? num * resNum : num }]);
      const awardList = times(chosen, num);
      bag.give(awardList, true);
      player.push(USED, { templateId: item.templateId, awardList });
    }),

    lockItem: takes([int], ({ bag }, id) => {
      const item = bag.item(id);
      item.lock = !item.lock;
      bag.pushItem(item);
    }),

    /** Makes everything of which there are enough fragments. */
    forgeFragment(player) {
      const { bag } = player;
      const ready = bag.items.flatMap((item) => {
        const { category = 0, resNum = 0, forgeResult = 0 } = templateOf(item);
        const num = forgeResult && row('itemCategory', category)?.type === 7 ? Math.floor(item.num / resNum) : 0;
        return num ? [{ used: { id: item.id, num: num * resNum }, made: { id: forgeResult, num } }] : [];
      });
      if (!ready.length) player.refuse('碎片不足');
      const made = ready.map((one) => one.made);
      bag.takeItems(ready.map((one) => one.used));
      bag.give(made, true);
      player.push(FRAGMENTS_MERGED, made);
    },

    /** Ends early when what the player looks for has been found. `needNum` is 0 when he has enough of it. */
    equipExplore: takes([int, count, int, int], (player, placeId, num, target, needNum) => {
      const { majorAwardList = [] } = row('equipExplore', placeId) ?? player.refuse('這裡無法探索');
      const [first, second, copper] = majorAwardList;
      let found = player.bag.count(target);
      const explored = [];
      while (explored.length < Math.min(num, 10)) {
        const awardItems = [copper, { id: oneOf([first, second]).id, num: 1 + Math.floor(chance() * 2) }];
        explored.push({ order: explored.length + 1, awardItems });
        for (const award of awardItems) if (award.id === target) found += award.num;
        if (needNum > 0 && found >= needNum) break;
      }
      player.counter(STAMINA).spend(explored.length * Number(constant(STAMINA_OF_EXPLORATION)));
      player.bag.give(merge(explored.flatMap(({ awardItems }) => awardItems)), true);
      player.push(EXPLORED, explored);
    }),

    buyStrength: takes([count, flag], (player, num) => {
      player.counter(STAMINA).buy(num, PORTION);
      player.push(STAMINA_BOUGHT, num * PORTION);
    }),

    // Equipment

    equip: takes([int, listOf(int)], (player, warriorId, ids) => {
      const items = ids.map((id) => gear(player, id, 'equip'));
      pushWorn(
        player,
        EQUIPPED,
        change(player, warriorId, () => items.flatMap((item) => wear(player, item, warriorId))),
      );
    }),

    strengthen: takes([int, count], (player, id, levels) => {
      const item = gear(player, id, 'equip');
      const { type = 0, strengthenMax = 0 } = needRow('equip', item.templateId);
      const { strengthenLevel = 0 } = item.instance ?? {};
      if (strengthenLevel + levels > strengthenMax) player.refuse('已達強化上限');
      for (let level = strengthenLevel; level < strengthenLevel + levels; level++) {
        player.bag.take(needRow('equipStrengthen', type, level).consumeList!);
      }
      item.instance = { strengthenLevel: strengthenLevel + levels, strengthenExp: 0 };
      pushWearer(player, item);
      player.push(STRENGTHENED, { itemId: id, ...item.instance });
    }),

    strengthenReset: takes([int], (player, id) => {
      const item = gear(player, id, 'equip');
      const { strengthenLevel = 0 } = item.instance ?? {};
      if (!strengthenLevel) player.refuse('該裝備無需重置');
      player.bag.take([{ id: JADE, num: needRow('formula', 'warriorStrengthenReset').prices![0] }]);
      const { type = 0 } = needRow('equip', item.templateId);
      const paid = Array.from({ length: strengthenLevel }, (_, level) => needRow('equipStrengthen', type, level));
      const awardList = merge(paid.flatMap(({ consumeList }) => consumeList!));
      item.instance = { strengthenLevel: 0, strengthenExp: 0 };
      player.bag.give(awardList, true);
      pushWearer(player, item);
      player.push(STRENGTH_RESET, { itemId: id, awardList });
    }),

    forge: takes([int], (player, id) => {
      const item = gear(player, id, 'equip');
      const { forgeResult } = templateOf(item);
      if (!forgeResult) player.refuse('該裝備已是最高品階');
      player.bag.take(needRow('equip', item.templateId).forgeConsumes!);
      item.templateId = forgeResult!;
      pushWearer(player, item);
      player.push(FORGED, { item });
      checkStanding(player, 'warriorEquipGrade');
    }),

    selectEquipChainSkill: takes([int, int, count], (player, warriorId, chainId, place) => {
      const warrior = warriorOf(player, warriorId);
      const { grade = 0, skillList = [] } = row('equipChain', chainId) ?? player.refuse('沒有這個啟靈');
      const pieces = gearOf(player, warriorId).filter(({ packIndex }) => packIndex === 7);
      const reached = pieces.length === 6 && pieces.every((item) => templateOf(item).grade! >= grade);
      const skillId = skillList[place - 1];
      if (!reached || !skillId) player.refuse('裝備品階不足，尚未啟靈');
      warrior.chainSkills[chainId] = skillId;
      player.push(CHAIN_SKILL_CHOSEN, { warriorId, chainId, skillId });
    }),

    // Devil stones

    equipDevilStone: takes([int, int, count], (player, warriorId, id, pos) => {
      const item = gear(player, id, 'devilStone');
      const level = Number(constant(STONE_SLOT_LEVELS).split('#')[pos - 1] ?? Number.POSITIVE_INFINITY);
      if (warriorOf(player, warriorId).level < level) player.refuse('該槽位尚未開啟');
      const result = change(player, warriorId, () => {
        item.instance.pos = pos;
        return wear(player, item, warriorId);
      });
      pushWorn(player, STONE_WORN, result);
      checkOrangeStones(player);
    }),

    unequipDevilStone: takes([int, int, count], (player, warriorId, id) => {
      const item = gear(player, id, 'devilStone');
      if (item.pos !== warriorId) player.refuse('該夥伴沒有佩戴這顆魄晶');
      pushWorn(
        player,
        STONE_WORN,
        change(player, warriorId, () => takeOff(item)),
      );
    }),

    upgradeDevilStone: takes([int], (player, id) => {
      const item = gear(player, id, 'devilStone');
      const level = item.instance.strengthenLevel + 1;
      const next = row('devilStone', item.templateId, level) ?? player.refuse('魄晶已滿級');
      player.bag.take([{ id: STONE_DUST, num: next.upgradeNum! }]);
      item.instance.strengthenLevel = level;
      pushWearer(player, item);
      player.push(STONE_RAISED, id);
    }),

    resolveDevilStone: takes([listOf(int)], (player, ids) => {
      for (const id of ids) gear(player, id, 'devilStone');
      resolve(player, ids, STONES_RESOLVED, ({ templateId, instance }) => ({
        id: STONE_DUST,
        num: needRow('devilStone', templateId, instance.strengthenLevel).resolveNum!,
      }));
    }),

    // Soul equipment

    soulEquip: takes([int, int], (player, warriorId, id) => {
      const item = gear(player, id, 'soulEquip');
      const { moved, ...warriors } = change(player, warriorId, () => wear(player, item, warriorId));
      player.push(SOUL_WORN, { resultList: moved, ...warriors });
    }),

    unSoulEquip: takes([int, int], (player, warriorId, id) => {
      const item = gear(player, id, 'soulEquip');
      if (item.pos !== warriorId) player.refuse('該夥伴沒有穿戴這件禦魂');
      const { moved, ...warriors } = change(player, warriorId, () => takeOff(item));
      player.push(SOUL_WORN, { resultList: moved, ...warriors });
    }),

    soulEquipLock: takes([int], (player, id) => {
      const item = gear(player, id, 'soulEquip');
      item.instance.locked = !item.instance.locked;
      player.bag.pushItem(item);
    }),

    /** Feeds materials and other pieces to one. Each fifth level raises one of its further attributes. */
    soulEquipStrengthen: takes([int, listOf(record({ id: int, num: count }))], (player, id, feed) => {
      const item = gear(player, id, 'soulEquip');
      const { color = 0 } = templateOf(item);
      let exp = item.instance.strengthenExp;
      for (const { id: fedId, num } of feed) {
        const fed = player.bag.item(fedId);
        const { category, resNum = 0, color: quality = 0 } = templateOf(fed);
        const spared = fed === item || fed.pos || fed.instance?.locked || fed.instance?.forge;
        if (spared || (category !== SOUL_MATERIAL && !row('soulEquip', fed.templateId)))
          player.refuse('該物品不能作為強化材料');
        exp +=
          category === SOUL_MATERIAL
            ? resNum * num
            : needRow('soulEquipLevel', quality, fed.instance.strengthenLevel).awardExp!;
      }
      player.bag.takeItems(feed);
      const soul = item.instance;
      for (;;) {
        const { consumeExp = 0 } = needRow('soulEquipLevel', color, soul.strengthenLevel);
        if (exp < consumeExp || !row('soulEquipLevel', color, soul.strengthenLevel + 1)) break;
        exp -= consumeExp;
        soul.strengthenLevel++;
        if (soul.strengthenLevel % 5 === 0) soul.secondAttMap[oneOf(Object.keys(soul.secondAttMap))] += 10;
      }
      soul.strengthenExp = exp;
      pushWearer(player, item);
      player.push(SOUL_STRENGTHENED, { itemId: id, ...soul });
    }),

    soulEquipForge: takes([int], (player, id) => {
      const item = gear(player, id, 'soulEquip');
      const forge = soulForgeOf(item) ?? player.refuse('該禦魂不能神鑄');
      if (item.instance.forge) player.refuse('該禦魂已經神鑄');
      player.bag.take(forge.consumes!);
      Object.assign(item.instance, { forge: true, optionSkillId: oneOf(forge.skillList!) });
      pushWearer(player, item);
      player.push(SOUL_FORGED, { itemId: id, ...item.instance });
    }),

    soulEquipWash: takes([int], (player, id) => {
      const item = gear(player, id, 'soulEquip');
      if (!item.instance.forge) player.refuse('當前禦魂還未神鑄');
      const { consumes = [], skillList = [] } = soulForgeOf(item)!;
      player.bag.take([{ id: consumes[0].id, num: 1 }]);
      const washSkillId = oneOf(skillList.filter((skill) => skill !== item.instance.optionSkillId));
      item.instance.washSkillId = washSkillId;
      player.push(SOUL_WASHED, { itemId: id, washSkillId });
    }),

    soulEquipSaveWash: takes([int], (player, id) => {
      const { instance } = gear(player, id, 'soulEquip');
      if (!instance.washSkillId) player.refuse('沒有可保存的洗煉結果');
      Object.assign(instance, { optionSkillId: instance.washSkillId, washSkillId: 0 });
      player.push(SOUL_WASH_KEPT, id);
    }),

    soulEquipRest: takes([int], (player, id) => {
      const item = gear(player, id, 'soulEquip');
      if (!item.instance.forge) player.refuse('當前禦魂還未神鑄');
      const [price, num] = constant(SOUL_RESET_PRICE).split('_').map(Number);
      player.bag.take([{ id: price, num }]);
      Object.assign(item.instance, { forge: false, optionSkillId: 0, washSkillId: 0 });
      player.bag.give(soulForgeOf(item)!.resetAwardList!, true);
      pushWearer(player, item);
      player.push(SOUL_RESET, id);
    }),

    // Spirits and antiques

    resolveElf: takes([listOf(int)], (player, ids) =>
      resolve(player, ids, SPIRITS_RESOLVED, (item) => {
        const { category, color = 1 } = templateOf(item);
        return category === SPIRIT ? { id: SPIRIT_EXPERIENCE, num: 100 * color } : player.refuse('只能分解禦靈');
      }),
    ),

    elfReset: takes([int], (player, id) => {
      const item = player.bag.item(id);
      const { level = 1 } = item.instance ?? {};
      if (templateOf(item).category !== SPIRIT || level <= 1) player.refuse('該禦靈無需重置');
      player.bag.take([{ id: JADE, num: needRow('formula', 'resetElf').prices![0] }]);
      const awards = [{ id: SPIRIT_EXPERIENCE, num: 100 * (level - 1) }];
      item.instance = { ...item.instance, level: 1, exp: 0 };
      player.bag.pushItem(item);
      player.bag.give(awards, true);
      player.push(SPIRIT_RESET, awards);
    }),

    resolveCollectionFragment: takes([listOf(int)], (player, ids) =>
      resolve(player, ids, FRAGMENTS_RECYCLED, (item) => {
        const { category, color = 1 } = templateOf(item);
        if (category !== ANTIQUE_FRAGMENT) player.refuse('只能回收古玩碎片');
        return { id: ANTIQUE_STONE, num: item.num * needRow('collectionFragment', color).stoneNum! };
      }),
    ),
  },

  switches: {
    '給物品 (id 數量)': ({ bag }, value) => {
      const [id, num = 1] = value.split(/\D+/).filter(Boolean).map(Number);
      bag.give([{ id: needRow('item', id).id!, num }]);
    },
    一次三十件物品: ({ bag }) => {
      const goods = rowsOf('item').filter(({ category }) => row('itemCategory', category!)?.packIndex === PROPS);
      bag.give(goods.slice(0, 30).map(({ id }, i) => ({ id: id!, num: i + 1 })));
    },
    '穿戴結果倒序 (1 / 0)': ({ world }, value) => {
      world.faults.reversed = value !== '0';
    },
  },
});
