import { motion, space } from '@/component/layout/tokens';
import { Facade } from '@/core/mvc';
import { Box, type Callback, Ease, middleOf, Point, type PointerEvt, Sprite, Tween } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup, GameApp, OPENING } from '@/view';
import { runSafely } from '../dialog/runSafely';
import type { QualityBanner } from '../growth/QualityBanner';
import { CloseCountDown } from './CloseCountDown';
import { ResultCardFrame } from './ResultCardFrame';
import type { ResultFrame, ResultLook } from './ResultFrame';
import { ResultPanelFrame } from './ResultPanelFrame';
import { ResultStageFrame } from './ResultStageFrame';

const FRAMES = { panel: ResultPanelFrame, card: ResultCardFrame, stage: ResultStageFrame };
/** The sounds of a success, and of a great one. */
export const [CHIME, FANFARE] = [9007, 9010];
const DARKNESS = 0.78;
const FADE_MS = 200;
const SHRINK_MS = 300;
const FIRST_SECOND_MS = 1000;
/** Above and below a stack. */
const PADDING = 56;

/** A part of a result that comes in by itself. */
export interface Playable {
  play(done: () => void): void;
  /** Puts all in its place at once. */
  finish(): void;
}

export interface ResultOptions extends Partial<ResultLook> {
  /** A panel of 672 that grows, a card of 600 that rises, or the whole stage. */
  frame?: keyof typeof FRAMES;
  /** A row of the sound sheet; 0 for none. Only the card has one of its own. */
  sound?: number;
  /** What a tap does while the result comes in. */
  earlyTap?: 'skip' | 'ignore';
  count?: 'atOnce' | 'afterContent' | 'off';
  /** Which taps close it. With "none" only the count and `close` do. */
  tap?: 'anywhere' | 'beside' | 'none';
  holdsFirstSecond?: boolean;
  /** A sprite or a point of the stage: it shrinks into that. */
  leave?: 'fold' | 'fade' | Sprite | Point;
  /** Runs once, when the popup has gone in whatever way. A logout drops it. */
  handler?: Callback;
}

/**
 * The base of what celebrates a success and closes by itself. A subclass brings only the content: a layout of its own, whose
 * size the frame takes, or parts that it `stack`s. Those that can `play` do so in turn when the frame stands.
 */
export abstract class ResultPopup extends AbstractPopup {
  override modalAlpha = DARKNESS;
  override celebrates = true;
  /** Holds the nodes of the subclass's layout. */
  readonly content = new Box();
  private readonly options: Required<ResultOptions>;
  private readonly body = new Sprite();
  private readonly frame: ResultFrame;
  private readonly countDown: CloseCountDown;
  private phase: 'entering' | 'playing' | 'standing' | 'leaving' = 'entering';
  /** Those that haven't ended; the first one plays. */
  private waiting: (Sprite & Playable)[] = [];
  private isHeld = false;

  constructor({ frame = 'panel', ...options }: ResultOptions = {}) {
    super(true);
    const isCard = frame === 'card';
    this.options = {
      frame,
      title: '',
      quality: 0,
      sound: isCard ? CHIME : 0,
      earlyTap: isCard || frame === 'stage' ? 'ignore' : 'skip',
      count: isCard ? 'atOnce' : 'afterContent',
      tap: isCard ? 'beside' : 'anywhere',
      holdsFirstSecond: false,
      leave: frame === 'panel' ? 'fold' : 'fade',
      handler: null,
      ...Object.fromEntries(Object.entries(options).filter(([, value]) => value !== undefined)),
    };
    this.frame = new FRAMES[frame](this.options);
    this.countDown = new CloseCountDown(this.options.tap === 'beside' ? 'beside' : 'anywhere');
  }

  /** On the whole stage: what springs up before the disc. Its own point is the middle of the disc. */
  get figure(): Sprite {
    return this.stage.figure;
  }

  /** On the whole stage: names the figure. */
  get banner(): QualityBanner {
    return this.stage.banner;
  }

  override createChildren(): void {
    super.createChildren();
    const { body, content, frame, countDown } = this;
    const nodes = [...this.children];
    content.size(this.width, this.height).addChildren(...nodes);
    this.addChild(body).addChildren(frame, content);
    this.addChild(countDown).centerX = 0;
    countDown.visible = false;
    if (!nodes.length) content.size(frame.width, 0);
    Facade.addNotify('LOGOUT', this, this.dropHandler);
  }

  override layout(): void {
    const { frame } = this;
    this.countDown.y = frame.fit(this.content);
    this.size(frame.width, frame.height);
    if (this.phase !== 'leaving') this.centerBody();
    super.layout();
  }

  override showHandler(): void {
    super.showHandler();
    this.phase = 'playing';
    if (this.options.count === 'atOnce') this.showHint();
    this.content.visible = true;
    this.play(() => this.stand());
  }

  /** What the player asks for: it may only skip to the end, or do nothing yet. */
  override onClose(e?: PointerEvt): void {
    e?.stopPropagation?.();
    if (this.phase === 'standing') {
      if (!this.isHeld) this.close();
    } else if (this.options.earlyTap === 'skip') this.skip();
  }

  override onEscape(): boolean {
    if (this.options.tap !== 'none') this.onClose();
    return true;
  }

  override onPopupMouseDown(e: PointerEvt): void {
    this.popupDown = this.isClosingTap(e);
  }

  override onPopupClick(e: PointerEvt): void {
    const { popupDown } = this;
    this.popupDown = false;
    if (popupDown && this.isClosingTap(e)) this.onClose(e);
  }

  /** Leaves now, then asks its mediator to remove it. Without a mediator it destroys itself. */
  close(): void {
    if (this.phase === 'leaving') return;
    this.skip();
    this.phase = 'leaving';
    this.countDown.stop();
    this.countDown.visible = false;
    this.body.mouseEnabled = false;
    const [end, ms, ease] = this.wayOut();
    Tween.to(this.body, end, SpeedUtil.transformTime(ms), ease, () => this.onLeft());
  }

  override destroy(destroyChildren = true): void {
    if (this.destroyed) return;
    super.destroy(destroyChildren);
    runSafely(this.options.handler);
  }

  /** Puts parts one below the other, in the middle, and gives the content their height. Each must have its size. */
  protected stack(...parts: Sprite[]): void {
    const { content } = this;
    const padding = this.options.frame === 'stage' ? 0 : PADDING;
    let y = padding;
    for (const part of parts) {
      content.addChild(part).pos(Math.round((content.width - part.width) / 2), y);
      y += part.height + space.l;
    }
    content.height = y - space.l + padding;
  }

  /** Plays the parts of the content in their order. A subclass with a show of its own overrides this and `finish`. */
  protected play(done: () => void): void {
    this.playNext(done);
  }

  /** The content has changed: it plays again, also in a popup that was leaving. One that is still coming will anyway. */
  protected replay(): void {
    if (this.phase === 'entering') return;
    Tween.clearAll(this.body);
    this.comeBack();
    this.countDown.stop();
    this.countDown.visible = false;
    this.phase = 'playing';
    this.play(() => this.stand());
  }

  protected finish(): void {
    for (const part of this.waiting.splice(0)) {
      part.visible = true;
      part.finish();
    }
  }

  protected override startOpening(): void {
    const { options, content } = this;
    GameData.uiStatus.lock(OPENING, this);
    SoundUtil.playTemplate(options.sound);
    this.waiting = content.children.filter(isPlayable);
    for (const part of this.waiting) part.visible = false;
    content.visible = options.frame !== 'stage';
    if (options.count === 'atOnce') this.countDown.start(() => this.close());
    this.isHeld = options.holdsFirstSecond;
    this.timerOnce(FIRST_SECOND_MS, this, this.release);
    this.showTween = this.frame.enter(this.body, () => this.showHandler());
  }

  /** What lies below the popup, from now on. */
  protected darken(alpha = DARKNESS): void {
    this.modalAlpha = alpha;
    GameApp.getInstance().checkCoverLayer();
  }

  private get stage(): ResultStageFrame {
    if (this.frame instanceof ResultStageFrame) return this.frame;
    throw new Error('only a result on the whole stage has a figure');
  }

  private playNext(done: () => void): void {
    const [part] = this.waiting;
    if (!part) {
      done();
      return;
    }
    part.visible = true;
    part.play(() => {
      // A part that was finished may still report.
      if (this.waiting[0] !== part) return;
      this.waiting.shift();
      this.playNext(done);
    });
  }

  private centerBody(): void {
    const { body, width, height } = this;
    body.pivot(width / 2, height / 2).pos(width / 2, height / 2);
  }

  private showHint(): void {
    this.countDown.visible = this.options.tap !== 'none';
  }

  private release(): void {
    this.isHeld = false;
  }

  private dropHandler(): void {
    this.options.handler = null;
  }

  private skip(): void {
    this.showTween?.complete();
    if (this.phase !== 'playing') return;
    this.finish();
    this.stand();
  }

  private stand(): void {
    if (this.phase !== 'playing') return;
    this.phase = 'standing';
    this.showHint();
    if (this.options.count === 'afterContent') this.countDown.start(() => this.close());
  }

  /** Buttons, lists and cells of the content keep their taps. */
  private isClosingTap({ target, stageX, stageY }: PointerEvt): boolean {
    const { tap } = this.options;
    if (tap === 'none' || this.content.contains(target)) return false;
    return tap === 'anywhere' || this.phase !== 'standing' || !this.frame.hitTestPoint(stageX, stageY);
  }

  private wayOut(): [end: Record<string, number>, ms: number, ease: Ease] {
    const { leave } = this.options;
    if (leave === 'fold') return [{ scaleX: 0 }, motion.fold, Ease.cubicIn];
    // The player sees what it goes to, but can't act before it has gone.
    this.darken(0);
    const goal = leave === 'fade' ? null : placeOf(leave);
    if (!goal) return [{ alpha: 0 }, FADE_MS, Ease.sineInOut];
    const { x, y } = this.globalToLocal(goal, true);
    return [{ x, y, scaleX: 0.1, scaleY: 0.1, alpha: 0.4 }, SHRINK_MS, Ease.sineIn];
  }

  private onLeft(): void {
    if (!this.hasListener('CLOSE')) this.destroy();
    else super.onClose();
    if (!this.destroyed) this.comeBack();
  }

  /** Its mediator keeps it open. */
  private comeBack(): void {
    this.body.scale(1).alpha = 1;
    this.centerBody();
    this.darken();
    this.body.mouseEnabled = true;
    this.phase = 'standing';
    this.showHint();
    if (this.options.count !== 'off') this.countDown.start(() => this.close());
  }
}

const isPlayable = (part: Sprite): part is Sprite & Playable => part.visible && 'play' in part && 'finish' in part;

/** Null for a button that has gone meanwhile. */
function placeOf(goal: Sprite | Point): Point | null {
  if (goal instanceof Point) return goal;
  return goal.displayedInStage ? middleOf(goal) : null;
}
