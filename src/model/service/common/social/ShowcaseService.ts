import { ChatConstants } from '@/conf/ChatConstants';
import { Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import type { CollectionItem } from '@/model/meta/devil/CollectionItem';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { checkWait } from './checkWait';
import { Speech } from './Speech';

/** What can be shown, and the request for each. */
const Show = { ITEM: 0, COLLECTION: 1, FISH: 2, HUNT: 3, GU: 4, PLANT: 5 } as const;
const REQUESTS = ['showItem', 'showCollectionItem', 'showFishPhoto', 'showHuntPhoto', 'showGu', 'showPlantPhoto'];

/** The player's things that he shows to everybody in the chat, and how often he may. */
export class ShowcaseService extends Service {
  showItem(item: Item): void {
    this.showOwn(item.id, item.templateId, Show.ITEM, item.getTemplate().name);
  }

  /** An antique of the collection, which lies in no bag. */
  showCollection(antique: CollectionItem): void {
    this.showOwn(0, antique.templateId, Show.COLLECTION, antique.getTemplate().name);
  }

  showGu(gu: { templateId: number }): void {
    this.showOwn(0, gu.templateId, Show.GU, '靈蠱');
  }

  showFishPhoto(fishId: number): void {
    this.showOwn(0, fishId, Show.FISH, '漁獲');
  }

  showHuntPhoto(preyId: number): void {
    this.showOwn(0, preyId, Show.HUNT, '獵物');
  }

  showPlantPhoto(plantId: number): void {
    this.showOwn(0, plantId, Show.PLANT, '收成');
  }

  show(itemId: number, templateId: number, showType: number = Show.ITEM, success = ''): void {
    const { chatData } = GameData;
    const due = chatData.lastShowItemTime + ChatConstants.SHOW_WAIT;
    if (!checkWait(due, '別讓大家太羨慕哦，{0}秒後再來展示吧！')) return;
    this.rpc('chatRO', REQUESTS[showType], [showType === Show.ITEM ? itemId : templateId]);
    if (success) TipsView.showAlert(success);
    chatData.lastShowItemTime = DateUtil.now();
  }

  private showOwn(itemId: number, templateId: number, showType: number, name: string) {
    const success = GameResource.fill('展示成功，快去和大家一起聊聊你的{0}吧！', TextUtil.escape(name));
    if (Speech.checkInService()) this.show(itemId, templateId, showType, success);
  }
}
