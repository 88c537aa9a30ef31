import type { EffectView } from '@/component';
import type { FightWarriorView } from '@/component/fight/FightWarriorView';

/** Who stands before whom while an effect plays: the usual order, or one that lets it pass between rows or columns. */
export const ORDER_USUAL = 0;
export const ORDER_ROWS = 1;
export const ORDER_COLUMNS = 2;

/** An effect that plays on the battlefield. */
export class EffectContext {
  constructor(
    readonly effect: EffectView,
    readonly adjustType = ORDER_USUAL,
    /** The fighter whom it belongs to. */
    readonly relativeView: FightWarriorView | null = null,
  ) {}
}
