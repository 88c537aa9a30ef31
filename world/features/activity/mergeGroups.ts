import { findMergeGroup } from '@/model/meta/activity/mergeGroups';
import { DAY } from '@/utils/spans';
import { globalInfoOf } from '../../game/globalInfo';
import { rowsOf } from '../../sheets';
import type { Timed } from './blocks';

/** Finds the offers for this server at each start, as the clients do. `counted`: whose launch tells the server's age. */
export function keepGroup(
  activity: Timed,
  name: 'mergeRechargeGroup' | 'mergeLoginGroup' | 'mergeLotteryGroup',
  counted = activity,
): void {
  activity.on({
    start(world) {
      const info = globalInfoOf(world);
      const { clock } = world;
      const age = clock.dayStart(counted.run(world).launchTime) - clock.dayStart(info.openTime);
      const group = findMergeGroup(rowsOf(name), info.mergeCount, age / DAY + 1);
      if (group) info[name] = group.id;
    },
  });
}
