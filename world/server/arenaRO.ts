import { int, text } from '../game/args';
import { openFight } from '../game/fights';
import { remote, takes } from '../game/remote';

export default remote({
  methods: {
    attack: takes([int, text], (player, rank, name) => openFight(player, 3, rank, { name })),
    initAreaArenaFight: takes([int, text], (player, rank, name) => openFight(player, 19, rank, { name, teams: 3 })),
  },
});
