/** Which lights twinkle where. */
export class StarRandomContext {
  constructor(
    readonly pictures: readonly string[],
    readonly points: readonly { x: number; y: number }[],
    /** 1: in their places; 2: they fall. */
    readonly kind = 1,
    /** Between two rounds, in ms. */
    readonly interval = 1300,
    /** Lights a round. */
    readonly count = 3,
    readonly twinkleMs = 1600,
    /** 0: each of another size. */
    readonly scale = 1,
    /** Those that would fall rise. */
    readonly rising = false,
  ) {}
}
