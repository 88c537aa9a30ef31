import { CountDownView, Sparkles, showRedDot, writeIn } from '@/component';
import { ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Image, type Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import type { kitchenPage } from './kitchenPage';

interface KitchenLook {
  activityId: number;
  /** The cook's form. */
  cook: number;
  reminder: string;
  timePattern: string;
}

const STOVE = { width: 520, height: 300 };
const COOK = { width: 300, height: 450, above: 120, scale: 0.6 };
const LIGHT = { size: 620, above: 330, frames: 70, fade: 26 };
const CLOUD = { width: 360, height: 140 };
const CLOUDS = [
  { x: -350, y: -520, angle: 350, phase: 0 },
  { x: 20, y: -430, angle: 400, phase: 10 },
];
const SWING = 150;
const STEAM = { width: 420, height: 400, above: 200, steps: 10, pictures: 5, frames: 6 };
/** The stove on the tallest stage. */
const LARGEST = 1.25;

export interface KitchenView extends Named<ReturnType<typeof kitchenPage<[]>>> {}

/** Where the festival's dishes and dumplings are made: the cook behind his stove, with light and clouds that never rest. */
export abstract class KitchenView extends AbstractFullPopup {
  private readonly light = new Image(AssetsUtil.getSupplementUrl('light'));
  private readonly clouds = CLOUDS.map((place) => ({
    ...place,
    image: new Image(AssetsUtil.getSupplementUrl('cloud')),
  }));
  private readonly steam = new Image();
  private frame = 0;
  private frameIndex = 1;
  private complete: (() => void) | null = null;

  constructor(private readonly look: KitchenLook) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { light, clouds, steam, stoveView, look } = this;
    const activity = GameData.activityData.getActivity(look.activityId);
    const stove = new Image(AssetsUtil.getSupplementUrl('stove'));
    light.size(LIGHT.size, LIGHT.size).pivot(LIGHT.size / 2, LIGHT.size / 2);
    light.y = -LIGHT.above;
    stove.size(STOVE.width, STOVE.height).pos(-STOVE.width / 2, -STOVE.height);
    steam.size(STEAM.width, STEAM.height).pos(-STEAM.width / 2, -STEAM.above - STEAM.height);
    for (const { image } of clouds) image.size(CLOUD.width, CLOUD.height);
    stoveView.addChildren(light, ...clouds.map(({ image }) => image), this.createCook(), stove, steam);
    for (let i = 1; i <= STEAM.pictures; i++) AssetsUtil.preLoad(AssetsUtil.getSupplementUrl(`effect_${i}`));
    const time = this.timeBox.addChild(new CountDownView());
    if (activity?.isRunning()) time.setData(activity.stopTime, look.timePattern);
    this.titleLabel.parent!.addChild(Sparkles.shop({ x: 10, y: 6, width: 280, height: 60, number: 17, seed: 1 }));
    writeIn(this.reminderBox, look.reminder, { on: 'dark', size: 22 });
    this.frameLoop(1, this, this.onFrame);
    this.onFrame();
  }

  override layout(): void {
    super.layout();
    this.stoveView.y = this.reminder.y - 8;
    this.stoveView.scale(1 + (LARGEST - 1) * ClientConfig.heightShare);
  }

  setBagFeature(feature: Feature): void {
    this.showTip(this.bagBtn, feature);
  }

  /** The button has a dot as long as its feature has one. */
  protected showTip(button: Sprite, feature: Feature): void {
    const draw = () => showRedDot(button, feature.displayTipNum > 0);
    follow(this, feature, draw);
    draw();
  }

  /** Steam rises for a second, and then the dish is done. It never is when the page has gone before. */
  showEffectSucc(handler: () => void): void {
    this.frameIndex = 1;
    this.complete = handler;
    this.steam.visible = true;
    this.frameLoop(STEAM.frames, this, this.stepEffect);
    this.stepEffect();
  }

  /** Where he has no joints, he is a picture. */
  private createCook(): Sprite {
    const { width, height, above, scale } = COOK;
    const assets = GameConfig.getWarriorFormTemplate(this.look.cook)?.actualAssets ?? 0;
    if (!GameUtil.useBones(GameConfig.getAssetsTemplate(assets))) {
      const picture = new Image(AssetsUtil.getBodyUrlByName('warrior_dongpoxi_chushi'));
      return picture.size(width, height).pos(-width / 2, -above - height);
    }
    const cook = new ShowcaseFigure().pos(0, -above).scale(scale);
    cook.bonesView.offsetType = 'festivalSupple';
    cook.show({ assets });
    return cook;
  }

  private stepEffect(): void {
    const { steam, complete } = this;
    if (this.frameIndex > STEAM.steps) {
      this.clearTimer(this, this.stepEffect);
      steam.visible = false;
      this.complete = null;
      complete?.();
      return;
    }
    steam.skin = AssetsUtil.getSupplementUrl(`effect_${this.frameIndex % STEAM.pictures || STEAM.pictures}`);
    this.frameIndex++;
  }

  private onFrame(): void {
    const { light, frame } = this;
    const { frames, fade } = LIGHT;
    if (frame < fade) light.alpha = frame / fade;
    else if (frame > frames - fade) light.alpha = (frames - frame) / fade;
    light.scale(0.75 + (frame / frames) * 0.14);
    this.frame = (frame + 1) % frames;
    for (const cloud of this.clouds) {
      const offset = Math.sin((Math.PI * ++cloud.angle) / SWING) * 6;
      cloud.image.pos(cloud.x + offset, cloud.y + offset);
      cloud.image.alpha = 0.2 * Math.sin((Math.PI * ++cloud.phase) / SWING) + 0.4;
    }
  }
}
