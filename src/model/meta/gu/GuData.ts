import { Updater } from '@/model/meta/Updater';

/** Spirit gu, the gu mother and the rumours. */
export class GuData extends Updater {
  guMap: Record<number, any> = {};
  guList: any[] = [];
  recruitedList: any[] = [];
  guMu: any = null;
  guRumorMap: Record<number, any> = {};
}
