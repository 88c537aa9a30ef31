import { writeIn } from '@/component';
import { ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import type { Named } from '@/component/layout';
import { gold, onDark } from '@/component/layout/tokens';
import { Ease, type PointerEvt, type Sprite, Tween } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './MatchResultView.layout';

const SECONDS = 3;
const [SLIDE_MS, LIGHT_MS, INFO_MS] = [360, 220, 260];
const WIDTH = 720;
const LOWEST = 1280;
/** The halves meet in a slanting edge, which reaches so far beyond the middle. */
const OVERLAP = 70;
const SIZES = [0.5, 0.42, 0.42];
const PLACES = [360, 168, 552];

export interface MatchSide {
  name: string;
  /** Tagged. */
  line: string;
  /** The first stands in the middle. */
  bodies: readonly number[];
}

export interface MatchResultView extends Named<typeof layout> {}

/** Both sides of a fight of the preliminaries, for three seconds or until a tap. */
export class MatchResultView extends AbstractFullPopup {
  override celebrates = true;
  private seconds = SECONDS;

  constructor(
    private readonly own: MatchSide,
    private readonly target: MatchSide,
  ) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.coverWith(this.bottomImg.skin);
    this.drawSide(this.target, this.topFigures, this.topName, this.topLine, -1);
    this.drawSide(this.own, this.bottomFigures, this.bottomName, this.bottomLine, 1);
    this.on('click', this, (e: PointerEvt) => this.onClose(e));
    DateUtil.onTimer(this, this.onTimer);
    this.onTimer();
  }

  override layout(): void {
    super.layout();
    const { height, topImg, bottomImg, topFigures, bottomFigures, light, bottomInfo, countBox } = this;
    const middle = height / 2;
    topImg.y = middle + OVERLAP - topImg.height;
    bottomImg.y = middle - OVERLAP;
    topFigures.y = middle - 70;
    bottomFigures.y = height - 206;
    // On a tall stage there is room for larger ones.
    const scale = height / LOWEST;
    for (const figures of [topFigures, bottomFigures]) figures.scale(scale).x = (WIDTH / 2) * (1 - scale);
    light.pos(WIDTH / 2, middle);
    bottomInfo.y = height - 182;
    countBox.y = height - 66;
  }

  override showHandler(): void {
    super.showHandler();
    this.moveBg();
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }

  private moveBg(): void {
    const { topBox, bottomBox, light, topInfo, bottomInfo } = this;
    const ms = SpeedUtil.transformTime(SLIDE_MS);
    topInfo.visible = bottomInfo.visible = false;
    light.scale(0);
    topBox.x = WIDTH;
    bottomBox.x = -WIDTH;
    Tween.to(topBox, { x: 0 }, ms, Ease.sineInOut);
    Tween.to(bottomBox, { x: 0 }, ms, Ease.sineInOut, () => this.showLight());
  }

  private showLight(): void {
    const ms = SpeedUtil.transformTime(LIGHT_MS);
    Tween.to(this.light, { scaleX: 1, scaleY: 1 }, ms, Ease.sineInOut, () => this.showInfo());
  }

  private showInfo(): void {
    const { topInfo, bottomInfo } = this;
    const ms = SpeedUtil.transformTime(INFO_MS);
    topInfo.visible = bottomInfo.visible = true;
    Tween.from(topInfo, { x: -WIDTH }, ms, Ease.sineInOut);
    Tween.from(bottomInfo, { x: WIDTH }, ms, Ease.sineInOut);
  }

  /** 3, 2, 1, and then it closes. */
  private onTimer(): void {
    if (this.seconds <= 0) {
      this.onClose();
      return;
    }
    const text = GameResource.fill('<#fff45c>{0}<#n>秒後開始比賽', this.seconds--);
    writeIn(this.countBox, text, { size: 34, align: 'center', on: 'picture' });
  }

  private drawSide(side: MatchSide, figures: Sprite, nameBox: Sprite, lineBox: Sprite, direction: number): void {
    for (const [i, assets] of [...side.bodies.slice(0, PLACES.length).entries()].reverse()) {
      const figure = figures.addChild(new ShowcaseFigure()).pos(PLACES[i], i ? -16 : 0);
      figure.show({ assets });
      figure.scale(SIZES[i]).scaleX = SIZES[i] * direction;
    }
    writeIn(nameBox, TextUtil.escape(side.name), { font: 'title', size: 32, color: gold[100], on: 'picture' });
    writeIn(lineBox, side.line, { size: 24, color: onDark.text, on: 'dark' });
  }
}
