/*
 * Draws one day of a tier as a card: a caption above a strip of awards. The constructor fixes
 * sizes and places, and draw sets whatever depends on the step, so a cell can be drawn again for
 * another one.
 */
import { AwardStrip, RecordCell, writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import { Sprite } from '@/engine';
import type { FirstRechargeAward } from '@/model/meta/shop/FirstRechargeAward';

/**
 * Three cards just fill the list's width: 12 + 3 × 192 + 2 × 10 + 12 = 620.
 */
const SIZE = { width: 192, height: 172 };
const HEAD = 46;

/** One day's award of a tier. */
export class FirstRechargeAwardView extends RecordCell<FirstRechargeAward, FirstRechargeAward> {
  private readonly captionBox = this.addChild(new Sprite().size(SIZE.width, HEAD));
  private readonly awardList = this.addChild(new AwardStrip(80, 'center'));

  constructor() {
    super();
    this.size(SIZE.width, SIZE.height);
    this.awardList.pos(8, HEAD + 22).width = SIZE.width - 16;
  }

  protected describe(step: FirstRechargeAward): FirstRechargeAward {
    return step;
  }

  protected draw(step: FirstRechargeAward): void {
    const { available, received } = step;
    // Otherwise the skin drawn for an earlier state would stay below the new one.
    this.graphics.clear();
    TextureUtil.drawSkin(this.graphics, available ? 'wareCardDue' : 'wareCard', 0, 0, SIZE.width, SIZE.height);
    const color = available ? onDark.good : gold[100];
    writeIn(this.captionBox, step.getReceiveDesc(), { font: 'title', size: 24, color, align: 'center' });
    this.awardList.setAwards(step.getTemplate().awards, received ? 'received' : 'none');
  }
}
