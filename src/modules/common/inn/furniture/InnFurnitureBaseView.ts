import { AbstractFullTabPopup } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { InnFeature } from '@/conf/inn/InnConstants';
import type { Rect, Sprite } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { InnData } from '@/model/meta/inn/InnData';
import type { GuideClient } from '@/view/GuideClient';

const GUIDE_TO_LIST = 13103;

/** The frame around the inn's furniture and its skins. */
export class InnFurnitureBaseView extends AbstractFullTabPopup implements GuideClient {
  get featureId(): number {
    return InnFeature.FURNITURE;
  }

  /** Without anything to sell, the skins have no tab. */
  override getFeatureList(): Feature[] {
    const sells = GameConfig.getSheetList('furnitureSkin', 'id').some(({ sellSkin }) => sellSkin);
    return super.getFeatureList().filter(({ id }) => id !== InnFeature.SKINS || sells);
  }

  getGuideList(): number[] {
    return [GUIDE_TO_LIST];
  }

  getGuideTarget(): Sprite | null {
    const { innData } = GameData;
    const isDue = innData.hasFlag(InnData.FLAG_CAN_UNLOCK) && !innData.hasFlag(InnData.FLAG_UNLOCKED);
    return isDue ? this.getTabToOpen(InnFeature.FURNITURE_LIST) : null;
  }

  getGuideRect(): Rect | null {
    return null;
  }
}
