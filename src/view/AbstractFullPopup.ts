import { ClientConfig } from '@/conf/ClientConfig';
import { AbstractPopup } from './AbstractPopup';

/** Grounds without any clear spot. What lies below them needn't be drawn. */
const OPAQUE = /\.jpg$|^ui\/kit\/page\.png$/;

/** A screen that covers the whole stage. */
export abstract class AbstractFullPopup extends AbstractPopup {
  /** There is nothing beside its frame. */
  override closeAnyWhere = false;

  override createChildren(): void {
    super.createChildren();
    const { bg } = this;
    if (!bg) return;
    bg.keepsLast = true;
    bg.on('loaded', this, this.checkGround);
    this.checkGround();
  }

  /** Gives the screen the size of the stage. Call the base first. */
  override layout(): void {
    this.size(ClientConfig.width, ClientConfig.height);
    super.layout();
  }

  private checkGround(): void {
    this.coversStage = OPAQUE.test(this.bg.source?.url ?? '');
  }
}
