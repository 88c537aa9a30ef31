/** A clan in the order of the clans. */
export interface ClanRank {
  id: number;
  rank: number;
  name: string;
  level: number;
  badgeId: number;
  leaderName: string;
}
