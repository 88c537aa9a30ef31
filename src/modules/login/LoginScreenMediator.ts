import { LoadingView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { type AbstractFullPopup, AbstractFullScreenMediator } from '@/view';

/** A login ends with one of these when it comes to nothing. */
const FAILURES = ['SOCKET_CLOSE', 'SOCKET_ERROR', 'VERSION_INVALID', 'LOGIN_ERROR'] as const;

/**
 * A screen from which the player logs in. It takes no taps while that runs, takes them again when it has failed, and stays,
 * beneath the real-name form too, until the story or the first scene takes its place.
 */
export abstract class LoginScreenMediator<V extends AbstractFullPopup> extends AbstractFullScreenMediator<V> {
  /** While it is set and no role has come, nothing reconnects by itself. */
  protected abstract readonly popupFlag: number;
  /** The main view may stand before the scene does, and nothing would lie below it. */
  override closeWhenNavigateSelect = false;

  override onRegister(): void {
    // The screens of the last login end before this one closes the scene.
    this.notify('LOGOUT');
    super.onRegister();
    GameData.uiStatus.addPopupFlag(this.popupFlag);
    GameData.uiStatus.holdButtons(this);
    GameData.uiStatus.refresh();
    LoadingView.hide();
  }

  override listNotify(): void {
    super.listNotify();
    for (const failure of FAILURES) this.onNotify(failure, this.onLoginFailed);
    // The story of a new role may begin without a scene.
    this.onNotify('PRELUDE_CREATE', () => this.removeMediator(this));
  }

  override onRemove(): void {
    GameData.uiStatus.removePopupFlag(this.popupFlag);
    GameData.uiStatus.releaseButtons(this);
    super.onRemove();
  }

  /** Once the role has come, a loss is one in play: there is nothing to choose here any more. */
  private onLoginFailed(): void {
    this.view.mouseEnabled = !GameData.inited;
    LoadingView.hide();
  }
}
