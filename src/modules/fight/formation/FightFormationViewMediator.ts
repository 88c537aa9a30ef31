import type { CommonWarriorMoveContext } from '@/component/fight/FightWarriorView';
import { FormationNumTemplate } from '@/conf/fight/FormationNumTemplate';
import { FormationPosTemplate } from '@/conf/fight/FormationPosTemplate';
import type { Notice } from '@/core/mvc';
import { AlertContext, AlertView, GuideView, TipsView } from '@/core/ui';
import type { PointerEvt } from '@/engine';
import { SIDE_ATTACKER, SIDE_DEFENDER } from '@/model/meta/fight/FightFormation';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { SettingService } from '@/model/service/common/profile/SettingService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { ElfChangePositionCmd, UniversalGroupListCmd } from '@/modules/major/commands';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { SoundUtil } from '@/utils/SoundUtil';
import { AbstractPopupMediator } from '@/view';
import type { ScreenFlags } from '@/view/screenFlags';
import { FightCmd } from '../commands';
import { ELF_FORMATION, type FightFormationView } from './FightFormationView';

const { FORMATION_POS_NONE } = FormationPosTemplate;
const TEAM_PRELIMINARY = 42;
const TEAM_TOURNAMENT = 1014;
const PRELIMINARY_STAGE = 4;
/** A move that the server hasn't answered by then was refused. */
const ANSWER_MS = 1000;

declare module '@/core/mvc' {
  interface Notifications {
    FIGHT_STOP_FLAG: FightRecord;
  }
}

/** Sends what the player wants to change in the line-up, and starts the fight or gives it up. */
export class FightFormationViewMediator<
  V extends FightFormationView = FightFormationView,
> extends AbstractPopupMediator<V> {
  /** The fight goes on, or is over: it isn't this screen's any more. */
  private isSettled = false;
  private hasStarted = false;

  get record(): FightRecord {
    return this.view.record;
  }

  protected get fights(): FightService {
    return this.getService(FightService);
  }

  override onRegister(): void {
    const { view, record } = this;
    view.layout();
    view.init();
    view.on('E_SELECT', this, this.onSelectElement);
    view.on('FORMATION_POS', this, this.onClickPos);
    view.on('FIGHT_WARRIOR_MOVE', this, this.onWarriorChange);
    view.on('FIGHT_WARRIOR_CLICK', this, this.onRemovePos);
    view.on('ONCLICK_ELF', this, this.openElfChange);
    view.startBtn.on('click', this, this.onStart);
    view.autoFormationBtn.on('click', this, () => this.onAutoFormation());
    view.openGroupBtn.on('click', this, () => this.openGroup());
    const music = record.getBgm();
    if (music) SoundUtil.playMusic(music, false);
    super.onRegister();
  }

  /** While the player thinks there is time for the pictures of a victory, which open with a leap. */
  override preLoadAssets(): void {
    for (const part of ['light', 'img', 'circle', 'text']) AssetsUtil.preLoadUIBg(`fight_result_win_${part}.png`);
    const major = this.record.attacker.getMajorWarrior();
    if (major) AssetsUtil.preLoad(AssetsUtil.getWinnerBodyUrl(major.bodyAssets));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FIGHT_FORMATION_UPDATE', this.onFormationUpdate);
    this.onNotify('FIGHT_END', this.onFightOver);
    this.onNotify('FIGHT_ENDED', this.onFightOver);
  }

  /** The fight that was started here stands on the stage. */
  override notifyShowFight(): void {
    if (this.hasStarted) this.removeMediator(this);
  }

  /** The connection is back, and the player in his scene. */
  override onReconnected(): void {
    this.closeHandler();
  }

  /** The player leaves, and the place goes on with its own music. */
  override closeHandler(): void {
    // The fight is on its way, and closes this screen itself.
    if (this.hasStarted) return;
    this.getService(SettingService).playDefaultMusic();
    this.settle();
    this.notify('FIGHT_STOP_FLAG', this.record);
    super.closeHandler();
  }

  /** However the screen goes, it leaves no open fight behind: no other one could show. */
  override onRemove(): void {
    this.settle();
    if (this.hasStarted && GameData.fightData.fight === this.record) this.view.stayBehind();
    super.onRemove();
  }

  /** What becomes of the fight when the player leaves without starting it. */
  protected leaveFight(): void {
    this.fights.fightGiveUp(this.record);
  }

  // --- one hero ---

  onSelectElement(element: number): void {
    this.view.selectElement(element);
  }

  onClickPos(warrior: FightWarrior | null): void {
    if (!warrior) return;
    if (warrior.hasFlag(Warrior.FLAG_FORMATION_POS)) this.onRemovePos(warrior);
    else if (warrior.hp <= 0) TipsView.showAlert('陣亡夥伴不可上陣');
    else if (warrior.hasFlag(Warrior.FLAG_FORMATION_LEVEL_LIMIT)) {
      TipsView.showAlert(GameResource.getResource('達到{0}級可上陣', this.levelLimit));
    } else this.onAddPos(warrior);
  }

  onAddPos(warrior: FightWarrior): void {
    if (!warrior.isMajor() && warrior.level < this.levelLimit) return;
    const cells = this.view.attInfoList;
    if (cells.some((cell) => cell.getWarriorTemplateId() === warrior.templateId)) {
      TipsView.showAlert('夥伴已在陣上');
      return;
    }
    if (!GameUtil.checkFormationPos(this.getPlacedNum(), this.pointLimit, true, this.formationType)) return;
    const target = cells.find((cell) => cell.isPosOpen() && !cell.locked && !cell.warrior);
    if (target) this.changePosition(warrior.templateId, target.pos);
    else TipsView.showAlert('上陣夥伴已滿');
  }

  /** True when the server was asked. */
  onRemovePos(warrior: FightWarrior | null): boolean {
    if (!warrior) return false;
    if (warrior.isMajor() && !this.view.formationType?.noMajor) TipsView.showAlert('主角不能下陣');
    else if (this.record.attacker.warriorList.length <= 1) TipsView.showAlert('夥伴不能全部下陣');
    else {
      this.changePosition(warrior.templateId, FORMATION_POS_NONE);
      return true;
    }
    return false;
  }

  /** A figure was let go: on another cell, beside the field, or nowhere that counts. */
  onWarriorChange({ warriorId, point }: CommonWarriorMoveContext): void {
    const { view, record } = this;
    const hit = view.attGridList.filter((grid) => grid.inGrid(point)).map(({ formationData }) => formationData!.pos);
    const target = view.attInfoList.find(
      (cell) => hit.includes(cell.pos) && cell.isPosOpen() && cell.getWarriorTemplateId() !== warriorId,
    );
    if (target?.isNpc()) TipsView.showAlert('被保護對象不能改變位置');
    else if (target) {
      this.changePosition(warriorId, target.pos);
      return;
    }
    if (!hit.length) {
      view.tempRemovePoint = point;
      if (this.onRemovePos(record.attacker.getWarriorByTemplateId(warriorId))) return;
      view.tempRemovePoint = null;
    }
    this.redrawAttacker();
  }

  // --- all of them ---

  /** Fills the free places with the strongest of those who are shown. */
  onAutoFormation(): void {
    const sources = this.getSources();
    const most = Math.min(this.view.getMaxNum(), this.pointLimit > 0 ? this.pointLimit : Number.POSITIVE_INFINITY);
    let placed = this.getPlacedNum();
    if (!GameUtil.checkFormationPos(placed, 0, true, this.formationType)) return;
    if (!sources.length) {
      TipsView.showAlert('已無可上陣夥伴');
      return;
    }
    for (const cell of this.view.attInfoList) {
      if (placed >= most || !sources.length) return;
      if (!cell.isPosOpen() || cell.warrior) continue;
      this.changePosition(sources.shift()!.templateId, cell.pos);
      placed++;
    }
  }

  /** `alertFlag`: the player knows that places are left. */
  onStart(e?: PointerEvt, alertFlag = false): void {
    const { record } = this;
    if (this.isSettled) return;
    if (!record.attacker.warriorList.length) {
      TipsView.showAlert('陣上至少需要1個夥伴');
      return;
    }
    if (record.type === TEAM_PRELIMINARY && !this.isPreliminary()) {
      TipsView.showAlert('初賽已結束無法進入戰鬥');
      this.closeHandler();
      return;
    }
    if (!alertFlag && this.hasFreePlaces()) {
      const context = new AlertContext(
        '當前還有可上陣夥伴，是否一鍵上陣？',
        () => this.yesHandler(),
        () => this.onStart(e, true),
      );
      Object.assign(context, { yesLabel: '一鍵上陣', cancelLabel: '繼續挑戰', closeRunCancel: false });
      AlertView.confirm(context);
      return;
    }
    const point = record.getPvePointTemplate();
    const { pveData } = GameData;
    if (point?.fightLoseGuide) pveData.fightBeforeList = pveData.fightBeforeList.filter((id) => id !== point.id);
    this.isSettled = this.hasStarted = true;
    FightCmd.start(record);
  }

  /** The question only fills the places. It may still be open when the fight is gone. */
  yesHandler(): void {
    if (!this.isSettled) this.onAutoFormation();
  }

  openGroup(): void {
    UniversalGroupListCmd.start({ formationType: this.formationType, isFight: true });
  }

  openElfChange(): void {
    if (!GameData.featureData.isFeatureOpen(ELF_FORMATION)) {
      TipsView.showAlert('功能尚未開放');
      return;
    }
    GameData.elfData.formationOpen = true;
    ElfChangePositionCmd.start();
  }

  // --- what the server says ---

  onFormationUpdate({ data: side }: Notice<'FIGHT_FORMATION_UPDATE'>): void {
    if (side === SIDE_ATTACKER) this.delayAttFormationUpdate();
    if (side === SIDE_DEFENDER) this.delayDefFormationUpdate();
    this.view.endGuideMove();
    GuideView.check();
  }

  /** Several answers in one tick are drawn once. */
  delayAttFormationUpdate(): void {
    this.view.callLater(this, this.redrawAttacker);
  }

  delayDefFormationUpdate(): void {
    this.view.callLater(this.view, this.view.drawDefView);
  }

  private redrawAttacker(): void {
    const { view } = this;
    view.clearTimer(this, this.redrawAttacker);
    view.updateAttView();
    // A guide may have looked since the answer came, and has seen the old places.
    view.endGuideMove();
    GuideView.check();
  }

  /** The server has ended it. */
  private onFightOver(): void {
    this.isSettled = true;
    this.removeMediator(this);
  }

  private settle(): void {
    if (this.isSettled) return;
    this.isSettled = true;
    this.leaveFight();
  }

  // --- rules ---

  private get levelLimit(): number {
    return this.view.formationType?.getLeveLimit() ?? 0;
  }

  /** The most that the point lets in; -1: it doesn't say. */
  private get pointLimit(): number {
    return this.record.getPvePointTemplate()?.getFormationLimit() ?? -1;
  }

  private get formationType(): number {
    return this.record.getFightTypeTemplate().formationType;
  }

  /** Those who are shown and could join, the strongest first. */
  private getSources(): FightWarrior[] {
    const barred = Warrior.FLAG_FORMATION_POS | Warrior.FLAG_FORMATION_LEVEL_LIMIT;
    return this.view.warriorList
      .filter((warrior) => !warrior.hasFlag(barred) && warrior.hp > 0)
      .sort((a, b) => this.sortWarriorList(a, b));
  }

  sortWarriorList(a: FightWarrior, b: FightWarrior): number {
    return this.view.sortWarriorList(a, b);
  }

  private getPlacedNum(): number {
    return this.view.attInfoList.filter((cell) => cell.warrior && !cell.isNpc()).length;
  }

  /** The level's own measure counts here, whatever the kind of formation says. */
  private hasFreePlaces(): boolean {
    const byLevel = FormationNumTemplate.getCurrentLevelMax(GameData.profile.level);
    const most = this.pointLimit > 0 ? Math.min(byLevel, this.pointLimit) : byLevel;
    return this.getPlacedNum() < most && this.getSources().length > 0;
  }

  private isPreliminary(): boolean {
    return GameData.areaActivityData.getAreaActivity(TEAM_TOURNAMENT)?.stage === PRELIMINARY_STAGE;
  }

  private changePosition(templateId: number, pos: number): void {
    this.rpc('fightRO', 'changePosition', [this.record.data.id, 0, templateId, pos]);
    this.view.timerOnce(ANSWER_MS, this, this.redrawAttacker);
  }
}

const flags: Partial<ScreenFlags> = {
  ...{ closeWhenPopup: false, closeWhenFullPopup: false, closeWhenNavigateSelect: false },
  ...{ hidePrompt: true, hideItemUse: true, hideRes: true, hideActivityPrompt: true },
  ...{ hideHead: true, hideQuests: true, hideBranchQuest: true, hideRightFeature: true, hideLeftFeature: true },
  ...{ hideMap: true, hidePlotArea: true, hideNoticeFeature: true, hideFeatureForeshow: true, hideGuaji: true },
};
Object.assign(FightFormationViewMediator.prototype, flags);
