import { flag, int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { openFight } from '../fight/fights';

export default remote({
  methods: {
    attackTowerPoint: takes([int, flag], (player, point) => openFight(player, 6, point)),
  },
});
