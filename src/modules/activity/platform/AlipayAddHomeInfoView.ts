/*
 * Fills the common gift popup for adding the game to the home page. Both states come from the one
 * field `alipayAddHome`, so the gift can't be earned and received at once.
 */
import { GameData } from '@/model/meta/GameData';
import { ADD_HOME_DONE, ADD_HOME_RECEIVED } from '@/model/meta/platform/addHome';
import { Gift } from '@/model/meta/shop/Gift';
import { PlatformGiftView } from './PlatformGiftView';

export class AlipayAddHomeInfoView extends PlatformGiftView {
  constructor() {
    const steps = ['前往添加', '加到首頁', '回來領獎'];
    super({ title: '首頁有禮', poster: 'home', giftId: Gift.COLLECT_HW, steps, wayLabel: '前往添加' });
  }

  protected get isReceived(): boolean {
    return GameData.profile.simpleData.alipayAddHome === ADD_HOME_RECEIVED;
  }

  protected get isEarned(): boolean {
    return GameData.profile.simpleData.alipayAddHome === ADD_HOME_DONE;
  }
}
