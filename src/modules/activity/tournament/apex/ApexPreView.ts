import { showRedDot } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { PreliminaryView } from '../PreliminaryView';

const ACTIVITY = 1014;
const FIGHTING = 4;
const TIER_AWARDS = 3102003;

/** The team's tier. It fights on every other day. */
export class ApexPreView extends PreliminaryView {
  readonly attempts = 2181;
  protected readonly data = GameData.apexData;
  protected readonly folder = 'apex';
  private readonly tierAwards = GameData.featureData.getFeature(TIER_AWARDS);

  override createChildren(): void {
    super.createChildren();
    this.tierAwards.onUpdate(this, this.draw);
  }

  protected override draw(): void {
    super.draw();
    this.matchBtn.visible = GameData.areaActivityData.getAreaActivity(ACTIVITY)?.stage === FIGHTING;
    showRedDot(this.rankBtn, this.tierAwards.displayTipNum > 0, 70, 8);
  }
}
