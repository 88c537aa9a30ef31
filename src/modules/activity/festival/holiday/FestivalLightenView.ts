/*
 * Shows what the relaxed holiday offers today and whether it has been claimed. `refreshList` draws
 * the tasks and `checkButton` the button or the stamp; both read the game data anew, so the
 * mediator can call them after any change.
 */
import { ActivityHead, ListEntrance, Stamp } from '@/component';
import { showRedDot } from '@/component/control/showRedDot';
import type { Named } from '@/component/layout';
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import { FestivalLightenItemView } from './FestivalLightenItemView';
import type layout from './FestivalLightenView.layout';

const RULE = 6905;

export interface FestivalLightenView extends Named<typeof layout> {}

/** The relaxed holiday: each day it finishes some tasks for the player, or gives him jade. */
export class FestivalLightenView extends AbstractFullPopup {
  private readonly stamp = new Stamp();

  override createChildren(): void {
    super.createChildren();
    const activity = GameData.activityData.getActivity(ActivityId.FESTIVAL_HOLIDAY);
    const look = { picture: 'ui/bg/festival/holiday.jpg', title: '輕鬆假日', mark: '閒' };
    const head = this.headBox.addChild(new ActivityHead({ ...look, rule: RULE }));
    // An activity that is missing or not running passes 0 instead of a stop time.
    head.setTime(activity?.isRunning() ? activity.stopTime : 0);
    this.receivedImg.addChild(this.stamp);
    this.itemList.itemRender = FestivalLightenItemView;
    new ListEntrance(this.itemList, 'rise');
    this.refreshList();
    this.checkButton();
  }

  /**
   * Tasks without data are dropped, and so are those whose feature has no template. The note for
   * an empty list depends on what remains, so it also appears when tasks exist but none can be
   * shown.
   */
  refreshList(): void {
    const offer = GameData.festivalData.holiday.lightenTemplate;
    const tasks = offer?.featureList.map((id) => offer.getAwardItemListByFeatureId(id)) ?? [];
    const known = tasks.filter((task) => task && GameData.featureData.getFeature(task.featureId).getTemplate());
    this.itemList.array = known;
    this.nothingView.visible = !known.length;
  }

  /**
   * Before the offer has come there is neither button nor stamp; then the button, and after
   * claiming only the stamp.
   */
  checkButton(): void {
    const { holiday } = GameData.festivalData;
    const isReceived = holiday.isLightenReceived();
    this.receiveBtn.visible = !isReceived && !!holiday.lightenTemplate;
    // The dot needs no condition, since the button is visible only while a choice is open.
    showRedDot(this.receiveBtn, true);
    this.stamp.show(isReceived ? '今日已領取' : '');
  }
}
