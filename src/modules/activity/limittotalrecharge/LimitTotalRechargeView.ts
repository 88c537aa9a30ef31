import {
  AwardCell,
  AwardStrip,
  CountDownView,
  hover,
  lightButton,
  lightPoster,
  showRedDot,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { gold } from '@/component/layout/tokens';
import { ActivityId } from '@/conf/activity/ActivityId';
import { LimitTotalRechargeConfigTemplate } from '@/conf/activity/LimitTotalRechargeConfigTemplate';
import { GameData } from '@/model/meta/GameData';
import type { LimitTotalRecharge } from '@/model/meta/shop/LimitTotalRecharge';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import { RechargeStageCard } from '../shared/RechargeStageCard';
import type layout from './LimitTotalRechargeView.layout';

export interface LimitTotalRechargeView extends Named<typeof layout> {}

/** The sums that payments add up to, what the chosen one brings, and the award of the day. */
export class LimitTotalRechargeView extends AbstractPopup {
  chooseTemplateId = 0;
  private readonly awards = new AwardStrip(104, 'center');
  private readonly daily = new AwardCell(96);
  private offer: LimitTotalRecharge | null = null;

  override createChildren(): void {
    super.createChildren();
    const { awardBox, awards, daily, dailyBox, receiveBtn, rechargeBtn, stageList } = this;
    lightPoster(this, 440, 190);
    lightButton(rechargeBtn);
    showRedDot(receiveBtn, true);
    awardBox.addChild(awards).width = awardBox.width;
    dailyBox.addChild(daily).dataSource = LimitTotalRechargeConfigTemplate.getDefaultTemplate()?.awardItems[0] ?? null;
    hover(daily, { x: 0, y: 6, ms: 2400 });
    stageList.itemRender = RechargeStageCard;
    stageList.renderHandler = (cell: RechargeStageCard) =>
      cell.showChosen(cell.dataSource?.templateId === this.chooseTemplateId);
    this.initTime();
  }

  setData(offer: LimitTotalRecharge | null): void {
    this.offer = offer;
    follow(this, offer, this.onUpdate);
    const isChosen = offer?.receivedArray.some(({ templateId }) => templateId === this.chooseTemplateId);
    if (isChosen) this.onUpdate();
    else this.defaultChoose();
  }

  /** The first stage to take, else the next one to reach. */
  defaultChoose(): void {
    const { offer } = this;
    const stage = offer?.receivedArray.find(({ canReceive }) => canReceive) ?? offer?.nextTemplate;
    this.onChooseItem(stage?.templateId ?? 0);
  }

  onChooseItem(templateId: number): void {
    this.chooseTemplateId = templateId;
    this.onUpdate();
  }

  private initTime(): void {
    const { stopTime = 0 } = GameData.activityData.getActivity(ActivityId.LIMIT_RECHARGE) ?? {};
    const countDown = this.timeBox.addChild(new CountDownView());
    countDown.anchorX = 0;
    countDown.setData(stopTime, '<#g>{0}<#n>後結束', null, null, skinUrl('veil'));
  }

  private onUpdate(): void {
    const { offer, awards, daily, stageList } = this;
    if (!offer) return;
    const stage = offer.receivedArray.find(({ templateId }) => templateId === this.chooseTemplateId);
    const isDailyDue = offer.canReceiveDailyAward;
    stageList.array = [...offer.receivedArray];
    daily.mark = isDailyDue ? 'due' : 'received';
    writeIn(this.dailyLabel, isDailyDue ? '每日好禮' : '今日已領', {
      on: 'dark',
      font: 'title',
      size: 22,
      color: gold[100],
      align: 'center',
    });
    writeIn(this.sumBox, `已累計儲值<#y>${offer.rechargeMoney}NT$<#n>`, {
      on: 'dark',
      font: 'title',
      size: 24,
      align: 'center',
    });
    writeIn(this.needBox, stage && `累計儲值<#c>${stage.needMoney}NT$<#n>可獲得`, { size: 26, align: 'center' });
    awards.setAwards(stage?.awards ?? [], stage?.isReceived ? 'received' : stage?.canReceive ? 'due' : 'none');
    this.checkButtonState();
  }

  private checkButtonState(): void {
    const stage = this.offer?.receivedArray.find(({ templateId }) => templateId === this.chooseTemplateId);
    const { canReceive = false, isReceived = false } = stage ?? {};
    this.receiveBtn.visible = canReceive;
    this.rechargeBtn.visible = !canReceive && !isReceived;
    writeIn(this.doneBox, isReceived ? '<#g>獎勵已領取<#n>' : '', { size: 28, font: 'title', align: 'center' });
  }
}
