import { int } from '../game/args';
import { openFight } from '../game/fights';
import { remote, takes } from '../game/remote';

export default remote({
  methods: {
    attackClanBoss: takes([int], (player, boss) => openFight(player, 13, boss)),
  },
});
