import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import type { Place } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import { ClanHallMemberManageTab, Entry } from './ClanHallMemberManageTab';
import type layout from './ClanHallMemberManageView.layout';

export interface ClanHallMemberManageView extends Named<typeof layout> {}

/** The menu of all that the player's position lets him manage. */
export class ClanHallMemberManageView extends AbstractPopup {
  override modalAlpha = 0.3;

  /** `hook`: where the middle of its upper edge hangs. */
  constructor(private readonly hook: Place) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { buttonList } = this;
    buttonList.itemRender = ClanHallMemberManageTab;
    buttonList.array = GameConfig.getSheetList('clanManage', 'id').filter(
      ({ id, posReq }) => posReq <= GameData.profile.clanPos && !(id === Entry.RENAME && ClientConfig.banInput),
    );
    this.height = buttonList.height + 2 * buttonList.y;
  }

  override layout(): void {
    super.layout();
    this.pos(Math.round(this.hook.x - this.width / 2), this.hook.y);
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }
}
