import { type Ranked, RankPage, RankRow, rankedPlayer } from '@/component';
import type { Named } from '@/component/layout';
import type { FestivalBeast, FestivalMonsterRank } from '@/model/meta/festival/FestivalBeast';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './FestivalMonsterRankDetailView.layout';

const ON_PODIUM = 3;

const describe = ({ id: profileId, monsterFloor, ...entry }: FestivalMonsterRank): Ranked =>
  rankedPlayer({ ...entry, profileId }, GameResource.fill('{0}重', monsterFloor));

class FestivalMonsterRankRow extends RankRow<FestivalMonsterRank> {
  protected describe = describe;
}

export interface FestivalMonsterRankDetailView extends Named<typeof layout> {}

/** All hunters of the beast. */
export class FestivalMonsterRankDetailView extends AbstractPopup {
  private readonly page = new RankPage({ row: FestivalMonsterRankRow, height: 1010, podium: true });
  private beast: FestivalBeast | null = null;

  override createChildren(): void {
    super.createChildren();
    this.pageView.addChild(this.page);
  }

  setData(beast: FestivalBeast): void {
    this.beast = beast;
    follow(this, beast, this.draw);
    this.draw();
  }

  private draw(): void {
    const { monsterRankList: ranks, monsterFloor = 0 } = this.beast ?? {};
    if (!ranks) return;
    const own = ranks.find(({ id }) => id === GameData.profile.id);
    this.page.setData({
      best: ranks.slice(0, ON_PODIUM).map(describe),
      rows: ranks.slice(ON_PODIUM),
      place: own?.rank ?? 0,
      score: GameResource.fill('{0}重', monsterFloor),
    });
  }
}
