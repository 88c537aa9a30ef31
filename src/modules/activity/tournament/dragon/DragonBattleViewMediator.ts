import type { Mediator } from '@/core/mvc';
import { CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { DragonService } from '@/model/service/activity/DragonService';
import { ShopCmd } from '@/modules/common/commands';
import { AbstractFullPopupMediator } from '@/view';
import { DragonCmd, DragonFormationCmd, DragonQuestsCmd, DragonRecruitCmd, DragonWorshipCmd } from '../../commands';
import type { DragonBattleView } from './DragonBattleView';
import { DragonEnrollView } from './DragonEnrollView';
import { DragonEnrollViewMediator } from './DragonEnrollViewMediator';
import { DragonFinalsGroupView } from './DragonFinalsGroupView';
import { DragonFinalsGroupViewMediator } from './DragonFinalsGroupViewMediator';
import { DragonPreView } from './DragonPreView';
import { DragonPreViewMediator } from './DragonPreViewMediator';

const RULE = 4101;
const SHOPS = 8;
const [PRELIMINARIES, FINALS] = [2, 3];

type PageOfStage = () => Mediator;

const ENROLMENT_PAGE: PageOfStage = () => new DragonEnrollViewMediator(new DragonEnrollView());
const PRELIMINARY_PAGE: PageOfStage = () => new DragonPreViewMediator(new DragonPreView());
const FINALS_PAGE: PageOfStage = () => new DragonFinalsGroupViewMediator(new DragonFinalsGroupView());

export class DragonBattleViewMediator extends AbstractFullPopupMediator<DragonBattleView> {
  /** The player comes back to it from his partners and from the shop. */
  override closeWhenFullPopup = false;

  private readonly dragon = this.getService(DragonService);
  private page: Mediator | null = null;
  private shown: PageOfStage | null = null;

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
    view.worshipBtn.on('click', null, () => DragonWorshipCmd.start());
    view.shopBtn.on('click', null, () => ShopCmd.start(new ShopGroupContext(shops)));
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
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

  /** Who takes part has a page of his own during the preliminaries; the finals are everybody's. */
  private get pageOfStage(): PageOfStage {
    const { stage } = this.dragon;
    if (stage >= FINALS) return FINALS_PAGE;
    return stage === PRELIMINARIES && GameData.dragonData.apply ? PRELIMINARY_PAGE : ENROLMENT_PAGE;
  }

  private refresh(): void {
    const { view, pageOfStage } = this;
    if (pageOfStage !== this.shown) this.showPage(pageOfStage);
    view.drawInfo(this.dragon.canApply, pageOfStage === PRELIMINARY_PAGE, pageOfStage === FINALS_PAGE);
  }

  private showPage(page: PageOfStage): void {
    if (this.page) this.removeMediator(this.page);
    this.shown = page;
    this.page = page();
    this.view.infoView.addChild(this.page.viewComponent);
    this.registerMediator(this.page);
  }

  private needApply(): boolean {
    const { apply } = GameData.dragonData;
    if (!apply) TipsView.showAlert('請先報名');
    return apply;
  }
}
