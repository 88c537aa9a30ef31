import { count, int, listOf } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { needRow, row } from '../../sheets';
import { change, gear, pushWearer, pushWorn, takeOff, wear, wearAtFirst } from '../gear/gear';
import { constant, resolve, templateOf } from '../item/things';
import { firstLineup } from '../warrior/heroes';
import { gearOf, warriorOf } from '../warrior/warriors';
import { orangeId } from './stones';
import { countWornStones, WORN } from './wornStones';

const STONE_WORN = 1410;
const STONE_RAISED = 1411;
const STONES_RESOLVED = 1412;
const FRAGMENTS_RECYCLED = 1417;

const STONE_DUST = 10100071;
const ANTIQUE_STONE = 10100121;
const STONE_SLOT_LEVELS = 7410;
const ANTIQUE_FRAGMENT = 1201;

const FREE = 9;

/** Devil stones, and fragments of antiques. */
export default remote({
  methods: {
    equipDevilStone: takes([int, int, count], (player, warriorId, id, pos) => {
      const item = gear(player, id, 'devilStone');
      const level = Number(constant(STONE_SLOT_LEVELS).split('#')[pos - 1] ?? Number.POSITIVE_INFINITY);
      if (warriorOf(player, warriorId).level < level) player.refuse('該槽位尚未開啟');
      const result = change(player, warriorId, () => {
        item.instance.pos = pos;
        return wear(player, item, warriorId);
      });
      pushWorn(player, STONE_WORN, result);
      countWornStones(player);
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

    resolveCollectionFragment: takes([listOf(int)], (player, ids) =>
      resolve(player, ids, FRAGMENTS_RECYCLED, (item) => {
        const { category, color = 1 } = templateOf(item);
        if (category !== ANTIQUE_FRAGMENT) player.refuse('只能回收古董碎片');
        return { id: ANTIQUE_STONE, num: item.num * needRow('collectionFragment', color).stoneNum! };
      }),
    ),
  },

  profile: () => ({ devilStoneEquipMaxNum: 0, devilHighEquipMaxNum: 0 }),

  singlePacks: [FREE, WORN],
  instanceMakers: { [FREE]: () => ({ pos: 0, strengthenLevel: 1 }) },

  attributes(add, player, warrior) {
    for (const { packIndex, templateId, instance } of gearOf(player, warrior.templateId)) {
      if (packIndex === WORN) add(row('devilStone', templateId, instance.strengthenLevel));
    }
  },

  playerOwns: { 90100002: 1, 90100003: 1, [orangeId(0, 0)]: 1, 70900001: 24 },

  once: {
    /** The line-up is one orange stone short of the deep mirage, and that lies in the bag. */
    wornStones(player) {
      if (!player.practised) return;
      for (const [place, warriorId] of firstLineup.slice(0, 3).entries()) {
        for (let pos = 1; pos <= 3 - place; pos++) wearAtFirst(player, 90100001 + place, warriorId, { pos });
      }
      const [, second, third] = firstLineup;
      wearAtFirst(player, orangeId(0, 0), second, { pos: 4 });
      wearAtFirst(player, orangeId(1, 0), second, { pos: 5 });
      wearAtFirst(player, orangeId(2, 0), third, { pos: 4 });
      countWornStones(player);
    },
  },
});
