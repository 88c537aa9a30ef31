import { ResolveView } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { Artifact } from '@/model/meta/artifact/Artifact';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { ARTIFACT_MATERIAL } from '@/model/service/common/artifact/ArtifactService';

const BAG = 14;

/** The tab on which artifacts become the material that raises others. */
export class ArtifactResolveView extends ResolveView {
  constructor() {
    const source = GameData.itemData.getItemPack(BAG);
    super({ source, colors: [3, 4, 5], yields: ARTIFACT_MATERIAL, counter: '件', emptyText: '沒有可分解的仙器' });
  }

  protected listItems(): Item[] {
    const artifacts = GameData.itemData.getItemPack(BAG).getItemList();
    return artifacts.filter(({ lock }) => !lock).sort((a, b) => this.worthOf(a) - this.worthOf(b));
  }

  /** With all that raising it has taken. */
  protected worthOf(item: Item): number {
    const { resolveNum = 0 } = GameConfig.getArtifactTemplate(item.templateId, 1) ?? {};
    return (resolveNum + (item.getInstance(Artifact)?.consumeNum ?? 0)) * item.num;
  }
}
