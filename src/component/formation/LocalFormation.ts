import { FightLayout } from '@/conf/FightLayout';
import { FormationNumTemplate } from '@/conf/fight/FormationNumTemplate';
import { FormationPosTemplate } from '@/conf/fight/FormationPosTemplate';
import type { FormationTypeTemplate } from '@/conf/fight/fight';
import { drawPicture, type Graphics } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { FightFormation, SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import type { Placed } from '@/model/meta/fight/PreinstallFormation';
import { UniversalWarrior } from '@/model/meta/fight/UniversalWarrior';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { ink } from '../layout/tokens';
import { CommonFormation } from './CommonFormation';
import { FormationWarriorCell } from './FormationWarriorCell';

const MIDDLE_CELL = 4;
const MIDDLE_ABOVE_SHEET = 236;
const SCALE = { x: 1.22, y: 1.12 };
const GROUND = { width: 720, height: 1580, belowSheet: 330 };
const VEIL = 0.2;
/** Below a title bar. */
const ELF_Y = 100;

/**
 * A formation that is edited as a copy, which nobody else sees until it is saved. Only the player's side stands on the
 * field. `LocalFormationMediator` has the rules of editing; a subclass says whose copy it is.
 */
export abstract class LocalFormation extends CommonFormation {
  declare warriorList: Warrior[];

  /** The copy: one entry a hero, and one a cell. Screens with several copies put each here in its turn. */
  tempWarriorList: FightWarrior[] = [];
  /** Where the middle of the field lies. */
  protected fieldX = 360;

  abstract getFormationTypeTemplate(): FormationTypeTemplate | null;

  override createChildren(): void {
    super.createChildren();
    this.startBtn.label = '保存';
    this.warriorListView.itemRender = FormationWarriorCell;
    GameData.elfData.onUpdate(this, this.onElfUpdate);
  }

  /** Shows another copy. Nobody flies. */
  setTempWarriorList(entries: FightWarrior[]): void {
    this.tempWarriorList = entries;
    this.drawAttView(true);
    this.selectElement();
  }

  /** A new copy of heroes on their cells. */
  copyOf(list: readonly Placed[]): FightWarrior[] {
    return list.map(({ templateId, pos }) => this.createEntry(templateId, pos));
  }

  getWarriorByPos(pos: number): FightWarrior | null {
    return this.tempWarriorList.find((entry) => entry.pos === pos) ?? null;
  }

  getWarriorByTemplateId(templateId: number): FightWarrior | null {
    return this.tempWarriorList.find((entry) => entry.templateId === templateId) ?? null;
  }

  override checkWarriorInPos(templateId: number): boolean {
    return !!this.getWarriorByTemplateId(templateId);
  }

  /** Who stands there changes places with him, or leaves when he comes from the list. */
  addWarriorToPos(templateId: number, pos: number): void {
    const [mover, occupant] = [this.getWarriorByTemplateId(templateId), this.getWarriorByPos(pos)];
    if (mover) {
      if (occupant) occupant.pos = mover.pos;
      mover.pos = pos;
      return;
    }
    if (occupant) this.removeWarrior(occupant.templateId);
    this.tempWarriorList.push(this.createEntry(templateId, pos));
  }

  removeWarrior(templateId: number): void {
    const index = this.tempWarriorList.findIndex((entry) => entry.templateId === templateId);
    if (index >= 0) this.tempWarriorList.splice(index, 1);
  }

  /** A hero's template → his cell. */
  getWarriorMap(): Record<number, number> {
    return Object.fromEntries(this.tempWarriorList.map(({ templateId, pos }) => [templateId, pos]));
  }

  getMaxNum(): number {
    return FormationNumTemplate.getMaxOf(this.getFormationTypeTemplate(), GameData.profile.level);
  }

  getFc(): number {
    const placed = this.getCandidates().filter(({ templateId }) => this.getWarriorByTemplateId(templateId));
    return placed.reduce((fc, warrior) => fc + warrior.getFc(), GameData.elfData.getElfPosSumFc());
  }

  /** The life that he brings into this formation. */
  getWarriorFormationHp(warrior: Warrior): number {
    return warrior.getForm().hp;
  }

  /** Those who are shown and could join. */
  getSources(): Warrior[] {
    const barred = Warrior.FLAG_FORMATION_POS | Warrior.FLAG_BANNED;
    return this.warriorList.filter((warrior) => !warrior.hasFlag(barred) && warrior.formationHp !== 0);
  }

  /** Everybody among whom the player chooses. */
  getCandidates(): Warrior[] {
    return GameData.warriorData.getRecruitedList();
  }

  protected createEntry(templateId: number, pos: number): FightWarrior {
    return UniversalWarrior.create(templateId, pos);
  }

  /** The copy has changed. Who leaves flies to his new place in the list, who joins comes from his old one. */
  refreshWarriorView(): void {
    const isLeaving = this.tempWarriorList.length < this.attViewMap.size;
    if (isLeaving) this.checkWarriorList(true);
    this.drawAttView();
    if (!isLeaving) this.checkWarriorList(true);
  }

  override getUsablePosList(): number[] {
    return FormationPosTemplate.getUsablePosList(GameData.profile.level);
  }

  override checkWarriorList(update = false): void {
    const candidates = this.getCandidates();
    for (const warrior of candidates) {
      warrior.formationHp = this.getWarriorFormationHp(warrior);
      this.markFor(this.getFormationTypeTemplate(), warrior, warrior.getElementType(), warrior.formationHp);
    }
    this.warriorList = candidates.filter((warrior) => this.filterRow.passes(warrior.getElementType()));
    if (update) this.warriorListView.array = this.warriorList.sort((a, b) => this.sortShown(a, b));
  }

  override drawAttView(init = false): void {
    super.drawAttView(init);
    const { attViewMap } = this;
    const usable = this.getUsablePosList();
    // Who only moves to another cell doesn't fly.
    const flies = !init && this.tempWarriorList.length !== attViewMap.size;
    FightFormation.giveTurns(this.tempWarriorList);
    for (const cell of this.attInfoList) {
      const entry = this.getWarriorByPos(cell.pos);
      Object.assign(cell, { warrior: entry, isOpen: usable.includes(cell.pos) });
      this.showOnCell(attViewMap, cell, entry, flies);
      this.attGridList[cell.pos].draw();
    }
    for (const figure of attViewMap.values()) figure.draggable = true;
    this.tempRemovePoint = null;
    this.fcView.setValue(this.getFc(), !init);
    this.sortWarriorView(attViewMap);
    this.drawRefresh();
  }

  /** At the top: the field lies where a fight has them. */
  override drawElf(offsetY: number): void {
    super.drawElf(offsetY);
    this.elfView.y = ELF_Y;
  }

  override drawRefresh(): void {
    this.drawPlaces(this.tempWarriorList.length, this.getMaxNum());
  }

  override drawFormationBg(graphics: Graphics, offsetY: number): void {
    const { width, height, belowSheet } = GROUND;
    const ground = AssetsUtil.getUIBgUrl('formation_keep_bg.jpg');
    this.coverWith(ground);
    drawPicture(graphics, ground, 0, offsetY + belowSheet - height, width, height);
    graphics.drawRect(0, 0, this.width, this.height, ink[900], null, 0, VEIL);
  }

  protected override fitField(offsetY: number): void {
    const { x, y } = FightLayout.getPosition(MIDDLE_CELL, SIDE_ATTACKER);
    const middle = offsetY - MIDDLE_ABOVE_SHEET;
    this.fieldView.scale(SCALE.x, SCALE.y).pos(this.fieldX - x * SCALE.x, middle - y * SCALE.y);
  }

  private onElfUpdate(): void {
    this.drawElf(this.containerOffsetY);
    this.fcView.setValue(this.getFc(), true);
  }
}
