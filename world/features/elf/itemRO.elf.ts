/*
 * Turns spirits back into material, either by giving them up for experience or by setting one back
 * to level 1 and returning what its levels cost.
 */
import { int, listOf } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { needRow } from '../../sheets';
import { resolve, templateOf } from '../item/things';
import { EXPERIENCE, JADE } from './kinds';
import { growthOf, levelCosts, raise, spiritOf } from './spirits';

const SPIRITS_RESOLVED = 1414;
const SPIRIT_RESET = 1418;

/** Spirits become material again. */
export default remote({
  methods: {
    resolveElf: takes([listOf(int)], (player, ids) =>
      resolve(player, ids, SPIRITS_RESOLVED, ({ id }) => {
        const spirit = spiritOf(player, id);
        const levels = levelCosts(spirit).find((cost) => cost.id === EXPERIENCE)?.num ?? 0;
        // The spirit itself and each spare that went into it count alike: a fox with resNum 500
        // and 6 consumed gives 3500, plus its levels.
        return { id: EXPERIENCE, num: levels + templateOf(spirit).resNum! * (1 + growthOf(spirit).starConsumeCount) };
      }),
    ),

    elfReset: takes([int], (player, id) => {
      const spirit = spiritOf(player, id);
      // Read before raise sets the level back, or nothing would be left to return.
      const awards = levelCosts(spirit);
      if (!awards.length) player.refuse('該禦靈無需重生');
      player.bag.take([{ id: JADE, num: needRow('formula', 'resetElf').prices![0] }]);
      raise(spirit, { level: 1, exp: 0 });
      player.bag.pushItem(spirit);
      player.bag.give(awards, true);
      player.push(SPIRIT_RESET, awards);
    }),
  },
});
