import type { NoticeName } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import type { Avatar } from '@/model/meta/profile/Avatar';
import type { AvatarBox } from '@/model/meta/profile/AvatarBox';
import { AbstractPopupMediator } from '@/view';
import type { DecorationView } from './DecorationView';

/** Tells the player that something of its page was unlocked, or is worn now. */
export abstract class DecorationViewMediator<
  V extends DecorationView<Avatar | AvatarBox>,
> extends AbstractPopupMediator<V> {
  protected listen(unlocked: NoticeName, worn: NoticeName): void {
    this.onNotify(unlocked, () => {
      TipsView.showTextTweenEffect('active_succ');
    });
    this.onNotify(worn, () => {
      this.view.refresh();
      TipsView.showAlert('使用成功');
    });
  }
}
