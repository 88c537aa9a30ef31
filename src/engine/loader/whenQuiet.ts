import { loader } from './Loader';

const STEP_MS = 100;
/** A picture that fails is asked for again and again, and the line would never be quiet. */
const LATEST_MS = 20_000;

/** For what can wait: calls back when nothing has been loading for so long. */
export function whenQuiet(ms: number, then: () => void): void {
  let [waited, quiet] = [0, 0];
  const watch = setInterval(() => {
    waited += STEP_MS;
    quiet = loader.isBusy ? 0 : quiet + STEP_MS;
    if (quiet < ms && waited < LATEST_MS) return;
    clearInterval(watch);
    then();
  }, STEP_MS);
}
