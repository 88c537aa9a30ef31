import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { Service } from '@/core/mvc';
import { ProgressView, TipsView } from '@/core/ui';
import { type CircleTreasure, CircleTreasureContext, CircleTreasureData } from '@/model/meta/circle/CircleTreasureData';
import { GameData } from '@/model/meta/GameData';
import { Astar } from '@/model/meta/pve/Astar';
import { CircleTreasureService } from '@/model/service/activity/circle/CircleTreasureService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { CircleTreasureExploreCmd } from '@/modules/activity/commands';
import { DateUtil } from '@/utils/DateUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { CompassButton } from './CompassButton';
import { offerNearby } from './offerNearby';
import { ScenePart } from './ScenePart';

const DIG = { action: 102, ms: 2000 };

declare module '@/core/mvc' {
  interface Notifications {
    CIRCLE_TREASURE_OPEN_EXPLORE: undefined;
    CIRCLE_TREASURE_SHOW: undefined;
  }
}

/** The treasure hunt: the compass, and the places where something can be dug up. */
export class SceneTreasures extends ScenePart {
  override listNotify(): void {
    const { view } = this;
    view.on('CIRCLE_TREASURE', this, () => view.closeOffer('circleTreasureView'));
    this.hear('CIRCLE_TREASURE_SHOW', () => this.showCompass());
    this.hear('CIRCLE_TREASURE_OPEN_EXPLORE', () => this.explore());
  }

  override onRemove(): void {
    TipsView.deleteCircleTreasureUseView();
  }

  private get all(): CircleTreasure[] {
    return GameData.circleTreasureData.getAvailableTreasures(this.view.scene!.templateId);
  }

  private get mayDig(): boolean {
    return GameData.profile.getCd(CounterId.TREASURE_DIGS).getValue() > 0;
  }

  /** How far the hero is from where it can be dug up. */
  private gapTo(treasure: CircleTreasure): number {
    const { x, y } = this.hero!;
    return Astar.distance(x, y, treasure.pointX, treasure.pointY) - treasure.getTypeTemplate().radius;
  }

  /** The compass is there as long as there is something to find in the scene. */
  showCompass(): void {
    const { circleTreasureData: hunt, uiStatus } = GameData;
    if (this.isGone) return;
    hunt.showUseView = hunt.openUseAlert && this.all.length > 0;
    if (hunt.showUseView) {
      TipsView.circleTreasureUseView ??= this.view.addChild(new CompassButton());
      TipsView.changeCircleTreasureUseViewVisible(uiStatus.hideCircleTreasureFlag.visible);
      // He may stand on one already.
      this.check();
    } else {
      TipsView.deleteCircleTreasureUseView();
      this.view.closeOffer('circleTreasureView');
    }
  }

  /** The hero may dig where he stands. */
  check(): void {
    const { view, hero } = this;
    const { featureData, circleTreasureData } = GameData;
    if (!hero || !circleTreasureData.showUseView || !featureData.isFeatureOpen(FeatureId.TREASURE_HUNT)) return;
    if (!this.mayDig) return;
    const treasure = this.all.find((one) => this.gapTo(one) < 0);
    offerNearby(view, 'circleTreasureView', treasure, (one) => view.showCircleTreasureView(one, () => this.dig(one)));
  }

  private dig({ id }: CircleTreasure): void {
    const pick = () => Service.later(() => this.getService(CircleTreasureService).pickCircleTreasure(id));
    this.getService(PveService).stopMove();
    ProgressView.show(SpeedUtil.transformTime(DIG.ms), pick, this.view, DIG.action);
  }

  /** The compass points at the nearest one. */
  private explore(): void {
    const { circleTreasureData: hunt } = GameData;
    if (this.isGone || !this.hero || !this.mayDig) return;
    const [nearest] = this.all.sort((a, b) => this.gapTo(a) - this.gapTo(b));
    if (this.view.circleTreasureView) TipsView.showBlackAlert('當前已發現寶藏，請先進行挖寶');
    else if (DateUtil.now() - hunt.lastUseTime <= CircleTreasureData.USE_TIME_LIMIT) TipsView.showAlert('使用頻率過快');
    else if (!nearest) {
      TipsView.showAlert('當前場景感應不到寶藏，前往其他場景繼續尋寶');
      this.getService(FeatureService).openFeature(FeatureId.TREASURE_HUNT);
    } else {
      const { x, y } = this.hero;
      const bearing = ((Math.atan2(nearest.pointX - x, y - nearest.pointY) * 180) / Math.PI + 360) % 360;
      hunt.lastUseTime = DateUtil.now();
      CircleTreasureExploreCmd.start(new CircleTreasureContext(nearest, bearing, { x, y }));
    }
  }
}
