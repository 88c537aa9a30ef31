import { GameData } from '@/model/meta/GameData';
import { PlatformGiftView } from './PlatformGiftView';

/** The platforms don't tell the game of its place among the favourites, so it takes the player's word. */
export class CollectView extends PlatformGiftView {
  protected readonly isEarned = true;

  constructor(giftId: number) {
    super({ title: '收藏有禮', poster: 'collect', giftId, steps: ['點開平台選單', '收藏本遊戲', '回來領獎'] });
  }

  protected get isReceived(): boolean {
    return !!GameData.giftData.getGiftByTemplateId(this.errand.giftId)?.received;
  }
}
