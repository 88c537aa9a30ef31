import { GameConfig } from '@/conf/GameConfig';
import { Ease, Image, Rect, Sprite, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { writeLevel } from './drawHeart';

const SIZE = { width: 62, height: 56 };
const FILL_MS = 240;

/** A heart that fills with the player's credit, and his level on it. */
export class CreditGauge extends Sprite {
  private readonly fill: Image;
  private readonly label = new Sprite();
  private shownLevel = -1;
  private share = 0;

  constructor() {
    super();
    this.size(SIZE.width, SIZE.height);
    this.addChild(new Image('ui/favor/heart_empty.png'));
    this.fill = this.addChild(new Image('ui/favor/heart.png'));
    this.addChild(this.label);
    this.mouseEnabled = false;
    this.refresh(false);
  }

  /** Comes to the player's credit as it is now: once around for each level that he has gained. */
  refresh(plays = true): void {
    const { creditData } = GameData;
    const { creditLevel } = creditData;
    Tween.clearAll(this);
    if (!plays || this.shownLevel < 0) {
      this.shownLevel = creditLevel;
      this.rate = rateNow();
    } else if (this.shownLevel < creditLevel) this.fillTo(1, this.onFull);
    else {
      this.shownLevel = creditLevel;
      this.fillTo(rateNow());
    }
    this.writeLevel(this.shownLevel);
  }

  get rate(): number {
    return this.share;
  }

  set rate(share: number) {
    this.share = share;
    const height = SIZE.height * Math.min(1, share);
    this.fill.scrollRect = new Rect(0, SIZE.height - height, SIZE.width, height);
    this.fill.y = SIZE.height - height;
  }

  private fillTo(rate: number, done: (() => void) | null = null): void {
    Tween.to(this, { rate }, SpeedUtil.transformTime(FILL_MS), Ease.linear, done && (() => done.call(this)));
  }

  private onFull(): void {
    this.shownLevel++;
    if (GameConfig.getCreditTemplate(this.shownLevel + 1)) this.rate = 0;
    this.refresh();
  }

  private writeLevel(level: number): void {
    const { graphics } = this.label;
    graphics.clear();
    writeLevel(graphics, level, SIZE.width);
  }
}

function rateNow(): number {
  const { creditData } = GameData;
  const next = creditData.getNextLevelTemplate();
  return next ? creditData.getCreditNum() / next.creditNum : 1;
}
