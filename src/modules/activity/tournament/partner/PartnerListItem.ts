import { showRedDot, WarriorView } from '@/component';
import { skins, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { paper } from '@/component/layout/tokens';
import { Dispatcher, drawPicture } from '@/engine';
import { ApexWarrior, EQUIP } from '@/model/meta/tournament/ApexWarrior';

/** Who fights has a small seal at the edge of his frame. */
const BADGE = 26;
const BADGE_TEXT = { font: 'title', size: 18, color: paper[50], align: 'center', valign: 'middle' } as const;

/** A partner in the strip below the pages. A tap raises "WARRIOR_SELECT" with him. */
export class PartnerListItem extends WarriorView {
  private readonly stateView = this.addLayer(61);

  override onClick(): void {
    Dispatcher.dispatch(this, 'WARRIOR_SELECT', this.dataSource);
  }

  protected override redraw(): void {
    super.redraw();
    const { stateView, cellSize, dataSource: partner } = this;
    const { graphics } = stateView;
    graphics.clear();
    if (!(partner instanceof ApexWarrior)) return;
    this.name = `partner${partner.templateId}`;
    const { showViewTip } = partner.data;
    // The equipment's page also leads to the chains.
    const flags = showViewTip === ApexWarrior.FLAG_OF[EQUIP] ? showViewTip | ApexWarrior.FLAG_CHAIN : showViewTip;
    if (partner.pos >= 0) {
      const [x, y] = [cellSize - BADGE - 4, 20];
      TextureUtil.drawSkin(graphics, 'sealMark', x, y, BADGE, BADGE);
      graphics.fillText('陣', x + BADGE / 2, y + BADGE / 2, BADGE_TEXT);
    }
    const isChosen = partner.hasFlag(ApexWarrior.FLAG_CHOSEN);
    if (isChosen) {
      const [top, right, bottom, left] = skins.cellPicked.bleed;
      drawPicture(graphics, skinUrl('cellPicked'), -left, -top, cellSize + left + right, cellSize + top + bottom);
    }
    // The tick has the dot's corner; what is due shows on the page.
    showRedDot(this, !isChosen && partner.hasFlag(flags), cellSize - 4, 4);
  }
}
