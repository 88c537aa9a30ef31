import type { RoleData } from '@/model/meta/look/RoleData';
import { Updater } from '@/model/meta/Updater';

/** Somebody in a scene who knows of a gu. */
export interface GuRumor {
  id: number;
  /** His figure, always the same object. */
  getRoleData(): RoleData;
  /** `hide`: the server is told when he has been found. */
  getTemplate(): { hide: boolean; randomDialogue(): number };
}

/** Spirit gu, the gu mother and the rumours. */
export class GuData extends Updater {
  guMap: Record<number, any> = {};
  guList: any[] = [];
  recruitedList: any[] = [];
  guMu: any = null;
  guRumorMap: Record<number, GuRumor> = {};
}
