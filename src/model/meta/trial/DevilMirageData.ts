import { Updater } from '@/model/meta/Updater';

/** The forge of the devil stones. */
export class DevilMirageData extends Updater {
  devilMirageMap: Record<number, any> = {};
  devilMirageList: any[] = [];
  forging = false;
  devilMirageHighOpen = false;
  devilMirageXianOpen = false;
}
