/*
 * Gives the team work view its data and turns its events into tab changes, purchases and further
 * screens. If no awards are loaded yet, onRegister requests them with the same call that
 * onStartAgain makes.
 */
import { askForOne, type ButtonTabData } from '@/component';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import type { CircleTeamWorkAward } from '@/model/meta/circle/CircleTeamWorkAward';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { CircleTeamWorkService } from '@/model/service/activity/circle/CircleTeamWorkService';
import { ItemPathCmd } from '@/modules/common/commands';
import { CircleTeamWorkGiftCmd } from '../../commands';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { CircleTeamWorkView } from './CircleTeamWorkView';

export class CircleTeamWorkViewMediator extends ActivityScreenMediator<CircleTeamWorkView> {
  protected override get activity() {
    return GameData.areaActivityData.getAreaActivity(AreaActivityId.CIRCLE_TEAM_WORK);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(GameData.circleActivityData);
    view.on('TAB_SELECTED', this, (tab: ButtonTabData<number>) => view.selectType(tab.data));
    view.on('E_CIRCLE_TEAM_WORK_BUY', this, this.onBuyAward);
    // Before a tab is open currType is 0, and the click does nothing.
    view.addBtn.clickHandler = () => view.currType && ItemPathCmd.start(view.currencyId);
    view.shopBtn.on('click', this, () => CircleTeamWorkGiftCmd.start());
    // The map counts as not loaded when it has no keys. The view already has its data by then.
    if (!Object.keys(GameData.circleActivityData.circleTeamWorkAwardMap).length) this.onStartAgain();
  }

  /** The awards may have got lost on their way. */
  override onStartAgain(): void {
    this.getService(CircleTeamWorkService).getCircleTeamWorkData();
  }

  /**
   * The card raises its event for any day, so day and limit are checked here. Without an activity
   * the day is compared with undefined, which ends the purchase too. All costs have to pass the
   * check, but the question shows the first one; after a yes, one piece is bought.
   */
  private onBuyAward(award: CircleTeamWorkAward): void {
    if (award.day !== this.activity?.getPassDay() || award.boughtCount >= award.limitCount) return;
    const costs = award.getCurrentConsumes();
    if (!costs.length || !GameUtil.checkItemConsumeList(costs, true, true)) return;
    askForOne(costs[0], () => this.getService(CircleTeamWorkService).buyTeamWorkAward(award.id, 1));
  }
}
