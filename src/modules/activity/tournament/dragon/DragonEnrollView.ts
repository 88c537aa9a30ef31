import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { gold, onDark } from '@/component/layout/tokens';
import { drawPicture } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './DragonEnrollView.layout';

const ACTIVITY = 1004;
const DAY = 86_400_000;
const [ENROLMENT_END, PRELIMINARIES_END] = [DAY, 5 * DAY];
const CLOCK = { url: 'ui/dragon/clock.png', size: 34, beside: 150 };

export interface DragonEnrollView extends Named<typeof layout> {}

/** Counts down to the preliminaries, to their end, and between two runs to the next one. */
export class DragonEnrollView extends AbstractFullPopup {
  /** What the title says now. */
  private title = '';

  override createChildren(): void {
    super.createChildren();
    DateUtil.onTimer(this, this.onTime);
    this.onTime();
  }

  onTime(): void {
    const activity = GameData.areaActivityData.getAreaActivity(ACTIVITY);
    if (!activity) return;
    const now = DateUtil.now();
    const isWaiting = activity.statusPre || !activity.isRunning();
    const starts = activity.launchTime + ENROLMENT_END;
    const end = starts > now ? starts : activity.launchTime + PRELIMINARIES_END;
    const rest = Math.max(0, (isWaiting ? activity.getActivityNextOpenTime() : end) - now);
    this.draw(isWaiting ? '距下一屆開啟' : activity.stage === 1 ? '初賽即將開始' : '初賽剩餘時間');

    const days = GameResource.getResource('{0}天', this.getTime(rest, DAY));
    const clock = [3_600_000, 60_000, 1000].map((unit, i) => this.getTime(rest % [DAY, 3_600_000, 60_000][i], unit));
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
