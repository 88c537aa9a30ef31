/*
 * Fills the common gift popup for the side bar. The gift data decides both states, and the button
 * reads '前往側邊欄' until `dySideBarAvailable()` holds, then '領取'.
 */
import { GameData } from '@/model/meta/GameData';
import { Gift } from '@/model/meta/shop/Gift';
import { PlatformGiftView } from './PlatformGiftView';

export class DySideBarView extends PlatformGiftView {
  constructor() {
    const steps = ['前往側邊欄', '點擊本遊戲', '回來領獎'];
    super({ title: '側欄有禮', poster: 'sidebar', giftId: Gift.SIDE_BAR, steps, wayLabel: '前往側邊欄' });
  }

  protected get isReceived(): boolean {
    return GameData.giftData.isDySideBarReceived();
  }

  protected get isEarned(): boolean {
    return GameData.giftData.dySideBarAvailable();
  }
}
