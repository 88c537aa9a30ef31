import { TipsView } from '@/core/ui';
import { runCallback } from '@/engine';
import type { MovieGiftLoadingCmd } from '../../commands';
import type { MovieGiftLoadingView } from './MovieGiftLoadingView';
import { VideoScreenMediator } from './VideoScreenMediator';

export class MovieGiftLoadingViewMediator extends VideoScreenMediator<MovieGiftLoadingView, MovieGiftLoadingCmd> {
  override hideWhenPopup = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_MOVIE_END', this, this.finish);
    view.stopBtn.on('click', this, () => {
      view.block = true;
      this.finish();
    });
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ACHIEVE_QUESTS_VIEW_OPEN', () => {
      this.view.block = true;
    });
  }

  private finish(): void {
    const { block } = this.view;
    this.removeMediator(this);
    if (block) TipsView.showAlert('觀看完廣告可以獲得獎勵哦！');
    else runCallback(this.command.context);
  }
}
