import type { Notice } from '@/core/mvc';
import { AlertContext, AlertView, CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { UIStatus } from '@/model/meta/UIStatus';
import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { ApexTeamService } from '@/model/service/activity/tournament/ApexTeamService';
import { afterBanner } from '@/model/service/common/quests/stage';
import { FightService } from '@/model/service/pve/fight/FightService';
import { ShopCmd } from '@/modules/common/commands';
import { PlainMediator } from '@/view';
import {
  ApexCmd,
  ApexFormationCmd,
  ApexInviteFriendCmd,
  ApexRecordAwardCmd,
  ApexRecruitCmd,
  ApexWorshipCmd,
} from '../../commands';

import { HubViewMediator, type PageOfStage } from '../HubViewMediator';
import type { ApexBattleView, HubAction } from './ApexBattleView';
import { ApexEnrollView } from './ApexEnrollView';
import { ApexFinalsGroupView } from './ApexFinalsGroupView';
import { ApexFinalsGroupViewMediator } from './ApexFinalsGroupViewMediator';
import { ApexPreView } from './ApexPreView';
import { ApexPreViewMediator } from './ApexPreViewMediator';

const RULE = 8602;
const SHOPS = 20;
const [ENROLMENT, TRAINING, FINALS] = [1, 3, 5];

const ENROLMENT_PAGE: PageOfStage = () => new PlainMediator(new ApexEnrollView());
const PRELIMINARY_PAGE: PageOfStage = () => new ApexPreViewMediator(new ApexPreView());
const FINALS_PAGE: PageOfStage = () => new ApexFinalsGroupViewMediator(new ApexFinalsGroupView());

export class ApexBattleViewMediator extends HubViewMediator<ApexBattleView> {
  protected readonly service = this.getService(ApexService);
  private readonly teams = this.getService(ApexTeamService);

  override onRegister(): void {
    super.onRegister();
    const { view, service, teams } = this;
    const { shopData, uiStatus } = GameData;
    const shops = shopData.shopGroupMap[SHOPS];
    view.setShopGroup(shops);
    view.on('ON_ADD', this, this.onAdd);
    view.actBtn.on('click', this, this.onAct);
    view.teamBtn.on('click', null, () => teams.getTeamList());
    view.recruitBtn.on('click', null, () => ApexRecruitCmd.start());
    view.strengBtn.on('click', this, this.openStrengthen);
    view.formationBtn.on('click', null, () => ApexFormationCmd.start());
    view.awardBtn.on('click', null, () => ApexRecordAwardCmd.start());
    view.worshipBtn.on('click', null, () => ApexWorshipCmd.start());
    view.shopBtn.on('click', null, () => ShopCmd.start(new ShopGroupContext(shops)));
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    service.getWorshipData();
    this.refresh();
    uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_APEX_TEAM_SHOW);
    this.endReminder(service.dayTipKey, () => service.checkApexPrompt());
  }

  override listNotify(): void {
    super.listNotify();
    for (const news of [
      'APEX_BATTLE_VIE_REFRESH',
      'APEX_APPLY_SUCC',
      'APEX_CREATE_SUCC',
      'APEX_APPLY_LIST_UPDATE',
      'APEX_TEAM_UPDATE',
      'APEX_SCORE_REFRESH',
    ] as const) {
      this.onNotify(news, this.refresh);
    }
    this.onNotify('APEX_START_PRE_FIGHT', this.onShowFight);
    this.onNotify('AREA_ACTIVITY_STOP', ({ data }) => data === this.service.activity && this.onActivityStop());
  }

  override onRemove(): void {
    GameData.uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_APEX_TEAM_SHOW);
    super.onRemove();
  }

  /** Only an enrolled team has the preliminaries' page; the finals are everybody's. */
  protected get pageOfStage(): PageOfStage | null {
    const { stage } = this.service;
    if (stage >= FINALS) return FINALS_PAGE;
    return stage >= TRAINING && GameData.apexData.apexApply ? PRELIMINARY_PAGE : ENROLMENT_PAGE;
  }

  protected draw(page: PageOfStage | null): void {
    const isFinal = page === FINALS_PAGE;
    this.view.drawInfo({ isFinal, action: this.action });
    if (isFinal) this.offerDays();
  }

  protected ask(): void {
    if (this.service.stage) this.service.getApexInfo();
  }

  /** On a fight day and in the finals the page has a great button of its own. */
  private get action(): HubAction {
    const { stage, canApply } = this.service;
    const { myTeam, apexApply } = GameData.apexData;
    if (stage > TRAINING && (apexApply || stage >= FINALS)) return { note: '' };
    if (stage === TRAINING && apexApply) return { label: '培養夥伴' };
    if (apexApply) return { note: '已報名，靜候初賽' };
    if (stage !== ENROLMENT) return { note: '報名已截止，下屆再會' };
    if (!myTeam) return { label: '組建隊伍', isDue: true };
    if (canApply) return { label: '報名', isDue: true };
    return myTeam.isFull ? { note: '等待隊長報名' } : { label: '邀請好友' };
  }

  private onAct(): void {
    const { service, teams } = this;
    const { myTeam } = GameData.apexData;
    if (service.stage === TRAINING) this.openStrengthen();
    else if (!myTeam) teams.getTeamList();
    else if (service.canApply) teams.applyApex();
    else ApexInviteFriendCmd.start();
  }

  private onAdd(): void {
    if (GameData.apexData.myTeam) ApexInviteFriendCmd.start();
    else this.teams.getTeamList();
  }

  private openStrengthen(): void {
    if (GameData.apexData.recruitedList.length) ApexCmd.start();
    else TipsView.showAlert('您和隊友還沒有招募夥伴，請先去招募夥伴吧');
  }

  private onShowFight({ data: record }: Notice<'APEX_START_PRE_FIGHT'>): void {
    record.proxy = this.view;
    this.getService(FightService).showFight(record);
  }

  /** Once the finals have begun, nobody looks for the awards of a day any more. His own match comes first: it would lie over them. */
  private offerDays(): void {
    const { service } = this;
    const isFree = service.stage >= FINALS && !service.data.ownMatch;
    const awards = isFree ? service.getUnpaidDays().flatMap(({ awardList }) => awardList) : [];
    if (awards.length)
      service.offerAwards('您還有未領取的初賽獎勵', '初賽獎勵', awards, () => service.receiveDayPreAward());
  }

  /** Whoever fights elsewhere hears it afterwards. */
  private onActivityStop(): void {
    const news = AlertContext.onlyWay('三才縱橫活動已結束。', () => this.removeMediator(this), '確 定');
    news.title = '提示';
    afterBanner('apexStop', () => this.removed || AlertView.alert(news));
  }
}
