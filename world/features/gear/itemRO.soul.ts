import { chance } from '@/engine/time/sources';
import { count, int, listOf, record } from '../../game/args';
import type { Item } from '../../game/Bag';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow, row, rowsOf } from '../../sheets';
import { constant, oneOf, templateOf } from '../item/things';
import { firstLineup, PROTAGONIST } from '../warrior/heroes';
import { gearOf, ownWarriors } from '../warrior/warriors';
import { change, gear, pushWearer, takeOff, wear, wearAtFirst } from './gear';

const SOUL_STRENGTHENED = 23201;
const SOUL_WORN = 23202;
const SOUL_FORGED = 23203;
const SOUL_WASHED = 23204;
const SOUL_RESET = 23205;
const SOUL_WASH_KEPT = 23207;

const SOUL_RESET_PRICE = 7115;
const SOUL_MATERIAL = 1601;

const [FREE, WORN] = [17, 18];
const FORGING_MATERIAL = 1602;

const soulForgeOf = (item: Item) => {
  const { color = 0, category = 0 } = templateOf(item);
  const slot = needRow('itemCategory', category).category!;
  return row('soulEquipForge', color, slot, row('soulEquip', item.templateId)?.type ?? 0);
};

const everySoul = () => rowsOf('soulEquip').map(({ id = 0 }) => ({ id, num: 1 }));

/** Each piece of soul equipment has two further attributes of its own. */
function newSoulEquip() {
  const attributes = ['hp', 'phyDef', 'magDef', 'agi', 'luck', 'absDmg'];
  const first = Math.floor(chance() * attributes.length);
  const secondAttMap = Object.fromEntries(
    [0, 1].map((step) => {
      const key = attributes[(first + step) % attributes.length];
      return [key, (key === 'hp' ? 100 : 5) + Math.floor(chance() * 10)];
    }),
  );
  return { strengthenLevel: 0, strengthenExp: 0, forge: false, locked: false, secondAttMap };
}

/** Each free piece goes to the first hero who has none of its kind; what nobody needs is fed to others. */
function wearSouls(player: Player) {
  for (const item of player.bag.items.filter(({ packIndex }) => packIndex === FREE)) {
    const { category } = templateOf(item);
    if (!row('soulEquip', item.templateId)) continue;
    const wearer = ownWarriors(player).find(({ templateId }) =>
      gearOf(player, templateId).every((worn) => templateOf(worn).category !== category),
    );
    if (wearer) wear(player, item, wearer.templateId);
    else player.bag.takeItems([{ id: item.id, num: 1 }]);
  }
}

/** Soul equipment. */
export default remote({
  today: [wearSouls],

  methods: {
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
      if (!row('soulEquipLevel', color, item.instance.strengthenLevel + 1)) player.refuse('已達到最高等級');
      if (!feed.length) player.refuse('請選擇強化材料');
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
      soul.strengthenExp = row('soulEquipLevel', color, soul.strengthenLevel + 1) ? exp : 0;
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
      const { washConsumes = [], skillList = [] } = soulForgeOf(item)!;
      player.bag.take(washConsumes);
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
  },

  singlePacks: [FREE, WORN],
  piledCategories: [SOUL_MATERIAL, FORGING_MATERIAL],
  instanceMakers: { [FREE]: newSoulEquip },

  attributes(add, player, warrior) {
    for (const item of gearOf(player, warrior.templateId).filter(({ packIndex }) => packIndex === WORN)) {
      const { attrRatio = 0 } = row('soulEquipLevel', templateOf(item).color ?? 0, item.instance.strengthenLevel) ?? {};
      add(row('soulEquip', item.templateId), 1 + attrRatio);
      add(item.instance.secondAttMap);
    }
  },

  playerOwns: { 150100015: 1, 150200025: 1, 150300036: 1, 150400014: 1, 160100001: 60, 160100002: 5, 160200001: 20 },

  once: {
    wornSouls(player) {
      if (player.practised) for (const id of [150100014, 150200015, 150300014]) wearAtFirst(player, id, PROTAGONIST);
    },

    /** One of each kind, so there are whole sets; one is locked, one forged, and a partner wears one. */
    moreSouls(player) {
      if (!player.practised) return;
      const states: Record<number, object> = {
        150100026: { forge: true, optionSkillId: 5001, strengthenLevel: 12 },
        150200016: { locked: true, strengthenLevel: 4 },
      };
      for (const { id } of player.bag.give(everySoul(), true)) {
        const item = player.bag.item(id);
        Object.assign(item.instance, states[item.templateId]);
      }
      wearAtFirst(player, 150400036, firstLineup[2], { strengthenLevel: 6 });
    },
  },

  switches: {
    禦魂囊裝滿({ bag }) {
      const room = needRow('itemPack', FREE).size! - bag.items.filter(({ packIndex }) => packIndex === FREE).length;
      const kinds = everySoul();
      bag.give(
        Array.from({ length: room }, (_, i) => kinds[i % kinds.length]),
        true,
      );
    },
  },
});
