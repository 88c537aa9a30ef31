/*
 * Draws a feature as a tab button and redraws it whenever the feature changes, which also decides
 * whether it is shown.
 */
import { ButtonBox } from '@/component';
import { drawFeatureTab } from '@/component/feature/drawFeature';
import type { Feature } from '@/model/meta/feature/Feature';

/** A feature on the bar at the hub's foot. */
export class AchieveFeatureButton extends ButtonBox {
  constructor(
    readonly feature: Feature,
    name: string,
  ) {
    super();
    this.name = name;
    this.size(88, 88);
    feature.onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { feature } = this;
    this.visible = feature.display;
    this.graphics.clear();
    // The tips of the feature itself and those passed up for display are added, so either kind is
    // enough for the mark.
    drawFeatureTab(this, feature, false, feature.displayTipNum + feature.selfTipNum > 0);
  }
}
