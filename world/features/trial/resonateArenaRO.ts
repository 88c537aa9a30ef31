import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { openFight } from '../fight/fights';
import { dealTeams } from '../fight/teams';

export default remote({
  fights: { 35: { teams: (player) => dealTeams(player, 15, 2) } },
  methods: {
    attackResonateArena: takes([int], (player, point) => openFight(player, 35, point)),
  },
});
