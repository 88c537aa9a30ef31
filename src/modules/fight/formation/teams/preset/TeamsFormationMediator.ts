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
  /** The saves that are on their way. The server answers them in their order. */
  private sent: string[] = [];
  /** What follows once the last of them has its answer. */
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
    this.onNotify('REQUEST_REFUSED', ({ data: { method } }) => this.saves.includes(method) && this.onAnswered());
  }

  /** The fresh data tell what has become of a save that was cut off. */
  override onReconnected(): void {
    this.sent = [];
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

  /** The requests by which the teams are saved. */
  protected abstract readonly saves: readonly string[];
  protected abstract getFormationData(): void;
  protected abstract save(formationList: string): void;

  /** The teams are neither what the server keeps nor what it was sent last. */
  protected get isUnsaved(): boolean {
    const { view, sent } = this;
    return sent.length ? sent.at(-1) !== view.getFormationListStr() : view.isUnsaved;
  }

  protected onSave(next?: () => void, save = (text: string) => this.save(text)): void {
    const { view, sent, isUnsaved } = this;
    if (!view.fightTeam) return;
    if (view.hasEmptyTeam) TipsView.showAlert('陣上至少需要1個夥伴');
    else if (!isUnsaved && !sent.length) TipsView.showAlert('陣型未做修改');
    else {
      this.next = next ?? this.next;
      if (!isUnsaved) return;
      const text = view.getFormationListStr();
      sent.push(text);
      save(text);
    }
  }

  /** The server keeps the teams so, or in another order. What the player has edited since then stays. */
  protected onSaved(fightTeam: FightTeam | null): void {
    const { view, next } = this;
    const saved = this.onAnswered();
    const isCurrent = !this.sent.length && (!saved || saved === view.getFormationListStr());
    if (isCurrent) view.dropCopies();
    if (fightTeam) view.setData(fightTeam);
    TipsView.showAlert('保存成功');
    if (isCurrent) next?.();
  }

  private onAnswered(): string | undefined {
    const answered = this.sent.shift();
    if (!this.sent.length) this.next = undefined;
    return answered;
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
