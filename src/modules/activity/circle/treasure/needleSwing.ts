/** From the bearing: where the needle begins, and where it turns. */
const START = -40;
const TURNS = [40, -30, 20, -10, 5, -4, 3, -2, 1];
const FIRST_SPEED = 3;

/** The needle's angle tick by tick: it swings about the bearing, ever less and ever faster, and rests on it. */
export function* needleSwing(bearing: number): Generator<number, void> {
  let angle = bearing + START;
  for (const [i, turn] of TURNS.entries()) {
    const target = bearing + turn;
    const speed = FIRST_SPEED + i;
    while (angle !== target) {
      angle = target > angle ? Math.min(target, angle + speed) : Math.max(target, angle - speed);
      yield angle;
    }
    // It stands still for a tick before it turns back.
    yield i === TURNS.length - 1 ? bearing : angle;
  }
}
