import { startItemPath } from '@/component/path/startItemPath';
import type { ItemPath } from '@/model/meta/item/ItemPath';
import { ItemPathCmd } from '@/modules/common/commands';
import { AbstractPopupMediator } from '@/view';
import type { GuPreView } from './GuPreView';

export class GuPreViewMediator extends AbstractPopupMediator<GuPreView> {
  override hideWhenShowVip = true;
  override closeWhenPopup = false;
  override hideWhenPopup = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.layout();
    view.pathBtn.on('click', this, this.showSources);
    view.on('E_CLICK', this, this.goTo);
  }

  private showSources(): void {
    ItemPathCmd.start(this.view.gu.getTemplate().card);
    this.closeHandler();
  }

  private goTo(path: ItemPath): void {
    this.closeHandler();
    startItemPath(path);
  }
}
