/*
 * Uses props from the maze pack, cures heroes and pays the awards of a level's targets. Curing has
 * its own handler because it needs a hero; useItem either sets a flag or adds a blessing. Flags
 * and blessings sit on the run, while use counts and received targets sit on the visit to one
 * level. Items are taken only once the refusals are passed.
 */
import { count, int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { needRow, row, rowsOf } from '../../sheets';
import { findGoods, runOf, targetRecords, visitOf, warriorRecords } from './runs';
import { heal } from './wounds';

const [USED, CURED, TARGETS] = [4505, 4510, 4523] as const;
const PACK = 82;
const [CURE, BLESSING] = [801, 811];
/** Prop → the flag of what it reveals, or of the monsters that keep away. */
const FLAGS: Record<number, number> = { 821: 32, 822: 512, 823: 256, 824: 1024 };

export default remote({
  methods: {
    useItem: takes([int], (player, id) => {
      const run = runOf(player);
      const { templateId, packIndex } = player.bag.item(id);
      const { category = 0, target = 0 } = needRow('item', templateId);
      if (packIndex !== PACK || category === CURE) player.refuse('該物品無法使用');
      // Blessings have no entry and get 0, which neither trips the check below nor changes
      // run.flags.
      const flag = FLAGS[category] ?? 0;
      if (run.flags & flag) player.refuse('無需重複使用');
      const visit = visitOf(run);
      const used = visit.uses?.[templateId] ?? 0;
      const { useMax = 0 } = row('mazeBuffGroup', target) ?? {};
      // A useMax of 0 or a missing group means no limit. The count is per level: with useMax 2 the
      // third use is refused, and a new level starts from 0.
      if (category === BLESSING && useMax && used >= useMax) player.refuse('本層使用次數已達上限');
      player.bag.takeItems([{ id, num: 1 }]);
      // goTo clears these bits on the next level: 1 | 32 is 33, and only the 1 survives.
      run.flags |= flag;
      if (category !== BLESSING) {
        player.push(USED, { itemId: templateId, flag: run.flags });
        return;
      }
      const buff = rowsOf('mazeBuff').find(({ group }) => group === target)!.id!;
      visit.uses = { ...visit.uses, [templateId]: used + 1 };
      run.buffs = { ...run.buffs, [buff]: (run.buffs?.[buff] ?? 0) + 1 };
      player.push(USED, { itemId: templateId, flag: run.flags, buff: { templateId: buff, count: run.buffs[buff] } });
    }),

    cure: takes([int, int, count], (player, warrior, id, num) => {
      const run = runOf(player);
      const { hp = 0, totalHp = 0 } =
        warriorRecords(player, run).find(({ templateId }) => templateId === warrior) ?? player.refuse('夥伴不在迷宮中');
      if (!hp) player.refuse('當前夥伴已陣亡');
      if (hp >= totalHp) player.refuse('當前夥伴不需要治療');
      const { category, target = 0 } = needRow('item', player.bag.item(id).templateId);
      if (category !== CURE) player.refuse('該物品無法使用');
      const { hpValue = 0, hpPercent = 0 } = needRow('mazeDrug', target);
      player.bag.takeItems([{ id, num }]);
      // A fixed hpValue wins over the percentage. Two drugs of 25 percent give 400 on a total of
      // 800.
      player.push(
        CURED,
        heal(player, run, (total) => num * (hpValue || (total * hpPercent) / 100), warrior),
      );
    }),

    onReceiveTarget: takes([int], (player, id) => {
      const run = runOf(player);
      // Only targets of the current level are found here; settle pays those reached but left
      // uncollected on others.
      const target = targetRecords(run).find((one) => one.id === id) ?? player.refuse('目標不存在');
      const { needNum = 0, awardList = [] } = needRow('mazeTarget', id);
      if (target.num < needNum || target.received) player.refuse('目標尚未達成');
      const visit = visitOf(run);
      // Without this id in received, settle would pay the award again.
      visit.received = [...(visit.received ?? []), id];
      findGoods(player, awardList);
      player.push(TARGETS, targetRecords(run));
    }),
  },

  switches: {
    迷宮道具各給五個: ({ bag }) => {
      const props = rowsOf('item').filter(({ category }) => row('itemCategory', category!)?.packIndex === PACK);
      bag.give(props.map(({ id }) => ({ id: id!, num: 5 })));
    },
  },
});
