/*
 * Draws a bubble over the till from the inn's current figures: the copper icon, and either the
 * amount or a word for full. The inn's own updates trigger drawStatus, so no figure is kept here.
 */
import { PointRoleView } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink, onDark } from '@/component/layout/tokens';
import { INN_COPPER } from '@/conf/inn/InnConstants';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { drawThought } from './signs';

/** The till on the counter, with the copper that waits in it. A tap raises "PROFIT_POINT_CLICK". */
export class InnTillView extends PointRoleView {
  constructor() {
    super();
    this.content.name = 'till';
    GameData.innData.inn.onUpdate(this, this.drawStatus);
  }

  override drawStatus(): void {
    const { graphics } = this.statusView;
    const { inn } = GameData.innData;
    const waiting = inn.getCurrentMaxCurrency();
    // Cleared before the return, so a till that has just been emptied loses its bubble too.
    graphics.clear();
    if (!waiting) return;
    // With 500 waiting and a limit of 500, the amount gives way to the full sign.
    const isFull = waiting >= inn.getCurrencyLimit();
    drawThought(graphics, AssetsUtil.getItemUrl(INN_COPPER), 44, -14);
    graphics.fillText(isFull ? '已滿' : GameResource.getLongNumber(waiting), 0, -4, {
      font: 'body',
      size: 22,
      bold: true,
      color: isFull ? onDark.warn : onDark.number,
      stroke: ink[900],
      align: 'center',
      valign: 'middle',
    });
    if (inn.checkShowTip()) TextureUtil.drawTipAlert(graphics, 22, -70);
  }

  protected override get tapEvent(): string {
    return 'PROFIT_POINT_CLICK';
  }
}
