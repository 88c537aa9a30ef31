import { int } from '../game/args';
import { openFight } from '../game/fights';
import { clanRanks } from '../game/ranks';
import { remote, takes } from '../game/remote';

const RANKS = 2199;

export default remote({
  methods: {
    getClanRankList: (player) => player.push(RANKS, clanRanks),
    attackClanBoss: takes([int], (player, boss) => openFight(player, 13, boss)),
  },

  areas: ({ profile }) => ({ clanData: { clan: clanRanks.find(({ id }) => id === profile.clanId) ?? null } }),
});
