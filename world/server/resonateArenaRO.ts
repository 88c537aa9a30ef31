import { int } from '../game/args';
import { openFight } from '../game/fights';
import { remote, takes } from '../game/remote';

export default remote({
  methods: {
    attackResonateArena: takes([int], (player, point) => openFight(player, 35, point, { teams: 3 })),
  },
});
