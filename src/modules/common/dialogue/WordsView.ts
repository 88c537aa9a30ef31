import { ink } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import type { DialogueTemplate } from '@/conf/pve/DialogueTemplate';
import { drawPicture, Ease, phoneTime, Rect, type Sprite, Tween } from '@/engine';
import type { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup, GameApp } from '@/view';

/** Words come in their own time, whatever the game's speed. */
const LINE_FADE_MS = 640;
const VIEW_FADE_MS = 480;
const VIEW_FADE_DELAY_MS = 100;
/** Over a scene that stays in sight. */
const DARKNESS = 0.72;
const NIGHT = { url: 'dialogue/prelude_bg.jpg', width: 720, height: 1580 };
/** Two taps so close are one. */
const TAP_MS = 120;

/** Words without a speaker: line after line appears before hills in the night, or before the darkened scene. Its own point is the stage's middle. */
export abstract class WordsView<Line extends Sprite = Sprite> extends AbstractPopup {
  dialogueIndex = 0;
  detailIndex = 0;
  lineIndex = 0;
  lineViewList: Line[] = [];
  /** When the last line began to show, by this device's clock. */
  displayTime = 0;

  private isHiding = false;

  constructor(readonly context: DialogueContext) {
    super();
    this.modalAlpha = 0;
    this.closeAnyWhere = false;
  }

  get template(): DialogueTemplate | null {
    return GameConfig.getDialogueTemplate(this.context.dialogues[this.dialogueIndex]);
  }

  override layout(): void {
    const { width, height } = ClientConfig;
    this.hitArea = new Rect(-width / 2, -height / 2, width, height);
    this.graphics.clear();
    const { showBack } = this.context;
    this.graphics.drawRect(-width, -height, width * 2, height * 2, ink[900], null, 0, showBack ? DARKNESS : 1);
    if (!showBack) this.drawNight();
    super.layout();
    this.pos(width / 2, height / 2);
  }

  override show(): void {
    if (this.alpha !== 1 || this.displayTime) return;
    this.displayTime = phoneTime();
    this.alpha = 0;
    Tween.to(this, { alpha: 1 }, SpeedUtil.transformTime(VIEW_FADE_MS), Ease.sineInOut, () => this.showHandler());
  }

  /** The view stands. The first words follow. */
  override showHandler(): void {
    super.showHandler();
    GameApp.getInstance().checkCoverLayer();
    this.context.run('preludeStartFadeIn');
    this.dialogueIndex = 0;
    this.startDialogue();
  }

  hide(): void {
    if (this.isHiding) return;
    this.isHiding = true;
    this.event('HIDING');
    const delay = SpeedUtil.transformTime(VIEW_FADE_DELAY_MS);
    Tween.to(
      this,
      { alpha: 0 },
      SpeedUtil.transformTime(VIEW_FADE_MS),
      Ease.sineInOut,
      () => this.event('CLOSE'),
      delay,
    );
  }

  /** Brings the next line; after the last one the words stay for a while. */
  displayLine(): void {
    this.displayTime = phoneTime();
    this.clearTimer(this, this.displayLine);
    const line = this.lineViewList[this.lineIndex];
    if (!line) {
      this.off('click', this, this.hurry);
      this.afterLines();
      return;
    }
    this.lineIndex++;
    Tween.to(line, { alpha: 1 }, LINE_FADE_MS, Ease.sineInOut);
    const ms = 48 * Math.sqrt(this.lengthOf(line)) + 320;
    this.timerOnce(SpeedUtil.transformTime(ms), this, this.displayLine);
  }

  /** What the time of a line depends on. */
  protected abstract lengthOf(line: Line): number;
  protected abstract startDialogue(): void;
  /** All lines of this part show. */
  protected abstract afterLines(): void;

  /** Shows the lines one after the other, faster when the player taps. */
  protected display(lines: Line[]): void {
    this.lineViewList = lines;
    this.lineIndex = 0;
    for (const line of lines) line.alpha = 0;
    this.on('click', this, this.hurry);
    this.displayLine();
  }

  /** Leaves the words for reading until the time is up or the player taps. */
  protected stay(ms: number, then: () => void): void {
    const go = () => {
      this.clearTimer(this, go);
      this.off('click', this, go);
      then.call(this);
    };
    this.timerOnce(SpeedUtil.transformTime(ms), this, go);
    this.once('click', this, go);
  }

  protected fadeLines(then: () => void): void {
    const ms = SpeedUtil.transformTime(LINE_FADE_MS);
    for (const line of this.lineViewList) Tween.to(line, { alpha: 0 }, ms, Ease.sineInOut);
    this.timerOnce(ms, this, () => {
      for (const line of this.lineViewList) line.destroy();
      this.lineViewList = [];
      then.call(this);
    });
  }

  /** The next dialogue, or the end. */
  protected nextDialogue(): void {
    this.dialogueIndex++;
    if (this.dialogueIndex < this.context.dialogues.length) this.startDialogue();
    else this.hide();
  }

  private drawNight(): void {
    const scale = Math.max(ClientConfig.width / NIGHT.width, ClientConfig.height / NIGHT.height);
    const [width, height] = [NIGHT.width * scale, NIGHT.height * scale];
    drawPicture(this.graphics, NIGHT.url, -width / 2, -height / 2, width, height);
  }

  private hurry(): void {
    if (phoneTime() - this.displayTime >= TAP_MS) this.displayLine();
  }
}
