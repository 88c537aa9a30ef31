import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { ItemPath } from '@/model/meta/item/ItemPath';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';

declare module '@/core/mvc' {
  interface Notifications {
    ITEM_PATH: undefined;
  }
}

/** Sends the player to where something comes from. The screens in his way close. */
export function startItemPath(path: ItemPath): void {
  const { pathTemplate } = path;
  if (!pathTemplate) return;
  GameData.uiStatus.onLinkCloseView = true;
  Facade.getService(QuestsPathService).goTo(pathTemplate.path, path.getTarget());
  Facade.notify('ITEM_PATH');
}
