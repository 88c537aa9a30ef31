import { type Command, Facade } from '@/core/mvc';
import { AlertContext, AlertView, GuideView, TipsView } from '@/core/ui';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { TournamentData } from '@/model/meta/tournament/TournamentData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { AbstractFullPopupMediator } from '@/view';
import type { CommonWarriorMoveContext } from '../fight/FightWarriorView';
import type { CommonFormationData } from './CommonFormationData';
import { FinalsClock } from './FinalsClock';
import { FinalsRivalView } from './FinalsRivalView';
import type { LocalFormation } from './LocalFormation';

/** In the bar of the title. */
const CLOCK = { x: 330, y: 22 };
const RIVAL = { x: 524, y: 198 };

/** How the player edits the copy of a formation. The subclass saves it, and asks before the screen closes. */
export abstract class LocalFormationMediator<
  V extends LocalFormation = LocalFormation,
  K extends Command | undefined = Command | undefined,
> extends AbstractFullPopupMediator<V, K> {
  /** What the cells of the list and the figures on the field raise. */
  protected readonly events = { pick: 'FORMATION_POS', click: 'FIGHT_WARRIOR_CLICK', move: 'FIGHT_WARRIOR_MOVE' };

  override onRegister(): void {
    super.onRegister();
    const { view, events } = this;
    view.on('E_SELECT', this, this.onSelectElement);
    view.on(events.pick, this, this.onClickPos);
    view.on(events.click, this, this.onRemovePos);
    view.on(events.move, this, this.onWarriorChange);
    view.autoFormationBtn.on('click', this, () => this.onAutoFormation());
    this.showClock();
  }

  /** The heroes have come anew, without the marks that they had here. */
  override onReconnected(): void {
    this.view.refreshWarriorView();
  }

  onSelectElement(element: number): void {
    this.view.selectElement(element);
  }

  onClickPos(warrior: Warrior): void {
    if (this.view.getWarriorByTemplateId(warrior.templateId)) this.onRemovePos(warrior);
    else if (!warrior.hasFlag(Warrior.FLAG_BANNED)) this.onAddPos(warrior);
  }

  onAddPos({ templateId }: Warrior): void {
    const { view } = this;
    if (view.checkWarriorInPos(templateId)) TipsView.showAlert('夥伴已在陣上');
    else if (this.hasRoom()) {
      const [cell] = this.getFreeCells();
      if (cell) view.addWarriorToPos(templateId, cell.pos);
      else TipsView.showAlert('上陣夥伴已滿');
    }
    this.onEdited();
  }

  onRemovePos(warrior: Warrior | FightWarrior | null): void {
    const { view } = this;
    if (warrior?.isMajor() && !view.getFormationTypeTemplate()?.noMajor) TipsView.showAlert('主角不能下陣');
    else if (warrior) view.removeWarrior(warrior.templateId);
    this.onEdited();
  }

  /** A figure was let go: on a cell, or beside the field. A closed cell sends it back. */
  onWarriorChange({ warriorId, point }: CommonWarriorMoveContext): void {
    const { view } = this;
    const entry = view.getWarriorByTemplateId(warriorId);
    const cell = view.attGridList.find((grid) => grid.inGrid(point))?.formationData;
    if (!cell) {
      view.tempRemovePoint = point;
      this.onRemovePos(entry);
      return;
    }
    if (entry && cell.isPosOpen()) view.addWarriorToPos(warriorId, cell.pos);
    this.onEdited();
  }

  /** Fills the free places with the strongest of those who are shown. */
  onAutoFormation(): void {
    const { view } = this;
    const sources = view.getSources();
    if (!this.hasRoom()) return;
    if (!sources.length) {
      TipsView.showAlert('已無可上陣夥伴');
      return;
    }
    sources.sort((a, b) => view.sortWarriorList(a, b));
    const cells = this.getFreeCells().slice(
      0,
      Math.min(sources.length, view.getMaxNum() - view.tempWarriorList.length),
    );
    for (const [i, { pos }] of cells.entries()) view.addWarriorToPos(sources[i].templateId, pos);
    this.onEdited();
  }

  /** Also brings back a figure that was dragged in vain. */
  protected onEdited(): void {
    this.view.refreshWarriorView();
    GuideView.check();
  }

  /** Offers to save what was edited before the copy is left. */
  protected askToSave(save: () => void, drop: () => void): void {
    const question = new AlertContext('當前編組未保存，是否保存編組？', save, drop, 'center');
    question.until = () => this.removed;
    AlertView.confirm(Object.assign(question, { yesLabel: '保存', cancelLabel: '不保存', closeRunCancel: false }));
  }

  /** A saved line-up for the next game of the finals brings the player back to the match. */
  protected backToMatch(): void {
    if (this.tournament?.finalsRound) this.closeHandler();
  }

  /** The one that the line-up is for. */
  private get tournament(): TournamentData | undefined {
    const { battleData, dragonData, apexData } = GameData;
    return { 7: battleData, 11: dragonData, 18: apexData }[this.view.getFormationTypeTemplate()?.id ?? 0];
  }

  /** Before a game of the finals the time is short, and its end closes the screen. */
  private showClock(): void {
    const { view, tournament } = this;
    const round = tournament?.finalsRound;
    if (!round) return;
    const over = () => {
      TipsView.showAlert('陣型鎖定');
      this.removeMediator(this);
    };
    view.callLater(view, () => {
      view.addChild(new FinalsClock(round, over)).pos(CLOCK.x, CLOCK.y);
      const rival = view.addChild(new FinalsRivalView(round)).pos(RIVAL.x, RIVAL.y);
      rival.myRecordBtn.on('click', null, () => Facade.notify('FINALS_RECORD', tournament));
    });
  }

  /** Tells the player when there is none. */
  private hasRoom(): boolean {
    const { view } = this;
    return GameUtil.checkFormationPos(view.tempWarriorList.length, 0, true, view.getFormationTypeTemplate()?.id);
  }

  private getFreeCells(): CommonFormationData[] {
    const { view } = this;
    return view.attInfoList.filter((cell) => cell.isPosOpen() && !view.getWarriorByPos(cell.pos));
  }
}
