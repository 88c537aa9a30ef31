import { gateway } from './gateway';
import type { Callback, Goods } from './types';

/** The text of a rule. */
export const CommonRuleView = gateway<{ alert(ruleId: number): void }>('CommonRuleView');

/** Buys further uses of a counter: the player chooses how many, and the number is appended to the callback. */
export const CdBuyCountView = gateway<{
  buy(cd: any, confirm: Callback, cancel?: Callback, pattern?: string): void;
}>('CdBuyCountView');

/** A purchase limit, with a hint to what VIP would add. */
export const AlertVipPrivilegeView = gateway<{ alert(text: any, vipText: any): void }>('AlertVipPrivilegeView');

export class MenuContext {
  constructor(
    public label: string,
    public handler: Callback,
  ) {}
}

/** A small menu beside the finger. */
export const MenuView = gateway<{ open(items: MenuContext[], data?: any, renderer?: any, gap?: number): void }>(
  'MenuView',
);

/** The bar that announces news of the server. */
export const HornView = gateway<{ hide(): void }>('HornView');

export const ItemInfoView = gateway<{
  readonly instance: any;
  open(item: any, options?: { handler?: Callback; showItem?: any }): void;
}>('ItemInfoView', { instance: null });

export const LuckyWheelFinishAlert = gateway<{
  alert(result: { finalAward: Goods; awardList: Goods[]; handler: Callback }): void;
}>('LuckyWheelFinishAlert');

/** A timed bar over the scene. */
export const ProgressView = gateway<{
  show(ms: number, handler: Callback, parent?: any, id?: any): void;
  stop(): void;
}>('ProgressView');
