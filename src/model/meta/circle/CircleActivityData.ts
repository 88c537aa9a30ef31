import { Updater } from '@/model/meta/Updater';

/** The recurring activities. */
export class CircleActivityData extends Updater {
  favorQuestion: any = null;
}
