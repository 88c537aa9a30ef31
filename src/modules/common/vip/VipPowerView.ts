import {
  ActivityHead,
  AwardStrip,
  ButtonTabData,
  ButtonTabDataList,
  SheetHeight,
  Stamp,
  showRedDot,
} from '@/component';
import type { Named } from '@/component/layout';
import { motion, onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { VipTemplate } from '@/conf/shop/VipTemplate';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import { VipHeader } from './VipHeader';
import type layout from './VipPowerView.layout';
import { VipPowerViewItem } from './VipPowerViewItem';
import { isDue, isGiftWaiting, isReceived, shownLevels } from './vipLevels';

/** Sheets write a line break in either way. */
const LINE_BREAK = /\\n|\r\n?|\n/;
const NEW_MARK = 'ui/vip/new_tip.png';

export interface VipPowerView extends Named<typeof layout> {}

/** What each VIP level brings: its privileges, and an award that is taken once. */
export class VipPowerView extends AbstractFullPopup {
  readonly tabListData = new ButtonTabDataList(shownLevels().map(({ id, name }) => new ButtonTabData(name, id)));
  readonly activeList = new AwardStrip(88, 'center');
  readonly received = new Stamp();
  selectVip = 0;

  private readonly descText = TextUtil.createHtmlDivElement(22, true, onPaper.text);

  override createChildren(): void {
    super.createChildren();
    const { itemList, descPanel, descText } = this;
    const picture = 'ui/bg/vip/power.jpg';
    this.headBox.addChild(new ActivityHead({ picture, pictureFoot: 970, title: '貴賓特權', mark: '貴', across: true }));
    this.paperBox.addChild(new VipHeader(false));
    this.awardBox.addChild(this.activeList).width = this.awardBox.width;
    this.stampBox.addChild(this.received);
    Object.assign(descPanel.addChild(descText).style, { width: descPanel.width, leading: 10 });
    itemList.itemRender = VipPowerViewItem;
    itemList.array = this.tabListData.itemList;
    showRedDot(this.receiveBtn, true);
    this.addChild(new SheetHeight(itemList));

    this.select(shownLevels().find(isDue)?.id ?? GameData.profile.vip);
    itemList.scrollTo(Math.max(0, itemList.array.indexOf(this.tabListData.selected)));
    GameData.profile.onUpdate(this, this.refreshItem);
  }

  select(level: number): void {
    const template = GameConfig.getVipTemplate(level);
    if (!template) return;
    this.selectVip = level;
    this.tabListData.selectByData(level);
    this.showWholeTab();
    this.levelLabel.text = `${template.name}特權`;
    this.descText.innerHTML = privilegesText(template);
    this.descPanel.refresh();
    this.descPanel.scrollTo(0, 0);
    this.activeList.rewind();
    this.received.reset();
    this.refreshItem();
  }

  refreshItem(): void {
    const template = GameConfig.getVipTemplate(this.selectVip);
    if (!template) return;
    const isTaken = isReceived(template.id);
    this.activeList.setAwards(template.awardList, isTaken ? 'received' : 'none');
    this.received.show(isTaken ? '已領取' : '');
    this.receiveBtn.visible = isDue(template);
    this.activeBtn.visible = !isTaken && !isDue(template);
    this.drawLevelGiftBtn();
  }

  drawLevelGiftBtn(): void {
    showRedDot(this.levelGiftBtn, GameConfig.getSheetList('vipGift', 'id').some(isGiftWaiting));
  }

  /** The chosen tab and its neighbours come into the list, should one of them be cut off. */
  private showWholeTab(): void {
    const { cellHeight, height, array, vScrollBar: bar } = this.itemList;
    const top = array.indexOf(this.tabListData.selected) * cellHeight;
    if (!bar || top < 0 || !this.isSeen) return;
    const place = Math.min(Math.max(bar.value, top + 2 * cellHeight - height), top - cellHeight);
    bar.tweenTo(place, SpeedUtil.transformTime(motion.row));
  }
}

/** What is new at the level comes first, each line behind a mark. */
function privilegesText({ newDesc, desc }: VipTemplate): string {
  const linesOf = (text: string) => text.split(LINE_BREAK).filter((line) => line.trim());
  const mark = TextUtil.createImageText(NEW_MARK, '', 28, 28, 0, 0, 6);
  const lines = [...linesOf(newDesc).map((line) => mark + line), ...linesOf(desc)];
  return TextUtil.parse(lines.join('<br>'), null, TextUtil.colorBrightMap);
}
