import { int, text } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { openFight } from '../fight/fights';

export default remote({
  methods: {
    attack: takes([int, text], (player, rank, name) => openFight(player, 3, rank, { name })),
    initAreaArenaFight: takes([int, text], (player, rank, name) => openFight(player, 19, rank, { name, teams: 3 })),
  },
});
