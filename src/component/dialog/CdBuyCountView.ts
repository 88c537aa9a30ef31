import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import type { Callback } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { Cd } from '@/model/meta/profile/Cd';
import { follow } from '@/model/meta/Updater';
import { Quote } from '@/model/service/common/pay/Quote';
import { GameResource } from '@/utils/GameResource';
import { AbstractHudMediator, AbstractPopup } from '@/view';
import { NumSelectView } from '../control/NumSelectView';
import type layout from './CdBuyCountView.layout';
import { dialogLayer } from './dialogLayer';
import { dialogText } from './dialogText';
import { runSafely } from './runSafely';

const PATTERN = '消耗{0}，購買<#g>{1}<#n>次';
/** The last uses may be sold while the popup opens. */
const SOLD_OUT = '<#c>(今日已達購買上限)<#n>';

/** What the player buys, and what follows. The chosen count comes last in the arguments of `confirm`. */
interface Sale {
  cd: Cd;
  confirm: Callback;
  cancel: Callback;
  /** "{0}" is the price, "{1}" the count. */
  pattern: string;
}

class CdBuyCountViewMediator extends AbstractHudMediator<CdBuyCountView> {
  override staysUnderFight = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.yesBtn.on('click', this, this.buy);
    view.cancelBtn.on('click', this, this.closeHandler);
  }

  override closeHandler(): void {
    if (this.removed) return;
    super.closeHandler();
    runSafely(this.view.sale.cancel);
  }

  private buy(): void {
    const { sale, quote, isUnrolled } = this.view;
    if (this.removed || !isUnrolled || !quote.isRead) return;
    this.removeMediator(this);
    quote.accept(
      (count) => runSafely(sale.confirm, count),
      (count) => CdBuyCountView.open(sale, count),
    );
  }
}

export interface CdBuyCountView extends Named<typeof layout> {}

/** The player chooses how many further uses of a counter he buys. */
export class CdBuyCountView extends AbstractPopup {
  readonly counter = new NumSelectView();
  readonly quote = new Quote((count) => ({ id: JADE, num: this.sale.cd.getPriceByBuyCount(count) }));
  private readonly text = TextUtil.createHtmlDivElement(25, true, onPaper.text, 'center', 'middle');

  static buy(cd: Cd, confirm: Callback, cancel: Callback = null, pattern = PATTERN): void {
    CdBuyCountView.open({ cd, confirm, cancel, pattern }, 1);
  }

  static open(sale: Sale, count: number): void {
    const view = dialogLayer().addChild(new CdBuyCountView(sale, count));
    Facade.registerMediator(new CdBuyCountViewMediator(view));
  }

  private constructor(
    readonly sale: Sale,
    private readonly first: number,
  ) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { counter, text, textBox } = this;
    text.style.width = textBox.width;
    text.style.height = textBox.height;
    textBox.addChild(text);
    this.countBox.addChild(counter);
    counter.on('NUM_CHANGE', this, this.draw);
    follow(this, this.sale.cd, () => this.setRange(counter.num));
    this.setRange(this.first);
  }

  /** More may have been bought since the popup was opened. */
  private setRange(count: number): void {
    const { cd } = this.sale;
    const left = Math.max(0, cd.getVipBuyCount() - cd.getBuyCount());
    this.counter.init(left);
    this.counter.num = count;
    this.yesBtn.disabled = !left;
    this.limitLabel.text = GameResource.fill('今日還可購買 {0} 次', left);
    this.draw();
  }

  private draw(): void {
    const { num } = this.counter;
    const [jade] = this.quote.read(num);
    const price = TextUtil.getSmallPriceText(jade!.num, JADE, onPaper.number);
    this.text.innerHTML = dialogText(num ? GameResource.fill(this.sale.pattern, price, num) : SOLD_OUT);
  }
}
