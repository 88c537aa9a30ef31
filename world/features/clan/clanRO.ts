import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { openFight } from '../fight/fights';
import { clanRanks } from '../rank/ranks';

const RANKS = 2199;

declare module '../../game/profile' {
  interface Profile {
    clanPos: number;
    clanJoinTime: number;
    clanLastExitTime: number;
    clanSkill: number;
  }
}

export default remote({
  methods: {
    getClanRankList: (player) => player.push(RANKS, clanRanks),
    attackClanBoss: takes([int], (player, boss) => openFight(player, 13, boss)),
  },

  areas: ({ profile }) => ({ clanData: { clan: clanRanks.find(({ id }) => id === profile.clanId) ?? null } }),

  profile: () => ({ clanPos: 0, clanJoinTime: 0, clanLastExitTime: 0, clanSkill: 0 }),
});
