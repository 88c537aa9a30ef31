/*
 * Two codes that hand out one spirit of each kind and lift the owned ones to a wanted star. Both
 * go through magic, which is given the number of the answer and the arguments.
 */
import { int } from '../../game/args';
import { remote } from '../../game/remote';
import { magic } from '../../operator/magic';
import { kinds } from './kinds';
import { enterInAlbum, growthOf, levelsOf, ownSpirits, raise } from './spirits';

const AT_THE_TOP = 1461;
const PHOTO_STAR = 1464;
const [RECRUITED, RAISED] = [90041, 90042] as const;

export default remote({
  methods: {
    recruiteAllElfs: magic(RECRUITED, [], ({ bag }) => void bag.give(kinds.map(({ id }) => ({ id, num: 1 })))),

    /** A kind that has no more stars than asked for goes to its last star and its last level. */
    upgradeAllElfsStar: magic(RAISED, [int], (player, wanted) => {
      const atTheTop: number[] = [];
      for (const spirit of ownSpirits(player)) {
        const { stars, awakensFrom = stars } = kinds.find(({ id }) => id === spirit.templateId)!;
        const star = Math.min(wanted, stars);
        // Stars never go down here; a spirit that already has more is left as it is.
        if (star < growthOf(spirit).star) continue;
        // A fox awakens from 5, so a wanted 7 opens its awakening and 5 does not. For other kinds
        // awakensFrom falls back to stars, which star cannot exceed.
        raise(spirit, { star, awakenStage: 0, openAwaken: star > awakensFrom });
        if (star < stars) player.bag.pushItem(spirit);
        else {
          raise(spirit, { level: levelsOf(spirit).length });
          atTheTop.push(spirit.id);
        }
      }
      player.push(AT_THE_TOP, atTheTop);
      for (const spirit of ownSpirits(player)) {
        if (enterInAlbum(player, spirit)) player.push(PHOTO_STAR, spirit.templateId);
      }
    }),
  },
});
