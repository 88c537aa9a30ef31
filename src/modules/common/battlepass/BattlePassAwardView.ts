import { fillParent, ListProxy, PassTrack } from '@/component';
import { View } from '@/engine';
import type { BattlePassData } from '@/model/meta/achieve/BattlePassData';
import { BattlePassAwardViewItem, isMilestone } from './BattlePassAwardViewItem';

/** Both tracks of the pass, level by level. */
export class BattlePassAwardView extends View {
  private readonly track = new PassTrack(BattlePassAwardViewItem, { free: '基礎' });
  readonly buyHighBtn = this.track.buyHighBtn;
  /** The row that the list has last gone to. */
  private next = -1;

  override createChildren(): void {
    super.createChildren();
    fillParent(this);
    this.addChild(this.track);
    new ListProxy(this.track.awardList);
  }

  /** Shows the first level with something to take, or else the one that is reached. */
  setData(pass: BattlePassData): void {
    const { track } = this;
    const levels = pass.levelList;
    track.setPrice({ money: pass.getCurrBattlePassTemplate()?.getHighPrice() ?? 0 }, pass.buyHigh);
    track.setLevels(levels, pass.levelsLeft ? isMilestone : null);
    const due = levels.findIndex((level) => pass.isDue(level));
    const next = due < 0 ? Math.max(0, pass.battlePassLevel - 1) : due;
    if (next !== this.next) track.scrollTo(next);
    this.next = next;
  }
}
