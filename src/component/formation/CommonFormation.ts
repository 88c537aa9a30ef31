import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { FightLayout } from '@/conf/FightLayout';
import type { FormationTypeTemplate } from '@/conf/fight/fight';
import { WarriorElementTemplate } from '@/conf/warrior/WarriorElementTemplate';
import { drawRichText, Ease, type List, Point, Sprite, Tween } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { ElfPosition } from '@/model/meta/elf/ElfPosition';
import { SIDE_ATTACKER, SIDE_DEFENDER } from '@/model/meta/fight/FightFormation';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup, GameApp } from '@/view';
import { FilterRow } from '../grid/FilterRow';
import { onPaper } from '../layout/tokens';
import { ListProxy } from '../list/ListProxy';
import { FcView } from '../warrior/FcView';
import { WarriorView } from '../warrior/WarriorView';
import type layout from './CommonFormation.layout';
import { CommonFormationData } from './CommonFormationData';
import { CELL_PICTURE, CommonFormationGrid } from './CommonFormationGrid';
import { FormationElfView } from './FormationElfView';
import { FormationWarriorView } from './FormationWarriorView';

const CELLS = 9;
const FC_X = 16;
const FC_ABOVE_SHEET = 92;
const ELF_ABOVE_SHEET = 100;
/** From the feet of the farthest figure to the top of its line, and from the nearest cell to the sheet. */
const FIGURE_HEIGHT = 200;
const FIELD_MARGIN = 8;
const [FARTHEST, NEAREST] = [8, 6];
/** The field goes to its place in the fight while that appears behind it; then the line-up fades. */
const GLIDE_MS = 340;
const FADE_MS = 160;
/** A head that flies covers the middle of a figure. */
const HEAD = new Point(-52, -56);
const FULL_COLOR = '#3D6D59';

/** What a formation marks on the heroes in its list. */
const FORMATION_FLAGS =
  Warrior.FLAG_FORMATION_POS |
  Warrior.FLAG_FORMATION_LEVEL_LIMIT |
  Warrior.FLAG_FORMATION_SHOW_HP |
  Warrior.FLAG_BANNED;

type AnyWarrior = FightWarrior | Warrior;

export interface CommonFormation extends Named<typeof layout> {}

/**
 * Where the player lines his heroes up: both sides on the field, his heroes in a list below it, sorted out by element.
 * Subclasses say who stands where; nothing here changes a formation.
 *
 * Figures raise "FIGHT_WARRIOR_MOVE" and "FIGHT_WARRIOR_CLICK", cells of the list "FORMATION_POS", elements "E_SELECT",
 * the places of spirits "ONCLICK_ELF".
 */
export abstract class CommonFormation extends AbstractFullPopup {
  attInfoList: CommonFormationData[] = [];
  defInfoList: CommonFormationData[] = [];
  attGridList: CommonFormationGrid[] = [];
  defGridList: CommonFormationGrid[] = [];
  /** The figures by their cells. */
  readonly attViewMap = new Map<number, FormationWarriorView>();
  readonly defViewMap = new Map<number, FormationWarriorView>();

  /** Holds both sides on the points that they have in a fight. It moves, and gets lower until it fits above the sheet. */
  readonly fieldView = new Sprite();
  /** The ground cells of both sides, and the figures above them. */
  readonly attGrid = new Sprite();
  readonly defGrid = new Sprite();
  readonly warriorLayer = new Sprite();
  readonly fcView = new FcView();
  /** Height of the field. */
  containerOffsetY = 0;
  /** What the figures leave free at the top of the stage. */
  protected headroom = 0;

  /** Those in the list. */
  warriorList: AnyWarrior[] = [];
  /** Says which element is shown alone. */
  declare filterRow: FilterRow;
  /** Spirits take part. */
  showElf = false;

  /** Figures come and go in this time, and heads fly between list and field (ms). */
  readonly duration = 240;
  readonly flyTime = 320;
  /** Where a figure was let go that leaves the field. */
  tempRemovePoint: Point | null = null;

  private marked = new Set<AnyWarrior>();

  get returnBtn() {
    return this.backBtn;
  }

  override createChildren(): void {
    super.createChildren();
    this.fieldView.addChildren(this.defGrid, this.attGrid, this.warriorLayer);
    this.container.addChildren(this.fieldView, this.fcView);
    this.elfListView.itemRender = FormationElfView;
    this.on('FIGHT_WARRIOR_OVER', this, this.showHover);
    new ListProxy(this.warriorListView);
    this.filterRow = this.filterBox.addChild(FilterRow.ofElements(this.getElementList()));
  }

  override layout(): void {
    super.layout();
    this.drawWarriorInfo();
    this.placeCells();
  }

  /** Draws everybody for the first time. */
  init(): void {
    this.drawDefView();
    this.drawAttView(true);
    this.checkWarriorList(true);
  }

  /** The sheet with the heroes, and the field that it leaves. */
  drawWarriorInfo(): void {
    const offsetY = ClientConfig.height - this.contentView.height;
    this.drawElf(offsetY);
    this.drawContainer(offsetY);
  }

  /** The field ends at `offsetY`. */
  drawContainer(offsetY: number): void {
    const { container, fcView, groundView } = this;
    this.containerOffsetY = offsetY;
    container.size(this.width, offsetY);
    container.graphics.clear();
    fcView.pos(FC_X, offsetY - FC_ABOVE_SHEET);
    groundView.graphics.clear();
    this.fitField(offsetY);
    this.drawFormationBg(groundView.graphics, offsetY);
    this.drawConditionDesc();
    this.drawRefresh();
  }

  /** The spirits, above the sheet. */
  drawElf(offsetY: number): void {
    const { elfView, showElf } = this;
    elfView.visible = showElf;
    elfView.y = offsetY - ELF_ABOVE_SHEET - elfView.height;
    if (showElf) this.elfListView.array = this.getElfList();
  }

  getElfList(): ElfPosition[] {
    return GameData.elfData.positionList;
  }

  /** The picture behind the field. */
  drawFormationBg(_graphics: Sprite['graphics'], _offsetY: number): void {}
  /** What the fight demands, in the upper right corner. */
  drawConditionDesc(): void {}
  getConditionDesc(): string {
    return '';
  }
  /** How many places are left. */
  drawRefresh(): void {}

  /** Shows the player's side. `init`: nobody flies. Call the base first: it sees to the cells. */
  drawAttView(_init = false): void {
    if (this.attGridList.length) return;
    this.attInfoList = this.createCells(SIDE_ATTACKER);
    const usable = this.getUsablePosList();
    for (const cell of this.attInfoList) cell.isOpen = usable.includes(cell.pos);
    this.attGridList = this.createGrids(this.attInfoList, this.attGrid);
  }

  /** The same for the other side. */
  drawDefView(): void {
    if (this.defGridList.length) return;
    this.defInfoList = this.createCells(SIDE_DEFENDER);
    this.defGridList = this.createGrids(this.defInfoList, this.defGrid);
  }

  /** Marks those in the list. `update`: sorts and shows them, too. */
  abstract checkWarriorList(update: boolean): void;
  /** The cells that the player may use. */
  abstract getUsablePosList(): number[];

  createFormationData(): CommonFormationData {
    return new CommonFormationData();
  }

  /** The elements that may fight. The first entry stands for all of them. */
  getElementList(): WarriorElementTemplate[] {
    return WarriorElementTemplate.getElementList();
  }

  /** Shows heroes of one element, or with 0 all. Without it the list is made anew. */
  selectElement(element = this.filterRow.selectId): void {
    this.filterRow.selectId = element;
    this.checkWarriorList(true);
    this.warriorListView.scrollTo(0);
  }

  /** Gives a hero just these of the formation's flags, until the screen closes. */
  markWarrior(warrior: AnyWarrior, flags: number): void {
    this.marked.add(warrior);
    warrior.removeFlag(FORMATION_FLAGS & ~flags);
    warrior.addFlag(flags);
  }

  /** Marks whether he stands on the field, and whether that type of formation takes him with the life that he has. */
  protected markFor(type: FormationTypeTemplate | null, warrior: AnyWarrior, element: number, hp: number): void {
    const isTooLow = !warrior.isMajor() && warrior.level < (type?.getLevelLimit() ?? 0);
    const isDead = !!type?.showFormationHp && hp <= 0;
    let marks = 0;
    if (this.checkWarriorInPos(warrior.templateId)) marks |= Warrior.FLAG_FORMATION_POS;
    if (isTooLow) marks |= Warrior.FLAG_FORMATION_LEVEL_LIMIT;
    if (type?.showFormationHp) marks |= Warrior.FLAG_FORMATION_SHOW_HP;
    if (isTooLow || isDead || !this.getElementList().some(({ id }) => id === element)) marks |= Warrior.FLAG_BANNED;
    this.markWarrior(warrior, marks);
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

  /** Those on the field first, those who may not go there last. */
  protected sortShown(a: AnyWarrior, b: AnyWarrior): number {
    const rank = (warrior: AnyWarrior) =>
      warrior.hasFlag(Warrior.FLAG_FORMATION_POS) ? 0 : warrior.hasFlag(Warrior.FLAG_BANNED) ? 2 : 1;
    return rank(a) - rank(b) || this.sortWarriorList(a, b);
  }

  /** Writes how many places are left beside the elements, in place of all that `refreshView` showed. */
  protected drawPlaces(placed: number, max: number): void {
    const { graphics } = this.refreshView;
    const color = placed === max ? FULL_COLOR : onPaper.warn;
    const pattern = '還可上陣<#c>{0}人<#n><{1}>（{2}/{3}）<#n>';
    const text = GameResource.fill(pattern, Math.max(0, max - placed), color, placed, max);
    const style = { font: 'body', size: 22, color: FULL_COLOR, align: 'right', valign: 'middle' } as const;
    graphics.clear();
    drawRichText(
      graphics,
      TextUtil.parse(text, null, TextUtil.colorBrightMap),
      this.width - 22,
      this.containerOffsetY + 42,
      style,
    );
  }

  protected createFigure(): FormationWarriorView {
    return new FormationWarriorView();
  }

  /** Shows who stands on a cell now. A figure that stays keeps its object. `flies`: who comes or goes, from or to the list. */
  protected showOnCell(
    figures: Map<number, FormationWarriorView>,
    cell: CommonFormationData,
    warrior: FightWarrior | null,
    flies: boolean,
  ): void {
    const figure = figures.get(cell.pos);
    cell.setFlag(CommonFormationData.FLAG_TAKEN, !!warrior);
    if (!warrior) {
      if (figure) this.takeOff(figures, cell.pos, figure, flies);
    } else if (!figure) this.putOn(figures, cell, warrior, flies);
    else if (figure.warrior === warrior) {
      warrior.event('FIGHT_INDEX_UPDATE');
      figure.changeVisible(true);
    } else {
      const isNew = figure.warrior?.templateId !== warrior.templateId;
      figure.setWarrior(warrior, true, true, true);
      figure.changeVisible(true);
      if (isNew) figure.show(this.duration);
    }
  }

  private putOn(
    figures: Map<number, FormationWarriorView>,
    { pos, side }: CommonFormationData,
    warrior: FightWarrior,
    flies: boolean,
  ): void {
    const figure = this.warriorLayer.addChildAt(this.createFigure(), 0);
    const { x, y } = FightLayout.getPosition(pos, side);
    figures.set(pos, figure);
    figure.setWarrior(warrior, true, true, true);
    figure.standPoint = new Point(x, y);
    figure.pos(x, y);
    figure.standOn(this.fieldView.scaleY, this.uprightScaleX);
    figure.show(this.duration, flies ? this.flyTime : 0);
    const from = flies && this.getWarriorViewByTemplateId(warrior.templateId);
    if (from) this.fly(from.localToGlobal(new Point(0, 0)), headOf(figure), warrior, true);
  }

  private takeOff(
    figures: Map<number, FormationWarriorView>,
    pos: number,
    figure: FormationWarriorView,
    flies: boolean,
  ): void {
    const { warrior, visible } = figure;
    const from = visible ? headOf(figure) : (this.tempRemovePoint ?? headOf(figure));
    figures.delete(pos);
    figure.draggable = false;
    if (visible) figure.disappear(this.duration);
    else figure.destroy();
    const to = flies && warrior && warrior.hp > 0 && this.getWarriorViewByTemplateId(warrior.templateId);
    if (to) this.fly(from, to.localToGlobal(new Point(0, 0)), warrior, false);
  }

  /** Puts a side's figures into their order: who stands lower is nearer, and ours stand before the others. */
  sortWarriorView(figures: Map<number, FormationWarriorView>): void {
    const sorted = [...figures.values()].sort((a, b) => a.y - b.y);
    const isBehind = figures === this.defViewMap;
    sorted.forEach((figure, i) => {
      if (isBehind) this.warriorLayer.addChildAt(figure, i);
      else this.warriorLayer.addChild(figure);
    });
    FormationWarriorView.placeLines(sorted);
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

  /** The screen goes, and its picture leads over into the fight: the sheet sinks, the field takes its full size. */
  stayBehind(): void {
    const { contentView, fieldView, groundView } = this;
    const picture = GameApp.getInstance().popupLayer.addChild(new Sprite());
    picture.mouseEnabled = false;
    picture.addChildren(groundView, fieldView, ...this.children.filter((child) => child !== groundView));
    const [glide, fade] = [GLIDE_MS, FADE_MS].map((ms) => SpeedUtil.transformTime(ms));
    Tween.to(fieldView, { x: 0, y: 0, scaleX: 1, scaleY: 1 }, glide, Ease.sineInOut);
    for (const figure of [...this.attViewMap.values(), ...this.defViewMap.values()]) {
      Tween.to(figure, { scaleX: 1 }, glide, Ease.sineInOut);
      Tween.to(figure.line, { alpha: 0 }, fade, Ease.sineOut);
    }
    Tween.to(groundView, { y: 0 }, glide, Ease.sineInOut);
    Tween.to(contentView, { y: this.height }, glide, Ease.sineInOut);
    for (const part of picture.children) {
      if (![groundView, fieldView, contentView].includes(part)) Tween.to(part, { alpha: 0 }, fade, Ease.sineOut);
    }
    // The list keeps its marks as long as it is seen.
    const { marked } = this;
    this.marked = new Set();
    const end = () => {
      picture.destroy();
      unmark(marked);
    };
    Tween.to(picture, { alpha: 0 }, fade, Ease.sineOut, end, glide);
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
    unmark(this.marked);
    super.destroy(destroyChildren);
  }

  /** Moves the field, and makes it lower until it ends at `offsetY`. It keeps the width of the stage, so that nobody stands closer. */
  protected fitField(offsetY: number): void {
    const top = FightLayout.getPosition(FARTHEST, SIDE_DEFENDER).y;
    const bottom = FightLayout.getPosition(NEAREST, SIDE_ATTACKER).y + CELL_PICTURE.height / 2;
    const end = Math.min(bottom, offsetY - FIELD_MARGIN);
    const scale = Math.min(1, (end - this.headroom) / (bottom - top + FIGURE_HEIGHT));
    const y = end - bottom * scale;
    this.fieldView.scale(1, scale).pos(0, y);
    // The horizon stays behind the farthest cell.
    this.groundView.y = y + top * scale - top;
  }

  /** The width by which whatever stands on the field keeps its shape. */
  protected get uprightScaleX(): number {
    return this.fieldView.scaleY / this.fieldView.scaleX;
  }

  private createCells(side: number): CommonFormationData[] {
    return Array.from({ length: CELLS }, (_, pos) => Object.assign(this.createFormationData(), { pos, side }));
  }

  protected createGrid(): CommonFormationGrid {
    return new CommonFormationGrid();
  }

  private createGrids(cells: CommonFormationData[], parent: Sprite): CommonFormationGrid[] {
    return cells.map((cell) => {
      const grid = parent.addChild(this.createGrid());
      const { x, y } = FightLayout.getPosition(cell.pos, cell.side);
      grid.pos(x, y);
      grid.setData(cell);
      return grid;
    });
  }

  /** The stage has got another height. */
  private placeCells(): void {
    for (const grid of [...this.attGridList, ...this.defGridList]) {
      const { pos, side } = grid.formationData!;
      const { x, y } = FightLayout.getPosition(pos, side);
      grid.pos(x, y).banSp.scaleX = this.uprightScaleX;
    }
    for (const [side, figures] of [
      [SIDE_ATTACKER, this.attViewMap],
      [SIDE_DEFENDER, this.defViewMap],
    ] as const) {
      for (const [pos, figure] of figures) {
        const { x, y } = FightLayout.getPosition(pos, side);
        figure.pos(x, y).standPoint = new Point(x, y);
        figure.standOn(this.fieldView.scaleY, this.uprightScaleX);
      }
    }
  }
}

const headOf = (figure: Sprite): Point => figure.localToGlobal(new Point(HEAD.x, HEAD.y));

/** Heroes in the list may be the player's own, whom other screens show. */
function unmark(warriors: Iterable<AnyWarrior>): void {
  for (const warrior of warriors) warrior.removeFlag(FORMATION_FLAGS);
}
