import { hover } from '@/component';
import type { WeaponGroupTemplate } from '@/conf/weapon/WeaponGroupTemplate';
import { Ease, Image, Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';

const CHANGE_MS = 300;

/** One of the weapons that may come out of the forge, afloat. Its own point is its middle. */
export class WeaponDisplay extends Sprite {
  readonly weaponView = new Image();

  constructor(
    readonly home: { x: number; y: number },
    size: number,
    phase: number,
  ) {
    super();
    const content = this.addChild(new Sprite());
    content.addChild(Object.assign(this.weaponView, { anchorX: 0.5, anchorY: 0.5 }));
    hover(content, { x: 0, y: 12, ms: 4800, phase });
    this.scale(size).pos(home.x, home.y);
    this.mouseEnabled = false;
  }

  changeData(weapon: WeaponGroupTemplate, animated = true): void {
    const url = AssetsUtil.getWeaponUrl(weapon.getTemplate()!.icon);
    const { weaponView } = this;
    const show = () => {
      weaponView.skin = url;
    };
    Tween.clearAll(weaponView);
    if (!animated) {
      show();
      weaponView.alpha = 1;
      return;
    }
    const ms = SpeedUtil.transformTime(CHANGE_MS);
    Tween.to(weaponView, { alpha: 0 }, ms, Ease.sineIn, () => {
      show();
      Tween.to(weaponView, { alpha: 1 }, ms);
    });
  }

  /** Back from the middle, where the last forging has drawn it. */
  goHome(): void {
    Tween.clearAll(this);
    Tween.clearAll(this.weaponView);
    this.pos(this.home.x, this.home.y);
    this.weaponView.alpha = 1;
  }
}
