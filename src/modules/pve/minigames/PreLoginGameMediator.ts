import type { Button } from '@/engine';
import { type AbstractFullPopup, AbstractFullPopupMediator } from '@/view';
import type { PreLoginGameCmd } from '../commands';
import { LoginSkip } from './LoginSkip';

/**
 * A small game before the login. Whoever skips it goes on to the server, and may play until that has let him in, and longer:
 * the game lies over all that opens at the start of play, until he leaves it or the story begins.
 */
export abstract class PreLoginGameMediator<
  V extends AbstractFullPopup & { skipBtn?: Button },
> extends AbstractFullPopupMediator<V, PreLoginGameCmd> {
  override hideActivityPrompt = true;
  override hideAchieveTipWhenOpen = true;
  override hideRes = true;
  override closeWhenFullPopup = false;
  override closeWhenScene = false;
  override closeWhenClean = false;
  private skip!: LoginSkip;

  override onRegister(): void {
    super.onRegister();
    this.skip = new LoginSkip(this.command, this.view.skipBtn);
  }

  override closeHandler(): void {
    this.skip.run();
    super.closeHandler();
  }
}
