import { GameConfig } from '@/conf/GameConfig';
import type { DemonTemplate } from '@/conf/pve/pve';
import type { ArtifactSuitPart } from '@/model/meta/artifact/ArtifactSuitPart';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { HOUR } from '@/utils/spans';

export type DemonBossRecord = { templateId: number } & Partial<
  Pick<DemonBoss, 'alive' | 'killId' | 'nextRefreshTime' | 'kills'>
>;

/** A demon that all players of the server fight. Once beaten, it is gone until the server brings it back. */
export class DemonBoss extends Updater {
  alive = false;
  /** The player who was the first to beat it. */
  killId = 0;
  /** The last few who have beaten it, and when; the newest comes last. */
  kills: readonly { name: string; time: number }[] = [];
  /** When it comes back, by the server's clock. */
  nextRefreshTime = 0;

  constructor(readonly templateId = 0) {
    super();
  }

  override setData(record: DemonBossRecord): void {
    super.setData({ alive: false, killId: 0, nextRefreshTime: 0, kills: [], ...record });
  }

  isAlive(): boolean {
    return this.alive;
  }

  getTemplate(): DemonTemplate {
    return GameConfig.getDemonTemplate(this.templateId)!;
  }

  /** The part of an artifact suit that it drops. */
  getSuitPart(): ArtifactSuitPart | null {
    return GameData.artifactData.getSuitPartById(this.getTemplate().suitHandbookId);
  }

  /** The player can get something from it that he neither has nor could take already. */
  dropsMissingPart(): boolean {
    const part = this.getSuitPart();
    return this.isReached() && !!part && !part.activated && !part.activatable;
  }

  /** The player has come far enough to fight it. */
  isReached(): boolean {
    return GameData.pveData.isScenePass(this.getTemplate().sceneLimit);
  }

  /** What is counted down to. Nobody waits for one in the small hours: it is announced for the morning. */
  getShownRefreshTime(): number {
    const { nextRefreshTime } = this;
    const hour = DateUtil.getDailyTime(nextRefreshTime) / HOUR;
    return hour > 2 && hour < 8 ? DateUtil.getDailyZero(nextRefreshTime) + 8 * HOUR : nextRefreshTime;
  }

  /** Where it stands on the world map. */
  getPosTemplate(): { x: number; y: number } {
    const { x, y } = this.getTemplate();
    return { x, y };
  }

  /** A new figure of it, which stands nowhere yet. */
  getRoleData(): RoleData {
    const { id, name, level, assets, dir } = this.getTemplate();
    return Object.assign(new RoleData(), { id, dir, name: `${name}·${level}級`, bodyAssets: assets });
  }
}
