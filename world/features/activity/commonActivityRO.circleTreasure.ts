/*
 * Lets a player dig up treasures that lie in the scenes, and keeps the finds with their times in a
 * per-player area of activity 3036. The remote method checks the activity, the treasure, the scene
 * and the earlier finds, then spends a counter, and goes on to the shared step that records,
 * awards and reports the find. The switch uses that same step for the first treasure not yet
 * found, without the scene and the counter.
 */
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { played } from '../../game/today';
import { needRow, row, rowsOf } from '../../sheets';
import { scenesOf } from '../pve/scenes';
import { activity } from './blocks';

const FOUND = 46811;
const DIGS = 2161;

const hunt = activity(3036);
const findsOf = hunt.area('circleTreasure', () => ({ recordList: [] as { treasureId: number; pickTime: number }[] }));

function find(player: Player, treasureId: number) {
  const { type } = needRow('circleTreasure', treasureId);
  const record = { treasureId, pickTime: player.world.clock.now() };
  findsOf(player).recordList.push(record);
  player.bag.give(needRow('circleTreasureType', type!).awardItems!, true);
  player.push(FOUND, record);
}

const isFound = (player: Player, id: number) => findsOf(player).recordList.some(({ treasureId }) => treasureId === id);

/** Treasures lie in the scenes. Each can be dug up once a run. */
export default remote({
  activities: [hunt],
  areas: (player) => ({ circleTreasureData: { recordList: findsOf(player).recordList } }),

  today: [played(DIGS)],

  methods: {
    pickCircleTreasure: takes([int], (player, id) => {
      hunt.need(player);
      const treasure = row('circleTreasure', id) ?? player.refuse('寶藏不存在');
      if (treasure.scene !== scenesOf(player).scene) player.refuse('寶藏不在這個場景');
      if (isFound(player, id)) player.refuse('這處寶藏已經挖過了');
      // Spent after the checks above, so a dig that they refuse costs no try.
      player.counter(DIGS).spend();
      find(player, id);
    }),
  },

  switches: {
    挖到寶藏(player) {
      const left = rowsOf('circleTreasure').find(({ id }) => !isFound(player, id!));
      find(player, left?.id ?? player.refuse('寶藏都挖完了'));
    },
  },
});
