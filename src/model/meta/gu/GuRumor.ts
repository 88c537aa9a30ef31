import { GameConfig } from '@/conf/GameConfig';
import type { GuRumorTemplate } from '@/conf/gu/GuRumorTemplate';
import { RoleData } from '@/model/meta/look/RoleData';
import { Updater } from '@/model/meta/Updater';

export type GuRumorRecord = Pick<GuRumor, 'id' | 'scene' | 'pointX' | 'pointY'> & { found?: boolean };

/** A wild gu mother who stands in a scene for a day. */
export class GuRumor extends Updater {
  scene = 0;
  pointX = 0;
  pointY = 0;
  /** Its award was taken. */
  finish = false;
  found = false;
  /** Who has found a hidden one. */
  logProfileIds: number[] = [];

  readonly #role = new RoleData();

  constructor(readonly id = 0) {
    super();
  }

  isFind(): boolean {
    return this.found;
  }

  getTemplate(): GuRumorTemplate {
    return GameConfig.getGuRumorTemplate(this.id)!;
  }

  /** Her figure, always the same object. */
  getRoleData(): RoleData {
    const { name, assetsId } = this.getTemplate();
    const { id, pointX: x, pointY: y } = this;
    return Object.assign(this.#role, { id, x, y, name, bodyAssets: assetsId, pointType: RoleData.TYPE_RUMOUR });
  }
}
