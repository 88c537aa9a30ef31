import { AlertContext } from '@/core/ui';
import { type Callback, runCallback } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameUtil } from '@/model/meta/GameUtil';
import { GameResource } from '@/utils/GameResource';
import { type Cost, Quote } from './Quote';

const PURCHASE = '本次購買需要花費<#o>{0}<#n>，是否繼續？';

export interface Purchase {
  /** What it costs now. */
  price: () => Cost;
  /** With the price at "{0}", or what writes it: for one that holds a player's words, or changes in more than the price. */
  text?: string | ((price: string) => string);
  pay: Callback;
  /** The price stands on the button. */
  onButton?: boolean;
  /** What is read below the question. */
  note?: () => string;
}

/** The question before something is paid. It tells what that costs now, no yes pays more, and none pays what isn't there. */
export function payQuestion(
  { price, text, pay, onButton, note }: Purchase,
  more: Partial<AlertContext> = {},
): AlertContext {
  const quote = new Quote(price);
  const question = new AlertContext('', null, null, 'center');
  const write = () => {
    const goods = quote.read();
    const costs = goods.map(({ id, num }) => TextUtil.getSmallPriceText(num, id, TextUtil.colorBrightMap.g, true));
    const cost = costs.join('、') || '0';
    const content = typeof text === 'function' ? text(cost) : GameResource.fill(text ?? PURCHASE, cost);
    return { content, yesConsume: (onButton && goods[0]) || null, bottomContent: note?.() ?? '' };
  };
  question.yesHandler = (...ticks: unknown[]) =>
    GameUtil.checkItemConsumeList(quote.read(), true, true) && runCallback(pay, ...ticks);
  const isFree = () => quote.read().every(({ num }) => !num);
  const wasFree = isFree();
  question.offer = {
    write,
    isMoot: () => !wasFree && isFree(),
    isRead: () => quote.isRead,
    accept: (yes, again) => quote.accept(yes, again),
  };
  return Object.assign(question, { title: text ? '' : '購買', singleton: true, ...more, ...write() });
}
