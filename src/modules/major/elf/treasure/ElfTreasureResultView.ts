import { CloseCountDown, hover, Rays, turnForever } from '@/component';
import type { Named } from '@/component/layout';
import { AwardItem } from '@/conf/item/AwardItem';
import { Dispatcher, Ease, type PointerEvt, Tween } from '@/engine';
import type { ElfTreasureContext } from '@/model/meta/elf/ElfTreasureContext';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup } from '@/view';
import { ElfTreasureCard } from './ElfTreasureCard';
import type layout from './ElfTreasureResultView.layout';

/** Three cards stand side by side in their own size; more get smaller. */
const ROOM = 684;
const STEP = 228;
const DEAL_MS = 360;
/** The other cards show what the player has missed so much later, and from then on the popup can close. */
const OTHERS_MS = 700;
const CLOSE_SECONDS = 5;

export interface ElfTreasureResultView extends Named<typeof layout> {}

/** The cards at the end of a tracking quest. A tap on one raises "CARD_SELECT" with its index. */
export class ElfTreasureResultView extends AbstractPopup {
  override modalAlpha = 0.8;
  override celebrates = true;
  private readonly cards: ElfTreasureCard[];
  private readonly countDown = new CloseCountDown('beside');
  private isPicked = false;

  constructor(readonly context: ElfTreasureContext) {
    super();
    this.cards = Array.from({ length: Math.max(1, context.showAwards.length) }, () => new ElfTreasureCard());
  }

  override createChildren(): void {
    super.createChildren();
    const { cards, cardBox } = this;
    turnForever(this.haloView, 40_000);
    cardBox.scale(Math.min(1, ROOM / (cards.length * STEP)));
    for (const [i, card] of cards.entries()) {
      cardBox.addChild(card).name = `card${i}`;
      card.on('click', this, () => this.pick(i));
    }
    Object.assign(this.addChild(this.countDown), { centerX: 0, y: 760, visible: false });
  }

  /** Deals the cards. */
  override showHandler(): void {
    super.showHandler();
    const { cards } = this;
    for (const [i, card] of cards.entries()) {
      const x = (i - (cards.length - 1) / 2) * STEP;
      const float = () => hover(card, { x: 0, y: 6, ms: 3000, phase: i / cards.length });
      Tween.to(card, { x }, SpeedUtil.transformTime(DEAL_MS), Ease.backOut, float);
    }
  }

  /** Turns that card, which holds what the player receives, and then the others. */
  onSelect(index: number): void {
    const { receiveItem, showAwards } = this.context;
    const received = AwardItem.createBy(receiveItem.templateId, receiveItem.num);
    const own = showAwards.findIndex(({ id }) => id === received.id);
    const others = showAwards.filter((_, i) => i !== own);
    const card = this.cards[index];
    this.cardBox.addChildAt(new Rays(620), 0).x = card.x;
    this.hintLabel.text = `獲得 ${received.getTemplate().name}${received.num > 1 ? `×${received.num}` : ''}`;
    card.turn(received);
    this.timerOnce(SpeedUtil.transformTime(OTHERS_MS), this, () => this.showOthers(card, others));
  }

  /** Nothing closes it before the player has seen his card. */
  override onClose(e?: PointerEvt): void {
    if (this.countDown.visible) super.onClose(e);
  }

  /** The back key turns the first card. */
  override onEscape(): boolean {
    if (this.isPicked) this.onClose();
    else this.pick(0);
    return true;
  }

  private pick(index: number): void {
    if (this.isPicked) return;
    this.isPicked = true;
    Dispatcher.dispatch(this, 'CARD_SELECT', index);
  }

  private showOthers(picked: ElfTreasureCard, awards: AwardItem[]): void {
    for (const [i, card] of this.cards.filter((one) => one !== picked).entries()) {
      card.turn(awards[i]);
      card.alpha = 0.55;
    }
    this.countDown.visible = true;
    this.countDown.start(() => this.onClose(), CLOSE_SECONDS);
  }
}
