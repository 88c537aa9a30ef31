import { GameConfig } from '@/conf/GameConfig';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import type { GuideClient } from '@/view/GuideClient';
import { GearReplaceView } from '../GearReplaceView';
import { GearRow } from '../GearRow';

const BAG = 14;
export const GUIDE_WEAR = 15706;

/** All artifacts that the protagonist could wear in the place of the category. */
export class ArtifactReplaceView extends GearReplaceView implements GuideClient {
  protected readonly emptyText = '這一處還空著';

  constructor(readonly category: number) {
    super([BAG]);
  }

  get worn(): Item | null {
    return GameData.artifactData.equippedArtifacts[this.category].item;
  }

  getGuideList(): number[] {
    return [GUIDE_WEAR];
  }

  getGuideTarget(): Sprite | null {
    const first = this.pieceList.getCell(0);
    return first instanceof GearRow ? first.wearBtn : null;
  }

  getGuideRect(): null {
    return null;
  }

  protected get place(): string {
    return GameConfig.getItemCategoryTemplate(this.category)?.name ?? '';
  }

  protected fits({ template }: Item): boolean {
    return template.category === this.category;
  }
}
