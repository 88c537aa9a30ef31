import { int } from '../game/args';
import { openFight } from '../game/fights';
import { remote, takes } from '../game/remote';

export default remote({
  methods: {
    attack: takes([int, int], (player, point) => openFight(player, 1, point)),
    attackNpc: takes([int], (player, point) => openFight(player, 5, point)),
    branchPointFight: takes([int], (player, point) => openFight(player, 14, point)),
    attackSwordTrain: takes([int], (player, training) => openFight(player, 28, training)),
    initSurpriseFight: takes([int], (player, point) => openFight(player, 29, point)),
  },
});
