import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import type { Box } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import { AwardStrip } from '../claim/AwardStrip';
import { dressTitle } from '../control/dress';
import { writeIn } from '../control/writeIn';
import type { ItemLike } from '../item/shown';
import type layout from './PassBuyView.layout';

interface Promised {
  /** A tagged text, above the awards. */
  text: string;
  awards: readonly ItemLike[];
}

export interface PassOffer {
  title: string;
  /** `empty` stands there when it has no awards. */
  first: Promised & { empty?: string };
  second: Promised;
  /** In NT$, and the label that has it at "{0}". */
  money: number;
  pricePattern?: string;
}

const CELL = 104;
const INSET = 20;
const TITLE = { font: 'title', size: 28, align: 'center' } as const;

export interface PassBuyView extends Named<typeof layout> {}

/** What the paid track of a pass brings, and its price. The mediator listens to `buyBtn`. */
export class PassBuyView extends AbstractPopup {
  constructor(
    private readonly offer: PassOffer,
    easing = true,
  ) {
    super(easing);
  }

  override createChildren(): void {
    super.createChildren();
    const { title, first, second, money, pricePattern = '{0}NT$' } = this.offer;
    dressTitle(this, title);
    this.promise(first, this.firstText, this.firstBox);
    this.promise(second, this.secondText, this.secondBox);
    if (!first.awards.length) writeIn(this.emptyBox, first.empty, { size: 24, color: onPaper.soft, align: 'center' });
    this.buyBtn.label = GameResource.fill(pricePattern, money);
  }

  private promise({ text, awards }: Promised, textBox: Box, awardBox: Box): void {
    writeIn(textBox, text, TITLE);
    const strip = awardBox.addChild(new AwardStrip(CELL, 'center'));
    strip.pos(INSET, (awardBox.height - CELL) / 2 - 1).width = awardBox.width - 2 * INSET;
    strip.setAwards(awards);
  }
}
