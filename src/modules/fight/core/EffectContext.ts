/** Who stands before whom while an effect plays: the usual order, or one that lets it pass between rows or columns. */
export const ORDER_USUAL = 0;
export const ORDER_ROWS = 1;
export const ORDER_COLUMNS = 2;

/** Something that the timeline moves on, until it leaves the field by itself. */
interface FieldEffect {
  readonly parent: unknown;
  update(render?: boolean): void;
  recover(): void;
}

/** An effect that plays on the battlefield. */
export class EffectContext {
  constructor(
    readonly effect: FieldEffect,
    readonly adjustType = ORDER_USUAL,
  ) {}
}
