import { notBuilt, Service } from '@/core/mvc';
import type { Item } from '@/model/meta/Item';

/** What players write to each other, and the news of the server. */
export class ChatService extends Service {
  showItem(_item: Item): void {
    notBuilt('ChatService.showItem');
  }

  sendLocalHorn(_text: string, _bar = true): void {
    notBuilt('ChatService.sendLocalHorn');
  }

  startPrivateChat(_profileId: number): void {
    notBuilt('ChatService.startPrivateChat');
  }
}
