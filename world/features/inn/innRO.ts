import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { openFight } from '../fight/fights';

export default remote({
  methods: {
    initInnTakeoutFight: takes([int], (player, point) => openFight(player, 32, point)),
  },
});
