/*
 * Shows the award for passing the next scene as an entry with icon, heading and label. It follows
 * two sources: the scene data redraws the award and the label, and the feature redraws only the
 * red dot. A tap raises the event with the feature's id. The label's width also decides how much
 * room the entry needs and where it stands.
 */
import { ItemView_70_64 } from '@/component/item/sizes';
import { skins, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink, onDark } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, Sprite, stamp } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import type { PveData } from '@/model/meta/pve/PveData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { drawLabel } from './drawLabel';

const WIDTH = 140;
const HEIGHT = 142;
const ICON_TOP = 26;
const GROUND = 100;

/** What the next scene brings when it is passed. Raises "E_PVE_SCENE_AWARD_FEATURE" with the feature. */
export class PveSceneAwardFeature extends Sprite {
  feature: Feature | null = null;
  pveData: PveData | null = null;
  /** The label may be wider than the entry, which then stands further to the right. */
  contextWidth = WIDTH;

  /**
   * The order of adding is the order of drawing: ground and texts at the bottom, the icon on them,
   * and the red dot on top.
   */
  private readonly bgView = this.addChild(new Sprite());
  private readonly icon = this.addChild(new ItemView_70_64());
  private readonly tipView = this.addChild(new Sprite());

  constructor() {
    super();
    this.name = 'sceneAwardBtn';
    this.size(WIDTH, HEIGHT);
    this.icon.pos((WIDTH - this.icon.width) / 2, ICON_TOP);
    // Leaves the tap to the entry, so the item doesn't answer it in its own way.
    this.icon.mouseEnabled = false;
    this.on('mousedown', null, () => stamp(this));
    this.on('click', null, () => Dispatcher.dispatch(this, 'E_PVE_SCENE_AWARD_FEATURE', this.feature?.id));
  }

  setFeature(feature: Feature | null): void {
    // The same feature again changes nothing, so a caller may set it as often as it likes.
    if (feature === this.feature) return;
    this.feature = feature;
    follow(this, feature, this.onFeatureUpdate);
    // Draws the red dot at once; null clears it.
    this.onFeatureUpdate();
  }

  setData(pveData: PveData | null): void {
    if (pveData === this.pveData) return;
    this.pveData = pveData;
    follow(this, pveData, this.draw);
    this.draw();
  }

  draw(): void {
    const { graphics } = this.bgView;
    graphics.clear();
    const award = this.pveData?.getNextPveSceneAward() ?? null;
    this.icon.dataSource = award;
    const { width, height } = skins.featureRound;
    const scale = GROUND / width;
    // The ground is centred on the icon's middle and not on the entry's, so the two stay together
    // if the icon's height changes.
    const middle = ICON_TOP + this.icon.height / 2;
    drawPicture(graphics, skinUrl('featureRound'), (WIDTH - GROUND) / 2, middle - GROUND / 2, GROUND, height * scale);
    graphics.fillText('通關獎勵', WIDTH / 2, 12, {
      font: 'title',
      size: 21,
      color: onDark.text,
      stroke: ink[900],
      strokeWidth: 3,
      align: 'center',
      valign: 'middle',
    });
    const scene = this.pveData?.getNextPveScene();
    // With a scene ahead the label names that scene; without one, but with an award, it names the
    // award that can be taken.
    const label = scene
      ? GameResource.fill('通關{0}', scene.getTemplate().name)
      : GameResource.fill('可領取{0}', award?.getTemplate().name ?? '');
    // With every award taken there is nothing to tell.
    const labelWidth = award ? drawLabel(graphics, label, WIDTH / 2, 110, 24) : 0;
    // A label of 180 gives a width of 180 and moves the entry to x = 40; one of 120 leaves 140 and
    // x = 0. As x is set here on every draw, a place given from outside along that axis doesn't
    // last.
    this.contextWidth = Math.max(WIDTH, labelWidth);
    this.x = this.contextWidth - WIDTH;
  }

  private onFeatureUpdate(): void {
    const { graphics } = this.tipView;
    graphics.clear();
    if (this.feature && this.feature.displayTipNum > 0) TextureUtil.drawTipAlert(graphics, WIDTH - 26, 38);
  }
}
