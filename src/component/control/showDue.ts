import type { Button } from '@/engine';
import { showRedDot } from './showRedDot';

/** For a button that takes all at once: it has a red dot while something waits. Else it is grey, and a tap says why. */
export function showDue(button: Button, isDue: boolean): void {
  showRedDot(button, isDue);
  button.gray = !isDue;
}
