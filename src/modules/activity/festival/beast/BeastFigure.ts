import { skins, skinUrl } from '@/component/layout/skins';
import { drawPicture, Ease, type Figure, Handler, loader, Skeleton, Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Beast } from '@/model/meta/festival/Beast';
import { SpeedUtil } from '@/utils/SpeedUtil';

const SHADOW = 3.2;
const DROP = { height: 150, ms: 260 };

/** The beast that the player fights. Its own point is the ground below it. */
export class BeastFigure extends Sprite {
  private readonly shadow = this.addChild(new Sprite());
  private readonly skeleton = this.addChild(new Skeleton());
  /** Over the beast, for what hits it. */
  readonly effects = this.addChild(new Sprite());
  /** Its number on the ladder; 0: there is none. */
  private shown = 0;
  private url = '';
  /** What it does next; the last one goes on for good. */
  private acts: string[] = [];

  constructor() {
    super();
    const { width, height } = skins.footShadow;
    drawPicture(this.shadow.graphics, skinUrl('footShadow'), -width / 2, -height / 2, width, height);
    this.shadow.scale(SHADOW, SHADOW * 0.8);
    this.shadow.visible = false;
    this.skeleton.on('stopped', this, this.goOn);
  }

  /** Another beast drops in. The same one goes on with what it does. */
  show(id: number, beast: Beast | null, acts: string[]): void {
    const { shown } = this;
    this.shown = beast ? id : 0;
    if (this.shown === shown) return;
    this.shadow.visible = !!beast;
    this.acts = acts;
    this.load(beast ? AssetsUtil.getPersonUrl(beast.assets) : '');
    this.skeleton.scale(beast?.scale ?? 1);
    if (shown && beast) this.dropIn();
    else Object.assign(this.skeleton, { y: 0, alpha: 1 });
  }

  /** One action after the other. */
  act(...acts: string[]): void {
    this.acts = acts;
    this.goOn();
  }

  private load(url: string): void {
    if (url === this.url) {
      this.goOn();
      return;
    }
    this.url = url;
    this.skeleton.templet = null;
    if (!url) return;
    AssetsUtil.bonesPool.putItem(url, this);
    const figure = loader.getRes(url);
    if (figure) this.onFigure(url, figure as Figure);
    else loader.load(url, Handler.create(this, this.onFigure, [url]));
  }

  private onFigure(url: string, figure: Figure | null): void {
    if (url !== this.url || !figure) return;
    this.skeleton.templet = figure;
    this.goOn();
  }

  private goOn(): void {
    const [act, ...rest] = this.acts;
    if (!act || !this.skeleton.templet) return;
    if (rest.length) this.acts = rest;
    this.skeleton.play(act, !rest.length);
  }

  private dropIn(): void {
    const { skeleton } = this;
    Object.assign(skeleton, { y: -DROP.height, alpha: 0 });
    Tween.to(skeleton, { y: 0, alpha: 1 }, SpeedUtil.transformTime(DROP.ms), Ease.sineIn, null, 0, true);
  }
}
