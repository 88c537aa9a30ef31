import { onPaper } from '@/component/layout/tokens';
import { AlertContext, AlertView } from '@/core/ui';
import { type Callback, runCallback } from '@/engine';
import { GameResource } from './GameResource';
import { GameUtil } from './GameUtil';
import { type Cost, Quote } from './Quote';
import { TextUtil } from './TextUtil';

const PATTERN = '本次購買需要花費<#o>{0}<#n>，是否繼續？';

export interface Purchase {
  /** What it costs now. */
  price: () => Cost;
  /** With the price at "{0}". One that tells more of what changes with it is written anew. */
  text?: string | (() => string);
  pay: Callback;
  /** The price stands on the button. */
  onButton?: boolean;
}

/** The question before something is paid. It tells what that costs now, no yes pays more, and none pays what isn't there. */
export function payQuestion(
  { price, text = PATTERN, pay, onButton }: Purchase,
  more: Partial<AlertContext> = {},
): AlertContext {
  const quote = new Quote(price);
  const question = new AlertContext('', null, null, 'center');
  question.latest = () => {
    const goods = quote.read();
    const cost = goods.map(({ id, num }) => TextUtil.getSmallPriceText(num, id, onPaper.good, true)).join('、');
    const content = GameResource.fill(typeof text === 'string' ? text : text(), cost || 0);
    return onButton ? { content, yesConsume: goods[0] ?? null } : { content };
  };
  question.yesHandler = (...ticks: unknown[]) =>
    quote.accept(
      () => GameUtil.checkItemConsumeList(quote.read(), true, true) && runCallback(pay, ...ticks),
      () => question.until?.() || AlertView.confirm(question),
    );
  return Object.assign(question, { title: '購買', singleton: true, ...more, ...question.latest() });
}
