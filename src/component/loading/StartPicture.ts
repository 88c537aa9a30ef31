import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { Image } from '@/engine';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { GameApp } from '@/view';

/**
 * The start page shows this painting while the game loads. It goes on below the loading view and questions, until the first
 * scene takes its place.
 */
export class StartPicture extends Image {
  private isReady = false;

  static open(): void {
    GameApp.getInstance().addChildAt(new StartPicture(), 0);
  }

  override createChildren(): void {
    super.createChildren();
    this.on('loaded', this, this.place);
    this.skin = AssetsUtil.getLoadingBgUrl();
    Facade.addNotify('RESIZE', this, this.place);
    Facade.addNotify('SCENE_CLEAN', this, () => this.destroy());
    this.frameLoop(1, this, this.uncover);
  }

  override destroy(destroyChildren = true): void {
    Facade.removeAllNotify(this);
    hideStartPage();
    super.destroy(destroyChildren);
  }

  /** Covers the stage with its proportions kept, as on the start page. */
  private place() {
    this.isReady = true;
    const { source } = this;
    if (!source) return;
    const scale = Math.max(1, ClientConfig.height / source.sourceHeight);
    this.scale(scale, scale);
    this.pos((ClientConfig.width - this.width * scale) / 2, (ClientConfig.height - this.height * scale) / 2);
  }

  /** The page's own picture lies above the game, so it goes at once when there is something to read or to answer. */
  private uncover() {
    if (!this.isReady && GameApp.getInstance().isEmpty) return;
    this.clearTimer(this, this.uncover);
    hideStartPage();
  }
}

function hideStartPage(): void {
  (globalThis as any).hideImg?.();
}
