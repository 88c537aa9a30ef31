import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import type { ArenaPlayer } from '@/model/meta/trial/ArenaPlayer';
import { AreaArenaService } from '@/model/service/pve/trial/AreaArenaService';
import { ArenaService } from '@/model/service/pve/trial/ArenaService';
import { ShopCmd } from '@/modules/common/commands';
import { ArenaFormationCmd } from '@/modules/fight/commands';
import { AbstractFullPopupMediator, openPopup } from '@/view';
import { AreaArenaSeasonCmd, ArenaAwardPreviewCmd } from '../../../commands';
import { AreaArenaAwardPreviewView } from './AreaArenaAwardPreviewView';
import { AreaArenaAwardPreviewViewMediator } from './AreaArenaAwardPreviewViewMediator';
import { AreaArenaRankView } from './AreaArenaRankView';
import { AreaArenaRankViewMediator } from './AreaArenaRankViewMediator';
import { AreaArenaRecordView } from './AreaArenaRecordView';
import { AreaArenaRecordViewMediator } from './AreaArenaRecordViewMediator';
import type { AreaArenaView } from './AreaArenaView';

const AREA_ARENA_FIGHT = 19;
const SHOPS = 1;

export class AreaArenaViewMediator extends AbstractFullPopupMediator<AreaArenaView> {
  /** The player comes back to it from its shop and from his teams. */
  override closeWhenFullPopup = false;

  private readonly arena = this.getService(AreaArenaService);

  override onRegister(): void {
    super.onRegister();
    const { view, arena } = this;
    const { areaArenaData, featureData, shopData } = GameData;
    const fights = this.getService(ArenaService);
    const shops = shopData.shopGroupMap[SHOPS];
    view.setData(areaArenaData);
    view.setShopGroup(shops);
    view.setFeature(featureData.getFeature(FeatureId.AREA_ARENA_AWARDS));
    view.on('ATTACK', this, (player: ArenaPlayer) => fights.attack(player, AREA_ARENA_FIGHT));
    view.refreshBtn.on('click', this, () => arena.refreshAreaArena());
    view.addBtn.on('click', this, () => fights.openBuyCountView());
    view.formationBtn.on('click', this, this.openFormation);
    view.recordBtn.on('click', this, () => arena.getRecordList());
    view.shopBtn.on('click', this, () => ShopCmd.start(new ShopGroupContext(shops)));
    view.rankBtn.on('click', this, () => openPopup(AreaArenaRankViewMediator, AreaArenaRankView, true));
    view.awardPreviewBtn.on('click', this, () =>
      openPopup(AreaArenaAwardPreviewViewMediator, AreaArenaAwardPreviewView, true),
    );
    view.arenaAwardBtn.on('click', this, () => ArenaAwardPreviewCmd.start());
    arena.getAreaArena();
    this.showSeason();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ARENA_SEASON', this.showSeason);
    this.onNotify('ARENA_LADDER_CHANGE', () => this.arena.getAreaArena());
    this.onNotify('AREA_ARENA_INIT_RECORD', ({ data }) =>
      openPopup(AreaArenaRecordViewMediator, AreaArenaRecordView, data),
    );
    this.onNotify(
      'AREA_ACTIVITY_STOP',
      ({ data: { id } }) => id === AreaActivityId.AREA_ARENA && this.removeMediator(this),
    );
  }

  override onReconnected(): void {
    this.arena.getAreaArena();
  }

  /** What was opened from here goes with the season, too. */
  override onRemove(): void {
    for (const popup of [AreaArenaRankViewMediator, AreaArenaRecordViewMediator, AreaArenaAwardPreviewViewMediator]) {
      Facade.removeMediatorByType(popup);
    }
    super.onRemove();
  }

  /** A fight shows it when it has ended. */
  private showSeason(): void {
    if (GameData.areaArenaData.arenaSeason?.count && !GameData.fightData.fight) AreaArenaSeasonCmd.start();
  }

  private openFormation(): void {
    const { formationType } = GameConfig.getFightTypeTemplate(AREA_ARENA_FIGHT)!;
    ArenaFormationCmd.start(formationType);
  }
}
