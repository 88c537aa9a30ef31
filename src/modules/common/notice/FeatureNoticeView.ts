import { ItemView_88_80 } from '@/component/item/sizes';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { drawRichText } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { FeatureNotice } from '@/modules/common/commands';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SECOND } from '@/utils/spans';
import { AbstractPopup } from '@/view';
import type layout from './FeatureNoticeView.layout';

export interface FeatureNoticeView extends Named<typeof layout> {}

/** News of a feature: what it brings, in a few words, and until when. */
export class FeatureNoticeView extends AbstractPopup {
  readonly ruleType: number;

  constructor(private readonly notice: FeatureNotice) {
    super(true);
    this.ruleType = notice.ruleType;
  }

  override createChildren(): void {
    super.createChildren();
    const { text, awards, endTime } = this.notice;
    this.listView.itemRender = ItemView_88_80;
    this.listView.array = awards;
    this.ruleBtn.visible = this.ruleType > 0;
    this.returnBtn.on('click', this, this.onClose);
    if (!awards.length && !this.ruleType) this.fillAwardsPlace();
    const { graphics, width } = this.txtView;
    const style = { font: 'body', size: 22, color: onPaper.text, wordWrap: true, width, leading: 6 };
    drawRichText(graphics, TextUtil.parse(text, null, TextUtil.colorBrightMap), 0, 0, style);
    if (endTime <= 0) return;
    this.showTime();
    this.timerLoop(SECOND, this, this.showTime);
  }

  private fillAwardsPlace(): void {
    const { textBg, txtView, listView } = this;
    const more = textBg.y - listView.y;
    textBg.y -= more;
    textBg.height += more;
    txtView.y -= more;
  }

  private showTime(): void {
    const rest = Math.max(0, this.notice.endTime - DateUtil.now());
    const text = rest ? GameResource.fill('剩餘時間：{0}', GameResource.getFormatRemainTime(rest)) : '已結束';
    const { graphics } = this.timeView;
    graphics.clear();
    graphics.fillText(text, 0, 0, { font: 'body', size: 20, color: onPaper.soft, align: 'center', valign: 'middle' });
  }
}
