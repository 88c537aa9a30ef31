import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { gold, onDark } from '@/component/layout/tokens';
import { drawPicture } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY, HOUR, MINUTE, SECOND } from '@/utils/spans';
import { AbstractFullPopup } from '@/view';
import type layout from './EnrollView.layout';

const CLOCK = { url: 'ui/dragon/clock.png', size: 34, beside: 150 };

export interface EnrollView extends Named<typeof layout> {}

/** Counts down to the preliminaries, to their end, and between two runs to the next one. */
export abstract class EnrollView extends AbstractFullPopup {
  protected abstract readonly activityId: number;
  /** The days after which the preliminaries begin and end. */
  protected abstract readonly days: readonly [begin: number, end: number];
  /** What the title says now. */
  private title = '';

  override createChildren(): void {
    super.createChildren();
    // The team behind it takes taps.
    this.mouseThrough = true;
    DateUtil.onTimer(this, this.onTime);
    this.onTime();
  }

  onTime(): void {
    const activity = GameData.areaActivityData.getAreaActivity(this.activityId);
    if (!activity) return;
    const now = DateUtil.now();
    const isWaiting = activity.statusPre || !activity.isRunning();
    const [starts, ends] = this.days.map((days) => activity.launchTime + days * DAY);
    const end = starts > now ? starts : ends;
    const rest = Math.max(0, (isWaiting ? activity.getActivityNextOpenTime() : end) - now);
    this.draw(isWaiting ? '距下一屆開啟' : starts > now ? '初賽即將開始' : '初賽剩餘時間');

    const days = GameResource.fill('{0}天', this.getTime(rest, DAY));
    const clock = [HOUR, MINUTE, SECOND].map((unit, i) => this.getTime(rest % [DAY, HOUR, MINUTE][i], unit));
    const look = { font: 'title', size: 46, align: 'center', color: onDark.number, on: 'picture' } as const;
    writeIn(this.timeBox, `${days} ${clock.join('：')}`, look);
  }

  /** Whole units, in two digits. */
  private getTime(ms: number, unit: number): string {
    return String(Math.floor(ms / unit)).padStart(2, '0');
  }

  private draw(title: string): void {
    if (title === this.title) return;
    this.title = title;
    const { titleBox } = this;
    writeIn(titleBox, title, { font: 'title', size: 28, align: 'center', color: gold[100], on: 'picture' });
    const { url, size, beside } = CLOCK;
    drawPicture(titleBox.graphics, url, titleBox.width / 2 - beside, (titleBox.height - size) / 2, size, size);
  }
}
