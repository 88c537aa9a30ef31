import type { CommonWarriorMoveContext } from '@/component/fight/FightWarriorView';
import { FeatureId } from '@/conf/feature/FeatureId';
import { FormationNumTemplate } from '@/conf/fight/FormationNumTemplate';
import { FormationPosTemplate } from '@/conf/fight/FormationPosTemplate';
import type { Notice } from '@/core/mvc';
import { AlertContext, AlertView, GuideView, TipsView } from '@/core/ui';
import { loader } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { SIDE_ATTACKER, SIDE_DEFENDER } from '@/model/meta/fight/FightFormation';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { SettingService } from '@/model/service/common/profile/SettingService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { fightTypes } from '@/model/service/pve/fight/fightTypes';
import { ElfChangePositionCmd, UniversalGroupListCmd } from '@/modules/major/commands';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import type { ScreenFlags } from '@/view/screenFlags';
import { FightCmd } from '../commands';
import { resultPictures } from '../resultPictures';
import type { FightFormationData } from './FightFormationData';
import { type FightFormationView, GUIDE_MOVE } from './FightFormationView';

const { FORMATION_POS_NONE } = FormationPosTemplate;
const MOVE = 'changePosition';
const PROTECTED = '被保護對象不能改變位置';

/**
 * Arranges heroes for a fight that the server holds open: it sends what the player wants to change, and starts the fight or
 * gives it up. The subclass says what he is asked before it begins.
 */
export abstract class LiveFormationMediator<
  V extends FightFormationView = FightFormationView,
> extends AbstractPopupMediator<V> {
  /** The fight goes on, or is over: it isn't this screen's any more. */
  protected isSettled = false;
  protected hasStarted = false;
  protected readonly fights = this.getService(FightService);

  get record(): FightRecord {
    return this.view.record;
  }

  override onRegister(): void {
    const { view, record } = this;
    view.init();
    view.on('E_SELECT', this, this.onSelectElement);
    view.on('FORMATION_POS', this, this.onClickPos);
    view.on('FIGHT_WARRIOR_MOVE', this, this.onWarriorChange);
    view.on('FIGHT_WARRIOR_CLICK', this, this.onRemovePos);
    view.on('ONCLICK_ELF', this, this.openElfChange);
    view.startBtn.on('click', this, () => this.onStart());
    view.autoFormationBtn.on('click', this, () => this.onAutoFormation());
    view.openGroupBtn.on('click', this, () => this.openGroup());
    const music = record.getBgm();
    if (music) SoundUtil.playMusic(music, false);
    super.onRegister();
  }

  /** While the player thinks there is time for the pictures of a victory. */
  override preLoadAssets(): void {
    loader.storeAhead(resultPictures('won', this.record));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FIGHT_FORMATION_UPDATE', this.onFormationUpdate);
    this.onNotify('FIGHT_END', this.onFightOver);
    this.onNotify('FIGHT_ENDED', this.onFightOver);
    this.onNotify('REQUEST_REFUSED', ({ data: { method } }) => method === MOVE && this.redrawAttacker());
  }

  /** The fight that was started here stands on the stage. */
  override notifyShowFight(): void {
    if (this.hasStarted) this.removeMediator(this);
  }

  /**
   * The connection is back, and the player in his scene. What came unasked stays, and so does the pause between two waves: he could
   * never ask for them again. The player's own heroes have come anew, without the marks that a list of them had here.
   */
  override onReconnected(): void {
    if (fightTypes[this.record.type]?.start && !GameData.fightData.formationPause) this.closeHandler();
    else this.delayAttFormationUpdate();
  }

  /** The player leaves, and the place goes on with its own music. */
  override closeHandler(): void {
    // The fight is on its way, and closes this screen itself.
    if (this.hasStarted) return;
    this.getService(SettingService).playDefaultMusic();
    this.settle();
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

  onSelectElement(element: number): void {
    this.view.selectElement(element);
  }

  onClickPos(warrior: FightWarrior | null): void {
    this.fights.repeatMissed(MOVE);
    if (!warrior || this.fights.moves.has(warrior.templateId)) return;
    if (warrior.hasFlag(Warrior.FLAG_FORMATION_POS)) this.onRemovePos(warrior);
    else if (warrior.hp <= 0) TipsView.showAlert('陣亡夥伴不可上陣');
    else if (warrior.hasFlag(Warrior.FLAG_FORMATION_LEVEL_LIMIT)) {
      TipsView.showAlert(GameResource.fill('達到{0}級可上陣', this.levelLimit));
    } else this.onAddPos(warrior);
  }

  onAddPos(warrior: FightWarrior): void {
    if (!warrior.isMajor() && warrior.level < this.levelLimit) return;
    const cells = this.view.attInfoList;
    if (cells.some((cell) => cell.getWarriorTemplateId() === warrior.templateId)) {
      TipsView.showAlert('夥伴已在陣上');
      return;
    }
    if (!this.hasRoom()) return;
    const target = cells.find((cell) => cell.isPosOpen() && !cell.locked && !this.isTaken(cell));
    if (target) this.changePosition(warrior.templateId, target.pos);
    else this.tellNoCell();
  }

  /** No cell is free that he could take. */
  protected tellNoCell(): void {
    TipsView.showAlert('上陣夥伴已滿');
  }

  /** True when the server was asked. */
  onRemovePos(warrior: FightWarrior | null): boolean {
    const { attFormation, attInfoList } = this.view;
    if (!warrior || !attFormation.getWarriorByTemplateId(warrior.templateId)) return false;
    const cell = attInfoList.find((one) => one.getWarriorTemplateId() === warrior.templateId);
    if (cell && this.isFixed(cell)) TipsView.showAlert(PROTECTED);
    else if (warrior.isMajor() && !this.canMajorLeave) TipsView.showAlert('主角不能下陣');
    else if (attFormation.warriorList.length <= 1) TipsView.showAlert('夥伴不能全部下陣');
    else {
      this.changePosition(warrior.templateId, FORMATION_POS_NONE);
      return true;
    }
    return false;
  }

  /** A figure was let go: on another cell, beside the field, or nowhere that counts. */
  onWarriorChange({ warriorId, point }: CommonWarriorMoveContext): void {
    const { view } = this;
    const hit = view.attGridList.filter((grid) => grid.inGrid(point)).map(({ formationData }) => formationData!.pos);
    const target = view.attInfoList.find(
      (cell) =>
        hit.includes(cell.pos) &&
        cell.isPosOpen() &&
        (cell.getWarriorTemplateId() !== warriorId || this.fights.moves.has(warriorId)),
    );
    if (target && this.isFixed(target)) TipsView.showAlert(PROTECTED);
    else if (target) {
      this.changePosition(warriorId, target.pos);
      return;
    }
    if (!target && GuideView.current()?.id === GUIDE_MOVE) TipsView.showAlert('請拖到亮著的那一格');
    else if (!hit.length) {
      view.tempRemovePoint = point;
      if (this.onRemovePos(view.attFormation.getWarriorByTemplateId(warriorId))) return;
      view.tempRemovePoint = null;
    }
    this.redrawAttacker();
  }

  /** Fills the free places with the strongest of those who are shown. */
  onAutoFormation(): void {
    this.fights.repeatMissed(MOVE);
    const sources = this.getSources();
    const most = Math.min(this.view.getMaxNum(), this.pointLimit > 0 ? this.pointLimit : Number.POSITIVE_INFINITY);
    let placed = this.getPlacedNum();
    if (!GameUtil.checkFormationPos(placed, this.pointLimit, true, this.formationType)) return;
    if (!sources.length) {
      TipsView.showAlert('已無可上陣夥伴');
      return;
    }
    for (const cell of this.view.attInfoList) {
      if (placed >= most || !sources.length) return;
      if (!cell.isPosOpen() || this.isTaken(cell)) continue;
      this.changePosition(sources.shift()!.templateId, cell.pos);
      placed++;
    }
  }

  /** The player is ready. */
  abstract onStart(): void;

  /** Nobody on the field: the fight can't begin. */
  protected isEmpty(): boolean {
    if (this.record.attacker.warriorList.length) return false;
    TipsView.showAlert('陣上至少需要1個夥伴');
    return true;
  }

  /** Offers to fill the free places before the fight begins. */
  protected askToFill(goOn: () => void): void {
    this.ask('當前還有可上陣夥伴，是否一鍵上陣？', '一鍵上陣', () => this.onAutoFormation(), goOn);
  }

  protected ask(text: string, yesLabel: string, yes: () => void, goOn: () => void): void {
    const question = new AlertContext(text, yes, goOn);
    question.until = () => this.isSettled;
    AlertView.confirm(Object.assign(question, { yesLabel, cancelLabel: '繼續挑戰', closeRunCancel: false }));
  }

  protected start(): void {
    if (this.isSettled) return;
    this.isSettled = this.hasStarted = true;
    FightCmd.start(this.record);
  }

  /** A preset of the player's takes the field. */
  openGroup(): void {
    UniversalGroupListCmd.start({ formationType: this.formationType, isFight: true, teamIndex: this.teamIndex });
  }

  openElfChange(): void {
    const lock = GameData.featureData.getLockDesc(FeatureId.ELF_FORMATION);
    if (lock) {
      TipsView.showAlert(lock);
      return;
    }
    GameData.elfData.formationOpen = true;
    ElfChangePositionCmd.start();
  }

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

  protected redrawAttacker(): void {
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

  /** Tells the player when there is none. */
  protected hasRoom(): boolean {
    return GameUtil.checkFormationPos(this.getPlacedNum(), this.pointLimit, true, this.formationType);
  }

  /** Which of the player's teams is being arranged, from 0. */
  protected get teamIndex(): number {
    return 0;
  }

  protected get canMajorLeave(): boolean {
    return !!this.view.formationType?.noMajor;
  }

  private get levelLimit(): number {
    return this.view.formationType?.getLevelLimit() ?? 0;
  }

  /** The most that the point lets in; -1: it doesn't say. */
  protected get pointLimit(): number {
    return this.record.getPvePointTemplate()?.getFormationLimit() ?? -1;
  }

  protected get formationType(): number {
    return this.record.getFightTypeTemplate().formationType;
  }

  /** Those who are shown and could join, the strongest first. */
  protected getSources(): FightWarrior[] {
    const barred = Warrior.FLAG_FORMATION_POS | Warrior.FLAG_FORMATION_LEVEL_LIMIT;
    const { moves } = this.fights;
    return this.view.warriorList
      .filter((warrior) => !warrior.hasFlag(barred) && warrior.hp > 0 && !moves.has(warrior.templateId))
      .sort((a, b) => this.sortWarriorList(a, b));
  }

  sortWarriorList(a: FightWarrior, b: FightWarrior): number {
    return this.view.sortWarriorList(a, b);
  }

  /** Whoever is protected there keeps his place, and takes none of the player's. */
  protected isFixed(cell: FightFormationData): boolean {
    return cell.isNpc();
  }

  protected getPlacedNum(): number {
    const { attFormation, attInfoList } = this.view;
    const { moves } = this.fights;
    const joining = moves.to(this.teamIndex).filter((move) => !attFormation.getWarriorByTemplateId(move.templateId));
    return attInfoList.filter((cell) => moves.stays(cell.warrior) && !this.isFixed(cell)).length + joining.length;
  }

  /** Somebody stands there, or is on his way. */
  private isTaken({ warrior, pos }: FightFormationData): boolean {
    const { moves } = this.fights;
    return moves.stays(warrior) || moves.to(this.teamIndex).some((move) => move.pos === pos);
  }

  /** The level's own measure counts here, unless the kind of formation takes fewer. */
  protected hasFreePlaces(): boolean {
    const byLevel = Math.min(FormationNumTemplate.getCurrentLevelMax(GameData.profile.level), this.view.getMaxNum());
    const most = this.pointLimit > 0 ? Math.min(byLevel, this.pointLimit) : byLevel;
    return this.getPlacedNum() < most && this.getSources().length > 0;
  }

  /** Takes a hero to another cell, or off the field. */
  protected changePosition(templateId: number, pos: number): void {
    this.fights.changePosition(this.record, this.teamIndex, templateId, pos);
  }
}

const flags: Partial<ScreenFlags> = {
  closeWhenPopup: false,
  closeWhenFullPopup: false,
  closeWhenNavigateSelect: false,
  hidePrompt: true,
  hideItemUse: true,
  hideRes: true,
  hideActivityPrompt: true,
  hideHead: true,
  hideQuests: true,
  hideBranchQuest: true,
  hideRightFeature: true,
  hideLeftFeature: true,
  hideMap: true,
  hidePlotArea: true,
  hideNoticeFeature: true,
  hideFeatureForeshow: true,
  hideGuaji: true,
};
Object.assign(LiveFormationMediator.prototype, flags);
