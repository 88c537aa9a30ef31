import { Facade } from '@/core/mvc';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { page } from '@/platform/page';
import { GameApp } from '@/view';
import { StagePicture } from '../picture/StagePicture';

/**
 * The start page shows this painting while the game loads. It goes on below the loading view and questions, until the first
 * scene takes its place. The buttons of the main view come with the scene.
 */
export class StartPicture extends StagePicture {
  private isReady = false;

  static open(): void {
    GameApp.getInstance().addChildAt(new StartPicture(), 0);
  }

  override createChildren(): void {
    super.createChildren();
    this.on('loaded', this, () => {
      this.isReady = true;
    });
    this.skin = AssetsUtil.getLoadingBgUrl();
    Facade.addNotify('SCENE_CLEAN', this, () => this.destroy());
    this.frameLoop(1, this, this.uncover);
    GameData.uiStatus.holdButtons(this);
  }

  override destroy(destroyChildren = true): void {
    hideStartPage();
    GameData.uiStatus.releaseButtons(this);
    super.destroy(destroyChildren);
  }

  /** The page's own picture lies above the game, so it goes at once when there is something to read or to answer. */
  private uncover() {
    if (!this.isReady && GameApp.getInstance().isEmpty) return;
    this.clearTimer(this, this.uncover);
    hideStartPage();
  }
}

function hideStartPage(): void {
  page.hideImg?.();
  page.hideNativeLoading?.();
}
