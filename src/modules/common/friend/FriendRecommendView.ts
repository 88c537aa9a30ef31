/*
 * Lists recommended players, and lets the player follow them all or ask for others. The wait
 * between two resets is kept in GameData.relationData and not in the view, so closing the popup
 * doesn't end it. drawWait is called on each draw and after a reset, and then repeats itself per
 * frame until the time is up.
 */
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { type RelationData, RelationList } from '@/model/meta/social/RelationData';
import { DateUtil } from '@/utils/DateUtil';
import type layout from './FriendRecommendView.layout';
import { FriendRecommendViewItem } from './popupItems';
import { RelationListView } from './RelationListView';

export interface FriendRecommendView extends Named<typeof layout> {}

/** Strangers whom the player might like to follow. Raises "FAST_ADD" and "RECOMMEND_RESET". */
export class FriendRecommendView extends RelationListView {
  protected readonly list = RelationList.RECOMMENDED;
  protected override readonly itemRender = FriendRecommendViewItem;

  /**
   * The friends are counted, not the recommended. This also picks the rule for the tooltip, as
   * RULES has no entry for RECOMMENDED, and makes a change of the friends redraw the popup.
   */
  protected override get counted(): number {
    return RelationList.FRIENDS;
  }

  override createChildren(): void {
    super.createChildren();
    this.fastAddBtn.on('click', null, () => this.event('FAST_ADD'));
    this.resetBtn.on('click', this, this.onReset);
  }

  protected override draw(data: RelationData): void {
    super.draw(data);
    // While recommendList is unset, nothing is known yet, so the text for an empty list that the
    // base just showed is hidden again.
    if (!data.recommendList) this.nothingView.visible = false;
    this.fastAddBtn.gray = !this.relationList.length;
    this.drawWait();
  }

  private onReset(): void {
    const { relationData } = GameData;
    // A click during the wait raises nothing and leaves the time as it is.
    if (relationData.inRecommendCD()) return;
    // Set before drawWait, which works out the remaining time and so shows the countdown at once.
    relationData.lastRecommendTime = DateUtil.now();
    this.event('RECOMMEND_RESET');
    this.drawWait();
  }

  /**
   * Rounds up, so 4200 ms read as 5 seconds and the button stays disabled until nothing remains.
   * At 0 the usual label returns and the frame callback is taken off.
   */
  private drawWait(): void {
    const seconds = Math.ceil(GameData.relationData.getRemainRecommendTime() / 1000);
    const label = seconds ? `${seconds}秒` : '換一批';
    // Runs per frame while the text changes once a second, so an equal label isn't set again.
    if (this.resetBtn.label !== label) this.resetBtn.label = label;
    this.resetBtn.disabled = seconds > 0;
    if (seconds) DateUtil.onFrame(this, this.drawWait);
    else DateUtil.offFrame(this, this.drawWait);
  }
}
