import { ActivityHead, AwardStrip } from '@/component';
import type { ActivityLook } from '@/component/claim/ActivityHead';
import type { Named } from '@/component/layout';
import type { AwardItem } from '@/conf/item/AwardItem';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import type layout from './GameInfoView.layout';

const AWARD = 64;

export interface GameInfoView extends Named<typeof layout> {}

/** A game's page in the festival hall: how far the player has come, and what a game a day brings. */
export abstract class GameInfoView extends AbstractFullPopup {
  protected head!: ActivityHead;
  private readonly awardList = new AwardStrip(AWARD, 'center');

  constructor(
    readonly activityId: number,
    readonly featureId: number,
    private readonly look: ActivityLook,
  ) {
    super();
  }

  /** The day's award waits, and he has played today. */
  get isDue(): boolean {
    return GameData.featureData.getFeature(this.featureId).displayTipNum > 0 && this.hasPlayedToday;
  }

  protected abstract get hasPlayedToday(): boolean;

  override createChildren(): void {
    super.createChildren();
    const activity = GameData.activityData.getActivity(this.activityId);
    this.head = this.headBox.addChild(new ActivityHead(this.look));
    this.head.setTime(activity?.isRunning() ? activity.stopTime : 0);
    this.awardBox.addChild(this.awardList).width = this.awardBox.width;
    this.drawButtonLabel();
  }

  drawButtonLabel(): void {
    this.gameBtn.label = this.isDue ? '領取獎勵' : '開始遊戲';
  }

  protected drawAward(award: readonly AwardItem[], isTaken: boolean): void {
    this.awardList.setAwards(award, isTaken ? 'received' : 'none');
  }
}
