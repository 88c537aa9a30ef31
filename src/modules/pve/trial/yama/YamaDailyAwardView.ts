import { AwardStrip, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './YamaDailyAwardView.layout';

const CELL = 100;
const TOMORROW = '<#0E9D14>（明日可領）<#n>';
/** On the next day of the run the boss comes. */
const LAST_CLIMB = 5;

export interface YamaDailyAwardView extends Named<typeof layout> {}

/** What the tree gives each day to those who have climbed it. */
export class YamaDailyAwardView extends AbstractPopup {
  private readonly awards = new AwardStrip(CELL, 'center');

  override createChildren(): void {
    super.createChildren();
    this.awardBox.addChild(this.awards).width = this.awardBox.width;
    this.onUpdate();
  }

  get isDue(): boolean {
    return !DateUtil.isToday(GameData.yamaTierData.dailyAwardReceiveTime);
  }

  /** Today's award goes by yesterday's tier; once it is taken, tomorrow's shows, if there is one. */
  onUpdate(): void {
    const { isDue } = this;
    const { lastTier, yamaTier } = GameData.yamaTierData;
    const day = GameData.areaActivityData.getAreaActivity(AreaActivityId.YAMA)?.getPassDay() ?? 0;
    const isNext = !isDue && day < LAST_CLIMB;
    this.yesBtn.label = isDue ? '領 取' : '確 定';
    const text = GameResource.fill('通關層數越高，每日獎勵越多！{0}', isNext ? TOMORROW : '');
    writeIn(this.textBox, text, { size: 24, align: 'center' });
    this.awards.setAwards(GameConfig.getYamaTemplate(isNext ? yamaTier || lastTier : lastTier)?.dailyAwards ?? []);
  }
}
