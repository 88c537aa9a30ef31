import { LocalFormationMediator } from '@/component/formation/LocalFormationMediator';
import { GameConfig } from '@/conf/GameConfig';
import type { Notice } from '@/core/mvc';
import { GuideView, TipsView } from '@/core/ui';
import { isSameLineup, type Placed, type PreinstallFormation } from '@/model/meta/fight/PreinstallFormation';
import { GameData } from '@/model/meta/GameData';
import { FormationService } from '@/model/service/common/fight/FormationService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { ElfChangePositionCmd, UniversalGroupListCmd } from '../commands';
import { GUIDE_SAVE, type UniversalFormationView } from './UniversalFormationView';

const GUIDE = 13401;
const SAVES = ['savePreinstallFormation', 'updateDefaultFormation'];

/** The last save that is on its way, and what the player wanted to do after it. */
interface Saving {
  formation: PreinstallFormation;
  sent: Placed[];
  next?: () => void;
}

export class UniversalFormationViewMediator extends LocalFormationMediator<UniversalFormationView> {
  override hideRes = true;
  override closeOtherPopup = false;
  override hideItemUse = true;
  override hideActivityPrompt = true;
  override closeWhenDramaCreate = false;
  override closeWhenDialogueCreate = false;
  /** The spirits' screen opens above it, and the copy must outlive that. */
  override closeWhenFullPopup = false;

  protected override readonly events = {
    pick: 'UNIVERSAL_FORMATION_POS',
    click: 'UNIVERSAL_WARRIOR_CLICK',
    move: 'UNIVERSAL_WARRIOR_MOVE',
  };

  private saving: Saving | null = null;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.selectFormationGroup();
    view.on('GROUP_LIST_SELECT', this, this.onSelectGroup);
    view.on('ONCLICK_ELF', this, this.openElfChange);
    view.startBtn.on('click', this, () => this.onSave());
    view.formationGroupBtn.on('click', this, this.openFormationList);
    view.head.formationAllBtn.on('click', this, this.openFormationList);
    // While a save is on its way, the answer to the one before is old.
    GameData.formationData.onUpdate(view, () => this.saving || view.followStore());
    this.getService(FormationService).getFormationData();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FORMATION_COMPILE', ({ data: templateId }) => this.onSelectGroup(templateId));
    this.onNotify('FORMATION_COPY', this.onCopy);
    this.onNotify('FORMATION_SAVE_SUCC', this.showSaveSucc);
    this.onNotify('FORMATION_DEFAULT_CHANGE', this.showSaveSucc);
    this.onNotify('FORMATION_EMPLOY_SUCC', this.showEmploySucc);
    this.onNotify('PROFILE_LEVEL_UP', this.onRefresh);
    this.onNotify('FORMATION_PREINSTALL_DATA', this.onRefresh);
    this.onNotify('REQUEST_REFUSED', ({ data }) => {
      if (SAVES.includes(data.method)) this.saving = null;
    });
  }

  /** The fresh data tell what has become of a save that was cut off. */
  override onReconnected(): void {
    super.onReconnected();
    this.showSaveSucc();
    this.saving = null;
  }

  override closeHandler(): void {
    this.leaveCopy(() => super.closeHandler());
  }

  /** The copy is neither what the server keeps nor what it was sent last. */
  private get isUnsaved(): boolean {
    const { view, saving } = this;
    if (saving?.formation !== view.getCurrFormation()) return view.isUnsaved;
    return !isSameLineup(saving!.sent, view.tempWarriorList);
  }

  private onSelectGroup(templateId: number): void {
    const { view } = this;
    const formation = GameData.formationData.getPreinstallFormation(templateId);
    if (!formation || formation === view.getCurrFormation()) return;
    if (formation.isOpen) this.leaveCopy(() => view.selectFormationGroup(templateId));
    else this.openFormationList();
  }

  private openElfChange(): void {
    GameData.elfData.formationOpen = true;
    ElfChangePositionCmd.start();
  }

  private openFormationList(): void {
    UniversalGroupListCmd.start({ formationType: this.view.formationType, isFight: false });
  }

  /** Edits are saved first, or dropped, as the player likes. A save that fails leaves him with them. */
  private leaveCopy(leave: () => void): void {
    if (this.isUnsaved) this.askToSave(() => this.onSave(leave), leave);
    else leave();
  }

  private onSave(next?: () => void): void {
    const { view } = this;
    const formation = view.getCurrFormation();
    if (!formation) return;
    if (!view.getFormationTypeTemplate()?.noMajor && !view.tempWarriorList.some((entry) => entry.isMajor())) {
      TipsView.showAlert('主角必須上陣');
    } else if (this.isUnsaved) this.save(formation, next);
    else if (next) next();
    else if (this.saving?.formation === formation) this.save(formation);
    else TipsView.showAlert('陣型未做修改');
  }

  private save(formation: PreinstallFormation, next?: () => void): void {
    const { view } = this;
    const service = this.getService(FormationService);
    const sent = view.tempWarriorList.map(({ templateId, pos }) => ({ templateId, pos }));
    this.finishGuide();
    this.saving = { formation, sent, next: next ?? this.saving?.next };
    if (formation.type) service.updateDefaultFormation(formation.type, view.getWarriorMap());
    else service.savePreinstallFormation(formation.templateId, view.getWarriorMap());
  }

  private finishGuide(): void {
    const times = GameData.profile.simpleData.guide[GUIDE] ?? 0;
    if (times > (GameConfig.getGuideTemplate(GUIDE)?.count ?? 0)) return;
    this.getService(ProfileService).finishGuide(GUIDE_SAVE);
    GuideView.check();
  }

  /** A saved line-up is announced twice, and a line-up that a preset has made once: only what was sent here counts. */
  private showSaveSucc(): void {
    const { saving } = this;
    if (!saving?.formation.isWarriorListSame(saving.sent)) return;
    this.saving = null;
    this.view.followStore();
    TipsView.showAlert('保存成功');
    GuideView.check();
    if (saving.next) saving.next();
    else this.backToMatch();
  }

  /** The player has asked for just that line-up. */
  private showEmploySucc(): void {
    const { view } = this;
    if (view.getCurrFormation()?.type || !view.isUnsaved) view.selectFormationGroup();
  }

  private onCopy({ data: templateId }: Notice<'FORMATION_COPY'>): void {
    const formation = GameData.formationData.getPreinstallFormation(templateId);
    if (formation) this.view.setTempWarriorList(formation.getTempWarriorList());
  }

  private onRefresh(): void {
    this.view.followStore();
    this.view.refreshWarriorView();
  }
}
