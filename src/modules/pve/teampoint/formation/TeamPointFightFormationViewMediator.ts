import type { CommonWarriorMoveContext } from '@/component/fight/FightWarriorView';
import { FormationPosTemplate } from '@/conf/fight/FormationPosTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { ItemPackTemplate } from '@/conf/item/ItemPackTemplate';
import { CounterId } from '@/conf/profile/CounterId';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import type { PointerEvt } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { askUnless, type Silence, silencedThisLogin, silencedToday } from '@/model/meta/askUnless';
import { SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import { GameData } from '@/model/meta/GameData';
import { Team, type TeamMember } from '@/model/meta/trial/Team';
import { UIStatus } from '@/model/meta/UIStatus';
import { follow } from '@/model/meta/Updater';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { SettingService } from '@/model/service/common/profile/SettingService';
import { TeamService } from '@/model/service/pve/trial/TeamService';
import { AbstractFullPopupMediator, openPopup } from '@/view';
import { TeamPointJoinCmd } from '../../commands';
import type { TeamPointFightFormationView } from './TeamPointFightFormationView';
import type { TeamPointFormationMember } from './TeamPointFormationMember';
import { TeamPointInviteFriendView } from './TeamPointInviteFriendView';
import { TeamPointInviteFriendViewMediator } from './TeamPointInviteFriendViewMediator';
import { TeamPointInviteView } from './TeamPointInviteView';
import { TeamPointPositionView } from './TeamPointPositionView';
import { TeamPointPositionViewMediator } from './TeamPointPositionViewMediator';

const { FORMATION_POS_NONE } = FormationPosTemplate;
const TEAM_FIGHT = 21;
const SOULS = 17;
const MOST_HELPS = 6;
const NO_HELP = '沒有助戰獎勵次數，後續不會獲得獎勵，是否繼續挑戰？';
const ALONE_TIP = 'ALERT_TIP_TEAM_PERSON';

declare module '@/core/mvc' {
  interface Notifications {
    TEAM_POINT_CLOSE_TIP: undefined;
  }
}

/** The team's line-up. It waits below the fight, and the player leaves his team with it. */
export class TeamPointFightFormationViewMediator extends AbstractFullPopupMediator<TeamPointFightFormationView> {
  override closeWhenFullPopup = false;
  override closeWhenNavigateSelect = false;
  override closeWhenScene = false;
  override hideRes = true;
  /** A team talks, also with who has come by an invitation. */
  override leavesScene = true;

  private readonly teams = this.getService(TeamService);
  /** The fight may begin while a question is open. The player stays for it, and nothing that was asked before counts. */
  private readonly isSettled = () => this.removed || !!GameData.fightData.fight;
  private inviteView: TeamPointInviteView | null = null;

  private get team(): Team | null {
    return GameData.teamPointData.team;
  }

  override onRegister(): void {
    super.onRegister();
    const { view, team } = this;
    if (!team) {
      this.removeMediator(this);
      return;
    }
    view.setData(team);
    follow(this, team, this.onTeam);
    view.init();
    view.on('E_SELECT', this, (element: number) => view.selectElement(element));
    view.on('FORMATION_POS', this, this.onClickPos);
    view.on('FIGHT_WARRIOR_MOVE', this, this.onWarriorChange);
    view.on('FIGHT_WARRIOR_CLICK', this, this.onRemovePos);
    view.on('E_KICKOUT', this, ({ id }: TeamMember) => this.teams.kickOut(id));
    view.on('E_ADD', this, this.onAddInviteView);
    view.on('E_START', this, this.onStart);
    view.on('E_INVITE', this, this.openInviteView);
    view.on('E_YAOREN', this, () => this.teams.inviteDalao());
    view.on('mousedown', this, this.onPopupMouseDown);
    view.startBtn.on('click', this, this.onStart);
    view.autoFormationBtn.on('click', this, this.onAutoFormation);
    view.changePosBtn.on('click', this, () => openPopup(TeamPointPositionViewMediator, TeamPointPositionView));
    view.autoPrepareCheckBox.on('click', this, this.autoPrepare);
    SoundUtil.playMusicTemplate(GameConfig.getFightTypeTemplate(TEAM_FIGHT)?.sound ?? 0);
    GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_TEAM_FIGHT_FORMATION);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FIGHT_FORMATION_UPDATE', ({ data: side }) => side === SIDE_ATTACKER && this.redraw());
    this.onNotify('FORMATION_WARRIOR_DELETE', () => this.redraw());
    for (const end of ['TEAM_KICKED', 'TEAM_DISMISSED'] as const) this.onNotify(end, () => this.removeMediator(this));
    this.onNotify('TEAM_POINT_FIGHT_FORMATION_VIEW_CLOSE', () => this.removeMediator(this));
    this.onNotify('FORMATION_TIME', () => this.view.resetAutoStart());
    this.onNotify('TEAM_POINT_CLOSE_TIP', this.closeTipView);
    // The player has something else to look at than the next fight.
    for (const way of ['TEAM_POINT_ACTIVE_OPEN', 'GROW_STRONGER'] as const) {
      this.onNotify(way, () => {
        this.view.autoPrepareCheckBox.selected = false;
        this.autoPrepare();
      });
    }
    this.onNotify('TEAM_FIGHT_END', this.checkAutoPrepare);
    this.onNotify('TEAM_POINT_CHAT_BUBBLE', ({ data: msg }) => {
      for (const head of this.view.memberList.cells as TeamPointFormationMember[]) head.addTeamMsg(msg);
    });
  }

  /** The server has put the player out of his team. */
  override onReconnected(): void {
    this.removeMediator(this);
  }

  override closeHandler(): void {
    this.checkReturn();
  }

  /** Leaves after a question, but not in a fight. */
  checkReturn(): void {
    const { team } = this;
    if (GameData.fightData.fight) {
      TipsView.showAlert('當前正在戰鬥，無法退出');
      return;
    }
    const text = team?.isLed ? '你是隊長，是否解散隊伍？' : '確定要退出隊伍嗎？';
    const question = new AlertContext(text, () => this.leave(), null, 'center');
    question.until = this.isSettled;
    AlertView.confirm(question);
  }

  private leave(): void {
    TeamPointJoinCmd.start();
    this.removeMediator(this);
  }

  override onRemove(): void {
    const { teams } = this;
    const { teamPointData, fightData, uiStatus } = GameData;
    this.closeTipView();
    follow(this, null, this.onTeam);
    teamPointData.autoPrepareCheck = false;
    this.getService(SettingService).playDefaultMusic();
    if (teamPointData.clearTeam) teams.dropClosedTeam();
    else if (this.team) {
      teams.exitTeam();
      teamPointData.teamList = [];
      if (!fightData.fight) teams.getCurrentTeamList();
    }
    uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_TEAM_FIGHT_FORMATION);
    super.onRemove();
  }

  private redraw(): void {
    const { view } = this;
    view.callLater(this, this.redrawNow);
  }

  private redrawNow(): void {
    const { view } = this;
    view.clearTimer(this, this.redrawNow);
    view.drawAttView();
    view.checkWarriorList(true);
  }

  private onClickPos(warrior: Warrior): void {
    this.teams.repeatMissed('changePosition');
    if (warrior.hasFlag(Warrior.FLAG_FORMATION_POS)) this.onRemovePos(warrior);
    else this.onAddPos(warrior);
  }

  private onAddPos(warrior: Warrior): void {
    const { team, coming } = this;
    const { moves } = this.teams;
    if (!team || team.self?.ready || moves.has(warrior.templateId) || !this.getRoom(team)) return;
    const standing = team.getColumnOf(GameData.profile.id);
    // The first hero's column counts for the second one.
    const column = standing < 0 && coming.length ? coming[0] % 3 : standing;
    const free = (pos: number) => !moves.stays(team.attackFormation.getWarriorByPos(pos)) && !coming.includes(pos);
    const target = column < 0 ? Math.max(0, team.getFreeColumn()) : free(column + 3) ? column + 3 : column;
    this.teams.changePosition(warrior, target);
  }

  /** The cells that heroes of the player are about to take. */
  private get coming(): number[] {
    const stands = (templateId: number) => !!this.team?.getWarriorByTemplateId(templateId, GameData.profile.id);
    return this.teams.moves.to(0).flatMap(({ templateId, pos }) => (stands(templateId) ? [] : pos));
  }

  /** For so many more heroes of the player. He is told when there is none. */
  private getRoom(team: Team): number {
    const { moves } = this.teams;
    const staying = team.getWarriorsOf(GameData.profile.id).filter((warrior) => moves.stays(warrior));
    const room = Team.MOST_WARRIORS - staying.length - this.coming.length;
    if (room <= 0) TipsView.showAlert('每個隊員最多上陣兩個夥伴');
    return Math.max(0, room);
  }

  /** True when the server was asked. */
  private onRemovePos({ templateId }: { templateId: number }): boolean {
    const standing = this.team?.getWarriorByTemplateId(templateId, GameData.profile.id);
    return !!standing && !this.team?.self?.ready && this.teams.changePosition(standing, FORMATION_POS_NONE);
  }

  /** A figure was let go: on another cell, beside the field, or nowhere that counts. */
  private onWarriorChange({ warriorId, point }: CommonWarriorMoveContext): void {
    const { view, team } = this;
    const warrior = team?.getWarriorByTemplateId(warriorId, GameData.profile.id);
    const hit = view.attGridList.filter((grid) => grid.inGrid(point)).map(({ formationData }) => formationData!);
    const target = hit.find(
      (cell) => cell.isPosOpen() && (cell.warrior !== warrior || this.teams.moves.has(warriorId)),
    );
    if (warrior && target && !team!.self?.ready && this.teams.changePosition(warrior, target.pos)) return;
    if (!hit.length) {
      view.tempRemovePoint = point;
      if (this.onRemovePos({ templateId: warriorId })) return;
      view.tempRemovePoint = null;
    }
    this.redrawNow();
  }

  private onAutoFormation(): void {
    const { team, view, coming } = this;
    if (!team || team.self?.ready) return;
    this.teams.repeatMissed('changePosition');
    const { moves } = this.teams;
    const room = this.getRoom(team);
    if (!room) return;
    const sources = view.warriorList
      .filter((warrior) => !warrior.hasFlag(Warrior.FLAG_FORMATION_POS) && !moves.has(warrior.templateId))
      .sort((a, b) => view.sortWarriorList(a, b));
    if (!sources.length) TipsView.showAlert('已無可上陣夥伴');
    const open = view.attInfoList.filter(
      (cell) => cell.isPosOpen() && !moves.stays(cell.warrior) && !coming.includes(cell.pos),
    );
    for (const [i, { pos }] of open.slice(0, room).entries())
      if (sources[i]) this.teams.changePosition(sources[i], pos);
  }

  private onStart(): void {
    const { team } = this;
    if (!team || this.checkPackMax(team)) return;
    const { teamPointData, profile } = GameData;
    const isUnpaid = profile.getCd(CounterId.TEAM_POINT_HELPS).buyCount >= MOST_HELPS;
    if (!team.isLed) {
      const ready = () => this.teams.ready();
      if (isUnpaid && !team.self?.ready) this.ask(NO_HELP, silencedThisLogin(teamPointData, 'helpCheck'), ready);
      else ready();
      return;
    }
    const { autoFightCheckBox } = this.view;
    if (!team.hasAttempt()) {
      TipsView.showAlert('隊伍內成員皆無挑戰次數，無法開戰');
      autoFightCheckBox.selected = false;
    } else if (isUnpaid && !autoFightCheckBox.selected) {
      this.ask(NO_HELP, silencedThisLogin(teamPointData, 'attackCheck'), () => this.confirmAttack());
    } else this.confirmAttack();
  }

  /** The bag can't take the awards. */
  private checkPackMax({ teamTemplateId }: Team): boolean {
    const awards = GameConfig.getTeamPointTemplate(teamTemplateId)?.actualItems ?? [];
    const held = GameData.itemData.getItemPack(SOULS).getItemList().length;
    const isFull = held + awards.reduce((sum, { num }) => sum + num, 0) > ItemPackTemplate.getItemPackSizeLimit(SOULS);
    if (isFull) TipsView.showAlert('禦魂背包空間不足，清理後再來挑戰吧');
    return isFull;
  }

  private ask(text: string, silence: Silence, yes: () => void): void {
    const question = new AlertContext(text, yes, null, 'center');
    question.until = this.isSettled;
    askUnless(silence, Object.assign(question, { yesLabel: '繼續', singleton: true }));
  }

  private confirmAttack(): void {
    const isAlone = (this.team?.playerNum ?? 0) <= 1;
    const fight = () => this.initTeamFight();
    if (isAlone) this.ask('組隊挑戰會有額外獎勵，是否確認單人挑戰？', silencedToday(ALONE_TIP), fight);
    else fight();
  }

  private initTeamFight(): void {
    if (this.team) this.teams.initTeamFight(this.team.teamTemplateId);
  }

  private autoPrepare(): void {
    GameData.teamPointData.autoPrepareCheck = this.view.autoPrepareCheckBox.selected;
  }

  /** Back from the fight. */
  private checkAutoPrepare(): void {
    const { team, view } = this;
    view.resetAutoStart();
    if (team && !team.isLed && GameData.teamPointData.autoPrepareCheck && !team.self?.ready) this.teams.ready();
  }

  private onAddInviteView(head: TeamPointFormationMember): void {
    const { view } = this;
    this.closeTipView();
    this.inviteView = view.addChild(new TeamPointInviteView());
    this.inviteView.showBeside(head);
  }

  private openInviteView(): void {
    openPopup(TeamPointInviteFriendViewMediator, TeamPointInviteFriendView);
  }

  /** Nobody more can come. */
  private onTeam(): void {
    if ((this.team?.playerNum ?? 0) >= Team.MOST) this.closeTipView();
  }

  private onPopupMouseDown({ target }: PointerEvt): void {
    if (this.inviteView && !this.inviteView.contains(target)) this.closeTipView();
  }

  private closeTipView(): void {
    this.inviteView?.destroy();
    this.inviteView = null;
  }
}
