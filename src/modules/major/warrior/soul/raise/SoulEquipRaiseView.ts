import { AbstractFullTabPopup } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { SoulEquipCell } from '@/model/meta/gear/SoulEquipCell';
import type { Item } from '@/model/meta/item/Item';
import { SOUL_RAISE } from '../features';

const SOUL_STRENGTHEN = 1004010613;

/** The frame in which one piece of soul equipment is fed and forged. */
export class SoulEquipRaiseView extends AbstractFullTabPopup {
  constructor(
    readonly selectItem: Item,
    feature: Feature | null,
  ) {
    super(feature);
  }

  get featureId(): number {
    return SOUL_RAISE;
  }

  /** By their ids these two lie beside the frame's feature, not below it. */
  override getFeatureList(): Feature[] {
    const ids = SoulEquipCell.getForgeTemplate(this.selectItem)
      ? [SOUL_STRENGTHEN, FeatureId.SOUL_FORGE]
      : [SOUL_STRENGTHEN];
    return ids.map((id) => GameData.featureData.getFeature(id)).filter(({ open }) => open);
  }
}
