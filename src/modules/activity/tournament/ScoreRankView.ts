import { type Ranked, RankPage, RankRow, rankedPlayer } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import type { ScoreMember } from '@/model/meta/tournament/TournamentData';
import type { Updater } from '@/model/meta/Updater';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './ScoreRankView.layout';

const PODIUM = 3;

/** Where a tournament keeps its preliminaries. */
export interface ScoreBoard extends Updater {
  scoreMemberList: ScoreMember[];
  getPlayerMapTop3(): Record<number, ScoreMember>;
}

/** The player's own face is the one that he wears now. */
export function describeMember(member: ScoreMember): Ranked {
  const { id, avatar } = GameData.profile;
  const score = GameResource.getResource('積分：{0}', member.score);
  const power = GameResource.getResource('戰力：{0}', GameResource.getFcNumber(member.fc));
  return rankedPlayer(
    { ...member, profileId: member.id, avatar: member.id === id ? avatar : member.avatar },
    score,
    power,
  );
}

/** A place in the preliminaries, below the podium. */
export class ScoreRankViewItem extends RankRow<ScoreMember> {
  protected describe = describeMember;

  protected override alsoFollows() {
    return [GameData.profile];
  }
}

export interface ScoreRankView extends Named<typeof layout> {}

/** The places of a tournament's preliminaries, as the server has ordered them. */
export abstract class ScoreRankView extends AbstractPopup {
  readonly page = new RankPage({
    ...{ row: ScoreRankViewItem, height: 1060, podium: true, caption: '我的排名' },
    ...{ tip: '<#o>前32名可進入決賽<#n>', empty: '暫無更多排名' },
  });

  protected abstract readonly board: ScoreBoard;
  protected abstract readonly own: { place: number; score: number };

  override createChildren(): void {
    super.createChildren();
    this.pageView.addChild(this.page);
    follow(this, this.board, this.draw);
    this.draw();
  }

  draw(): void {
    const { board, own } = this;
    this.page.setData({
      best: Object.values(board.getPlayerMapTop3()).map(describeMember),
      rows: board.scoreMemberList.slice(PODIUM),
      place: own.place,
      score: GameResource.getResource('積分：{0}', own.score),
    });
  }
}
