import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { openFight } from '../fight/fights';

export default remote({
  methods: {
    initPreliminaryFight: takes([int], (player, target) => openFight(player, 15, target)),
  },
});
