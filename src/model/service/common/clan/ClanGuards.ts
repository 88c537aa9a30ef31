import { notBuilt } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ClanBoss } from './ClanBoss';

const PROPS = 2;

/** The beasts that guard a clan. */
export abstract class ClanGuards extends ClanBoss {
  override onInitialize(): void {
    super.onInitialize();
    GameData.itemData.getItemPack(PROPS).onUpdate(this, this.checkClanGuardFeedTip);
  }

  override onUninitialize(): void {
    super.onUninitialize();
    GameData.itemData.getItemPack(PROPS).offUpdate(this, this.checkClanGuardFeedTip);
  }

  override checkTip(): void {
    super.checkTip();
    this.checkClanGuardFeedTip();
    this.checkClanGuardStarTip();
  }

  checkClanGuardFeedTip(): void {
    notBuilt('ClanService.checkClanGuardFeedTip');
  }

  checkClanGuardStarTip(): void {
    notBuilt('ClanService.checkClanGuardStarTip');
  }
}
