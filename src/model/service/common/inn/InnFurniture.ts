import { CHAIR_CATEGORY } from '@/conf/inn/InnConstants';
import { notBuilt } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { Furniture } from '@/model/meta/inn/Furniture';
import type { PvePoint } from '@/model/meta/pve/PvePoint';
import { InnRoom } from './InnRoom';

const FURNITURE_POINT = 3;

declare module '@/core/mvc' {
  interface Notifications {
    INN_FURNITURE_UNLOCK_SUCCESS: Furniture;
    /** The experience that an upgrade has brought, or the piece whose timed upgrade has ended. */
    INN_FURNITURE_UPGRADE: number | Furniture;
    INN_SKIN_UPDATE_ALL: { firstFtId: number; furnitureIds: number[] };
    INN_SKIN_UPDATE_BY_HAND: Furniture;
  }
}

/** The furniture: which pieces stand in the room, and what they look like. */
export abstract class InnFurniture extends InnRoom {
  /** Shows the pieces that the player owns, and takes away the others. */
  checkPointAvailable(): void {
    const { innData } = GameData;
    this.changePoints((point) => {
      const furniture = innData.getFurnitureByPoint(point.id);
      const available = !!furniture && innData.inn.level >= furniture.getTemplate().innLevel;
      if (available === point.available) return false;
      point.available = available;
      return true;
    });
    this.scene?.setUpDisableLandTypes();
  }

  /** Dresses each piece that shows in its skin. */
  checkPointAssets(): void {
    const { innData } = GameData;
    this.changePoints((point) => {
      const skin = point.available && innData.getFurnitureByPoint(point.id)?.getSkinTemplate();
      if (!skin) return false;
      const assets = innData.furnitureCategoryMap[point.id] === CHAIR_CATEGORY ? skin.childAssets : skin.assets;
      if (assets === point.bodyAssets) return false;
      point.bodyAssets = assets;
      return true;
    });
  }

  checkFurnitureTip(): void {
    notBuilt('InnService.checkFurnitureTip');
  }

  /** `change` tells whether it has changed the point. */
  private changePoints(change: (point: PvePoint) => boolean) {
    const { scene } = this;
    const changed = scene?.pointList.filter((point) => point.getTemplate().type === FURNITURE_POINT && change(point));
    for (const point of changed ?? []) point.update();
    if (changed?.length) scene!.event('NPC_UPDATE');
  }
}
