import { Updater } from '@/model/meta/Updater';

/** Payments on days in a row: which set of awards, how many days, and the awards that were taken. */
export class ContinuousRecharge extends Updater {
  continuousStage = 0;
  continuousDay = 0;
  continuousAwards: number[] = [];
}
