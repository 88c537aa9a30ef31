import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { FightLayout } from '@/conf/FightLayout';
import { WarriorElementTemplate } from '@/conf/template/WarriorElementTemplate';
import { Ease, type List, Point, Sprite, Tween } from '@/engine';
import { SIDE_ATTACKER, SIDE_DEFENDER } from '@/model/meta/FightFormation';
import type { FightWarrior } from '@/model/meta/FightWarrior';
import type { Warrior } from '@/model/meta/Warrior';
import { WarriorElementData } from '@/model/meta/WarriorElementData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type { FightWarriorView } from '../fight/FightWarriorView';
import { ListProxy } from '../list/ListProxy';
import { FcView } from '../warrior/FcView';
import { WarriorElement } from '../warrior/WarriorElement';
import { WarriorView } from '../warrior/WarriorView';
import type layout from './CommonFormation.layout';
import { CommonFormationData } from './CommonFormationData';
import { CommonFormationGrid } from './CommonFormationGrid';

/** Height of the sheet below the field. */
const SHEET = 478;
const CELLS = 9;
const FC_X = 16;
const FC_ABOVE_SHEET = 84;

type AnyWarrior = FightWarrior | Warrior;

export interface CommonFormation extends Named<typeof layout> {}

/**
 * Where the player lines his heroes up: both sides on the field, his heroes in a list below it, sorted out by element.
 * Subclasses say who stands where; nothing here changes a formation.
 *
 * Figures raise "FIGHT_WARRIOR_MOVE" and "FIGHT_WARRIOR_CLICK", cells of the list "FORMATION_POS", elements "E_SELECT".
 */
export abstract class CommonFormation extends AbstractFullPopup {
  attInfoList: CommonFormationData[] = [];
  defInfoList: CommonFormationData[] = [];
  attGridList: CommonFormationGrid[] = [];
  defGridList: CommonFormationGrid[] = [];
  /** The figures by their cells. */
  readonly attViewMap = new Map<number, FightWarriorView>();
  readonly defViewMap = new Map<number, FightWarriorView>();

  /** The ground cells of both sides, and the figures above them. */
  readonly attGrid = new Sprite();
  readonly defGrid = new Sprite();
  readonly warriorLayer = new Sprite();
  readonly fcView = new FcView();
  /** Height of the field. */
  containerOffsetY = 0;

  /** Those in the list. */
  warriorList: AnyWarrior[] = [];
  /** The element that is shown alone. */
  currentElement: WarriorElementTemplate | null = null;
  /** Spirits take part. */
  showElf = false;

  /** Figures come and go in this time, and heads fly between list and field (ms). */
  readonly duration = 240;
  readonly flyTime = 320;
  /** Where a figure was let go that leaves the field. */
  tempRemovePoint: Point | null = null;

  private elements: WarriorElementData[] = [];
  private listProxy: ListProxy | null = null;

  get returnBtn() {
    return this.backBtn;
  }

  override createChildren(): void {
    super.createChildren();
    this.container.addChildren(this.defGrid, this.attGrid, this.warriorLayer, this.fcView);
    this.on('FIGHT_WARRIOR_OVER', this, this.showHover);
    this.listProxy = new ListProxy(this.warriorListView);
    this.elements = this.getElementList().map((element) => new WarriorElementData(element));
    this.elements[0]?.addFlag(WarriorElementData.FLAG_SELECTED);
    this.warriorElementListView.itemRender = WarriorElement;
    this.warriorElementListView.array = this.elements;
  }

  override layout(): void {
    super.layout();
    this.drawWarriorInfo();
    this.placeCells();
  }

  /** Draws everybody for the first time. */
  init(): void {
    this.attInfoList = this.createCells(SIDE_ATTACKER);
    this.defInfoList = this.createCells(SIDE_DEFENDER);
    const usable = this.getUsablePosList();
    for (const cell of this.attInfoList) cell.isOpen = usable.includes(cell.pos);
    this.attGridList = this.createGrids(this.attInfoList, this.attGrid);
    this.defGridList = this.createGrids(this.defInfoList, this.defGrid);
    this.drawDefView();
    this.drawAttView(true);
    this.checkWarriorList(true);
  }

  /** The sheet with the heroes, and the field that it leaves. */
  drawWarriorInfo(): void {
    const offsetY = ClientConfig.height - SHEET;
    this.drawElf(offsetY);
    this.drawContainer(offsetY);
  }

  /** The field ends at `offsetY`. */
  drawContainer(offsetY: number): void {
    const { container, fcView } = this;
    this.containerOffsetY = offsetY;
    container.size(this.width, offsetY);
    container.graphics.clear();
    fcView.pos(FC_X, offsetY - FC_ABOVE_SHEET);
    this.drawFormationBg(container.graphics, offsetY);
    this.drawConditionDesc();
    this.drawRefresh();
  }

  /** The spirits, above the sheet. */
  drawElf(_offsetY: number): void {}
  /** The picture behind the field. */
  drawFormationBg(_graphics: Sprite['graphics'], _offsetY: number): void {}
  /** What the fight demands, in the upper right corner. */
  drawConditionDesc(): void {}
  getConditionDesc(): string {
    return '';
  }
  /** How many places are left. */
  drawRefresh(): void {}

  /** Shows the player's side. `init`: nobody flies. */
  abstract drawAttView(init?: boolean): void;
  abstract drawDefView(): void;
  /** Marks those in the list. `update`: sorts and shows them, too. */
  abstract checkWarriorList(update: boolean): void;
  /** The cells that the player may use. */
  abstract getUsablePosList(): number[];

  createFormationData(): CommonFormationData {
    return new CommonFormationData();
  }

  /** A new picture is here: the field is drawn anew. */
  onLoaded(offsetY: number): void {
    if (!this.destroyed) this.drawContainer(offsetY);
  }

  /** Where a ground of that height begins, so that its middle is the middle of the stage. */
  getBgY(height: number): number {
    return (ClientConfig.height - height) / 2;
  }

  // --- the list ---

  /** The elements that may fight. The first entry stands for all of them. */
  getElementList(): WarriorElementTemplate[] {
    return WarriorElementTemplate.getElementList();
  }

  /** Shows heroes of one element. Without it the list is made anew. */
  selectElement(element = this.currentElement): void {
    this.currentElement = element;
    for (const entry of this.elements) {
      if (entry.type.id === (element?.id ?? 0)) entry.addFlag(WarriorElementData.FLAG_SELECTED);
      else entry.removeFlag(WarriorElementData.FLAG_SELECTED);
    }
    this.checkWarriorList(true);
    this.warriorListView.scrollTo(0);
  }

  checkWarriorInPos(templateId: number): boolean {
    return this.attInfoList.some((cell) => cell.getWarriorTemplateId() === templateId);
  }

  /** The cell of the list that shows him, if it is seen. */
  getWarriorViewByTemplateId(templateId: number): Sprite | null {
    const list: List = this.warriorListView;
    return list.getCell(list.array.findIndex((warrior) => warrior.templateId === templateId));
  }

  /** The strongest first; of equal ones the nobler, then the one with more stars. */
  sortWarriorList(a: AnyWarrior, b: AnyWarrior): number {
    return b.getFc() - a.getFc() || b.getColor() - a.getColor() || b.getStar() - a.getStar();
  }

  // --- the field ---

  /** Puts a side's figures into their order: who stands lower is nearer, and ours stand before the others. */
  sortWarriorView(figures: Map<number, FightWarriorView>): void {
    const sorted = [...figures.values()].sort((a, b) => a.y - b.y);
    const isBehind = figures === this.defViewMap;
    sorted.forEach((figure, i) => {
      if (isBehind) this.warriorLayer.addChildAt(figure, i);
      else this.warriorLayer.addChild(figure);
    });
  }

  /** A head flies between two points of the stage, from the list to the field or back. */
  fly(from: Point, to: Point, warrior: AnyWarrior, toField: boolean): void {
    const head = this.addChild(new WarriorView(104, 96, false));
    head.mouseEnabled = false;
    head.dataSource = warrior;
    const start = this.globalToLocal(new Point(from.x, from.y));
    const { x, y } = this.globalToLocal(new Point(to.x, to.y));
    head.pos(start.x, start.y);
    const ms = SpeedUtil.transformTime(this.flyTime);
    Tween.to(head, { x, y, alpha: toField ? 0.3 : 0.8 }, ms, Ease.sineInOut, () => this.flyEnd(head));
  }

  flyEnd(head: Sprite): void {
    head.destroy();
  }

  /** Lights up the cell under a figure that is dragged; without a point none. */
  private showHover(point: Point | null): void {
    for (const grid of this.attGridList) {
      const data = grid.formationData!;
      if (point && grid.inGrid(point)) data.addFlag(CommonFormationData.FLAG_HOVER);
      else data.removeFlag(CommonFormationData.FLAG_HOVER);
    }
  }

  override destroy(destroyChildren = true): void {
    if (this.destroyed) return;
    this.listProxy?.destroy();
    this.listProxy = null;
    super.destroy(destroyChildren);
  }

  private createCells(side: number): CommonFormationData[] {
    return Array.from({ length: CELLS }, (_, pos) => Object.assign(this.createFormationData(), { pos, side }));
  }

  private createGrids(cells: CommonFormationData[], parent: Sprite): CommonFormationGrid[] {
    return cells.map((cell) => {
      const grid = parent.addChild(new CommonFormationGrid());
      const { x, y } = FightLayout.getGridPosition(cell.pos, cell.side);
      grid.pos(x, y);
      grid.setData(cell);
      return grid;
    });
  }

  /** The stage has got another height. */
  private placeCells(): void {
    for (const grid of [...this.attGridList, ...this.defGridList]) {
      const { pos, side } = grid.formationData!;
      const { x, y } = FightLayout.getGridPosition(pos, side);
      grid.pos(x, y);
    }
    for (const [side, figures] of [
      [SIDE_ATTACKER, this.attViewMap],
      [SIDE_DEFENDER, this.defViewMap],
    ] as const) {
      for (const [pos, figure] of figures) {
        const { x, y } = FightLayout.getPosition(pos, side);
        figure.pos(x, y);
      }
    }
  }
}
