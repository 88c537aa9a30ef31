import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { XuyuMirageTemplate } from '@/conf/trial/trial';
import { Updater } from '@/model/meta/Updater';
import type { XuyuMirageData } from './XuyuMirageData';

/** What a grade, or a box of the bar, brings once more after the purchase. */
export class XuyuMirageDoubleAward extends Updater {
  static readonly POINT = 1;
  static readonly STAGE = 2;

  constructor(
    private readonly run: XuyuMirageData,
    readonly type: number,
    readonly templateId: number,
  ) {
    super();
  }

  isPointAward(): boolean {
    return this.type === XuyuMirageDoubleAward.POINT;
  }

  /** For a box, the grade that opens it. */
  getPointTemplate(): XuyuMirageTemplate | null {
    const id = this.isPointAward() ? this.templateId : GameConfig.getXuyuMirageAwardTemplate(this.templateId)?.point;
    return GameConfig.getXuyuMirageTemplate(id ?? 0);
  }

  get awards(): AwardItem[] {
    if (this.isPointAward()) return this.getPointTemplate()?.awards ?? [];
    return GameConfig.getXuyuMirageAwardTemplate(this.templateId)?.award ?? [];
  }

  get isReceive(): boolean {
    const { doublePointAwardReceived, doubleStageAwardReceived } = this.run;
    return (this.isPointAward() ? doublePointAwardReceived : doubleStageAwardReceived).includes(this.templateId);
  }

  /** Its grade is passed. */
  get available(): boolean {
    const point = this.getPointTemplate();
    return !!point && this.run.passId >= point.id;
  }
}
