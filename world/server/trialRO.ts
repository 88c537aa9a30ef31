import { flag, int } from '../game/args';
import { openFight } from '../game/fights';
import { remote, takes } from '../game/remote';

export default remote({
  methods: {
    attackTowerPoint: takes([int, flag], (player, point) => openFight(player, 6, point)),
  },
});
