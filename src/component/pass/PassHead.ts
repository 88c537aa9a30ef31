import type { Named } from '@/component/layout';
import { Rect, stamp, View } from '@/engine';
import { writeIn } from '../control/writeIn';
import { ExpBar, type ExpBarOptions } from '../growth/ExpBar';
import type layout from './PassHead.layout';

export interface PassHead extends Named<typeof layout> {}

/** The level of a pass and how far the next one is. The mediator listens to `levelAddBtn` and `levelBuyBtn`. */
export class PassHead extends View {
  readonly expBar: ExpBar;

  /** `need`: the experience that fills a level, none at the top. */
  constructor(need: ExpBarOptions['need'], hint = '完成挑戰也可以<#fff799>提升等級<#n>哦') {
    super();
    this.createView('PassHead');
    this.expBar = this.barBox.addChild(new ExpBar({ need, width: this.barBox.width, topText: '已滿級' }));
    this.expBar.on('EXP_LEVEL', this, this.onLevel);
    this.levelAddBtn.hitArea = new Rect(-12, -12, 64, 64);
    writeIn(this.hintBox, hint, { on: 'dark' });
  }

  /** The first call sets the bar; later ones let it run there. Several levels at once fill it a single time. */
  setLevel(level: number, exp: number): void {
    const { expBar, levelLabel } = this;
    if (levelLabel.text) {
      if (level > expBar.level + 1) expBar.show(level - 1, expBar.exp);
      expBar.runTo(level, exp);
    } else {
      expBar.show(level, exp);
      levelLabel.text = String(level);
    }
  }

  private onLevel(level: number): void {
    this.levelLabel.text = String(level);
    stamp(this.levelLabel);
  }
}
