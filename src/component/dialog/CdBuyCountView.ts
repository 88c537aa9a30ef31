import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import type { Callback } from '@/engine';
import type { Cd } from '@/model/meta/profile/Cd';
import { GameResource } from '@/utils/GameResource';
import { TextUtil } from '@/utils/TextUtil';
import { AbstractHudMediator, AbstractPopup } from '@/view';
import { NumSelectView } from '../control/NumSelectView';
import type layout from './CdBuyCountView.layout';
import { dialogLayer } from './dialogLayer';
import { dialogText } from './dialogText';
import { runSafely } from './runSafely';

const PATTERN = '消耗{0}，購買<#g>{1}<#n>次';

class CdBuyCountViewMediator extends AbstractHudMediator<CdBuyCountView> {
  constructor(
    view: CdBuyCountView,
    private readonly confirm: Callback,
    private readonly cancel: Callback,
  ) {
    super(view);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.yesBtn.on('click', this, this.buy);
    view.cancelBtn.on('click', this, this.closeHandler);
  }

  override closeHandler(): void {
    if (this.removed) return;
    super.closeHandler();
    runSafely(this.cancel);
  }

  private buy(): void {
    const { num } = this.view.counter;
    if (this.removed || !this.view.isUnrolled) return;
    this.removeMediator(this);
    runSafely(this.confirm, num);
  }
}

export interface CdBuyCountView extends Named<typeof layout> {}

/** The player chooses how many further uses of a counter he buys. */
export class CdBuyCountView extends AbstractPopup {
  readonly counter = new NumSelectView();
  private readonly text = TextUtil.createHtmlDivElement(25, true, onPaper.text, 'center', 'middle');

  /** The chosen count comes last in the arguments of `confirm`. "{0}" of the pattern is the price, "{1}" the count. */
  static buy(cd: Cd, confirm: Callback, cancel: Callback = null, pattern = PATTERN): void {
    const view = dialogLayer().addChild(new CdBuyCountView(cd, pattern));
    Facade.registerMediator(new CdBuyCountViewMediator(view, confirm, cancel));
  }

  private constructor(
    private readonly cd: Cd,
    private readonly pattern: string,
  ) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { cd, counter, text, textBox } = this;
    const left = cd.getVipBuyCount() - cd.getBuyCount();
    text.style.width = textBox.width;
    text.style.height = textBox.height;
    textBox.addChild(text);
    this.countBox.addChild(counter);
    counter.init(left);
    counter.on('NUM_CHANGE', this, this.draw);
    this.limitLabel.text = GameResource.fill('今日還可購買 {0} 次', left);
    this.draw();
  }

  private draw(): void {
    const { cd, counter, pattern, text } = this;
    const price = TextUtil.getSmallPriceText(cd.getPriceByBuyCount(counter.num), JADE, onPaper.number);
    text.innerHTML = dialogText(GameResource.fill(pattern, price, counter.num));
  }
}
