import { RecordLines } from '@/component';
import { View } from '@/engine';
import type { PoolWin } from '@/model/meta/activity/GoldenHouseData';
import { SpeedUtil } from '@/utils/SpeedUtil';

const LINE_MS = 300;
const LINE = '<{0}>{1}<#n>抽到<{2}>{3}靈玉<#n>';

export interface RecordRoom {
  width: number;
  /** Lines that are seen at once, and those that are kept. */
  count: number;
  kept: number;
}

/** Who has won jade from the pool. The wins slide in one after another; "E_LINE" comes before each. */
export class GoldenHouseRecords extends View {
  private readonly lines: RecordLines;
  private readonly tweenRecordList: PoolWin[] = [];
  private isSliding = false;

  constructor(room: RecordRoom) {
    super();
    this.lines = this.addChild(new RecordLines({ empty: '暫無大獎記錄', ...room }));
    this.lines.setData([]);
    this.size(this.lines.width, this.lines.height);
  }

  add(records: readonly PoolWin[]): void {
    this.tweenRecordList.push(...records);
    if (!this.isSliding) this.slide();
  }

  private slide(): void {
    const record = this.tweenRecordList.shift();
    this.isSliding = !!record;
    if (!record) return;
    this.event('E_LINE');
    this.lines.add([LINE, '#46C5FF', record.profileName, '#FF9C27', record.awardCount]);
    this.timerOnce(SpeedUtil.transformTime(LINE_MS), this, this.slide);
  }
}
