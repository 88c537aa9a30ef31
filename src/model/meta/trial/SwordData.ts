import { Updater } from '@/model/meta/Updater';

/** Sword training. */
export class SwordData extends Updater {
  swordList: any[] = [];
  swordMap: Record<number, any> = {};
  passedDic: Record<number, any> = {};
}
