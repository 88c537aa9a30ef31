import { Rays } from '@/component';
import type { Named } from '@/component/layout';
import type { AwardItem } from '@/conf/item/AwardItem';
import { AwardResultView, GuideView } from '@/core/ui';
import { Dispatcher, Ease, type PointerEvt, runCallback, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { WarriorLotteryResultContext } from '@/model/meta/summon/WarriorLotteryResultContext';
import { WarriorResetLearnCmd } from '@/modules/major/commands';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup, OPENING } from '@/view';
import { DrawnCards } from './DrawnCards';
import type { resultFrame } from './layoutParts';
import { type Slot, slotsFor } from './slots';
import { WarriorLotteryResultCardView } from './WarriorLotteryResultCardView';

const OPEN = { ms: 100, after: 50 };
const END_MS = 240;
/** Behind a card that lies alone. */
const RAYS = 1100;
/** The cards come from so far below the table. */
const DECK_BELOW = 640;

export interface DealtCardsView extends Named<ReturnType<typeof resultFrame<[]>>> {}

/**
 * Deals the cards of a draw and turns them. Raises "TABLE_SET" as soon as it covers the screen that drew, and
 * "USE_WARRIOR_CARD" with the ids of those whose show is over.
 */
export abstract class DealtCardsView extends AbstractFullPopup {
  override celebrates = true;
  cards: DrawnCards;
  private cardList: WarriorLotteryResultCardView[] = [];

  constructor(
    public context: WarriorLotteryResultContext,
    easing = true,
  ) {
    super(easing);
    this.cards = this.takeCards();
  }

  /** All cards lie open. */
  protected get hasEnded(): boolean {
    return this.endBox.visible;
  }

  override createChildren(): void {
    super.createChildren();
    this.bg.skin = this.context.bgSkin;
    this.raysView.addChild(new Rays(RAYS));
    this.quicklyBtn.on('click', this, this.onQuickly);
  }

  override showHandler(): void {
    super.showHandler();
    this.initCards();
  }

  /** Another result takes the place of this one. */
  setContext(context: WarriorLotteryResultContext): void {
    this.context = context;
    this.cards = this.takeCards();
    this.bg.skin = context.bgSkin;
    if (!this.showTween) this.initCards();
  }

  /** What the green partners have become waits for a later time while a lesson is due. */
  override onClose(e?: PointerEvt): void {
    const { lotteryData, profile } = GameData;
    const hasLesson = lotteryData.showReset && !profile.simpleData.showResetWarrior;
    lotteryData.showReset = false;
    super.onClose(e);
    if (hasLesson) WarriorResetLearnCmd.start();
    else if (lotteryData.awardList.length) {
      AwardResultView.confirm({ awardList: lotteryData.awardList.splice(0), content: '綠色夥伴自動分解為神魔令牌' });
    }
  }

  /** The screens below must not get the key while the cards turn. */
  override onEscape(): boolean {
    if (this.hasEnded) this.onClose();
    return true;
  }

  protected override startOpening(): void {
    const [ms, after] = [OPEN.ms, OPEN.after].map(SpeedUtil.transformTime);
    GameData.uiStatus.lock(OPENING, this);
    this.event('TABLE_SET');
    this.showTween = Tween.from(
      this.table,
      { scaleX: 0, alpha: 0.1 },
      ms,
      Ease.backOut,
      () => this.showHandler(),
      after,
    );
  }

  protected createCard(award: AwardItem, cards: DrawnCards, slot: Slot): WarriorLotteryResultCardView {
    return new WarriorLotteryResultCardView(award, cards, slot);
  }

  protected dealEnd(): void {
    GameData.lotteryData.opening = true;
    this.quicklyBtn.visible = true;
    this.showEnd();
  }

  /** Turns all plain cards at once. The others go on one by one. */
  protected onQuickly(): void {
    this.quicklyBtn.visible = false;
    for (const [i, card] of this.cardList.entries()) {
      const isLeftAlone = card.isOpening() || card.isOpened() || card.isAdvanced() || card.isShowRecruit();
      if (!isLeftAlone) card.open(() => this.showEnd(), i === 0);
    }
  }

  /** The last card has had its show. */
  protected end(): void {
    this.endBox.visible = true;
    this.endBox.alpha = 0;
    Tween.to(this.endBox, { alpha: 1 }, END_MS);
    GuideView.check(false);
  }

  /** The screen stays as it is until the new result has come. */
  protected continueLottery(): void {
    GameData.lotteryData.isDrawing = GameData.upData.isDrawing = false;
    runCallback(this.context.callBack);
  }

  private takeCards(): DrawnCards {
    return new DrawnCards(this.context.awards, (ids) => Dispatcher.dispatch(this, 'USE_WARRIOR_CARD', ids));
  }

  private initCards(): void {
    const { table, context } = this;
    const awards = context.random ? ArrayUtil.random(context.awards, true) : context.awards;
    const slots = slotsFor(awards.length);
    for (const card of this.cardList) card.destroy();
    this.endBox.visible = this.quicklyBtn.visible = false;
    this.raysView.visible = slots.length === 1;
    this.cardList = slots.map((slot, i) => this.createCard(awards[i], this.cards, slot));
    for (const [i, card] of this.cardList.entries()) {
      table.addChild(card).pos(table.width / 2, table.height + DECK_BELOW);
      card.deal(i === slots.length - 1 ? () => this.dealEnd() : null);
    }
  }

  private showEnd(): void {
    if (this.showNext()) return;
    this.quicklyBtn.visible = false;
    this.end();
  }

  /** False when all cards lie open. */
  private showNext(): boolean {
    const next = this.cardList.find((card) => !card.isOpened());
    if (next && !next.isOpening()) next.open(() => this.showEnd());
    return !!next;
  }
}
