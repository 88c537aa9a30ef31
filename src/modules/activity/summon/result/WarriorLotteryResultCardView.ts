import { EffectView, Turn2D } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import { quality } from '@/component/layout/tokens';
import type { AwardItem } from '@/conf/item/AwardItem';
import { drawPicture, Ease, Handler, loader, Sprite, Tween } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { isAdvanced } from '@/model/meta/summon/ThousandLottery';
import { CARD_PICTURES } from '@/model/meta/summon/WarriorLotteryResultContext';
import { WarriorRecruitCmd } from '@/modules/major/commands';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { loadScreenAhead } from '@/view';
import { formOnCard } from '../formOnCard';
import { CARD, CardFace } from './CardFace';
import type { DrawnCards } from './DrawnCards';
import type { Slot } from './slots';

const LIGHT = { width: 290, height: 408, ms: 320 };
const FADE_IN_MS = 120;
const FLIP_AFTER_MS = 120;
const SWELL = { scale: 1.08, ms: 160, after: 50, backAfter: 220 };
/** From the first glow to the flip. */
const SHAKE = { totalMs: 1000, swings: 14, degrees: 4 };
const RECRUIT_AFTER_MS = 200;
const PATIENCE_MS = 1000;
const OPEN_SOUND = 9011;
const [FACE_UP, TURNED] = [2, 3];

/** One card of a result. Its own point is its middle. */
export class WarriorLotteryResultCardView extends Sprite {
  private readonly frameView = this.addChild(new Sprite());
  private readonly lightView = this.frameView.addChild(new Sprite());
  private readonly backView = this.frameView.addChild(new Sprite());
  private readonly faceView: CardFace;
  private readonly turn2D: Turn2D;
  private state: 'closed' | 'opening' | 'opened' = 'closed';
  /** How far the shaking has come, from 0 to 1. */
  private trembling = 0;
  private showOpenSound = true;
  private openHandler: (() => void) | null = null;

  constructor(
    readonly awardItem: AwardItem,
    private readonly cards: DrawnCards,
    private readonly slot: Slot,
  ) {
    super();
    const { width, height } = CARD;
    drawPicture(this.backView.graphics, CARD_PICTURES.back, -width / 2, -height / 2, width, height);
    // Made now, so that its pictures are here when it turns.
    this.faceView = this.frameView
      .addChild(new CardFace(awardItem, cards.isNew(awardItem)))
      .pos(-width / 2, -height / 2);
    this.faceView.visible = false;
    this.turn2D = new Turn2D(this.scale(slot.scale));
    this.turn2D.on('TURN_UPDATE', this, this.onTurnUpdate);
    if (this.isShowRecruit()) this.loadRecruit();
  }

  isOpening(): boolean {
    return this.state === 'opening';
  }

  isOpened(): boolean {
    return this.state === 'opened';
  }

  isAdvanced(): boolean {
    return isAdvanced(this.awardItem);
  }

  /** Its hero presents himself when it has turned. */
  isShowRecruit(): boolean {
    const { cards, awardItem } = this;
    return cards.isNew(awardItem) || (this.isAdvanced() && cards.isFirst(awardItem));
  }

  /** Flies to its slot, at the same pace at any game speed. */
  deal(arrived: (() => void) | null): void {
    const { x, y, delay, ms } = this.slot;
    this.alpha = 0;
    Tween.to(this, { alpha: 1 }, FADE_IN_MS, Ease.sineInOut, null, delay);
    Tween.to(this, { x, y }, ms, Ease.sineInOut, arrived, delay);
  }

  /** `handler` runs when its show has ended. */
  open(handler: () => void, showOpenSound = true): void {
    this.state = 'opening';
    this.openHandler = handler;
    this.showOpenSound = showOpenSound;
    if (this.isAdvanced()) this.shake();
    else this.timerOnce(SpeedUtil.transformTime(FLIP_AFTER_MS), this, this.flip);
  }

  private shake(): void {
    const { frameView, lightView } = this;
    const { width, height } = LIGHT;
    const tint = quality[qualityIndex(this.awardItem.getTemplate().color)].line;
    drawPicture(lightView.graphics, CARD_PICTURES.light, -width / 2, -height / 2, width, height, { tint });
    Tween.from(lightView, { alpha: 0 }, LIGHT.ms);
    frameView.addChildAt(EffectView.create().setData('warrior_lottery', true, true), 1);
    const swellTo = (scale: number, after: number, done?: () => void) =>
      Tween.to(frameView, { scaleX: scale, scaleY: scale }, SWELL.ms, Ease.sineInOut, done, after);
    swellTo(SWELL.scale, SWELL.after);
    swellTo(1, SWELL.backAfter, () => this.startShake(SHAKE.totalMs - SWELL.backAfter - SWELL.ms));
  }

  /** Ever harder, until it turns. */
  private startShake(ms: number): void {
    const { frameView } = this;
    const tremble = Tween.to(this, { trembling: 1 }, ms, Ease.linear, () => this.flip());
    tremble.update = () => {
      frameView.rotation = Math.sin(this.trembling * SHAKE.swings * Math.PI) * SHAKE.degrees * this.trembling;
    };
  }

  /** Not before its face is here, unless that takes too long. */
  private flip(): void {
    const { ground } = this.faceView;
    if (loader.getRes(ground)) this.turn();
    else {
      loader.load(ground, Handler.create(this, this.turn));
      this.timerOnce(PATIENCE_MS, this, this.turn);
    }
  }

  private turn(): void {
    if (this.turn2D.status === 0) this.turn2D.turn();
  }

  private onTurnUpdate(): void {
    const { status } = this.turn2D;
    if (status === FACE_UP) this.showFace();
    if (status !== TURNED) return;
    if (this.isShowRecruit()) this.timerOnce(RECRUIT_AFTER_MS, this, this.showRecruit);
    else this.onShowEnd();
  }

  private showFace(): void {
    this.backView.visible = false;
    this.faceView.visible = true;
    if (this.isAdvanced()) Tween.to(this.lightView, { alpha: 0 }, LIGHT.ms);
    if (this.showOpenSound && !this.isShowRecruit()) SoundUtil.playTemplate(OPEN_SOUND);
  }

  private loadRecruit(): void {
    const form = formOnCard(this.awardItem)!;
    const show = new WarriorRecruitCmd();
    show.take(form.warrior.templateId, undefined, false, form.templateId);
    loadScreenAhead(show);
  }

  /** A fight may lie over the cards by now: it ends first. */
  private showRecruit(): void {
    if (!this.isSeen) {
      this.timerOnce(RECRUIT_AFTER_MS, this, this.showRecruit);
      return;
    }
    const form = formOnCard(this.awardItem)!;
    WarriorRecruitCmd.start(form.warrior.templateId, () => this.onShowEnd(), false, form.templateId);
  }

  private onShowEnd(): void {
    if (this.destroyed) return;
    this.cards.use(this.awardItem);
    this.state = 'opened';
    this.openHandler?.();
  }
}
