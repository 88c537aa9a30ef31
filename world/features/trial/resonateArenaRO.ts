import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { openFight } from '../fight/fights';

export default remote({
  methods: {
    attackResonateArena: takes([int], (player, point) => openFight(player, 35, point, { teams: 3 })),
  },
});
