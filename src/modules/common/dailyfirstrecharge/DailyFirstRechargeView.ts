import {
  AwardStrip,
  ButtonTab,
  ButtonTabData,
  ButtonTabDataList,
  lightButton,
  lightPoster,
  showRedDot,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { Dispatcher } from '@/engine';
import type { ProfileActivityData } from '@/model/meta/activity/ProfileActivityData';
import type { TodayFirstRecharge } from '@/model/meta/activity/TodayFirstRecharge';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './DailyFirstRechargeView.layout';

export interface DailyFirstRechargeView extends Named<typeof layout> {}

/** What payments of this day bring, one tab for each sum. Raises "E_DAILY_FIRST_RECHARGE_RECEIVE" with a sum's id. */
export class DailyFirstRechargeView extends AbstractPopup {
  private readonly tabs = new ButtonTabDataList(
    GameData.profile.activityData
      .getTodayFirstRechargeList()
      .map((sum) => new ButtonTabData(`${sum.getTemplate().grade}NT$`, sum)),
    190,
    62,
  );
  private readonly awards = new AwardStrip(92, 'center');
  private record: ProfileActivityData | null = null;

  private get sum(): TodayFirstRecharge | null {
    return this.tabs.selected?.data ?? null;
  }

  override createChildren(): void {
    super.createChildren();
    const { awardBox, awards, tabList, tabs, receiveBtn, rechargeBtn } = this;
    lightPoster(this, 470, 200);
    lightButton(rechargeBtn);
    awardBox.addChild(awards).width = awardBox.width;
    tabList.itemRender = ButtonTab;
    tabList.array = tabs.itemList;
    showRedDot(receiveBtn, true);
    receiveBtn.clickHandler = () =>
      Dispatcher.dispatch(this, 'E_DAILY_FIRST_RECHARGE_RECEIVE', this.sum?.templateId ?? 0);
    // What waits for the player comes first, else the sum that he pays for next.
    const first = tabs.itemList.find(({ data }) => data.available) ?? tabs.itemList.find(({ data }) => !data.received);
    tabs.select(first ?? tabs.itemList[0] ?? null);
  }

  setData(record: ProfileActivityData): void {
    this.record = record;
    follow(this, record, this.draw);
    this.draw();
  }

  selectTab(sum: TodayFirstRecharge): void {
    this.tabs.selectByData(sum);
    this.draw();
  }

  checkTipNum(): void {
    for (const tab of this.tabs.itemList) tab.setTipNum(tab.data.available ? 1 : 0);
  }

  private draw(): void {
    const { sum, record, receiveBtn, rechargeBtn, awards } = this;
    if (!sum || !record) return;
    const { grade, awards: goods } = sum.getTemplate();
    const left = Math.max(0, grade - record.todayRecharge);
    const paid = GameResource.fill('今日已儲值<#y>{0}NT$<#n>', record.todayRecharge);
    const need = sum.received ? '今日已領取' : left ? `再儲值<#c>${left}NT$<#n>即可領取` : '已達成，請領取獎勵';
    writeIn(this.paidBox, paid, { on: 'dark', font: 'title', size: 24, align: 'center' });
    writeIn(this.needBox, need, { size: 24, color: onPaper.soft, align: 'center' });
    awards.setAwards(goods, sum.received ? 'received' : sum.available ? 'due' : 'none');
    receiveBtn.visible = sum.available;
    rechargeBtn.visible = !sum.available;
    this.checkTipNum();
  }
}
