import { holds } from '@/model/meta/activity/mergeGroups';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { row, rowsOf } from '../../sheets';
import { activity } from '../activity/blocks';
import { scenesOf } from '../pve/scenes';

const [MADE, TAKEN, RESET, WALKS] = [66051, 66052, 66053, 66054] as const;

const outing = activity(6021);
const walksOf = outing.area('festivalWalks', () => ({ made: [] as number[], taken: [] as number[] }));
const dramas = rowsOf('festivalWalk').flatMap(({ dramaId }) => dramaId || []);

function openWalk(player: Player, id: number) {
  outing.need(player);
  const walk = row('festivalWalk', id) ?? player.refuse('遊歷點不存在');
  const day = outing.day(player.world);
  const isOpen = holds(walk.openDay, player.world.openDay - day + 1) && walk.day! <= day;
  if (!isOpen) player.refuse('遊歷點尚未開放');
  return walk;
}

/** Places to find by their pictures. Its codes begin at 66051. */
export default remote({
  today: [['receiveFestivalWalkAward', 3]],

  methods: {
    getFestivalWalkData(player) {
      const { made, taken } = walksOf(player);
      player.push(WALKS, { festivalWalkAvailbles: [...made], festivalWalkReceiveds: [...taken] });
    },

    finishFestivalWalk: takes([int], (player, id) => {
      const { made } = walksOf(player);
      if (openWalk(player, id).scene !== scenesOf(player).scene) player.refuse('尚未到達遊歷點');
      if (!made.includes(id)) made.push(id);
      player.push(MADE, id);
    }),

    receiveFestivalWalkAward: takes([int], (player, id) => {
      const { made, taken } = walksOf(player);
      const { finishAwards = [] } = openWalk(player, id);
      if (!made.includes(id)) player.refuse('尚未完成遊歷');
      if (taken.includes(id)) player.refuse('獎勵已領取');
      taken.push(id);
      player.bag.give(finishAwards, true);
      player.push(TAKEN, id);
    }),
  },

  activities: [outing],

  once: {
    festivalWalks(player) {
      if (player.practised) Object.assign(walksOf(player), { made: [1, 3], taken: [1] });
    },
  },
});

outing.on({
  rest(player) {
    const { made, taken } = walksOf(player);
    return rowsOf('festivalWalk').flatMap(({ id, finishAwards = [] }) =>
      made.includes(id) && !taken.includes(id) ? finishAwards : [],
    );
  },
  join(player) {
    const { simpleData } = player.profile;
    simpleData.finishDrama = (simpleData.finishDrama ?? []).filter((id: number) => !dramas.includes(id));
    player.push(RESET, dramas);
  },
});
