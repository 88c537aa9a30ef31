import { int } from '../game/args';
import { openFight } from '../game/fights';
import { remote, takes } from '../game/remote';

export default remote({
  methods: {
    initPreliminaryFight: takes([int], (player, target) => openFight(player, 15, target)),
  },
});
