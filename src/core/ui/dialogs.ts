import type { Sprite } from '@/engine';
import type { AlertContext } from './AlertView';
import { gateway } from './gateway';
import type { Callback, Goods } from './types';

/** The text of a rule. */
export const CommonRuleView = gateway<{ alert(ruleId: number): void }>('CommonRuleView');

/** Buys further uses of a counter: the player chooses how many, and the number is appended to the callback. */
export const CdBuyCountView = gateway<{
  buy(cd: unknown, confirm: Callback, cancel?: Callback, pattern?: string): void;
}>('CdBuyCountView');

/** A purchase limit, with a hint to what VIP would add. */
export const AlertVipPrivilegeView = gateway<{
  alert(text: AlertContext, vipText?: AlertContext | null): void;
}>('AlertVipPrivilegeView');

export class MenuContext {
  constructor(
    public label: string,
    public handler: Callback,
  ) {}
}

/** A small menu beside the finger. */
export const MenuView = gateway<{ open(items: MenuContext[], data?: unknown, renderer?: unknown, gap?: number): void }>(
  'MenuView',
);

/** The bar that announces news of the server. */
export const HornView = gateway<{ hide(): void }>('HornView');

export interface ItemInfoOptions {
  /** Runs with the item and a count when the player uses it; without it there is nothing to use. */
  handler?: Callback;
  /** Shows the item in the chat; runs with the item, more than once. */
  showItem?: Callback;
  /** A lock can be switched. */
  lock?: boolean;
}

export interface ItemInfoEntries {
  readonly instance: Sprite | null;
  open(item: Goods, options?: ItemInfoOptions): void;
}

/** The details of an item. Packs and cards of heroes have popups of their own, which also show what is in them. */
export const ItemInfoView = gateway<ItemInfoEntries>('ItemInfoView', { instance: null });
export const ItemGiftInfoView = gateway<ItemInfoEntries>('ItemGiftInfoView', { instance: null });
export const ItemWarriorInfoView = gateway<ItemInfoEntries>('ItemWarriorInfoView', { instance: null });

export const LuckyWheelFinishAlert = gateway<{
  alert(result: { finalAward: Goods; awardList: Goods[]; handler: Callback }): void;
}>('LuckyWheelFinishAlert');

/** A timed bar over the scene. */
export const ProgressView = gateway<{
  show(ms: number, handler: Callback, parent?: Sprite | null, id?: unknown): void;
  stop(): void;
  /** The player is busy gathering or opening something. */
  isShown(): boolean;
}>('ProgressView');
