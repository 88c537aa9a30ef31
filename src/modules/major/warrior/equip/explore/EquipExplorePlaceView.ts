/*
 * Draws a place's name on the exploration map, under which two clouds lie while the place is
 * closed. The state is read once, in the constructor, so a place that opens later needs a new
 * view.
 */
import { Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';

const NAME = { x: 96, y: -96 };

/**
 * A place missing from the list counts as closed.
 */
export const isPlaceOpen = (placeId: number) => !!GameData.pveData.placeList.find(({ id }) => id === placeId)?.isOpen();

/** The name of a place on the map, with clouds while the story hasn't led there. */
export class EquipExplorePlaceView extends Sprite {
  constructor(placeId: number) {
    super();
    if (!isPlaceOpen(placeId)) {
      this.addPicture(AssetsUtil.getWorldCloudUrl('cloud_big'), 0, 0);
      this.addPicture(AssetsUtil.getWorldCloudUrl('cloud_small'), -100, -60);
    }
    // Added last, so the name stays readable above the clouds.
    this.addPicture(AssetsUtil.getWorldPlaceNameUrl(placeId), NAME.x, NAME.y);
  }

  /**
   * The anchor makes x and y the middle of the picture, whatever its size.
   */
  private addPicture(url: string, x: number, y: number): void {
    Object.assign(this.addChild(new Image(url)), { anchorX: 0.5, anchorY: 0.5, x, y });
  }
}
