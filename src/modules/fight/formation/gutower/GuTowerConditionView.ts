/*
 * Shows the star conditions of a point and counts down to an automatic fight. The view draws and
 * counts, and reports the end by an event that its mediator treats like a click on the attack
 * button. It also offers the formation button to the guide, as long as the view is visible and the
 * feature is open.
 */
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { SECOND } from '@/utils/spans';
import { AbstractPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { drawStars } from './drawStars';
import type layout from './GuTowerConditionView.layout';

const FORMATION_GUIDE = 27507;

export interface GuTowerConditionView extends Named<typeof layout> {}

/** What each star asks for. Whoever only reads it fights as he stands. */
export class GuTowerConditionView extends AbstractPopup implements GuideClient {
  override closeAnyWhere = false;
  private countDown = 10;

  constructor(readonly pointId: number) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { starDesc = [] } = GameConfig.getGuTowerPointTemplate(this.pointId) ?? {};
    drawStars(this.starsView.graphics, starDesc, { x: 0, y: 0, step: 50, size: 26 });
    this.timerLoop(SECOND, this, this.onCountDown);
    // The loop fires for the first time after a second, so this call fills the label at once.
    this.onCountDown();
  }

  getGuideList(): number[] {
    return [FORMATION_GUIDE];
  }

  getGuideRect(): Rect | null {
    return null;
  }

  getGuideTarget(id: number): Sprite | null {
    const isOpen = GameData.featureData.isFeatureOpen(FeatureId.GU_TOWER);
    return id === FORMATION_GUIDE && this.visible && isOpen ? this.formationBtn : null;
  }

  private onCountDown(): void {
    // The label runs from 10 to 1, one number a second. The call after that, ten seconds after
    // opening, stops the timer and reports the end.
    if (this.countDown <= 0) {
      this.clearTimer(this, this.onCountDown);
      this.event('E_GU_TOWER_AUTO_FIGHT');
      return;
    }
    this.countLabel.text = GameResource.fill('{0}s後自動關閉', this.countDown--);
  }
}
