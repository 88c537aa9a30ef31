import { TextureUtil } from '@/component/layout/TextureUtil';
import { Rect, Sprite } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import { RoleView } from './RoleView';

const SIGN_Y = 14;
const DOT_X = 74;
/** Takes the taps: the house and its sign. */
const FRONT = [-140, -250, 280, 310] as const;

/** A building in which a clan does something; its data bear the id of that feature. A tap raises "POINT_CLICK" with them. */
export class ClanFeatureView extends RoleView {
  private readonly sign = this.content.addChild(new Sprite());
  private readonly feature: Feature;

  constructor(role: RoleData) {
    super();
    this.feature = GameData.featureData.getFeature(role.id);
    this.showName = false;
    this.setData(role);
    this.feature.onUpdate(this, this.drawOtherEffect);
    this.drawOtherEffect();
  }

  override setScale(scale: number): void {
    super.setScale(scale);
    this.content.hitArea = new Rect(...FRONT);
  }

  /** Its name before the door, with a red dot while something waits inside. */
  drawOtherEffect(): void {
    const { feature } = this;
    const { graphics } = this.sign;
    graphics.clear();
    TextureUtil.drawSmallBgTitle(graphics, feature.getTemplate()?.name ?? '', 0, SIGN_Y);
    if (feature.displayTipNum + feature.selfTipNum > 0) TextureUtil.drawTipAlert(graphics, DOT_X, SIGN_Y + 4);
  }

  protected override get tapEvent(): string {
    return 'POINT_CLICK';
  }
}
