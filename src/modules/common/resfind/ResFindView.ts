import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { JADE } from '@/conf/goods';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { AbstractPopup } from '@/view';
import { ResFindItemView } from './ResFindItemView';
import type layout from './ResFindView.layout';

const COLUMNS = 2;
/** Further ones scroll. */
const MOST_LINES = 3;
/** Room for the price of everything and the button. */
const FOOT = 190;

export interface ResFindView extends Named<typeof layout> {}

/** What the player has missed yesterday, to be bought back with jade. */
export class ResFindView extends AbstractPopup {
  /** Behind the question mark. */
  readonly ruleType = 31007;

  override createChildren(): void {
    super.createChildren();
    this.resList.itemRender = ResFindItemView;
    const { x, y, height } = this.ruleBtn;
    this.descView.graphics.fillText('昨日部分未完成資源可消耗靈玉找回', x - 10, y + height / 2 - this.descView.y, {
      font: 'body',
      size: 22,
      color: onPaper.soft,
      align: 'right',
      valign: 'middle',
    });
    // Another day has missed other things.
    GameData.resFindData.onUpdate(this, this.layout);
    GameData.itemData.getDefaultItem(JADE).onUpdate(this, this.draw);
  }

  override layout(): void {
    this.fitList();
    this.draw();
    super.layout();
  }

  /** What everything that is left costs. */
  get price(): number {
    const left = GameData.resFindData.getFindList().filter(({ findCount }) => findCount > 0);
    return left.reduce((sum, entry) => sum + entry.getResFindTemplate().getConsumeNum(entry.findCount), 0);
  }

  /** The sheet is as long as its cards need. */
  private fitList(): void {
    const { resList } = this;
    const lines = Math.ceil(GameData.resFindData.getFindList().length / COLUMNS);
    resList.height = Math.max(1, Math.min(MOST_LINES, lines)) * resList.cellHeight - resList.spaceY;
    this.height = resList.y + resList.height + FOOT;
  }

  draw(): void {
    const { resList, nothingView, costView, findBtn, redTip, price } = this;
    const entries = GameData.resFindData.getFindList();
    resList.visible = entries.length > 0;
    nothingView.visible = !entries.length;
    resList.array = entries.sort((a, b) => b.findCount - a.findCount || a.templateId - b.templateId);
    findBtn.visible = costView.visible = redTip.visible = price > 0;
    costView.graphics.clear();
    redTip.graphics.clear();
    if (price <= 0) return;
    const color = GameUtil.checkMoney(price) ? onPaper.good : onPaper.bad;
    const cost = TextUtil.getSmallPriceText(price, JADE, color);
    TextureUtil.drawRichText(costView.graphics, cost, 0, 0, {
      font: 'body',
      size: 24,
      color,
      align: 'center',
      valign: 'middle',
    });
    TextureUtil.drawTipAlert(redTip.graphics, findBtn.width + TextureUtil.TIP_ACTIVITY_ICON_BUTTON_OFFSET_X, 12);
  }
}
