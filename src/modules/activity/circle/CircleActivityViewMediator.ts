import type { CircleActivityCmd } from '../commands';
import { CommonActivityViewMediator } from '../shared/CommonActivityViewMediator';
import type { CircleActivityView } from './CircleActivityView';

/** Each activity brings its page from a folder below this one. */
export class CircleActivityViewMediator extends CommonActivityViewMediator<CircleActivityView, CircleActivityCmd> {
  /** The pages show what they ask for themselves. */
  override hideRes = true;
}
