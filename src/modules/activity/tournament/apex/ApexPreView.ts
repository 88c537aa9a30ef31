import { showRedDot } from '@/component';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { GuideView } from '@/core/ui';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { GuideClient } from '@/view/GuideClient';
import { PreliminaryView } from '../PreliminaryView';

const FIGHTING = 4;
/** Leads who wants to rise in a rank to his next opponent. */
const GUIDE = 1021001;

/** The team's tier. It fights on every other day. */
export class ApexPreView extends PreliminaryView implements GuideClient {
  readonly attempts = CounterId.APEX;
  protected readonly data = GameData.apexData;
  protected override readonly attemptItem = 10300042;
  protected readonly prefix = 'apex';
  private readonly tierAwards = GameData.featureData.getFeature(FeatureId.APEX_TIER_AWARDS);

  override createChildren(): void {
    super.createChildren();
    this.tierAwards.onUpdate(this, this.draw);
  }

  getGuideList(): number[] {
    return [GUIDE];
  }

  getGuideTarget(): Sprite | null {
    const isWanted = this.visible && this.matchBtn.visible && GuideView.pathGuideTemplateId === GUIDE;
    return isWanted ? this.matchBtn : null;
  }

  getGuideRect(): null {
    return null;
  }

  protected override draw(): void {
    super.draw();
    this.matchBtn.visible = GameData.areaActivityData.getAreaActivity(AreaActivityId.APEX)?.stage === FIGHTING;
    showRedDot(this.rankBtn, this.tierAwards.displayTipNum > 0, 70, 8);
  }
}
