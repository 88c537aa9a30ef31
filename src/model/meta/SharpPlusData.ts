import { Updater } from './Updater';

/** The score event of the whole server. */
export class SharpPlusData extends Updater {
  typeTipDic: Record<number, any> = {};
}
