import type { ArtifactTemplate } from '@/conf/artifact/artifact';
import { GameConfig } from '@/conf/GameConfig';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { Item } from '@/model/meta/item/Item';
import { Artifact } from './Artifact';

const WORN = 15;

/** The power of an artifact that was never raised. */
export const basicPowerOf = (templateId: number): number => Item.createBy(templateId, 1).getFc();

/** One of the protagonist's places for artifacts. */
export class EquippedArtifact extends Flagable {
  /** A better one lies in the bag. */
  static readonly FLAG_BETTER = 1;
  /** The next level can be paid. */
  static readonly FLAG_UPGRADE = 2;

  constructor(readonly category = 0) {
    super();
  }

  get item(): Item | null {
    return GameData.itemData.getItemPack(WORN).getItemListByCategory(this.category)[0] ?? null;
  }

  get level(): number {
    return this.item?.getInstance(Artifact)?.level ?? 1;
  }

  /** The level that the worn artifact has now. */
  getTemplate(): ArtifactTemplate | null {
    const { item } = this;
    return item && GameConfig.getArtifactTemplate(item.templateId, this.level);
  }

  /** Null at the top, and in an empty place. */
  getNextTemplate(): ArtifactTemplate | null {
    const { item } = this;
    return item && GameConfig.getArtifactTemplate(item.templateId, this.level + 1);
  }

  /** Some demon that the player can reach drops a better one. */
  hasPath(): boolean {
    const best = GameData.artifactData.getBestPointByCategory(this.category);
    return !!best && (!this.item || basicPowerOf(best.artifactId) > basicPowerOf(this.item.templateId));
  }
}
