import { type Mediator, notBuilt } from '@/core/mvc';
import { CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { DragonService } from '@/model/service/activity/DragonService';
import { ShopCmd } from '@/modules/common/commands';
import { AbstractFullPopupMediator } from '@/view';
import { DragonCmd, DragonFormationCmd, DragonQuestsCmd, DragonRecruitCmd } from '../../commands';
import type { DragonBattleView } from './DragonBattleView';
import { DragonEnrollView } from './DragonEnrollView';
import { DragonEnrollViewMediator } from './DragonEnrollViewMediator';
import { DragonPreView } from './DragonPreView';
import { DragonPreViewMediator } from './DragonPreViewMediator';

const RULE = 4101;
const SHOPS = 8;
const PRELIMINARIES = 2;

export class DragonBattleViewMediator extends AbstractFullPopupMediator<DragonBattleView> {
  /** The player comes back to it from his partners and from the shop. */
  override closeWhenFullPopup = false;

  private readonly dragon = this.getService(DragonService);
  private page: Mediator | null = null;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const shops = GameData.shopData.shopGroupMap[SHOPS];
    view.layout();
    view.setShopGroup(shops);
    for (const button of [view.enrollBtn, view.teamBtn]) button.on('click', null, () => DragonFormationCmd.start());
    view.recruitBtn.on('click', this, () => this.needApply() && DragonRecruitCmd.start());
    view.strengBtn.on('click', this, () => this.needApply() && DragonCmd.start());
    view.awardBtn.on('click', null, () => DragonQuestsCmd.start());
    view.worshipBtn.on('click', null, () => notBuilt('the worship of the dragon tournament'));
    view.shopBtn.on('click', null, () => ShopCmd.start(new ShopGroupContext(shops)));
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    this.showPage();
    this.refresh();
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

  /** Only the answer for who opens the hub tells of the preliminaries. It leaves an open one where it is. */
  private askAgain(): void {
    this.refresh();
    this.dragon.getDragonInfo();
  }

  /** Who takes part has a page of his own during the preliminaries. */
  private get isFighting(): boolean {
    return this.dragon.stage === PRELIMINARIES && GameData.dragonData.apply;
  }

  private refresh(): void {
    const { view, isFighting } = this;
    if (this.page instanceof DragonPreViewMediator !== isFighting) this.showPage();
    view.drawInfo(this.dragon.canApply, isFighting);
  }

  private showPage(): void {
    if (this.page) this.removeMediator(this.page);
    this.page = this.isFighting
      ? new DragonPreViewMediator(new DragonPreView())
      : new DragonEnrollViewMediator(new DragonEnrollView());
    this.view.infoView.addChild(this.page.viewComponent);
    this.registerMediator(this.page);
  }

  private needApply(): boolean {
    const { apply } = GameData.dragonData;
    if (!apply) TipsView.showAlert('請先報名');
    return apply;
  }
}
