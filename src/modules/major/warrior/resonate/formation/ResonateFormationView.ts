/*
 * Builds one position view for each position, sets them on a circle and lists the candidate forms
 * below. A change of the resonance rewrites the bonuses at once but covers the forms half a flight
 * later. The mediator calls refreshWarriorPos when a form has been placed, which holds the
 * position's own update back while a copy flies there. Both that and draw need the position views
 * made in createChildren.
 */
import { ListEntrance, TooltipProxy, WarriorView } from '@/component';
import type { Named } from '@/component/layout';
import { Ease, Point, type Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { ResonatePosition } from '@/model/meta/warrior/ResonatePosition';
import type { ResonateState } from '@/model/meta/warrior/ResonateState';
import { Warrior } from '@/model/meta/warrior/Warrior';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { writeColumns } from '../writeColumns';
import { ResonateFormationTip } from './ResonateFormationTip';
import type layout from './ResonateFormationView.layout';
import { ResonatePosView } from './ResonatePosView';
import { ResonateWarriorView } from './ResonateWarriorView';

/**
 * Distance of a seat's middle from the middle of its box. With a box of 560 and a seat of 150, 280
 * - 205 leaves 75, so the top seat just touches the edge.
 */
const RADIUS = 205;
/**
 * The flight, the lock of the position and the covering of the form are all derived from this,
 * which keeps them in step.
 */
const FLIGHT_MS = 280;
/**
 * Ids of the two guide steps answered here: the first points at a position, the second at a form.
 */
const [GUIDE_POSITION, GUIDE_FORM] = [24006, 24007];

/**
 * Merges with the class below, so the layout's named nodes are typed as its fields.
 */
export interface ResonateFormationView extends Named<typeof layout> {}

/** The five positions of a resonance on their pentagon, what they add, and the forms that could stand there. */
export class ResonateFormationView extends AbstractFullPopup implements GuideClient {
  /**
   * In the order of positionList, so position number pos is found at index pos - 1.
   */
  readonly posViewList: ResonatePosView[] = [];
  /** The player has picked a position: the guide goes on to the forms. */
  guideSelectPos = false;

  constructor(readonly resonate: ResonateState) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { resonate, posBox, warriorList } = this;
    this.titleLabel.text = `${resonate.elementName}系子陣`;
    this.ownLabel.text = `${resonate.elementName}系加成`;
    this.pentagon.skin = AssetsUtil.getResonateUrl(`formation_type_${resonate.type}.png`);
    for (const [i, position] of resonate.positionList.entries()) {
      // Angle clockwise from the top. Of five positions, the second has 72 degrees and stands at
      // about x 475, y 217 in the box of 560.
      const turn = (2 * Math.PI * i) / resonate.positionList.length;
      const view = posBox.addChild(new ResonatePosView(position));
      this.posViewList.push(
        view.pos(posBox.width / 2 + Math.sin(turn) * RADIUS, posBox.height / 2 - Math.cos(turn) * RADIUS),
      );
    }
    warriorList.itemRender = ResonateWarriorView;
    new ListEntrance(warriorList, 'wave');
    new TooltipProxy(this.detailBtn, resonate, ResonateFormationTip);
    resonate.onUpdate(this, this.onChanged);
    this.draw();
  }

  /**
   * Redraws everything without a flight; the mediator also calls it after a reconnect.
   */
  draw(): void {
    const forms = this.resonate.getWarriorFormList();
    this.warriorList.array = forms;
    this.nothingView.visible = !forms.length;
    for (const view of this.posViewList) view.draw();
    // Nothing flies here, so the covers are set without the delay that onChanged uses.
    this.checkWarriorList();
    this.drawAttr();
  }

  /** A form has been placed: a copy flies there from the list, and the position shows it when that arrives. */
  refreshWarriorPos(form: WarriorFormState, pos: number): void {
    const view = this.posViewList[pos - 1];
    const cell = this.getWarriorViewByTemplateId(form.templateId);
    // The lock lasts as long as the flight. It is set even if no visible cell holds the form, in
    // which case no copy flies.
    view.position.lockUpdate(SpeedUtil.transformTime(FLIGHT_MS));
    if (cell) this.fly(form, cell.warriorView, view.warriorView);
  }

  getWarriorViewByTemplateId(templateId: number): ResonateWarriorView | null {
    const cells = this.warriorList.cells as ResonateWarriorView[];
    // A hidden cell does not count, even if it still holds the form, because a copy could not
    // visibly start from it.
    return cells.find((cell) => cell.visible && cell.dataSource?.templateId === templateId) ?? null;
  }

  getGuideList(): number[] {
    return [GUIDE_POSITION, GUIDE_FORM];
  }

  getGuideTarget(id: number): Sprite | null {
    // Each step has a target only in its own phase. Once a position is picked, 24006 gets null and
    // 24007 gets the first form; before that it is the other way round.
    if (!this.visible || this.guideSelectPos !== (id === GUIDE_FORM)) return null;
    if (id === GUIDE_FORM) return this.warriorList.getCell(0);
    const flags = [ResonatePosition.FLAG_CHOSEN, ResonatePosition.FLAG_WAITING];
    // The position must be both chosen and waiting; if none is, the guide gets no target.
    return this.posViewList.find(({ position }) => flags.every((flag) => position.hasFlag(flag))) ?? null;
  }

  getGuideRect(): null {
    return null;
  }

  /** The form in the list is covered when its copy is half way. */
  private onChanged(): void {
    this.drawAttr();
    this.timerOnce(SpeedUtil.transformTime(FLIGHT_MS / 2), this, this.checkWarriorList);
  }

  private drawAttr(): void {
    // With true the bonus for all heroes is read, without it the one for the resonance's own
    // element.
    writeColumns(this.allBox, this.resonate.getTypeAttrAdv(true));
    writeColumns(this.ownBox, this.resonate.getTypeAttrAdv());
  }

  private checkWarriorList(): void {
    for (const form of this.resonate.getWarriorFormList())
      form.setFlag(Warrior.FLAG_RESONATE_POS, form.isResonateFormation());
  }

  private fly(form: WarriorFormState, from: Sprite, to: Sprite): void {
    // The list and the pentagon have different parents, so both corners are converted through
    // global coordinates into those of this view, where the copy is placed.
    const [start, end] = [from, to].map((sprite) => this.globalToLocal(sprite.localToGlobal(new Point(0, 0))));
    const ms = SpeedUtil.transformTime(FLIGHT_MS);
    const copy = this.addChild(new WarriorView()).pos(start.x, start.y);
    copy.dataSource = form;
    // The copy must not catch taps meant for what lies under it.
    copy.mouseEnabled = false;
    Tween.to(copy, { x: end.x, y: end.y }, ms, Ease.sineInOut, () => copy.destroy());
    // The fade waits for the first half: of 280 ms the copy is solid for 140 and fades over the
    // other 140, while it moves all the time.
    Tween.to(copy, { alpha: 0 }, ms / 2, Ease.linear, null, ms / 2);
  }
}
