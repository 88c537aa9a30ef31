import { ActivityHead, AwardStrip, AwardTile, SheetHeight, type Tile, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { Image } from '@/engine';
import type { FundGiftGroup, FundGiftItem } from '@/model/meta/activity/FundGiftGroup';
import type { Feature } from '@/model/meta/feature/Feature';
import { follow } from '@/model/meta/Updater';
import { DAILY_BOX } from '@/model/service/activity/packs/FundService';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './FundGiftView.layout';
import { FundGiftItemView, placeDays } from './fundDays';

const GLIDE_MS = 240;
const PICTURES: Record<number, string> = { 1: 'fund', 2: 'fundTower' };

/** The box of the day, bought or not. Raises "E_DAILY_BOX". */
class FundDailyBox extends AwardTile<FundGiftGroup> {
  protected override readonly events = { claim: 'E_DAILY_BOX' };

  constructor() {
    super({ form: 'icon' });
    this.name = 'dailyBox';
  }

  protected describe({ isDailyReceive }: FundGiftGroup): Tile {
    const awards = ConstantTemplate.getAwardItemList(DAILY_BOX).slice(0, 1);
    return { awards, caption: '每日免費', state: isDailyReceive ? 'received' : 'due' };
  }
}

export interface FundGiftView extends Named<typeof layout> {}

/** A fund: what it holds before it is bought, and then its days. */
export class FundGiftView extends AbstractFullPopup {
  group: FundGiftGroup | null = null;
  private head!: ActivityHead;
  private readonly chooseAwards = new AwardStrip(92, 'center');
  private readonly showAwards = new AwardStrip(92, 'center');
  private readonly dailyBox = new FundDailyBox();
  private days: FundGiftItemView[] = [];
  /** The first day that is left, to which the strip was led last. */
  private next: FundGiftItem | null = null;

  constructor(private readonly feature: Feature) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { chooseBox, showBox, chooseAwards, showAwards, promiseBox, dailyBox, feature } = this;
    const title = feature.getTemplate()?.name ?? '';
    const picture = `ui/bg/vip/${PICTURES[Number(String(feature.id).at(-1))]}.jpg`;
    this.head = this.headBox.addChild(new ActivityHead({ picture, pictureFoot: 970, title, mark: '基', across: true }));
    this.head.scene.addChild(new Image('gift/fund_banner.png')).pos(30, -322).scale(0.8);
    Object.assign(this.headBox.addChild(dailyBox), { right: 24, bottom: 44 });
    chooseBox.addChild(chooseAwards).width = chooseBox.width;
    showBox.addChild(showAwards).width = showBox.width;
    this.addChild(new SheetHeight(this.dayPanel));
    writeIn(promiseBox, '購買後連領十二日，已過的天數立即可領', { size: 22, color: onPaper.soft, align: 'center' });
  }

  setData(group: FundGiftGroup | null): void {
    if (group !== this.group) this.clearDays();
    this.group = group;
    follow(this, group, this.draw);
    this.draw();
  }

  private draw(): void {
    const { group, previewBox, dayPanel, dailyBox, showAllBtn } = this;
    previewBox.visible = !!group && !group.isRecharge;
    dayPanel.visible = !!group?.isRecharge;
    dailyBox.visible = showAllBtn.visible = !!group;
    dailyBox.dataSource = group;
    this.head.setTime(group?.stopTime ?? 0, { pattern: '剩餘時間：{0}', format: GameResource.getFormatTimeDMS });
    if (!group) return;
    if (group.isRecharge) this.drawDays(group);
    else this.drawPreview(group);
  }

  private drawPreview(group: FundGiftGroup): void {
    const template = group.getTemplate();
    const text = GameResource.fill('現在購買立即獲得<#ff9c27>{0}日<#n>獎勵', group.passDay);
    writeIn(this.yieldBox, text, { font: 'title', size: 30, align: 'center' });
    this.chooseAwards.setAwards(template?.chooseAwardItems ?? []);
    this.showAwards.setAwards(template?.showAwardItems ?? []);
    this.buyBtn.label = `${template?.price ?? 0}NT$ 購買`;
  }

  /** A claim leads on to the first day that is left. Whoever reads stays where he is. */
  private drawDays({ gifts }: FundGiftGroup): void {
    const { dayPanel } = this;
    if (!this.days.length) this.days = placeDays(gifts, FundGiftItemView).map((cell) => dayPanel.addChild(cell));
    for (const cell of this.days) cell.redraw();
    dayPanel.refresh();
    const next = this.days.find(({ day }) => !day.isReceived);
    if (!next || next.day === this.next) return;
    const top = next.y - this.days[0].y;
    if (this.next) dayPanel.vScrollBar?.tweenTo(top, SpeedUtil.transformTime(GLIDE_MS));
    else dayPanel.scrollTo(0, top);
    this.next = next.day;
  }

  private clearDays(): void {
    for (const cell of this.days) cell.destroy();
    this.days = [];
    this.next = null;
  }
}
