import { ClientConfig } from '@/conf/ClientConfig';
import { AbstractPopup } from './AbstractPopup';

/** Pictures without any clear spot. What lies below them needn't be drawn. */
const OPAQUE = /\.jpg$|^ui\/kit\/page\.png$/;

/** A screen that covers the whole stage. */
export abstract class AbstractFullPopup extends AbstractPopup {
  /** There is nothing beside its frame. */
  override closeAnyWhere = false;

  override createChildren(): void {
    super.createChildren();
    const { bg } = this;
    const cover = () => {
      bg.coversStage = OPAQUE.test(bg.skin);
    };
    if (!bg) return;
    bg.on('loaded', this, cover);
    if (bg.source) cover();
  }

  /** Gives the screen the size of the stage. Call the base first. */
  override layout(): void {
    this.size(ClientConfig.width, ClientConfig.height);
    super.layout();
  }
}
