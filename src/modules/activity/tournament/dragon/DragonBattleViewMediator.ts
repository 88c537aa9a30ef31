/*
 * Runs the hub of the dragon tournament: it wires the hub's buttons to other screens and picks the
 * page that fits the stage. pageOfStage makes that choice from the service's stage and the
 * player's enrolment, and draw turns the chosen page into flags for the view. Two notifications
 * lead back to the inherited refresh, so a new stage or a successful enrolment is drawn without
 * reopening the hub.
 */
import { CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { ShopCmd } from '@/modules/common/commands';
import { PlainMediator } from '@/view';
import { DragonCmd, DragonFormationCmd, DragonQuestsCmd, DragonRecruitCmd, DragonWorshipCmd } from '../../commands';

import { HubViewMediator, type PageOfStage } from '../HubViewMediator';
import type { DragonBattleView } from './DragonBattleView';
import { DragonEnrollView } from './DragonEnrollView';

import { DragonFinalsGroupView } from './DragonFinalsGroupView';
import { DragonFinalsGroupViewMediator } from './DragonFinalsGroupViewMediator';
import { DragonPreView } from './DragonPreView';
import { DragonPreViewMediator } from './DragonPreViewMediator';

const RULE = 4101;
const SHOPS = 8;
const [PRELIMINARIES, FINALS] = [2, 3];

/**
 * The three factories are constants because draw tells the pages apart by identity. An arrow
 * written inside pageOfStage would be a new function at each read and would match nothing.
 */
const ENROLMENT_PAGE: PageOfStage = () => new PlainMediator(new DragonEnrollView());
const PRELIMINARY_PAGE: PageOfStage = () => new DragonPreViewMediator(new DragonPreView());
const FINALS_PAGE: PageOfStage = () => new DragonFinalsGroupViewMediator(new DragonFinalsGroupView());

export class DragonBattleViewMediator extends HubViewMediator<DragonBattleView> {
  protected readonly service = this.getService(DragonService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const shops = GameData.shopData.shopGroupMap[SHOPS];
    view.setShopGroup(shops);
    for (const button of [view.enrollBtn, view.teamBtn]) button.on('click', null, () => DragonFormationCmd.start());
    // Recruiting and strengthening pass through needApply first. The enrolment button above has no
    // such condition, since it is the way to meet it.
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
  }

  /** Who takes part has a page of his own during the preliminaries; the finals are everybody's. */
  protected get pageOfStage(): PageOfStage {
    // Stage 3 or later gives the finals to anyone. Stage 2 gives the preliminaries to an enrolled
    // player and the enrolment page to others; stage 1 gives the enrolment page even to the
    // enrolled.
    const { stage } = this.service;
    if (stage >= FINALS) return FINALS_PAGE;
    return stage === PRELIMINARIES && GameData.dragonData.apply ? PRELIMINARY_PAGE : ENROLMENT_PAGE;
  }

  /**
   * With null for a page both comparisons are false, and the view learns only whether enrolment is
   * open.
   */
  protected draw(page: PageOfStage | null): void {
    this.view.drawInfo(this.service.canApply, page === PRELIMINARY_PAGE, page === FINALS_PAGE);
  }

  protected ask(): void {
    this.service.getDragonInfo();
  }

  /**
   * Besides answering, it tells the player to enrol when he has not, so it belongs in the handler
   * of a tap and not in drawing code.
   */
  private needApply(): boolean {
    const { apply } = GameData.dragonData;
    if (!apply) TipsView.showAlert('請先報名');
    return apply;
  }
}
