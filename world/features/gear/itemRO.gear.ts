import { COPPER, JADE } from '@/conf/goods';
import type { Goods } from '@/core/ui';
import { chance } from '@/engine/time/sources';
import { count, int, listOf } from '../../game/args';
import type { Item } from '../../game/Bag';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow, row, rowsOf } from '../../sheets';
import { constant, merge, templateOf } from '../item/things';
import { checkStanding, progress, questsOf } from '../quests/quests';
import { firstLineup, PROTAGONIST } from '../warrior/heroes';
import { gearOf, ownWarriors, warriorOf } from '../warrior/warriors';
import { change, gear, pushWearer, pushWorn, wear, wearAtFirst } from './gear';

const EQUIPPED = 1406;
const STRENGTHENED = 1407;
const FORGED = 1408;
const EXPLORED = 1415;
const STRENGTH_RESET = 1421;
const CHAIN_SKILL_CHOSEN = 1446;

const FIRST_PIECE = 60100001;
const MATERIALS = 336;
const STAMINA = 2000;
const STAMINA_OF_EXPLORATION = 1501;

const [FREE, WORN] = [6, 7];
const SLOTS = 6;

const wornBy = (player: Player, warriorId: number) =>
  gearOf(player, warriorId).filter(({ packIndex }) => packIndex === WORN);

/** Equipment and copper always turn up; of anything else there are none, one or two. */
function find(award: Goods): Goods[] {
  const num = award.id === COPPER || row('equip', award.id) ? award.num : Math.floor(chance() * 2.8);
  return num ? [{ id: award.id, num }] : [];
}

/** Gives the protagonist six new pieces. The client sees them put on. */
function dress(player: Player, pieceOf: (slot: number) => { grade: number; strengthenLevel: number }) {
  const pieces = Array.from({ length: SLOTS }, (_, slot) => {
    const { grade, strengthenLevel } = pieceOf(slot);
    const [{ id }] = player.bag.give([{ id: FIRST_PIECE + slot * 100_000 + grade - 1, num: 1 }], true);
    return Object.assign(player.bag.item(id), { instance: { strengthenLevel, strengthenExp: 0 } });
  });
  putOn(player, PROTAGONIST, pieces);
}

function putOn(player: Player, warriorId: number, items: Item[]) {
  const worn = change(player, warriorId, () => items.flatMap((item) => wear(player, item, warriorId)));
  pushWorn(player, EQUIPPED, worn);
  checkStanding(player, 'equipWorn');
}

/** Where a hero wears nothing yet, he gets a first piece, as strong as it can be. */
function dressAll(player: Player) {
  for (const { templateId } of ownWarriors(player)) {
    const worn = wornBy(player, templateId).map((item) => templateOf(item).category);
    for (let slot = 0; slot < SLOTS; slot++) {
      const id = FIRST_PIECE + slot * 100_000;
      if (worn.includes(needRow('item', id).category)) continue;
      wearAtFirst(player, id, templateId, { strengthenLevel: needRow('equip', id).strengthenMax, strengthenExp: 0 });
    }
  }
}

/** Equipment: found, worn, strengthened and forged. */
export default remote({
  today: [dressAll],

  standings: { equipWorn: ({ bag }) => bag.items.filter((item) => item.pos && row('equip', item.templateId)).length },

  methods: {
    /** Ends early when what the player looks for has been found. `needNum` is 0 when he has enough of it. */
    equipExplore: takes([int, count, int, int], (player, placeId, num, target, needNum) => {
      const { majorAwardList = [], questsLimit } = row('equipExplore', placeId) ?? player.refuse('這裡無法探索');
      if (questsLimit && !questsOf(player).finished.includes(questsLimit)) player.refuse('完成主線任務才能解鎖哦');
      let found = player.bag.count(target);
      const explored = [];
      while (explored.length < Math.min(num, 10)) {
        const awardItems = majorAwardList.flatMap(find);
        explored.push({ order: explored.length + 1, awardItems });
        for (const award of awardItems) if (award.id === target) found += award.num;
        if (needNum > 0 && found >= needNum) break;
      }
      player.counter(STAMINA).spend(explored.length * Number(constant(STAMINA_OF_EXPLORATION)));
      player.bag.give(merge(explored.flatMap(({ awardItems }) => awardItems)), true);
      player.push(EXPLORED, explored);
      for (const _ of explored) progress(player, 'equipExplore');
    }),

    equip: takes([int, listOf(int)], (player, warriorId, ids) => {
      const items = ids.map((id) => gear(player, id, 'equip'));
      putOn(player, warriorId, items);
    }),

    strengthen: takes([int, count], (player, id, levels) => {
      const item = gear(player, id, 'equip');
      const { type = 0, strengthenMax = 0 } = needRow('equip', item.templateId);
      const { strengthenLevel = 0 } = item.instance ?? {};
      if (strengthenLevel + levels > strengthenMax) player.refuse('已達強化上限');
      for (let level = strengthenLevel; level < strengthenLevel + levels; level++) {
        player.bag.take(needRow('equipStrengthen', type, level).consumeList!);
        progress(player, 'strengthen');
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
      progress(player, 'equipForge');
    }),

    selectEquipChainSkill: takes([int, int, count], (player, warriorId, chainId, place) => {
      const warrior = warriorOf(player, warriorId);
      const { grade = 0, skillList = [] } = row('equipChain', chainId) ?? player.refuse('沒有這個啟靈');
      const pieces = wornBy(player, warriorId);
      const reached = pieces.length === SLOTS && pieces.every((item) => templateOf(item).grade! >= grade);
      const skillId = skillList[place - 1];
      if (!reached || !skillId) player.refuse('裝備品階不足，尚未啟靈');
      warrior.chainSkills[chainId] = skillId;
      player.push(CHAIN_SKILL_CHOSEN, { warriorId, chainId, skillId });
    }),
  },

  singlePacks: [FREE, WORN],

  attributes(add, player, { templateId: warriorId }) {
    const worn = wornBy(player, warriorId).map(({ templateId, instance }) => ({
      equip: row('equip', templateId),
      level: instance?.strengthenLevel ?? 0,
    }));
    for (const { equip, level } of worn) {
      add(equip);
      add(row('equipStrengthen', equip?.type ?? 0, level));
    }
    if (worn.length < SLOTS) return;
    const lowest = Math.min(...wornBy(player, warriorId).map((item) => templateOf(item).grade ?? 0));
    add(rowsOf('equipChain').findLast(({ grade = 0 }) => grade <= lowest));
    const weakest = Math.min(...worn.map(({ level }) => level));
    add(rowsOf('strengthenChain').findLast(({ strengthen = 0 }) => strengthen <= weakest));
  },

  /** Some of it is better than what is worn. */
  playerOwns: { 60100003: 1, 60100004: 1, 60200002: 1, 60300005: 1, 60400004: 1, 60500003: 1, 60600002: 1 },

  once: {
    /** The first three of his lineup wear less with each. */
    wornGear(player) {
      if (!player.practised) return;
      for (const [place, warriorId] of firstLineup.slice(0, 3).entries()) {
        const instance = { strengthenLevel: 10 - 3 * place, strengthenExp: 0 };
        for (let slot = 0; slot < SLOTS - place; slot++) {
          wearAtFirst(player, 60100003 + slot * 100_000 - place, warriorId, instance);
        }
      }
    },
  },

  switches: {
    鍛造材料清空: ({ bag }) =>
      bag.takeItems(
        bag.items.filter((item) => templateOf(item).category === MATERIALS).map(({ id, num }) => ({ id, num })),
      ),
    '體力設為 (數量)': (player, value) => {
      const stamina = player.counter(STAMINA);
      const more = (Number(value) || 0) - stamina.left;
      if (more > 0) stamina.add(more);
      else if (more < 0) stamina.spend(-more);
    },
    '主角差一次鍛造啟靈 (等級)': (player, value) => {
      const { grade = 2 } = needRow('equipChain', Number(value) || 4);
      dress(player, (slot) => ({ grade: slot ? grade : grade - 1, strengthenLevel: 0 }));
    },
    '主角差一次強化連鎖 (等級)': (player, value) => {
      const { strengthen = 5 } = needRow('strengthenChain', Number(value) || 3);
      const grade = Math.max(3, Math.ceil(strengthen / 10));
      dress(player, (slot) => ({ grade, strengthenLevel: slot ? strengthen : strengthen - 1 }));
    },
    '穿戴結果倒序 (1 / 0)': ({ world }, value) => {
      world.faults.reversed = value !== '0';
    },
  },
});
