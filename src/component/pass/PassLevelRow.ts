import type { Named } from '@/component/layout';
import { skins } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { paper } from '@/component/layout/tokens';
import type { AwardMark } from '../claim/AwardCell';
import { AwardStrip } from '../claim/AwardStrip';
import { type ButtonFace, dressButton, dressGround } from '../control/dress';
import { Stamp } from '../control/Stamp';
import { writeIn } from '../control/writeIn';
import type { ItemLike } from '../item/shown';
import { type Events, RecordRow } from '../list/RecordCell';
import { drawTag } from '../ware/drawTag';
import { passColumns } from './columns';
import type layout from './PassLevelRow.layout';

export interface PassAwards {
  awards: readonly ItemLike[];
  state: 'waiting' | 'due' | 'received';
}

type PassAction = 'claim' | 'go' | 'buy';

export interface PassLevel {
  /** On the disc: 7, or "50+". */
  level: number | string;
  reached: boolean;
  free: PassAwards;
  paid: PassAwards;
  /** Until then the paid awards lie under a lock, whatever their state. */
  bought: boolean;
  milestone?: boolean;
  /** Of a row with a goal: its tagged text, and what its button does. Without an action the stamp stands there. */
  goal?: { text: string; action: PassAction | null; label?: string };
}

const BUTTONS: Record<PassAction, ButtonFace> = {
  claim: { label: '領取', dot: true },
  go: { label: '前往', kind: 'secondary' },
  buy: { label: '繼續領取' },
};
const CELL = 88;
const INSET = 10;
const GOAL_ROOM = 36;

export interface PassLevelRow extends Named<typeof layout> {}

/**
 * A level of a pass with its free and its paid awards. A tap anywhere on it is the action `claim`; a row with a goal has a
 * button for its actions instead.
 */
export abstract class PassLevelRow<Source = unknown> extends RecordRow<Source, PassLevel, PassAction> {
  protected override readonly events: Events<PassAction> = { claim: 'E_RECEIVE', go: 'E_PATH', buy: 'E_BUY' };
  readonly freeList = new AwardStrip(CELL, 'center');
  readonly paidList = new AwardStrip(CELL);
  readonly stamp = new Stamp(true);
  /** It only shows what is to come: no red dots, and no taps. */
  isPreview = false;
  readonly hasGoal: boolean;
  private readonly rowHeight: number;

  constructor({ goal = false } = {}) {
    super();
    this.createView('PassLevelRow');
    const { stateBox } = this;
    this.hasGoal = stateBox.visible = goal;
    this.rowHeight = this.height;
    if (goal) this.height += GOAL_ROOM;
    this.addChildren(this.freeList, this.paidList);
    stateBox.addChild(this.stamp).pos(stateBox.width / 2, stateBox.height / 2);
    (goal ? this.button : this).on('click', this, this.onTap);
  }

  protected override reset(): void {
    this.freeList.rewind();
    this.paidList.rewind();
    this.stamp.reset();
  }

  protected draw(level: PassLevel): void {
    const { free, paid, bought, goal } = level;
    const columns = passColumns(this.width, this.hasGoal);
    const freeMark = this.markOf(free);
    const paidMark = bought ? this.markOf(paid) : 'locked';
    const isGrand = this.isPreview || !!level.milestone;
    const top = this.height - this.rowHeight;
    dressGround(this.ground, isGrand ? 'rowGrand' : [freeMark, paidMark].includes('due') ? 'rowOwn' : 'row');
    for (const [list, { x, width }] of [
      [this.freeList, columns.free],
      [this.paidList, columns.paid],
    ] as const) {
      list.pos(x + INSET, top + (this.rowHeight - CELL) / 2 - 1).width = width - 2 * INSET;
    }
    this.freeList.setAwards(free.awards, freeMark);
    this.paidList.setAwards(paid.awards, paidMark);
    const { graphics } = this.face;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'well', columns.paid.x, top + INSET, columns.paid.width, this.rowHeight - 2 * INSET);
    this.drawLevel(level, columns.level.width / 2 + 4, top + this.rowHeight / 2);
    if (this.isPreview) drawTag(graphics, '下一大獎', -2, -6);
    this.goalBox.left = this.isPreview ? columns.free.x + INSET : 24;
    writeIn(this.goalBox, goal?.text, { on: isGrand ? 'dark' : 'paper', size: 23, bold: true });
    const face = goal?.action && !this.isPreview ? BUTTONS[goal.action] : null;
    dressButton(this.button, face && { ...face, label: goal?.label ?? face.label });
    this.stamp.show(goal && !goal.action ? (goal.label ?? '已領取') : '');
  }

  private markOf({ state }: PassAwards): AwardMark {
    return state === 'waiting' || (state === 'due' && this.isPreview) ? 'none' : state;
  }

  private drawLevel({ level, reached }: PassLevel, x: number, y: number): void {
    const { graphics } = this.face;
    const text = String(level);
    const half = skins.stepOn.width / 2;
    const style = { font: 'title', size: text.length > 2 ? 24 : 32, color: paper[50] };
    TextureUtil.drawSkin(graphics, reached ? 'stepOn' : 'stepOff', x - half, y - half);
    graphics.fillText(text, x, y, { ...style, align: 'center', valign: 'middle' });
  }

  private onTap(): void {
    const action = this.hasGoal ? this.data?.goal?.action : 'claim';
    if (action && !this.isPreview) this.raise(action);
  }
}
