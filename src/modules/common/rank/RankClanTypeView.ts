import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { AbstractPopup } from '@/view';
import { RankClanTop3View } from './RankClanTop3View';
import type layout from './RankClanTypeView.layout';
import { RankClanTypeViewItem } from './RankClanTypeViewItem';

const PODIUM = 3;
const GAP = 45;
const CLOSE_INSET = 26;
const FOOT = 80;
/** The second and the third stand lower than the first. */
const STEP = 32;

export interface RankClanTypeView extends Named<typeof layout> {}

/** The clans in the order of their ranks. */
export class RankClanTypeView extends AbstractPopup {
  private readonly stands = Array.from({ length: PODIUM }, () => new RankClanTop3View());

  override createChildren(): void {
    super.createChildren();
    // The frame is as wide as the stage.
    this.closeBtn.x -= CLOSE_INSET;
    this.rankList.itemRender = RankClanTypeViewItem;
    this.ownImage.skin = AssetsUtil.getImageText('clan_rank');
    const { width, height } = this.topImage;
    this.stands.forEach((stand, i) => {
      const away = Math.floor((i + 1) / 2);
      const side = i === 1 ? -1 : 1;
      const x = (width - stand.width) / 2 + side * (stand.width + GAP) * away;
      this.podium.addChild(stand).pos(x, height - stand.height - FOOT + away * STEP);
    });
    this.draw();
  }

  draw(): void {
    const { clanData } = GameData;
    const best = clanData.getClanMapTop3();
    for (const [i, stand] of this.stands.entries()) stand.setData(best[i + 1]);
    this.rankList.array = clanData.rankList.slice(PODIUM);
    this.nothingView.visible = !clanData.rankList.length;
    const rank = clanData.clan?.rank ?? 0;
    this.ownLabel.text = rank > 0 ? `第${rank}名` : '未上榜';
  }
}
