import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import type { ArenaPlayer } from '@/model/meta/trial/ArenaPlayer';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ArenaService } from '@/model/service/pve/trial/ArenaService';
import { ShopCmd } from '@/modules/common/commands';
import { AbstractFullPopupMediator } from '@/view';
import { ArenaAwardPreviewCmd, ArenaRecordCmd } from '../../commands';
import type { ArenaView } from './ArenaView';

const SHOPS = 1;

export class ArenaViewMediator extends AbstractFullPopupMediator<ArenaView> {
  /** The player comes back to it from its shop. */
  override closeWhenFullPopup = false;

  private readonly arena = this.getService(ArenaService);

  override onRegister(): void {
    super.onRegister();
    const { view, arena } = this;
    const { arenaData, featureData, shopData } = GameData;
    const shops = shopData.shopGroupMap[SHOPS];
    view.setData(arenaData);
    view.setShopGroup(shops);
    view.setFeature(featureData.getFeature(FeatureId.ARENA_AWARDS));
    view.on('EVENT_ATTACK', this, (player: ArenaPlayer) => arena.attack(player));
    view.on('EVENT_FAST_ATTACK', this, (player: ArenaPlayer) => arena.fastAttack(player));
    view.refreshBtn.on('click', this, this.refresh);
    view.addBtn.on('click', this, () => arena.openBuyCountView());
    view.awardPreviewBtn.on('click', this, () => ArenaAwardPreviewCmd.start());
    view.recordBtn.on('click', this, () => ArenaRecordCmd.start());
    view.shopBtn.on('click', this, () => ShopCmd.start(new ShopGroupContext(shops)));
    view.areaArenaBtn.on('click', this, () => this.getService(FeatureService).openFeature(FeatureId.AREA_ARENA));
    this.refresh();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ARENA_LADDER_CHANGE', this.refresh);
  }

  override onReconnected(): void {
    this.refresh();
  }

  private refresh(): void {
    this.arena.getPlayerList();
  }
}
