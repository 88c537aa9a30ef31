import { MovieGiftLoadingCmd, type MovieGiftTipCmd } from '../../commands';
import type { MovieGiftTipView } from './MovieGiftTipView';
import { VideoScreenMediator } from './VideoScreenMediator';

export class MovieGiftTipViewMediator extends VideoScreenMediator<MovieGiftTipView, MovieGiftTipCmd> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('E_TIP_END', this, () => {
      this.removeMediator(this);
      MovieGiftLoadingCmd.start(this.command.context);
    });
  }
}
