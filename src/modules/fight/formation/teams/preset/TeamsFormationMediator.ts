import { LocalFormationMediator } from '@/component/formation/LocalFormationMediator';
import type { Command } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import type { FightTeam } from '@/model/meta/fight/FightTeam';
import { GameData } from '@/model/meta/GameData';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { ElfChangePositionCmd, UniversalGroupListCmd } from '@/modules/major/commands';
import { GameResource } from '@/utils/GameResource';
import type { ScreenFlags } from '@/view/screenFlags';
import { teamName } from '../ArenaFormationGroup';
import type { TeamsFormationView } from './TeamsFormationView';

/** How the player edits the teams that he keeps. The subclass asks the server for them, and saves them. */
export abstract class TeamsFormationMediator<
  V extends TeamsFormationView = TeamsFormationView,
> extends LocalFormationMediator<V, Command<unknown> | undefined> {
  /** How the teams were sent last, until the server has answered. */
  private sent = '';
  /** What follows then. */
  private next?: () => void;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('SELECT_GROUP', this, (num: number) => view.selectFormationGroup(num - 1));
    view.on('ONCLICK_ELF', this, this.openElfChange);
    view.startBtn.on('click', this, () => this.onSave());
    view.formationGroupBtn.on('click', this, this.openGroup);
    this.getFormationData();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FORMATION_COPY', ({ data: templateId }) => this.onCopy(templateId));
    this.onNotify('REQUEST_REFUSED', () => this.onAnswered());
  }

  /** The fresh data tell what has become of a save that was cut off. */
  override onReconnected(): void {
    this.sent = '';
    // The teams may come in another order.
    if (!this.view.isUnsaved) this.view.dropCopies();
    this.getFormationData();
  }

  override closeHandler(): void {
    const leave = () => super.closeHandler();
    if (this.isUnsaved) this.askToSave(() => this.onSave(leave), leave);
    else leave();
  }

  /** He can stand in one team only. */
  override onAddPos(warrior: Warrior): void {
    const team = this.view.getTeamOf(warrior.templateId);
    if (team) TipsView.showAlert(GameResource.fill('夥伴已在{0}上陣', teamName(team)));
    else super.onAddPos(warrior);
  }

  /** The button fills the team, or empties it once nobody can join. Where the protagonist may not leave, he stays. */
  override onAutoFormation(): void {
    const { view } = this;
    if (!view.isMaxWarrior()) {
      super.onAutoFormation();
      return;
    }
    const canLeave = !!view.getFormationTypeTemplate()?.noMajor;
    view.replaceTeam(view.tempWarriorList.filter((entry) => !canLeave && entry.isMajor()));
    this.onEdited();
  }

  /** Who keeps the teams. */
  protected abstract readonly arena: { readonly isSaving: boolean };
  protected abstract getFormationData(): void;
  protected abstract save(formationList: string): void;

  /** The teams are neither what the server keeps nor what it was sent last. */
  protected get isUnsaved(): boolean {
    const { view, sent } = this;
    return sent ? sent !== view.getFormationListStr() : view.isUnsaved;
  }

  protected onSave(next?: () => void, save = (text: string) => this.save(text)): void {
    const { view } = this;
    if (!view.fightTeam) return;
    if (view.hasEmptyTeam) TipsView.showAlert('陣上至少需要1個夥伴');
    else if (!this.isUnsaved && !this.sent) TipsView.showAlert('陣型未做修改');
    else {
      this.next = next ?? this.next;
      this.sent = view.getFormationListStr();
      save(this.sent);
    }
  }

  /** The server keeps the teams so, or in another order. What the player has edited since then stays. */
  protected onSaved(fightTeam: FightTeam | null): void {
    const { view, next, sent } = this;
    this.onAnswered();
    const isCurrent = !this.sent && sent === view.getFormationListStr();
    if (isCurrent) view.dropCopies();
    if (fightTeam) view.setData(fightTeam);
    TipsView.showAlert('保存成功');
    if (isCurrent) next?.();
  }

  private onAnswered(): void {
    if (this.arena.isSaving) return;
    this.sent = '';
    this.next = undefined;
  }

  private openGroup(): void {
    UniversalGroupListCmd.start({ formationType: this.view.formationType, isFight: false });
  }

  private openElfChange(): void {
    GameData.elfData.formationOpen = true;
    ElfChangePositionCmd.start();
  }

  private onCopy(templateId: number): void {
    const preset = GameData.formationData.getPreinstallFormation(templateId);
    if (preset) this.view.replaceTeam(preset.warriorList);
  }
}

const flags: Partial<ScreenFlags> = {
  hideRes: true,
  hideItemUse: true,
  hideActivityPrompt: true,
  closeOtherPopup: false,
  // The spirits' screen opens above it, and the copies must outlive that.
  closeWhenFullPopup: false,
  closeWhenDramaCreate: false,
  closeWhenDialogueCreate: false,
};
Object.assign(TeamsFormationMediator.prototype, flags);
