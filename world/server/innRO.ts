import { int } from '../game/args';
import { openFight } from '../game/fights';
import { remote, takes } from '../game/remote';

export default remote({
  methods: {
    initInnTakeoutFight: takes([int], (player, point) => openFight(player, 32, point)),
  },
});
