import { AwardStrip, ConsumeView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { MovieGift } from '@/model/meta/shop/MovieGift';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractPopup } from '@/view';
import type layout from './MovieGiftConsumeView.layout';

/** Between two videos. */
const PAUSE = 10_000;

export interface MovieGiftConsumeView extends Named<typeof layout> {}

/** The player watches a video for a gift, or pays with a voucher. */
export class MovieGiftConsumeView extends AbstractPopup {
  constructor(readonly gift: MovieGift) {
    super(true);
  }

  /** How long the next video has to wait, ms. */
  get wait(): number {
    return Math.max(0, GameData.giftData.lastMovieGiftReceiveTime + PAUSE - DateUtil.now());
  }

  override createChildren(): void {
    super.createChildren();
    const { awards, movieConsumes } = this.gift.getTemplate();
    const text = '是否觀看廣告或消耗一張觀影券獲得獎勵？';
    writeIn(this.textBox, text, { size: 26, color: onPaper.number, align: 'center' });
    const strip = this.awardBox.addChild(new AwardStrip(88, 'center'));
    strip.width = this.awardBox.width;
    strip.setAwards(awards);
    const price = this.priceBox.addChild(new ConsumeView(TextUtil.colorBrightMap, '', true));
    price.centerX = 0;
    price.setData(movieConsumes);
    this.timerLoop(1000, this, this.drawWait);
    this.drawWait();
  }

  private drawWait(): void {
    this.movieBtn.label = this.wait ? DateUtil.formatTime(this.wait, '{s}秒') : '觀看廣告';
  }
}
