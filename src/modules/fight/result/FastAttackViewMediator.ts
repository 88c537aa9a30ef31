import { GameConfig } from '@/conf/GameConfig';
import { SoundUtil } from '@/media/SoundUtil';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import type { FastAttackView } from './FastAttackView';

const VICTORY = 9001;

/** No fight waits for its end, so the popup may go at any time. */
export abstract class FastAttackViewMediator extends AbstractPopupMediator<FastAttackView> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;

  override onRegister(): void {
    SoundUtil.playSound(GameConfig.getSoundTemplate(VICTORY)?.url ?? '', true);
    super.onRegister();
    const { view } = this;
    view.on('CONFIRM', this, this.closeHandler);
  }

  /** The countdown closes it at any time, a tap only when it has opened. */
  override closeHandler(tap?: unknown): void {
    if (!tap || !GameData.uiStatus.isLocked()) super.closeHandler();
  }
}
