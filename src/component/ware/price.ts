import { onDark, onPaper, paper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { type AlertContext, AlertView, type Goods } from '@/core/ui';
import type { Button, Callback } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { UIUtil } from '@/media/UIUtil';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Updater } from '@/model/meta/Updater';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import type { Cost } from '@/model/service/common/pay/Quote';
import { GameResource } from '@/utils/GameResource';
import { dressButton } from '../control/dress';

/** In NT$. The template of a pay item is one. */
export interface Money {
  money: number;
}

/** Money, goods of the bag, or nothing for what is free. */
export type Price = Money | Goods | null | undefined;

const MOST_AT_ONCE = 999;
const FREE = '免費';

const moneyOf = (price: Price): Money | null => (price && 'money' in price ? price : null);
export const goodsOf = (price: Price): Goods | null => (price && !('money' in price) && price.num > 0 ? price : null);
const moneyText = ({ money }: Money) => GameResource.fill('{0}NT$', money);

export const isFree = (price: Price): boolean => !moneyOf(price) && !goodsOf(price);

/** What the player holds of the goods that the price asks for. */
export function purseOf(price: Price): Updater[] {
  const goods = goodsOf(price);
  const held = goods && GameData.itemData.getDefaultItem(goods.id);
  return held ? [held] : [];
}

/** As a tagged text for paper: in red where the player hasn't enough. */
export function priceText(price: Price): string {
  const [money, goods] = [moneyOf(price), goodsOf(price)];
  if (!goods) return `<${onPaper.good}>${money ? moneyText(money) : FREE}<#n>`;
  const color = GameUtil.checkItemConsume(goods) ? onPaper.good : onPaper.bad;
  return TextUtil.getSmallPriceText(goods.num, goods.id, color);
}

/** Writes a price on a small button. What is free has a red dot, goods that the player hasn't enough of a red count. */
export function dressPrice(button: Button, price: Price): void {
  const [money, goods] = [moneyOf(price), goodsOf(price)];
  if (goods) dressButton(button, { label: GameResource.getLongNumber(goods.num, 10_000), kind: 'secondary' });
  else dressButton(button, { label: money ? moneyText(money) : FREE, dot: !money });
  button.pays = true;
  button.icon = goods ? UIUtil.getSmallItemUrl(goods.id) : '';
  button.labelColors = `${goods && !GameUtil.checkItemConsume(goods) ? onDark.bad : paper[50]},${paper[50]}`;
}

/** Writes why there is nothing to buy in place of a price. */
export function dressNoPrice(button: Button, label: string): void {
  dressButton(button, { label, kind: 'off' });
}

/**
 * What a tap on a pack does. Money leads to `pay`. Goods are checked and confirmed before `buy`, and what is free is taken
 * by `buy` at once. `optOut`: the player may wave the question away until the next login. `pattern`: the question, with the
 * price at "{0}".
 */
export function askForPack(
  price: Price,
  { pay, buy }: { pay: () => void; buy: () => void },
  optOut = false,
  pattern?: string,
): void {
  const goods = goodsOf(price);
  if (moneyOf(price)) pay();
  else if (!goods) buy();
  else if (GameUtil.checkItemConsume(goods, true, true)) {
    const checkText = optOut ? '本次登入期間不再提示' : '';
    AlertView.confirm(
      payQuestion({ price: () => goods, text: pattern, pay: () => buy() }, { title: '購買', checkText }),
    );
  }
}

/**
 * Asks before a ware is bought of which there is only one, so that no count is asked for. `more` is what this question has
 * beyond the usual.
 */
export function askForOne(price: Cost, buy: Callback, more: Partial<AlertContext> = {}): void {
  AlertView.confirm(
    payQuestion({ price: () => price, text: '是否花費{0}購買該商品？', pay: buy }, { title: '購買', ...more }),
  );
}

/** What makes up for goods that the player lacks. `worthOf` one piece, in jade: by default what its own sheet says. */
export function jadeForMissing(
  costs: readonly Goods[],
  worthOf = ({ id }: Goods) => GameConfig.getItemTemplate(id)?.price?.num ?? 0,
): Goods {
  const missing = (cost: Goods) => Math.max(0, cost.num - GameData.itemData.getItemNum(cost.id));
  return { id: JADE, num: costs.reduce((sum, cost) => sum + missing(cost) * worthOf(cost), 0) };
}

/**
 * The most that one purchase may take, and at least 1, so that the player can learn what he lacks. `left`: of the limit, where
 * there is one. `cap`: of one purchase, 0 for none. `price`: of one piece.
 */
export function mostToBuy({ left, cap, price }: { left?: number; cap?: number; price?: Price }): number {
  const goods = goodsOf(price);
  const payable = goods ? Math.floor(GameData.itemData.getItemNum(goods.id) / goods.num) : MOST_AT_ONCE;
  return Math.max(1, Math.min(MOST_AT_ONCE, left ?? MOST_AT_ONCE, cap && cap > 0 ? cap : MOST_AT_ONCE, payable));
}

const LIMITS: Record<number, string> = { 1: '永久限購', 2: '今日限購', 3: '本週限購', 4: '本月限購' };

/** "今日限購：2/5" as a tagged text, by the kind of limit or with a name of its own. */
export function limitText(kind: number | string, left: number, limit: number): string {
  const name = typeof kind === 'string' ? kind : (LIMITS[kind] ?? '限購');
  return `${name}：<${left > 0 ? onPaper.good : onPaper.warn}>${Math.max(0, left)}/${limit}<#n>`;
}
