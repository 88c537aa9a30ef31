import type { ButtonTabData } from '@/component/tab/ButtonTabData';
import { AbstractPopupMediator } from '@/view';
import type { NoticeView } from './NoticeView';

export class NoticeViewMediator extends AbstractPopupMediator<NoticeView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('TAB_SELECTED', this, (tab: ButtonTabData<number>) => this.view.selectTab(tab));
  }
}
