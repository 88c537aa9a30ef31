import type { LocalWorld } from '../world';

const STEP_MS = 500;

/** Lets time pass for the server and the client alike: what happens in the inn goes by the server's clock. */
export async function doBusiness(
  game: { world: LocalWorld; pass(ms: number): Promise<void> },
  ms: number,
  until?: () => unknown,
) {
  for (let passed = 0; passed < ms; passed += STEP_MS) {
    if (until?.()) return;
    game.world.advance(STEP_MS);
    await game.pass(STEP_MS);
  }
  if (until && !until()) throw new Error(`it didn't come true in ${ms} ms: ${until}`);
}
