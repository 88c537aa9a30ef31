import type { ArtifactSuitHandbookTemplate } from '@/conf/artifact/artifact';
import { GameConfig } from '@/conf/GameConfig';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import type { DemonBoss } from '@/model/meta/pve/DemonBoss';

/** One of the artifacts that make up a suit. */
export class ArtifactSuitPart extends Flagable {
  static readonly FLAG_ACTIVATED = 1;
  /** The player holds its artifact, or has held it once. */
  static readonly FLAG_ACTIVATABLE = 2;

  constructor(readonly templateId = 0) {
    super();
  }

  get activated(): boolean {
    return this.hasFlag(ArtifactSuitPart.FLAG_ACTIVATED);
  }

  get activatable(): boolean {
    return !this.activated && this.hasFlag(ArtifactSuitPart.FLAG_ACTIVATABLE);
  }

  getTemplate(): ArtifactSuitHandbookTemplate {
    return GameConfig.getArtifactSuitHandbookTemplate(this.templateId)!;
  }

  getArtifactTemplate(): ItemTemplate {
    return GameConfig.getItemTemplate(this.getTemplate().artifactId)!;
  }

  /** Who drops it; null when no demon does. */
  getDemonBoss(): DemonBoss | null {
    const { bossList } = GameData.demonData;
    return bossList.find((boss) => boss.getTemplate().suitHandbookId === this.templateId) ?? null;
  }
}
