import { DAILY_POINTS } from '@/conf/goods';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { Notice } from '@/core/mvc';
import { AwardResultView, CommonRuleView, TipsView } from '@/core/ui';
import { getMergeDraws } from '@/model/meta/activity/mergeEvents';
import { GameData } from '@/model/meta/GameData';
import { MergeLotteryService } from '@/model/service/activity/merge/MergeLotteryService';
import { ItemPathCmd } from '@/modules/common/commands';
import { AbstractPopupMediator } from '@/view';
import type { MergeLotteryView } from './MergeLotteryView';

const RULE = 8203;

export class MergeLotteryViewMediator extends AbstractPopupMediator<MergeLotteryView> {
  /** What was won, until its popup shows. */
  private won: AwardItem[] | null = null;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.setData(GameData.profile.activityData.mergeLottery);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.pathBtn.on('click', this, this.onPath);
    view.lotteryBtn.on('click', this, this.onLottery);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('MERGE_LOTTERY', this.showAwardEff);
    this.onNotify('REQUEST_REFUSED', ({ data }) => data.method === 'mergeLottery' && this.unlock());
  }

  override onReconnected(): void {
    this.unlock();
  }

  /** Whoever leaves during the effect sees at once what he has won. */
  override onRemove(): void {
    this.showAwardView();
    this.view.setData(null);
    super.onRemove();
  }

  private onPath(): void {
    ItemPathCmd.start(DAILY_POINTS);
  }

  private onLottery(): void {
    const { view } = this;
    if (view.lock) return;
    if (!getMergeDraws().left) {
      this.onPath();
      return;
    }
    view.lock = true;
    this.getService(MergeLotteryService).mergeLottery();
  }

  /** The draw came to nothing. One whose award shows goes on. */
  private unlock(): void {
    if (!this.view.drawLock) this.view.lock = false;
  }

  /** The draw may have been asked for before the page was opened anew. */
  private showAwardEff({ data: { result, templateId } }: Notice<'MERGE_LOTTERY'>): void {
    const { view } = this;
    const lantern = view.lanternList.find(({ template }) => template.id === templateId);
    this.won = result;
    view.lock = view.drawLock = true;
    const end = () => this.showAwardView();
    if (lantern) TipsView.showEffect('warrior_lottery', lantern, 0, 0, { end });
    else end();
  }

  private showAwardView(): void {
    const { view, won } = this;
    if (!won) return;
    this.won = null;
    view.lock = view.drawLock = false;
    AwardResultView.alert({ awardList: won });
    if (!view.destroyed) view.draw();
  }
}
