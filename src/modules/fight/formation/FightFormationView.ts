import { ItemContext, ItemViewWithTex } from '@/component';
import { drawFightGround } from '@/component/fight/drawFightGround';
import { CommonFormation } from '@/component/formation/CommonFormation';
import { CELL_PICTURE, CommonFormationGrid } from '@/component/formation/CommonFormationGrid';
import { FormationWarriorView } from '@/component/formation/FormationWarriorView';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { gold, ink, onDark } from '@/component/layout/tokens';
import { FightLayout } from '@/conf/FightLayout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { FormationNumTemplate } from '@/conf/fight/FormationNumTemplate';
import { FormationPosTemplate } from '@/conf/fight/FormationPosTemplate';
import type { FormationTypeTemplate } from '@/conf/fight/fight';
import { STAMINA } from '@/conf/goods';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { GuideView } from '@/core/ui';
import { drawPicture, Ease, type Graphics, Point, Rect, type RichText, Sprite, Tween } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { ElfPosition } from '@/model/meta/elf/ElfPosition';
import { FightFormation, SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import type { GuideClient } from '@/view/GuideClient';
import { FightFormationData } from './FightFormationData';
import { FightFormationWarrior } from './FightFormationWarrior';

/** The formation of mazes, into which not everybody may go. */
const MAZE = 4;
const VEIL = 0.45;
/** Over that, while a guide points at the player's cells. */
const SHADE = 0.6;

/** The steps of the first formation: move the protagonist, fill the places, start. */
export const GUIDE_MOVE = 15002;
const [GUIDE_FILL, GUIDE_START] = [15003, 15004];
const DOT = { radius: 5, gap: 22 };
const MOVE_MS = 1200;
const MARKER = { width: 90, height: 114 };

/** The line-up before a fight. It shows what the server says, and nothing else. */
export class FightFormationView extends CommonFormation implements GuideClient {
  declare attInfoList: FightFormationData[];
  declare defInfoList: FightFormationData[];
  declare warriorList: FightWarrior[];

  /** The ground of what the fight demands. */
  protected readonly conditionUrl: string = skinUrl('board');
  /** Its top, and its width. */
  protected conditionY = 10;
  protected conditionWidth = 300;
  protected containerHtml: RichText | null = null;
  private consumeView: ItemViewWithTex | null = null;
  /** Shows a new player where to put the protagonist. */
  chooseImg: Sprite | null = null;
  private warriorMoveTween: Tween | null = null;
  private readonly dirView = new Sprite();
  /** Darkens the field below the player's cells. */
  private guideSp: Sprite | null = null;

  constructor(readonly record: FightRecord) {
    super();
    this.showElf = record.getFightTypeTemplate().posElf;
  }

  get openGroupBtn() {
    return this.formationGroupBtn;
  }

  /** The formation that is being arranged, and the one that it will meet. */
  get attFormation(): FightFormation {
    return this.record.attacker;
  }

  get defFormation(): FightFormation {
    return this.record.defender;
  }

  get formationType(): FormationTypeTemplate | null {
    return this.record.getFightTypeTemplate().getFormationTypeTemplate();
  }

  override createChildren(): void {
    super.createChildren();
    this.returnBtn.visible = this.record.getFightTypeTemplate().giveUpEnable;
    this.warriorListView.itemRender = FightFormationWarrior;
    this.fieldView.addChildAt(this.dirView, this.fieldView.getChildIndex(this.warriorLayer));
  }

  override createFormationData(): FightFormationData {
    return new FightFormationData();
  }

  override getUsablePosList(): number[] {
    const closed = this.record.getPvePointTemplate()?.getLimitPosList() ?? [];
    return FormationPosTemplate.getUsablePosList(GameData.profile.level).filter((pos) => !closed.includes(pos));
  }

  /** The most warriors that the formation takes. */
  getMaxNum(): number {
    return FormationNumTemplate.getMaxOf(this.formationType, GameData.profile.level);
  }

  override checkWarriorList(update: boolean): void {
    const type = this.formationType;
    const element = this.filterRow.selectId;
    const known = this.getFighters().filter((warrior) => this.isListed(warrior));
    for (const warrior of known) this.markFor(type, warrior, warrior.elementType, warrior.hp);
    this.warriorList = known.filter((warrior) => !element || warrior.elementType === element);
    if (update) this.warriorListView.array = this.warriorList.sort((a, b) => this.sortShown(a, b));
  }

  override checkWarriorInPos(templateId: number): boolean {
    return !!this.attFormation.getWarriorByTemplateId(templateId);
  }

  /** Heroes alone, unless the fight lends others. */
  protected isListed(warrior: FightWarrior): boolean {
    return !!warrior.getTemplate();
  }

  /** Everybody on the player's side: those on the field, and who may join. */
  protected getFighters(): FightWarrior[] {
    const { attFormation: side, formationType: type } = this;
    const others = type?.id === MAZE ? side.getMazeCandidateList(type.getLevelLimit()) : side.candidateList;
    return [...side.warriorList, ...others];
  }

  override drawAttView(init = false): void {
    super.drawAttView(init);
    const { attFormation } = this;
    // Who only moves to another cell doesn't fly.
    const flies = !init && this.standingNum !== this.attViewMap.size;
    this.drawSide(this.attInfoList, this.attViewMap, attFormation, flies);
    for (const figure of this.attViewMap.values()) figure.draggable = true;
    this.fcView.setValue(attFormation.fc, !init);
    this.tempRemovePoint = null;
    this.drawElf(this.containerOffsetY);
    this.drawRefresh();
  }

  /** The server's answer is here. Who leaves flies to his new place in the list, who joins comes from his old one. */
  updateAttView(): void {
    const isLeaving = this.standingNum < this.attViewMap.size;
    if (isLeaving) this.checkWarriorList(true);
    this.drawAttView();
    if (!isLeaving) this.checkWarriorList(true);
  }

  override drawDefView(): void {
    super.drawDefView();
    this.drawSide(this.defInfoList, this.defViewMap, this.defFormation, false);
  }

  override drawRefresh(): void {
    this.drawPlaces(this.getPlacedNum(), this.getMaxNum());
    this.drawCost(this.refreshView.graphics);
  }

  protected getPlacedNum(): number {
    return this.attFormation.getWarriorNumExceptNpcs();
  }

  override drawFormationBg(graphics: Graphics): void {
    const ground = this.record.getBackground();
    this.coverWith(ground);
    drawFightGround(graphics, ground);
    graphics.drawRect(-50, -100, this.width + 100, this.height + 200, ink[900], null, 0, VEIL);
  }

  /** Their places are closed until the player may have any. */
  override getElfList(): ElfPosition[] {
    const isOpen = GameData.featureData.isFeatureOpen(FeatureId.ELF_FORMATION);
    const { elfData } = GameData;
    const slots = elfData.createElfPositionList(this.record.attacker.elfList, isOpen);
    for (const slot of slots) slot.showElf &&= slot.activate || elfData.positionMap[slot.pos].activate;
    return slots;
  }

  override drawConditionDesc(): void {
    const text = this.getConditionDesc();
    if (!text) return;
    this.drawCondition(text, this.conditionUrl, this.conditionWidth, skinGrid('board'));
    const style = { font: 'title', size: 26, color: gold[100], align: 'center', valign: 'middle' } as const;
    this.container.graphics.fillText('勝利條件', this.width - 6 - this.conditionWidth / 2, this.conditionY + 30, style);
  }

  override getConditionDesc(): string {
    return this.record.getPvePointTemplate()?.getSuccDesc() ?? '';
  }

  getGuideList(): number[] {
    return [GUIDE_MOVE, GUIDE_FILL, GUIDE_START];
  }

  getGuideTarget(id: number): Sprite | null {
    if (id === GUIDE_MOVE || !this.isGuided || !this.visible) return null;
    this.endGuideMove();
    // Who only taps, or would rather stay where he is, is shown the rest all the same.
    if (this.majorPos !== this.guidePos && !GuideView.isVain(GUIDE_MOVE)) return null;
    if (id === GUIDE_FILL) return this.isFull ? null : this.autoFormationBtn;
    return id === GUIDE_START && this.isFull ? this.startBtn : null;
  }

  getGuideRect(id: number): Rect | null {
    const { majorPos, guidePos } = this;
    if (id !== GUIDE_MOVE || !this.isGuided || !this.visible || majorPos < 0 || majorPos === guidePos) return null;
    if (!this.warriorMoveTween) {
      this.drawDir(id);
      this.showMove(majorPos, guidePos);
    }
    return this.getAttGirdRect();
  }

  /** Where the player's cells are, set off from all else. */
  getAttGirdRect(): Rect {
    const { container, fieldView, width, containerOffsetY } = this;
    if (!this.guideSp) {
      this.guideSp = container.addChildAt(new Sprite(), container.getChildIndex(fieldView));
      this.guideSp.graphics.drawRect(0, 0, width, containerOffsetY, ink[900], null, 0, SHADE);
    }
    const { x, y } = container.localToGlobal(new Point(0, 0));
    return new Rect(x, y, width, containerOffsetY);
  }

  /** The formation has changed: whatever shows the way looks again. */
  endGuideMove(): void {
    this.warriorMoveTween?.clear();
    this.warriorMoveTween = null;
    if (this.chooseImg) this.chooseImg.visible = false;
    this.clearDir();
  }

  /** Lights up the cell where the protagonist belongs, and dots the way there. */
  drawDir(id: number): void {
    if (id !== GUIDE_MOVE) return;
    const from = FightLayout.getPosition(this.majorPos, SIDE_ATTACKER);
    const to = FightLayout.getPosition(this.guidePos, SIDE_ATTACKER);
    const { graphics } = this.dirView;
    const { width, height } = CELL_PICTURE;
    graphics.clear();
    drawPicture(
      graphics,
      CommonFormationGrid.formationMouseOverGrid,
      to.x - width / 2,
      to.y - height / 2,
      width,
      height,
    );
    const dots = Math.ceil(from.distance(to.x, to.y) / DOT.gap);
    for (let i = 1; i <= dots; i++) {
      const share = i / dots;
      graphics.drawCircle(from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share, DOT.radius, gold[100]);
    }
  }

  clearDir(): void {
    this.dirView.graphics.clear();
    this.guideSp?.destroy();
    this.guideSp = null;
  }

  override destroy(destroyChildren = true): void {
    this.warriorMoveTween?.clear();
    super.destroy(destroyChildren);
  }

  /** The figures have wounds from earlier fights. */
  protected get showsLife(): boolean {
    return this.formationType?.showFormationHp ?? false;
  }

  protected override createFigure(): FormationWarriorView {
    return new FormationWarriorView(this.showsLife);
  }

  /** A text on a ground in the upper right corner. */
  protected drawCondition(text: string, url: string, width: number, grid = ''): void {
    const { container } = this;
    const x = this.width - width - 6;
    this.containerHtml ??= container.addChild(TextUtil.createHtmlDivElement(22, true, '#F5F5F5', 'center'));
    const box = this.containerHtml;
    box.style.leading = 8;
    box.style.width = width - 60;
    box.innerHTML = TextUtil.parse(text, null, TextUtil.colorDarkMap);
    box.pos(x + 30, this.conditionY + 56);
    drawPicture(container.graphics, url, x, this.conditionY, width, 78 + box.contextHeight, { grid });
  }

  /** Shows a side as it stands in the record. Figures that stay keep their object. */
  private drawSide(
    cells: FightFormationData[],
    figures: Map<number, FormationWarriorView>,
    side: FightFormation,
    flies: boolean,
  ): void {
    const isOwn = figures === this.attViewMap;
    FightFormation.giveTurns(side.warriorList);
    for (const cell of cells) {
      const warrior = side.getWarriorByPos(cell.pos);
      // Who has fallen keeps his number, but his place is free.
      cell.warrior = warrior && (!isOwn || warrior.hp > 0) ? warrior : null;
      this.showOnCell(figures, cell, cell.warrior, flies);
    }
    this.sortWarriorView(figures);
  }

  /** Those of the player's side who haven't fallen. */
  private get standingNum(): number {
    return this.attFormation.warriorList.filter(({ hp }) => hp > 0).length;
  }

  private get isGuided(): boolean {
    const point = this.record.getPvePointTemplate();
    if (!point) return false;
    return !!point.fightBeforeGuide || (!!point.fightLoseGuide && GameData.pveData.fightBeforeList.includes(point.id));
  }

  private get guidePos(): number {
    return this.record.getPvePointTemplate()?.guidePos ?? -1;
  }

  /** The protagonist's cell, -1 while he isn't on the field. */
  private get majorPos(): number {
    return this.attInfoList.find((cell) => cell.warrior?.isMajor())?.pos ?? -1;
  }

  private get isFull(): boolean {
    const { size } = this.attViewMap;
    const byLevel = FormationNumTemplate.getCurrentLevelMax(GameData.profile.level);
    return size >= byLevel || GameData.warriorData.recruitedList.length <= size;
  }

  /** A marker goes from the protagonist to the cell where he belongs, again and again. */
  private showMove(from: number, to: number): void {
    const start = FightLayout.getPosition(from, SIDE_ATTACKER);
    const { x, y } = FightLayout.getPosition(to, SIDE_ATTACKER);
    const { width, height } = MARKER;
    if (!this.chooseImg) {
      this.chooseImg = this.fieldView.addChild(new Sprite());
      drawPicture(this.chooseImg.graphics, 'ui/main/choose.png', -width / 2, -height, width, height);
    }
    this.chooseImg.visible = true;
    this.chooseImg.pos(start.x, start.y).scaleX = this.uprightScaleX;
    this.warriorMoveTween = Tween.to(this.chooseImg, { x, y }, MOVE_MS, Ease.linear, () => this.warriorMoveEnd(from));
  }

  /** The marker has arrived. It sets out again while he still stands where he stood. */
  warriorMoveEnd(pos: number): void {
    this.warriorMoveTween = null;
    if (this.majorPos === pos) this.showMove(pos, this.guidePos);
  }

  private drawCost(graphics: Graphics): void {
    const cost = this.record.getPvePointTemplate()?.strengthen ?? 0;
    if (cost <= 0) return;
    const y = this.containerOffsetY - 24;
    const style = { font: 'body', size: 22, color: onDark.text, stroke: ink[900], valign: 'middle' } as const;
    graphics.fillText('本關消耗：', 16, y, style);
    const colors = { enoughColor: '#FFFFFF', notEnoughColor: '#FFFFFF', onlyShowNeed: true, fontSize: 22 };
    this.consumeView ??= this.refreshView.addChild(new ItemViewWithTex(new ItemContext(colors)));
    this.consumeView.dataSource = ConsumeItem.createBy(STAMINA, cost);
    this.consumeView.pos(130, y - this.consumeView.height / 2);
  }
}
