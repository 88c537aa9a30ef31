import { TipsView } from '@/core/ui';
import { Point } from '@/engine';
import { FightResultDragonView } from './FightResultDragonView';

const FLYING = 88;

/** The preliminary of the apex tournament, whose awards fly to where they are kept. */
export class FightResultApexView extends FightResultDragonView {
  override destroy(destroyChildren?: boolean): void {
    if (!this.destroyed) this.awardAnimation();
    super.destroy(destroyChildren);
  }

  private awardAnimation(): void {
    const { proxy, replay } = this.record;
    if (!proxy || replay) return;
    this.exceptExpAwardItems.forEach(({ id }, i) => {
      const from = this.awardList.getCell(i)?.localToGlobal(new Point(FLYING / 2, FLYING / 2));
      if (from) TipsView.flyItem(from, id, FLYING, FLYING, null, proxy);
    });
  }
}
