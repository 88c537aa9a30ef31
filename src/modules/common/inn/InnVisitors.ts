import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { InnFeature, InnPoint } from '@/conf/inn/InnConstants';
import { ScreenPart } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { type InnNpc, NPC_POINTS, NpcType } from '@/model/meta/inn/InnNpc';
import { FestivalShopService } from '@/model/service/activity/festival/FestivalShopService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { FestivalShopCmd } from '@/modules/activity/commands';
import { InnShopGroupCmd } from '../commands';
import type { InnViewMediator } from './InnViewMediator';

/** Guides that lead to a visitor, and those that lead to the gu. */
const VISITOR_GUIDES: Record<number, number> = {
  1005001: NpcType.MERCHANT,
  1004001: NpcType.MAZE,
  1012001: NpcType.FESTIVAL,
};
const GU_GUIDES = [25101, 25102, 25201, 25202, 25301, 25302, 25401, 25402, 25501, 25502, 27601, 27602];

/** The visitors who have something for the player: what they sell, the way to them, and what a tap on them opens. */
export class InnVisitors extends ScreenPart<InnViewMediator> {
  /** A guide has moved the room. None does so again, or the player couldn't look where he likes. */
  private easeToNpc = false;

  override listNotify(): void {
    this.onNotify('PATH_GUIDE_UPDATE', this.checkGuideNpc);
    this.onNotify('RECONNECTED', this.askForShops);
  }

  askForShops(): void {
    const { innData, activityData, festivalShopData } = GameData;
    if (innData.innMagicShop?.isAlive()) this.getService(ShopService).getShopInfo(innData.innMagicShop.type);
    if (activityData.isActivityRunning(ActivityId.FESTIVAL_SHOP) && !festivalShopData.festivalShopActivityList.length) {
      this.getService(FestivalShopService).getFestivalShopList();
    }
  }

  checkGuideNpc(): void {
    if (this.easeToNpc) return;
    const guide = GuideView.pathGuideTemplateId > 0 ? GuideView.pathGuideTemplateId : (GuideView.current()?.id ?? 0);
    const type = VISITOR_GUIDES[guide];
    const point = GU_GUIDES.includes(guide) ? InnPoint.GU : NPC_POINTS[type];
    if (!point) return;
    const target =
      this.view.getRoleView(GameData.innData.getNpcByType(type)?.id ?? 0) ?? GameConfig.getPvePointTemplate(point);
    if (target) this.view.easeTo(target.x, target.y);
    this.easeToNpc = true;
  }

  receive(npc: InnNpc): void {
    const { screen } = this;
    if (!npc.isAvailable()) return;
    if (npc.npcType === NpcType.MAZE) screen.openFeature(FeatureId.MAZE);
    else if (npc.npcType === NpcType.MERCHANT) InnShopGroupCmd.start(0);
    else if (npc.npcType === NpcType.FESTIVAL) FestivalShopCmd.start();
    else if (npc.npcType === NpcType.FEAST) screen.openFeature(InnFeature.FEAST);
    else if (npc.makesTrouble) screen.troubles.talkTo(npc);
  }
}
