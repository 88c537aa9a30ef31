import type { GuRumor } from '@/model/meta/gu/GuRumor';
import { GuRumorService } from '@/model/service/common/gu/GuRumorService';
import { AbstractPopupMediator } from '@/view';
import type { GuRumorView } from './GuRumorView';

export class GuRumorViewMediator extends AbstractPopupMediator<GuRumorView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const service = this.getService(GuRumorService);
    view.on('E_PATH', null, ({ id }: GuRumor) => service.pathToGuRumor(id));
    view.on('E_HELP', null, ({ id }: GuRumor) => service.seekHelp(id));
    view.on('E_SHARE', null, ({ id }: GuRumor) => service.openShareGuRumor(id));
  }
}
