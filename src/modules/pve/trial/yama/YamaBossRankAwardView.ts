import { type RankAward, RankAwardRow, RankPage } from '@/component';
import { YamaBossAwardTemplate } from '@/conf/trial/YamaBossAwardTemplate';
import { View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { PAGE_HEIGHT } from './YamaBossHurtRankView';

const ownRank = () => GameData.rankData.ofType(GameData.yamaTierData.getYamaBossTemplate()?.rankType).myRank;

class YamaBossRankAwardViewItem extends RankAwardRow<YamaBossAwardTemplate> {
  protected describe({ floor, ceil, awards }: YamaBossAwardTemplate): RankAward {
    const myRank = ownRank();
    return { first: floor, last: ceil, awards, isOwn: myRank >= floor && (ceil < 0 || myRank <= ceil) };
  }
}

/** What the places bring when the damage is settled. */
export class YamaBossRankAwardView extends View {
  private readonly page = new RankPage({
    row: YamaBossRankAwardViewItem,
    height: PAGE_HEIGHT,
    tip: '每日0點按傷害排名結算，獎勵以信件發放',
  });

  override createChildren(): void {
    super.createChildren();
    this.addChild(this.page);
    follow(this, GameData.rankData, this.draw);
    this.draw();
  }

  private draw(): void {
    const rows = YamaBossAwardTemplate.getYamaBossAwardTemplateListByStage(GameData.yamaTierData.bossStage);
    this.page.setData({ rows, place: ownRank() });
  }
}
