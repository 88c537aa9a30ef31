import { Updater } from './Updater';

/** Cut-scenes that wait or have been seen. */
export class DramaData extends Updater {
  drama: any = null;
  finished: any[] = [];
  finish = false;
}
