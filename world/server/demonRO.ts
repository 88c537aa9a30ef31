import { int } from '../game/args';
import { openFight } from '../game/fights';
import { remote, takes } from '../game/remote';

export default remote({
  methods: {
    attack: takes([int], (player, demon) => openFight(player, 17, demon)),
    attackForce: takes([int], (player, demon) => openFight(player, 18, demon)),
  },
});
