import { notBuilt } from '@/core/mvc';
import { CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { DragonService } from '@/model/service/activity/DragonService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { ShopCmd } from '@/modules/common/commands';
import { AbstractFullPopupMediator } from '@/view';
import { DragonCmd, DragonFormationCmd, DragonRecruitCmd } from '../../commands';
import type { DragonBattleView } from './DragonBattleView';
import { DragonEnrollView } from './DragonEnrollView';
import { DragonEnrollViewMediator } from './DragonEnrollViewMediator';

const RULE = 4101;
const SHOPS = 8;
const QUESTS = 2100103;

export class DragonBattleViewMediator extends AbstractFullPopupMediator<DragonBattleView> {
  /** The player comes back to it from his partners and from the shop. */
  override closeWhenFullPopup = false;

  private readonly dragon = this.getService(DragonService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const shops = GameData.shopData.shopGroupMap[SHOPS];
    view.layout();
    view.setShopGroup(shops);
    view.enrollBtn.on('click', null, () => DragonFormationCmd.start());
    view.recruitBtn.on('click', this, () => this.needApply() && DragonRecruitCmd.start());
    view.strengBtn.on('click', this, () => this.needApply() && DragonCmd.start());
    view.awardBtn.on('click', null, () => this.getService(ProfileService).openFeature(QUESTS));
    view.worshipBtn.on('click', null, () => notBuilt('the worship of the dragon tournament'));
    view.shopBtn.on('click', null, () => ShopCmd.start(new ShopGroupContext(shops)));
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    this.showPage();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('DRAGON_BATTLE_VIE_REFRESH', this.refresh);
    this.onNotify('DRAGON_APPLY_SUCC', this.refresh);
    this.onNotify('AREA_ACTIVITY_STAGE_CHANGE', ({ data }) => data === this.dragon.activity && this.askAgain());
  }

  override onReconnected(): void {
    this.askAgain();
  }

  private askAgain(): void {
    this.refresh();
    this.dragon.getDragonInfo(false);
  }

  private refresh(): void {
    this.view.drawInfo(this.dragon.canApply);
  }

  /** The enrolment page counts down at every stage. */
  private showPage(): void {
    const page = new DragonEnrollViewMediator(new DragonEnrollView());
    this.view.infoView.addChild(page.viewComponent);
    this.registerMediator(page);
    this.refresh();
  }

  private needApply(): boolean {
    const { apply } = GameData.dragonData;
    if (!apply) TipsView.showAlert('請先報名');
    return apply;
  }
}
