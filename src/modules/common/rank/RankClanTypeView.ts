import { RankPage } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import type layout from './RankClanTypeView.layout';
import { describeClan, RankClanTypeViewItem } from './RankClanTypeViewItem';

const PODIUM = [1, 2, 3];

export interface RankClanTypeView extends Named<typeof layout> {}

/** The clans in the order of their ranks. */
export class RankClanTypeView extends AbstractPopup {
  readonly page = new RankPage({ row: RankClanTypeViewItem, height: 1060, podium: true, caption: '仙盟排名' });

  override createChildren(): void {
    super.createChildren();
    this.pageView.addChild(this.page);
    // From the last time. Without it nobody knows yet whether there are any.
    if (GameData.clanData.rankList.length) this.draw();
  }

  draw(): void {
    const { clanData } = GameData;
    const best = clanData.getClanMapTop3();
    this.page.setData({
      best: PODIUM.map((place) => best[place] && describeClan(best[place])),
      rows: clanData.rankList.slice(PODIUM.length),
      place: clanData.clan?.rank ?? 0,
    });
  }
}
