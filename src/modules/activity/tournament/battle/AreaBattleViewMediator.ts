import { FeatureId } from '@/conf/feature/FeatureId';
import type { Mediator } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { BattleService } from '@/model/service/activity/tournament/BattleService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ShopCmd } from '@/modules/common/commands';
import { AbstractFullPopupMediator } from '@/view';
import { AreaBattleRecordCmd, AreaBattleScoreRankCmd, AreaBattleWorshipCmd } from '../../commands';
import { AreaBattleFinalsGroupView } from './AreaBattleFinalsGroupView';
import { AreaBattleFinalsGroupViewMediator } from './AreaBattleFinalsGroupViewMediator';
import { AreaBattlePreliminaryView } from './AreaBattlePreliminaryView';
import { AreaBattlePreliminaryViewMediator } from './AreaBattlePreliminaryViewMediator';
import type { AreaBattleView } from './AreaBattleView';

const SHOPS = 7;
const FORMATION_TYPE = 7;
const LAST_PRELIMINARY_STAGE = 2;

export class AreaBattleViewMediator extends AbstractFullPopupMediator<AreaBattleView> {
  /** The player comes back to it from the shop and from his line-up. */
  override closeWhenFullPopup = false;

  private readonly battle = this.getService(BattleService);
  private page: Mediator | null = null;
  private isFinal = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const shops = GameData.shopData.shopGroupMap[SHOPS];
    view.setShopGroup(shops);
    view.scoreRankBtn.on('click', null, () => AreaBattleScoreRankCmd.start());
    view.logBtn.on('click', null, () => AreaBattleRecordCmd.start());
    view.worshipBtn.on('click', null, () => AreaBattleWorshipCmd.start());
    view.shopBtn.on('click', null, () => ShopCmd.start(new ShopGroupContext(shops)));
    view.teamBtn.on('click', this, this.openFormation);
    GameData.battleData.onUpdate(view, () => this.checkButtons());
    this.showPage();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_BATTLE_REFRESH_VIEW', this.showPage);
    this.onNotify('AREA_ACTIVITY_STAGE_CHANGE', ({ data }) => {
      if (data === this.battle.activity && data.isRunning()) this.battle.getBattleInfo(false);
    });
    this.onNotify('AREA_ACTIVITY_STOP', ({ data }) => data === this.battle.activity && this.removeMediator(this));
  }

  override onReconnected(): void {
    this.battle.getBattleInfo(false);
  }

  /** A page stays as long as its part of the run: it hears of news itself, and a new one would lead into the player's match. */
  private showPage(): void {
    this.checkButtons();
    const isFinal = this.battle.stage > LAST_PRELIMINARY_STAGE;
    if (this.page && isFinal === this.isFinal) return;
    if (this.page) this.removeMediator(this.page);
    this.isFinal = isFinal;
    this.page = isFinal
      ? new AreaBattleFinalsGroupViewMediator(new AreaBattleFinalsGroupView())
      : new AreaBattlePreliminaryViewMediator(new AreaBattlePreliminaryView());
    this.view.infoView.addChild(this.page.viewComponent);
    this.registerMediator(this.page);
  }

  private checkButtons(): void {
    const { activity } = this.battle;
    if (activity) this.view.upButtonStatus(activity);
  }

  private openFormation(): void {
    this.getService(FeatureService).openFeature(FeatureId.KEPT_LINEUPS, FORMATION_TYPE);
  }
}
