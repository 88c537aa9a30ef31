import { Updater } from '@/model/meta/Updater';

/** A player who joined through what this one has shared. */
export class ProfileShare extends Updater {
  targetId = 0;
  name = '';
  level = 0;
  fc = 0;
  /** NT$ */
  rechargeNum = 0;
}
