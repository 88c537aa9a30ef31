import { int, listOf } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { needRow } from '../../sheets';
import { resolve, templateOf } from '../item/things';

const SPIRITS_RESOLVED = 1414;
const SPIRIT_RESET = 1418;

const JADE = 10100001;
const SPIRIT_EXPERIENCE = 10100111;
const SPIRIT = 1101;

const [FREE, PLACED] = [4, 5];
const TRAIL_MAP = 130100001;

/** Spirits in the bag. */
export default remote({
  methods: {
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
  },

  singlePacks: [FREE, PLACED],
  playerOwns: { [TRAIL_MAP]: 3 },
});
