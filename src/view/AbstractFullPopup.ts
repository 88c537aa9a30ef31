import { ClientConfig } from '@/conf/ClientConfig';
import { Handler, loader } from '@/engine';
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

  /** For screens that draw their ground themselves: nothing shows through that picture, once it is here. */
  protected coverWith(url: string): void {
    const cover = (picture: unknown) => {
      this.coversStage = !!picture;
    };
    loader.load(url, Handler.create(this, cover));
  }

  private checkGround(): void {
    this.coversStage = OPAQUE.test(this.bg.source?.url ?? '');
  }
}
