/*
 * Shows what the privilege card grants and how long it still runs. The list of privileges, the
 * awards and the prices are written once, when the children are created. What depends on the
 * card's state is drawn apart from them: when a card is set, when it changes, and on a timer.
 */
import { ActivityHead, AwardStrip, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { TextUtil } from '@/media/TextUtil';
import { Card } from '@/model/meta/shop/Card';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import { AbstractFullPopup } from '@/view';
import { CardShow } from './CardShow';
import type layout from './PrivilegeCardView.layout';

/** So long before its end the card asks to be renewed. */
const REMINDER = 3 * DAY;

export interface PrivilegeCardView extends Named<typeof layout> {}

/** The privilege card: more uses of many things, for as long as it is renewed. */
export class PrivilegeCardView extends AbstractFullPopup {
  readonly cardShow = new CardShow('card_privilege');
  /**
   * A blank card of the right kind, so that createChildren can find the shop item before setData
   * brings the player's card.
   */
  card = new Card(Card.PRIVILEGE);

  override createChildren(): void {
    super.createChildren();
    const { descPanel } = this;
    const look = { picture: 'ui/bg/vip/privilege.jpg', pictureFoot: 970, title: '一卡通行', mark: '權' };
    this.headBox.addChild(new ActivityHead(look)).scene.addChild(this.cardShow).pos(424, -190);

    const privileges = [...GameConfig.getSheetList('privilegeCard', 'order')];
    // Numbered from 1 in the order of the sheet, whatever ids the privileges have.
    const lines = privileges.map((privilege, i) => `${i + 1}、${privilege.getDesc()}`);
    const text = descPanel.addChild(TextUtil.createHtmlDivElement(26, true, onPaper.number));
    Object.assign(text.style, { width: descPanel.width, leading: 12 });
    text.innerHTML = TextUtil.parse(lines.join('<br>'), null, TextUtil.colorBrightMap);

    // Read from the card held at this moment; setData doesn't write awards or prices again.
    const good = this.card.getShopItemTemplate();
    const awardList = this.awardBox.addChild(new AwardStrip(104, 'center'));
    awardList.width = this.awardBox.width;
    awardList.setAwards(good?.otherAwards ?? []);
    const price = `${good?.getPayItemTemplate()?.money ?? 0}NT$`;
    this.activeBtn.label = `${price} 啟動`;
    this.continueBtn.label = `${price} 續費`;
    // The dot can stay on for good, since the button is hidden while the card runs.
    showRedDot(this.activeBtn, true);
    DateUtil.onTimer(this, this.draw);
  }

  setData(card: Card): void {
    this.card = card;
    follow(this, card, this.draw);
    this.draw();
  }

  /**
   * Runs again on the timer, so the swap of the buttons at the end of the term needs no separate
   * check.
   */
  private draw(): void {
    const isActive = this.card.isActivate();
    const rest = this.card.endTime - DateUtil.now();
    this.activeBtn.visible = !isActive;
    this.continueBtn.visible = isActive;
    // At exactly three days left the dot is on, at four it is off. After the end the rest is below
    // 0 and the dot stays on, but the button is hidden then.
    showRedDot(this.continueBtn, rest <= REMINDER);
    this.cardShow.setNote(isActive ? '已啟動' : '');
    // Filled in either case, but written only while the card runs.
    const validity = GameResource.fill('剩餘有效期：<#g>{0}<#n>', GameResource.getRemainTimeEmpty(rest));
    writeIn(this.timeBox, isActive ? validity : '', { size: 26, color: onPaper.number, align: 'center' });
  }
}
