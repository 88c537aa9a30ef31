import { AwardBoxBar, type BoxStop, CountDownView, LotteryRing, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import type { DailyLotteryAwardTemplate } from '@/conf/activity/activity';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Dispatcher } from '@/engine';
import type { DailyLottery } from '@/model/meta/activity/DailyLottery';
import { GameData } from '@/model/meta/GameData';
import type { Cd } from '@/model/meta/profile/Cd';
import { follow } from '@/model/meta/Updater';
import { PERIOD } from '@/model/service/activity/welfare/DailyLotteryService';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import { AbstractFullPopup } from '@/view';
import { DailyLotteryItem } from './DailyLotteryItem';
import type layout from './DailyLotteryView.layout';

const RING = 694;

/** An award for a number of draws. */
export interface DrawStop extends BoxStop {
  templateId: number;
}

export interface DailyLotteryView extends Named<typeof layout> {}

/** A ring of prizes with a few draws a day, and awards for the draws of some days. Raises "LOTTERY_RESULT_END". */
export class DailyLotteryView extends AbstractFullPopup {
  /** The prizes of this day of the server, from the upper left corner. */
  awardList: DailyLotteryAwardTemplate[] = [];
  /** A draw was asked for, and its prize hasn't been shown. */
  move = false;
  private readonly ring = new LotteryRing({ shape: 'square', size: RING });
  private readonly countDown = new CountDownView();
  private readonly progressBar = new AwardBoxBar<DrawStop>({ length: 636, badge: '已抽' });
  private record: DailyLottery | null = null;
  private cd: Cd | null = null;

  override createChildren(): void {
    super.createChildren();
    const { ringBox, ring, timeBox, countDown, barBox, progressBar } = this;
    ringBox.addChildAt(ring, 1).pos((ringBox.width - RING) / 2, (ringBox.height - RING) / 2);
    timeBox.addChild(countDown);
    barBox.addChild(progressBar);
    this.initAwardList();
    this.initTimer();
  }

  setData(record: DailyLottery): void {
    this.record = record;
    follow(this, record, this.updateProgressBar);
    this.updateProgressBar();
  }

  setCd(cd: Cd): void {
    this.cd = cd;
    follow(this, cd, this.onCdUpdate);
    this.onCdUpdate();
  }

  /** The period ends with its last day. */
  initTimer(): void {
    const length = ConstantTemplate.getIntValue(PERIOD);
    const firstDay = GameConfig.getFeatureTemplate(FeatureId.DAILY_LOTTERY)?.openDay ?? 1;
    const daysLeft = length - (((GameData.globalInfo.getOpenDay() - firstDay) % length) + 1);
    const stopTime = DateUtil.getDailyZero(DateUtil.now()) + (1 + daysLeft) * DAY;
    this.countDown.setData(stopTime, '<#qg>{0}<#n>後重置', null, null, skinUrl('veil'));
  }

  initAwardList(): void {
    const day = GameData.globalInfo.getOpenDay();
    this.awardList = GameConfig.getSheetList('dailyLotteryAward', 'id')
      .filter(({ openDays: [first, last] }) => first <= day && (last === -1 || day <= last))
      .sort((a, b) => a.pos - b.pos);
    this.ring.setCells(this.awardList.map((award) => new DailyLotteryItem(award)));
  }

  updateProgressBar(): void {
    const { record } = this;
    const stops = (record?.dailyLotteryProgressAwardList ?? []).map((entry): DrawStop => {
      const { templateId, received, available } = entry;
      const { progress: need, award } = entry.getTemplate();
      return { templateId, need, award, state: received ? 'taken' : available ? 'due' : 'closed' };
    });
    this.progressBar.setData(record?.dailyLotteryCount ?? 0, stops);
  }

  /** Sends the light to the prize. */
  setLotteryResult(index: number): void {
    this.ring.spin(index, () => {
      this.move = false;
      Dispatcher.dispatch(this, 'LOTTERY_RESULT_END');
    });
  }

  private onCdUpdate(): void {
    const left = this.cd?.getValue() ?? 0;
    const text = GameResource.fill('每日{0}次　我的次數：<#g>{1}次<#n>', this.cd?.getMax() ?? 0, left);
    writeIn(this.countBox, text, { on: 'picture', font: 'title', size: 28, align: 'center' });
    showRedDot(this.lotteryBtn, left > 0);
  }
}
