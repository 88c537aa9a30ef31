import { showRedDot, WarriorView } from '@/component';
import { skins, skinUrl } from '@/component/layout/skins';
import { ink, onDark } from '@/component/layout/tokens';
import { Dispatcher, drawPicture } from '@/engine';
import { ApexWarrior, EQUIP } from '@/model/meta/tournament/ApexWarrior';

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
      const style = { font: 'title', size: 22, color: onDark.number, stroke: ink[900], strokeWidth: 5 } as const;
      graphics.fillText('陣', cellSize - 6, 28, { ...style, align: 'right' });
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
