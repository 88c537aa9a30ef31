import { CommonRuleView } from '@/core/ui';
import type { Point } from '@/engine';
import type { OpenTreasureFragment } from '@/model/meta/activity/OpenTreasureFragment';
import { GameData } from '@/model/meta/GameData';
import { OpenTreasureService } from '@/model/service/activity/open/OpenTreasureService';
import { SDKManager } from '@/platform/SDKManager';
import { type OpenTreasureCmd, OpenTreasureFragmentCmd, OpenTreasureThreadCmd } from '../commands';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import type { OpenTreasureView } from './OpenTreasureView';

const RULE = 3501;

declare module '@/core/mvc' {
  interface Notifications {
    /** The player follows a clue into the scenes. */
    OPEN_TREASURE_CLOSE: undefined;
  }
}

export class OpenTreasureViewMediator extends ActivityScreenMediator<OpenTreasureView, OpenTreasureCmd> {
  protected override get activity() {
    return this.view.activity;
  }

  override onRegister(): void {
    SDKManager.trackSdkActivity();
    super.onRegister();
    const { view } = this;
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    view.receiveBtn.on('click', this, () => this.getService(OpenTreasureService).receiveTreasureAward());
    view.on('OPEN_THREAD', this, (fragment: OpenTreasureFragment) => OpenTreasureThreadCmd.start(fragment));
    view.on('SHOW_FRAGMENT_EFFECT', this, (fragment: OpenTreasureFragment, place: Point) =>
      OpenTreasureFragmentCmd.start({ fragment, place }),
    );
    view.setData(GameData.openTreasureData);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('OPEN_TREASURE_CLOSE', () => this.removeMediator(this));
  }

  /** With each piece that is won the map opens by itself. */
  override comeBack(place = 0): void {
    if (!place) super.comeBack();
  }

  override onStartAgain(place = 0): void {
    if (place) this.view.setWonPlace(place);
  }

  override onRemove(): void {
    GameData.openTreasureData.checkFragmentList();
    super.onRemove();
  }
}
