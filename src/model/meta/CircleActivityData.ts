import { Updater } from './Updater';

/** The recurring activities. */
export class CircleActivityData extends Updater {
  favorQuestion: any = null;
}
