/*
 * Draws one card and turns it between its back and its face. The status of the turner is the state
 * that counts: lay sets it outright, while turn lets it run and onTurn redraws the card at its
 * updates until it comes to rest. Taps go out with the record whatever the card shows, so the
 * listener decides whether the card may turn.
 */
import { CLAIM_TOOLTIP_DELAY, ItemView, Turn2D } from '@/component';
import { Dispatcher, drawPicture, Sprite, stamp } from '@/engine';
import type { CardTreasureItem } from '@/model/meta/activity/CardTreasureData';

export const CARD = { width: 106, height: 146 };
/**
 * The turner rests at these two values. What lies between them is a turn under way, and above 1
 * the face side is drawn.
 */
const [BACK, FACE] = [0, 3] as const;
const AWARD = 84;

/** A card. Its middle is its own point. A tap raises "CARD_CLICK" with its record. */
export class CardTreasureItemView extends Sprite {
  private readonly face = this.addChild(new Sprite());
  private readonly front = this.face.addChild(new Sprite());
  private readonly itemView = this.front.addChild(new ItemView(AWARD, AWARD - 8));
  private readonly turner = new Turn2D(this.face);
  private ended: (() => void) | null = null;

  constructor(readonly card: CardTreasureItem) {
    super();
    const { width, height } = CARD;
    this.name = `card${card.pos}`;
    this.pays = true;
    this.size(width, height).pivot(width / 2, height / 2);
    // The face has its own pivot at (53, 73), so it turns about its middle while the card keeps
    // its place.
    this.face
      .size(width, height)
      .pivot(width / 2, height / 2)
      .pos(width / 2, height / 2);
    this.itemView.pos((width - AWARD) / 2, (height - AWARD) / 2).tooltipDelay = CLAIM_TOOLTIP_DELAY;
    this.turner.on('TURN_UPDATE', this, this.onTurn);
    this.on('click', this, this.onClick);
  }

  get isFaceUp(): boolean {
    return this.turner.status === FACE;
  }

  /** At once, without turning. */
  lay(isFaceUp: boolean): void {
    this.turner.status = isFaceUp ? FACE : BACK;
    this.draw();
  }

  /** To its other side. */
  turn(ended: () => void): void {
    this.ended = ended;
    this.turner.turn();
  }

  private draw(): void {
    const { card, face, front, itemView, turner } = this;
    const { width, height } = CARD;
    const showsFace = turner.status > 1;
    const picture = showsFace ? (card.awardItem ? 'face' : 'unknown') : 'back';
    face.graphics.clear();
    drawPicture(face.graphics, `ui/cardtreasure/${picture}.png`, 0, 0, width, height);
    front.visible = showsFace && !!card.awardItem;
    // The award is handed over only while the front shows. Otherwise null takes it out of the item
    // view again.
    itemView.dataSource = front.visible ? card.awardItem : null;
  }

  private onTurn(): void {
    const { ended } = this;
    this.draw();
    // Halfway updates only redraw. The callback waits for 0 or 3.
    if (this.turner.status !== BACK && !this.isFaceUp) return;
    // Cleared before the call, so a callback that starts another turn doesn't lose its own
    // callback here.
    this.ended = null;
    ended?.();
  }

  private onClick(): void {
    if (!this.isFaceUp) stamp(this);
    Dispatcher.dispatch(this, 'CARD_CLICK', this.card);
  }
}
