/*
 * Lets the ending alert stay through changes of scene and further words, and connects it to the
 * awards.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { DreamContext } from '@/model/meta/quests/DreamContext';
import type { DreamFinishContext } from '@/model/meta/quests/DreamFinishContext';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { AbstractFullPopupMediator } from '@/view';
import type { DreamFinishAlertView } from './DreamFinishAlertView';

export class DreamFinishAlertViewMediator extends AbstractFullPopupMediator<DreamFinishAlertView> {
  // An ending's last drama may lead on to another scene, or to further words.
  override closeWhenScene = false;
  override closeWhenClean = false;
  override closeWhenDramaCreate = false;
  override closeWhenDialogueCreate = false;
  override hideRes = true;

  override onRegister(): void {
    super.onRegister();
    this.view.pathBtn.on('click', this, this.goToAwards);
  }

  /**
   * The open view takes over the new context and plays its entry again.
   */
  override onStartAgain(context: DreamFinishContext): void {
    this.view.setData(context);
  }

  /**
   * Closes the alert first, then opens the dream feature with the context that asks for awards.
   */
  private goToAwards(): void {
    this.closeHandler();
    this.getService(FeatureService).openFeature(FeatureId.DREAM, DreamContext.WITH_AWARDS);
  }
}
