import { ActivityHead, AwardCell, AwardStrip, hover, lightButton, Sparkles, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { MergeRecharge } from '@/model/meta/activity/MergeRecharge';
import { getMergeStage, isMergeDayAwardDue, RECHARGE } from '@/model/meta/activity/mergeEvents';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { type RechargeStage, RechargeStageCard } from '../shared/RechargeStageCard';
import type layout from './MergeRechargeView.layout';

const LIGHTS = { width: 360, height: 240, number: 16, seed: RECHARGE };

export interface MergeRechargeView extends Named<typeof layout> {}

/** The sums that payments after a merge add up to, what the chosen one brings, and the award of the day. */
export class MergeRechargeView extends AbstractFullPopup {
  chooseTemplateId = 0;
  private readonly awards = new AwardStrip(104, 'center');
  private readonly daily = new AwardCell(92);
  private stages: RechargeStage[] = [];

  override createChildren(): void {
    super.createChildren();
    const { awardBox, awards, btnReceive, btnRecharge, daily, dailyBox, itemList } = this;
    const look = { picture: 'ui/bg/head/merge_recharge.jpg', focus: 1, title: '合服儲值', mark: '合', rule: 8201 };
    const head = this.headBox.addChild(new ActivityHead(look));
    head.scene.addChild(Sparkles.shop(LIGHTS)).pos(320, -290);
    head.setTime(GameData.activityData.getActivity(RECHARGE)?.stopTime ?? 0, { pattern: '<#g>{0}<#n>後結束' });
    lightButton(btnRecharge);
    showRedDot(btnReceive, true);
    awardBox.addChild(awards).width = awardBox.width;
    hover(dailyBox.addChild(daily), { x: 0, y: 5, ms: 2400 });
    itemList.itemRender = RechargeStageCard;
    itemList.renderHandler = (cell: RechargeStageCard) =>
      cell.showChosen(cell.dataSource?.templateId === this.chooseTemplateId);
  }

  setData(record: MergeRecharge | null): void {
    follow(this, record, this.onUpdate);
    if (record) this.onUpdate();
  }

  /** Until the next change of the record. */
  onChooseItem(templateId: number): void {
    this.chooseTemplateId = templateId;
    this.draw();
  }

  /** Chooses the first stage that was not taken, else the last. */
  private onUpdate(): void {
    this.stages = GameData.profile.activityData.mergeRecharge.getMergeRechargeTemplates().map(getMergeStage);
    const next = this.stages.find(({ isReceived }) => !isReceived) ?? this.stages.at(-1);
    this.onChooseItem(next?.templateId ?? 0);
  }

  private draw(): void {
    const { stages, awards, btnReceive, btnRecharge, daily } = this;
    const { mergeRecharge: record } = GameData.profile.activityData;
    const stage = stages.find(({ templateId }) => templateId === this.chooseTemplateId);
    const { canReceive = false, isReceived = false } = stage ?? {};
    const isDailyDue = isMergeDayAwardDue();
    const sum = GameResource.fill('已累計儲值<#c>{0}NT$<#n>', record.mergeRechare);
    this.itemList.array = [...stages];
    writeIn(this.sumBox, sum, { font: 'title', size: 28 });
    writeIn(this.dailyLabel, isDailyDue ? '每日好禮' : '今日已領', { font: 'title', size: 26, align: 'right' });
    daily.dataSource = record.getMergeRechargeTemplates()[0]?.dayAward ?? null;
    daily.mark = isDailyDue ? 'due' : 'received';
    const need = stage && GameResource.fill('累計儲值<#c>{0}NT$<#n>可獲得', stage.needMoney);
    writeIn(this.needBox, need, { size: 26, align: 'center' });
    awards.setAwards(stage?.awards ?? [], isReceived ? 'received' : canReceive ? 'due' : 'none');
    btnReceive.visible = canReceive;
    btnRecharge.visible = !canReceive && !isReceived;
    writeIn(this.doneBox, isReceived ? '<#g>獎勵已領取<#n>' : '', { size: 28, font: 'title', align: 'center' });
  }
}
