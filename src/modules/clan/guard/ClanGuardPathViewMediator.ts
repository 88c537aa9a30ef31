import { startItemPath } from '@/component/path/startItemPath';
import type { ItemPath } from '@/model/meta/item/ItemPath';
import { AbstractPopupMediator } from '@/view';
import { closeWithClan } from '../members';
import type { ClanGuardPathView } from './ClanGuardPathView';

export class ClanGuardPathViewMediator extends AbstractPopupMediator<ClanGuardPathView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.on('E_PATH', this, (path: ItemPath) => {
      this.removeMediator(this);
      startItemPath(path);
    });
  }

  override listNotify(): void {
    super.listNotify();
    closeWithClan(this);
  }
}
