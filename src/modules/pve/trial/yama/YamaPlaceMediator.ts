import { RankStrip } from '@/component';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { YamaTierService } from '@/model/service/pve/trial/YamaTierService';
import { RankTypeCmd, ShopCmd } from '@/modules/common/commands';
import { AbstractFullPopupMediator } from '@/view';
import { SHOP_GUIDE, SHOPS, type YamaPlaceView } from './YamaPlaceView';

const BOSS_STAGE = 3;

/** The tree and its boss never show together: each gives way to the other when the week has come so far. */
export abstract class YamaPlaceMediator<V extends YamaPlaceView> extends AbstractFullPopupMediator<V> {
  override closeWhenFullPopup = false;
  override hideWhenShowFight = true;

  protected abstract readonly isBoss: boolean;
  protected abstract readonly rankType: number;
  protected readonly yama = this.getService(YamaTierService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.attackBtn.on('click', this, () => this.getService(ProfileService).finishGuide(view.attackGuide));
    view.shopBtn.on('click', this, this.openShop);
    view.forgeBtn.on('click', this, this.onForge);
    view.on(RankStrip.OPEN_RANK, this, this.openRank);
  }

  override listNotify(): void {
    super.listNotify();
    // A run may end and the next one begin in the same moment.
    const follow = () => this.view.callLater(this, this.onStateUpdate);
    for (const change of ['START', 'STOP', 'STAGE_CHANGE'] as const) {
      this.onNotify(`AREA_ACTIVITY_${change}`, ({ data: { id } }) => id === AreaActivityId.YAMA && follow());
    }
    for (const end of ['FIGHT_END', 'FIGHT_ENDED'] as const) this.onNotify(end, follow);
  }

  /** The week has come farther, perhaps during a fight. */
  protected onStateUpdate(): void {
    if (GameData.fightData.fight) return;
    const activity = GameData.areaActivityData.getAreaActivity(AreaActivityId.YAMA);
    if (!activity?.isRunning()) {
      TipsView.showAlert('活動已結束');
      this.closeHandler();
    } else if (activity.stage >= BOSS_STAGE !== this.isBoss)
      this.getService(FeatureService).openFeature(FeatureId.YAMA_TIERS);
  }

  private openShop(): void {
    this.getService(ProfileService).finishGuide(SHOP_GUIDE);
    ShopCmd.start(new ShopGroupContext(GameData.shopData.shopGroupMap[SHOPS]));
  }

  private onForge(): void {
    this.getService(FeatureService).openFeature(FeatureId.WEAPON_FORGE);
  }

  private openRank(): void {
    RankTypeCmd.start(this.rankType);
  }
}
