import { describeForm, fillParent } from '@/component';
import { ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import { View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';

/** At the right end of the head, as tall as its share of it. */
const STAND = { x: 480, foot: 12, share: 0.74, least: 0.24, most: 0.62 };
const BODY = 700;
const UNKNOWN = 7010092;

/** A hero who stands in the head of a screen, and grows with it. */
export class HeadHero extends View {
  private readonly figure = this.addChild(new ShowcaseFigure());
  form: WarriorFormState | null = null;

  constructor(offsetType = 'warriorUpHead') {
    super();
    this.figure.bonesView.offsetType = offsetType;
    this.mouseEnabled = false;
    fillParent(this);
  }

  show(form: WarriorFormState | null): void {
    if (form === this.form) return;
    this.form = form;
    this.figure.show(form && describeForm(form).figure);
  }

  /** Nobody yet. */
  showUnknown(): void {
    this.form = null;
    this.figure.show({ url: AssetsUtil.getBodyUrl(UNKNOWN) });
  }

  override changeSize(): void {
    super.changeSize();
    if (!this.hasHeight) return;
    const scale = Math.min(STAND.most, Math.max(STAND.least, (STAND.share * this.height) / BODY));
    this.figure.pos(STAND.x, this.height - STAND.foot).scale(scale);
  }
}
