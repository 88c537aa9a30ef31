import { GameConfig } from '@/conf/GameConfig';
import { ItemPathCmd } from '@/modules/common/commands';
import { AbstractPopupMediator } from '@/view';
import type { GuMuSoulPreviewView } from './GuMuSoulPreviewView';

export class GuMuSoulPreviewViewMediator extends AbstractPopupMediator<GuMuSoulPreviewView> {
  override onRegister(): void {
    super.onRegister();
    this.view.pathBtn.on('click', this, this.onPath);
  }

  private onPath(): void {
    const cost = GameConfig.getGuMuSoulStageTemplate(0, 1)?.trainConsume;
    if (cost) ItemPathCmd.start(cost.id);
  }
}
