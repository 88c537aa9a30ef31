import { GameConfig } from '@/conf/GameConfig';
import type { DemonTemplate } from '@/conf/pve/pve';
import { RoleData } from '@/model/meta/look/RoleData';
import { Updater } from '@/model/meta/Updater';

export type DemonBossRecord = Pick<DemonBoss, 'templateId' | 'alive' | 'killId' | 'nextRefreshTime'>;

/** A demon that all players of the server fight. Once beaten, it is gone until the server brings it back. */
export class DemonBoss extends Updater {
  alive = false;
  /** The player who was the first to beat it. */
  killId = 0;
  /** When it comes back, by the server's clock. */
  nextRefreshTime = 0;

  constructor(readonly templateId = 0) {
    super();
  }

  isAlive(): boolean {
    return this.alive;
  }

  getTemplate(): DemonTemplate {
    return GameConfig.getDemonTemplate(this.templateId)!;
  }

  /** Where it stands on the world map. */
  getPosTemplate(): { x: number; y: number } {
    const { x, y } = this.getTemplate();
    return { x, y };
  }

  /** A new figure of it, which stands nowhere yet. */
  getRoleData(): RoleData {
    const { id, name, level, assets, dir } = this.getTemplate();
    return Object.assign(new RoleData(), { id, dir, name: `${name}・${level}級`, bodyAssets: assets });
  }
}
