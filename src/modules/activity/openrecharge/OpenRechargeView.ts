import { AwardStrip, lightButton, lightPoster, Stamp, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ActivityId } from '@/conf/activity/ActivityId';
import { OpenRechargeTemplate } from '@/conf/activity/OpenRechargeTemplate';
import type { ProfileActivityData } from '@/model/meta/activity/ProfileActivityData';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './OpenRechargeView.layout';

export interface OpenRechargeView extends Named<typeof layout> {}

/** What payments of this day of the opening weeks bring: the first award that is left, else the last. */
export class OpenRechargeView extends AbstractPopup {
  rechargeTemplate: OpenRechargeTemplate | null = null;
  private readonly awards = new AwardStrip(104, 'center');
  private readonly stamp = new Stamp();
  private record: ProfileActivityData | null = null;

  override createChildren(): void {
    super.createChildren();
    const { awardBox, awards, receiveBtn, rechargeBtn } = this;
    lightPoster(this, 470, 190);
    lightButton(rechargeBtn);
    awardBox.addChild(awards).width = awardBox.width;
    this.stampBox.addChild(this.stamp);
    showRedDot(receiveBtn, true);
  }

  setData(record: ProfileActivityData | null): void {
    this.record = record;
    follow(this, record, this.draw);
    this.draw();
  }

  private draw(): void {
    const { record, receiveBtn, rechargeBtn, awards } = this;
    const day = GameData.activityData.getActivity(ActivityId.OPEN_RECHARGE)?.getPassDay() ?? 0;
    const ofDay = OpenRechargeTemplate.getTemplatesByActivityDay(day);
    const isTaken = ({ id }: OpenRechargeTemplate) => !!record?.openRechargeReceived.includes(id);
    const template = ofDay.find((one) => !isTaken(one)) ?? ofDay.at(-1) ?? null;
    this.rechargeTemplate = template;
    if (!record || !template) return;
    const left = Math.max(0, template.needMoney - record.todayRecharge);
    const isReceived = isTaken(template);
    const paid = GameResource.fill('第{0}天　今日已儲值<#y>{1}NT$<#n>', day, record.todayRecharge);
    const need = isReceived ? '今日好禮已全部領取，明日再來' : `今日累計儲值<#c>${template.needMoney}NT$<#n>可領取`;
    writeIn(this.dayBox, paid, { on: 'dark', font: 'title', size: 24, align: 'center' });
    writeIn(this.needBox, need, { size: 26, align: 'center' });
    awards.setAwards(template.awards, isReceived ? 'received' : left ? 'none' : 'due');
    receiveBtn.visible = !isReceived && !left;
    rechargeBtn.visible = !isReceived && left > 0;
    this.stamp.show(isReceived ? '已領取' : '');
  }
}
