/*
 * Shows the servers of a contest by height, the first three on a podium and the others in rows.
 * The look decides the row class, the title and the pictures; the contest is read once, while the
 * children are created. `describeServer` serves podium and rows alike, so both show a server the
 * same way.
 */
import { dressTitle, type Ranked, RankPage, RankRow } from '@/component';
import type { Named } from '@/component/layout';
import type { ContestServer } from '@/model/meta/festival/FestivalContest';
import { GameData } from '@/model/meta/GameData';
import { DataUtil } from '@/utils/DataUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import { type ContestLook, snowManLook, treeLook } from './contestLooks';
import type layout from './FestivalContestRankView.layout';

const PODIUM = [1, 2, 3];

/**
 * The first call reads `contest` from the look, so the function it returns stays with that
 * contest.
 */
const describeServer =
  ({ contest, smallOf }: ContestLook) =>
  ({ rank: place, gameId, gameName, stage, height }: ContestServer): Ranked => {
    // A place without a server keeps its number and gets an empty name.
    if (gameId <= 0) return { place, name: '' };
    return {
      place,
      name: gameName,
      picture: smallOf(stage),
      isOwn: gameId === GameData.profile.gameId,
      line: contest.stageOf(stage)?.name,
      score: GameResource.fill('{0}米', DataUtil.floor(height, 1)),
    };
  };

class SnowManRankRow extends RankRow<ContestServer> {
  protected describe = describeServer(snowManLook);
}

class TreeRankRow extends RankRow<ContestServer> {
  protected describe = describeServer(treeLook);
}

export interface FestivalContestRankView extends Named<typeof layout> {}

/** How high all servers have come. It shows the rank as it was when it opened. */
export class FestivalContestRankView extends AbstractPopup {
  constructor(readonly look: ContestLook) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { look } = this;
    const { rankList: servers, rank: place, height } = look.contest;
    // Anything but the snowman's look gets the tree's rows.
    const row = look === snowManLook ? SnowManRankRow : TreeRankRow;
    const page = this.pageView.addChild(new RankPage({ row, height: 1010, podium: true, caption: '本服排名' }));
    dressTitle(this, look.rankTitle);
    // Searched by rank, not by position, so the list's order does not matter. If only ranks 1 and
    // 3 exist, the middle entry stays undefined.
    const best = PODIUM.map((place) => servers.find(({ rank }) => rank === place));
    const describe = describeServer(look);
    // Rows leave out the very objects on the podium. A second server sharing rank 3 would
    // therefore still appear among the rows.
    page.setData({
      best: best.map((server) => server && describe(server)),
      rows: servers.filter((server) => !best.includes(server)),
      place,
      score: GameResource.fill('{0}米', DataUtil.floor(height, 1)),
    });
  }
}
