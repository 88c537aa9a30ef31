import type { ScoreMember } from '@/model/meta/tournament/TournamentData';
import type { Ranking } from '../activity/blocks';

const LISTED = 50;

/** The best of the preliminaries, as players see them. */
export const scoreList = (ranks: ReturnType<Ranking['list']>): ScoreMember[] =>
  ranks.slice(0, LISTED).map(({ profileId: id, name, rank, score, fc, bodyAssets, avatar, avatarBox }) => ({
    id,
    name,
    rank,
    score,
    fc,
    bodyAssets,
    avatar,
    avatarBox,
  }));
