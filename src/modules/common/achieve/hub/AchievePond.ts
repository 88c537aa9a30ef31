/*
 * Puts together the moving picture of the hub from a light, two clouds, a lotus and two
 * butterflies. All positions are relative to this sprite's own point, and the order of adding is
 * the order of depth, with the light at the back. Everything is started in the constructor and
 * needs no data afterwards.
 */
import { BonesEditView, ButterFlyView, hover, RoleBonesView, turnForever } from '@/component';
import { Image, Sprite } from '@/engine';

const LOTUS = 9900130;
const LIGHT_TURN_MS = 144_000;

const WINGS = [1, 2, 3, 4].map((beat) => `ui/achieve/butter_right_${beat}.png`);

/** What lives in the hub's picture: a lotus before a turning light, clouds and butterflies. Its point is the lotus's middle. */
export class AchievePond extends Sprite {
  constructor() {
    super();
    const light = this.addChild(new Image('ui/achieve/round_light.png'));
    // The pivot is half the size, so the light turns about its own middle.
    light.size(480, 480).pivot(240, 240).pos(0, -40);
    turnForever(light, LIGHT_TURN_MS);
    this.addCloud(-370, -90, 0.17);
    // Another phase than the first cloud's, so the two don't fade together.
    this.addCloud(110, 0, 0.33);
    this.addLotus();
    this.addChild(new ButterFlyView()).pos(-190, -70).setData(ButterFlyView.WINGS);
    this.addChild(new ButterFlyView()).pos(200, -90).setData(WINGS, 0.6, 8);
  }

  private addCloud(x: number, y: number, phase: number): void {
    const cloud = this.addChild(new Image('ui/achieve/cloud.png'));
    cloud.pos(x, y).alpha = 0.8;
    hover(cloud, { alpha: 0.4, phase });
  }

  private addLotus(): void {
    const lotus = this.addChild(new RoleBonesView());
    lotus.offsetType = 'common';
    // Added after the lotus, and so in front of it.
    lotus.editView = this.addChild(new BonesEditView());
    lotus.setData(LOTUS);
    lotus.checkEditor();
    hover(lotus, { x: 0, y: 5, ms: 5200 });
  }
}
