import { CLAIM_TOOLTIP_DELAY, ItemView } from '@/component';
import { gold, ink, seal } from '@/component/layout/tokens';
import { Dispatcher, drawPicture } from '@/engine';
import type { GoldenHouseAward } from '@/model/meta/activity/GoldenHouseData';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { GoldenHousePercentAwardTooltip, PoolShare } from './GoldenHousePercentAwardTooltip';

const [SIZE, CONTENT] = [104, 92];
const RIBBON = 28;

/** An award on the ring. That of the big one shows what the player has chosen, and a tap lets him choose. */
export class GoldenHouseViewItem extends ItemView {
  private readonly mark = this.addLayer(70);

  constructor(readonly award: GoldenHouseAward) {
    super(SIZE, CONTENT);
    this.showCell = true;
    this.showNum = !award.boxRate;
    this.forceShowEffect = award.hornId > 0;
    if (award.boxRate) this.tooltipClass = GoldenHousePercentAwardTooltip;
    if (this.isBig) this.tooltipDelay = CLAIM_TOOLTIP_DELAY;
    this.refreshView();
  }

  get isBig(): boolean {
    return this.award.bigAwardType === 1;
  }

  refreshView(): void {
    const { isBig, award } = this;
    const { graphics } = this.mark;
    const goods = isBig ? GameData.goldenHouseData.bigAward?.award : award.award;
    this.dataSource = goods ? Object.assign(new PoolShare(), { ...goods, boxRate: award.boxRate }) : null;
    graphics.clear();
    if (isBig && !goods) drawPicture(graphics, 'ui/goldenhouse/choose.png', 8, 2, 88, 88);
    if (isBig) this.drawRibbon(goods ? '大獎' : '設定大獎', seal[500]);
    else if (award.boxRate) this.drawRibbon(GameResource.fill('獎池{0}%', award.boxRate), ink[900]);
  }

  override onClick(): void {
    if (this.isBig) Dispatcher.dispatch(this, 'E_GOLDEN_HOUSE_SELECT');
  }

  private drawRibbon(text: string, ground: string): void {
    const { graphics } = this.mark;
    const y = this.isBig ? -RIBBON / 2 : SIZE - RIBBON - 10;
    graphics.drawRect(5, y, SIZE - 10, RIBBON, ground);
    graphics.fillText(text, SIZE / 2, y + RIBBON / 2, {
      font: 'title',
      size: 19,
      color: gold[100],
      align: 'center',
      valign: 'middle',
    });
  }
}
