import { globalInfoOf } from '../../game/globalInfo';
import { remote } from '../../game/remote';

const GLOBAL_INFO = 103;

/** The festival that is on. What happens during it lies in the other files of this object. */
export default remote({
  worldSwitches: {
    '節慶 (種類 圖案)': (world, value) => {
      const [kind, festivalLinkage = 'newyear'] = value.trim().split(/\s+/);
      const festival = { festival: Math.max(0, Math.floor(Number(kind)) || 0), festivalLinkage };
      Object.assign(globalInfoOf(world), festival);
      for (const player of world.online) player.push(GLOBAL_INFO, festival);
    },
  },
});
