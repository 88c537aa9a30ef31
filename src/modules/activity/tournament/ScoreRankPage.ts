import { type Ranked, RankPage, RankRow, rankedPlayer } from '@/component';
import { GameData } from '@/model/meta/GameData';
import type { ScoreMember } from '@/model/meta/tournament/TournamentData';
import { follow, type Updater } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';

const PODIUM = 3;

/** Where a tournament keeps its preliminaries. */
export interface ScoreBoard extends Updater {
  scoreMemberList: ScoreMember[];
  getPlayerMapTop3(): Record<number, ScoreMember>;
}

export interface OwnPlace {
  place: number;
  score: number;
}

/** The player's own face is the one that he wears now. */
function describeMember(member: ScoreMember): Ranked {
  const { id, avatar } = GameData.profile;
  const score = GameResource.fill('積分：{0}', member.score);
  const power = GameResource.fill('戰力：{0}', GameResource.getLongNumber(member.fc));
  const entry = { ...member, profileId: member.id, avatar: member.id === id ? avatar : member.avatar };
  const ranked = rankedPlayer(entry, score, power);
  return { ...ranked, isOwn: ranked.isOwn || member.isSelf };
}

/** A place in the preliminaries, below the podium. */
class ScoreRankViewItem extends RankRow<ScoreMember> {
  protected describe = describeMember;

  protected override alsoFollows() {
    return [GameData.profile];
  }
}

/** The places of a tournament's preliminaries, as the server has ordered them. */
export class ScoreRankPage extends RankPage<ScoreMember> {
  constructor(
    height: number,
    private readonly board: ScoreBoard,
    private readonly own: () => OwnPlace,
  ) {
    super({
      row: ScoreRankViewItem,
      height,
      podium: true,
      caption: '我的排名',
      tip: '<#o>前32名可進入決賽<#n>',
      empty: '暫無更多排名',
    });
    follow(this, board, this.draw);
    this.draw();
  }

  draw(): void {
    const { board } = this;
    const { place, score } = this.own();
    this.setData({
      best: Object.values(board.getPlayerMapTop3()).map(describeMember),
      rows: board.scoreMemberList.slice(PODIUM),
      place,
      score: GameResource.fill('積分：{0}', score),
    });
  }
}
