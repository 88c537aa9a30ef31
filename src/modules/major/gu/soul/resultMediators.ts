import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import type { GuMuSoulLevelUpView, GuMuSoulUpgradeView } from './results';

/** The player's power counts on once the popup has gone. */
export class SoulResultMediator<V extends GuMuSoulLevelUpView | GuMuSoulUpgradeView> extends AbstractPopupMediator<V> {
  override hideRes = true;

  override onRemove(): void {
    this.getService(ProfileService).updateProfileFc();
    super.onRemove();
  }
}
