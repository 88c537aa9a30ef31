import { describeCard, QualityBanner } from '@/component';
import { ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import { Ease, Rect, Sprite, Tween } from '@/engine';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { SpeedUtil } from '@/utils/SpeedUtil';

const BODY = new Rect(-170, -680, 340, 690);
const STEP_MS = 240;

export interface HeroPlace {
  /** Of his feet. */
  x: number;
  y: number;
  scale: number;
  banner: [x: number, y: number, scale: number];
}

/** A hero who stands in a painting, with his banner and the stars that his card brings. `figure` takes the taps. */
export class FeaturedHero extends Sprite {
  readonly figure = this.addChild(new ShowcaseFigure());
  private readonly banner = this.addChild(new QualityBanner());
  form: WarriorFormState | null = null;

  constructor(offsetType: string, place: HeroPlace) {
    super();
    this.figure.bonesView.offsetType = offsetType;
    this.figure.hitArea = BODY;
    this.place(place);
  }

  place({ x, y, scale, banner }: HeroPlace): void {
    Tween.clearAll(this.figure);
    this.figure.pos(x, y).scale(scale);
    this.banner.pos(banner[0], banner[1]).scale(banner[2]);
  }

  /** Null: nobody stands there. With `describeForm` he has the stars that the player has given him. */
  show(form: WarriorFormState | null, describe = describeCard): void {
    const looks = form && describe(form);
    this.form = form;
    this.visible = !!form;
    this.figure.show(looks?.figure ?? null);
    this.banner.setData(looks);
    this.figure.keepOff(this.banner);
  }

  /** Comes forward, or steps back. */
  stepTo(y: number, scale: number): void {
    const { figure, banner } = this;
    const { y: fromY, scaleX, scaleY } = figure;
    figure.scale(scale).y = y;
    figure.keepOff(banner);
    Tween.from(figure, { y: fromY, scaleX, scaleY }, SpeedUtil.transformTime(STEP_MS), Ease.cubicOut);
  }
}
