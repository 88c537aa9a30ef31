import { Updater } from './Updater';

/** Resources that were missed and can be got back. */
export class ResFindData extends Updater {
  resFindMap: Record<number, any> = {};
}
