import { GameConfig } from '@/conf/GameConfig';
import type { PveShineTemplate } from '@/conf/pve/pve';
import { RoleData } from '@/model/meta/look/RoleData';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

/** So long before it goes, it begins to flicker. */
const LAST_MS = 20_000;

export type ShineRecord = Pick<PveShine, 'id' | 'endTime' | 'received' | 'awardsMap'>;

/** Something that shines in a scene until it is picked up or fades. */
export class PveShine extends Updater {
  id = 0;
  endTime = 0;
  received = false;
  /** Item → how many. */
  awardsMap: Record<number, number> = {};
  /** The scene has let it flicker. */
  shanShuoing = false;

  getTemplate(): PveShineTemplate {
    return GameConfig.getPveShineTemplate(this.id)!;
  }

  isAlive(): boolean {
    return !this.received && DateUtil.now() < this.endTime;
  }

  isShanShuo(): boolean {
    return this.endTime - DateUtil.now() <= LAST_MS;
  }

  /** A new figure of it. */
  getRoleData(): RoleData {
    const { id, name, x, y, assets } = this.getTemplate();
    return Object.assign(new RoleData(), { id, name, x, y, bodyAssets: assets, pointType: RoleData.TYPE_SHINE });
  }
}
