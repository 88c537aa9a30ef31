import { PickGrid, QualityChecks, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { Artifact } from '@/model/meta/artifact/Artifact';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { ARTIFACT_MATERIAL } from '@/model/service/common/artifact/ArtifactService';
import { GameResource } from '@/utils/GameResource';
import { TextUtil } from '@/utils/TextUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './ArtifactResolveView.layout';

const BAG = 14;
/** A box for each of these ticks all its artifacts. */
const COLORS = [3, 4, 5];

/** What it yields, with all that raising it has taken. */
const yieldOf = (item: Item) => {
  const { resolveNum = 0 } = GameConfig.getArtifactTemplate(item.templateId, 1) ?? {};
  return (resolveNum + (item.getInstance(Artifact)?.consumeNum ?? 0)) * item.num;
};

export interface ArtifactResolveView extends Named<typeof layout> {}

/** The tab on which artifacts become the material that raises others. */
export class ArtifactResolveView extends AbstractFullPopup {
  readonly grid = new PickGrid({ columns: 4, names: true, notes: true, emptyText: '沒有可分解的仙器' });
  private readonly checks = new QualityChecks(this.grid, COLORS);
  private readonly pack = GameData.itemData.getItemPack(BAG);

  /** In the order in which they were ticked. */
  get resolveItemList(): Item[] {
    return this.grid.pickedItems;
  }

  override createChildren(): void {
    super.createChildren();
    this.gridBox.addChild(this.grid).on('PICK_CHANGE', this, this.drawPicked);
    this.colorBox.addChild(this.checks);
    this.pack.onUpdate(this, () => this.callLater(this, this.setResolve));
    this.fill(true);
  }

  /** Lists what is left. */
  setResolve(): void {
    this.fill(false);
  }

  private fill(anew: boolean): void {
    const { name } = GameConfig.getItemTemplate(ARTIFACT_MATERIAL)!;
    const artifacts = this.pack.getItemList().filter(({ lock }) => !lock);
    const entries = artifacts
      .sort((a, b) => yieldOf(a) - yieldOf(b))
      .map((item) => ({ key: item.id, item, note: GameResource.getResource('{0}+{1}', name, yieldOf(item)) }));
    this.grid.setData(entries, anew);
    this.checks.draw();
    this.drawPicked();
  }

  private drawPicked(): void {
    const { resolveItemList: picked } = this;
    const sum = picked.reduce((all, item) => all + yieldOf(item), 0);
    const gain = TextUtil.getSmallPriceText(GameResource.getLongNumber(sum), ARTIFACT_MATERIAL, '#g');
    writeIn(this.sumBox, `已選<#o>${picked.length}<#n>件，可得 ${gain}`, { size: 24 });
  }
}
