import { Updater } from '@/model/meta/Updater';

/** The permits that open further awards. */
export class PermitData extends Updater {
  permitTypeMap: Record<number, any> = {};
}
