import { flag, int, listOf, number, optional, record } from '../game/args';
import { openFight } from '../game/fights';
import { remote, takes } from '../game/remote';
import { enterScene, placeOf, progressOf, scenesOf, walk } from '../game/scenes';
import { rowsOf } from '../sheets';

const ENTERED = 2101;

const path = listOf(record({ x: number, y: number }));

export default remote({
  methods: {
    enter: takes([int, optional(int, 0), optional(flag, false)], (player, sceneId, exitId) => {
      const targetPos = enterScene(player, sceneId, exitId);
      const { path } = scenesOf(player);
      const playerList = [{ id: player.profile.id, ...path[0] }];
      player.push(ENTERED, { ...progressOf(player, sceneId), playerList, targetPos, showDialogue: 0 });
    }),

    move: takes([path], walk),

    stopMove: takes([], (player) => {
      const place = placeOf(player);
      if (place) walk(player, [place]);
    }),

    attack: takes([int, int], (player, point) => openFight(player, 1, point)),
    attackNpc: takes([int], (player, point) => openFight(player, 5, point)),
    branchPointFight: takes([int], (player, point) => openFight(player, 14, point)),
    attackSwordTrain: takes([int], (player, training) => openFight(player, 28, training)),
    initSurpriseFight: takes([int], (player, point) => openFight(player, 29, point)),
  },

  areas: (player) => ({ pveData: { scenes: rowsOf('pveScene').map(({ id }) => progressOf(player, id!)) } }),
});
