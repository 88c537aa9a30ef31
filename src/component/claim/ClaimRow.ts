import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper, paper, seal } from '@/component/layout/tokens';
import { List, measureTextWidth, Rect } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { type ButtonFace, dressButton, dressGround } from '../control/dress';
import { Stamp } from '../control/Stamp';
import { writeIn } from '../control/writeIn';
import type { ItemLike } from '../item/shown';
import { type Events, RecordRow } from '../list/RecordCell';
import { AwardStrip } from './AwardStrip';
import type layout from './ClaimRow.layout';

/** `go`: not reached, and a button leads there. `unreached` has a grey button, `locked` a lock. */
export type ClaimState = 'go' | 'unreached' | 'locked' | 'due' | 'received';

interface Progress {
  value: number;
  need: number;
  label?: string;
}

export interface Claim {
  state: ClaimState;
  awards: readonly ItemLike[];
  /** Tagged texts: the goal, and a second line. */
  text?: string;
  note?: string;
  /** On the button or the stamp, in place of the state's own word. */
  label?: string;
  progress?: Progress;
  /** On the disc at the left: 5 and 天. */
  step?: { value: number | string; unit?: string };
}

/** What all rows of a list have in common. It gives them their height. */
export interface ClaimLook {
  cellSize?: 70 | 88;
  /** Where the text stands, seen from the awards. */
  text?: 'above' | 'beside' | 'none';
  /** Of a text that stands beside. */
  textWidth?: number;
  /** Room for a second line above the awards. Beside them there always is. */
  note?: boolean;
  /** Room for the discs of steps. */
  steps?: boolean;
}

const BUTTONS: Partial<Record<ClaimState, ButtonFace>> = {
  go: { label: '前往', kind: 'secondary' },
  unreached: { label: '未達成', kind: 'off' },
  due: { label: '領取', dot: true },
};

const PADDING = 16;
const GAP = 12;
const STEP_ROOM = 84;
const STEP_LINE = 8;
/** Of a bar above the button, unless its numbers take more, with so much beside them. */
const BAR_WIDTH = 126;
const BAR_PADDING = 18;

function labelOf({ value, need, label }: Progress): string {
  const count = (num: number) => GameResource.getLongNumber(num, 10_000);
  return label ?? `${count(Math.min(value, need))}/${count(need)}`;
}

const isReached = ({ state }: Claim) => state === 'due' || state === 'received';

export interface ClaimRow extends Named<typeof layout> {}

/** A goal, its awards, and what the player can do about it. Actions: `claim` while it is due, `go` while it is not. */
export abstract class ClaimRow<Source = unknown> extends RecordRow<Source, Claim, 'claim' | 'go'> {
  protected override readonly events: Events<'claim' | 'go'> = { claim: 'E_RECEIVE', go: 'E_PATH' };
  readonly awardList: AwardStrip;
  readonly stamp = new Stamp();
  private readonly look: Required<ClaimLook>;
  private index = -1;

  constructor(look: ClaimLook = {}) {
    super();
    this.look = { cellSize: 88, text: 'above', textWidth: 190, note: false, steps: false, ...look };
    this.createView('ClaimRow');
    const { body, stateBox, textBox, noteBox, button } = this;
    const { cellSize, text, note, steps } = this.look;
    const above = text === 'above' ? textBox.height + (note ? noteBox.height : 0) : 0;
    this.height = above + Math.max(cellSize, text === 'above' ? 0 : 88) + 2 * PADDING;
    if (steps) body.left = STEP_ROOM;
    this.awardList = body.addChild(new AwardStrip(cellSize));
    this.awardList.y = Math.round((this.height + above - cellSize) / 2) - 1;
    stateBox.addChild(this.stamp).pos(stateBox.width / 2, stateBox.height / 2);
    button.clickHandler = () => this.raise(this.data?.state === 'due' ? 'claim' : 'go');
  }

  setListIndex(index: number): void {
    this.index = index;
    if (this.data) this.drawStep(this.data);
  }

  protected override reset(): void {
    this.awardList.rewind();
    this.stamp.reset();
  }

  protected draw(claim: Claim): void {
    const { state, label, progress } = claim;
    const face = BUTTONS[state];
    this.arrange(claim);
    dressGround(this.ground, state === 'due' ? 'rowOwn' : 'row');
    writeIn(this.textBox, claim.text, { size: 23, bold: true });
    writeIn(this.noteBox, claim.note, { size: 20, color: onPaper.soft });
    this.awardList.setAwards(claim.awards);
    dressButton(this.button, face ? { ...face, label: label ?? face.label } : null);
    this.lockImg.visible = state === 'locked';
    this.stamp.show(state === 'received' ? (label ?? '已領取') : '');
    this.progressBar.visible = !!progress;
    if (progress) this.drawProgress(progress);
    this.drawStep(claim);
  }

  private arrange({ text, note, progress }: Claim): void {
    const { look, textBox, noteBox, progressBar: bar, stateBox, awardList, height } = this;
    const isBeside = look.text === 'beside';
    awardList.x = textBox.x + (isBeside ? look.textWidth + GAP : 0);
    awardList.width = stateBox.x - GAP - awardList.x;
    stateBox.y = awardList.y + (look.cellSize - stateBox.height) / 2;
    if (isBeside) {
      textBox.width = noteBox.width = bar.width = look.textWidth;
      bar.x = textBox.x;
      const lines = [text && textBox, note && noteBox, progress && bar].filter((line) => !!line);
      let y = (height - lines.reduce((sum, line) => sum + line.height + 2, 0)) / 2;
      for (const line of lines) {
        line.y = Math.round(y) + (line === bar ? 3 : 0);
        y += line.height + 2;
      }
    } else {
      textBox.y = 10;
      noteBox.y = textBox.y + textBox.height - 2;
      const end = stateBox.x + stateBox.width;
      const numbers = progress ? measureTextWidth(labelOf(progress), bar.labelSize, 'body', true) : 0;
      bar.width = Math.max(BAR_WIDTH, Math.ceil(numbers) + 2 * BAR_PADDING);
      bar.pos(end + 1 - bar.width, PADDING);
      textBox.width = noteBox.width = (progress ? bar.x - GAP : end) - textBox.x;
      if (progress) stateBox.y = Math.max(stateBox.y, bar.y + bar.height + GAP);
    }
    this.button.hitArea = new Rect(-GAP / 2, -stateBox.y, stateBox.width + 2 * GAP, height);
  }

  private drawProgress(progress: Progress): void {
    const { value, need } = progress;
    this.progressBar.value = need > 0 ? value / need : 1;
    this.progressBar.label = labelOf(progress);
  }

  /**
   * Each row draws the line as far as its own edges, in the colour of the step that it leads to. None leads back to steps that
   * lie at the end of the list because they were taken.
   */
  private drawStep(claim: Claim): void {
    const { graphics, width, height } = this.stepBox;
    graphics.clear();
    if (!claim.step) return;
    const list = this.parent instanceof List ? this.parent : null;
    const [last, next] = [-1, 1].map((way) => list?.getItem(this.index + way));
    const middle = height / 2;
    const drawLine = (from: number, to: number, start: Claim, target: Claim) => {
      if (Number(start.step?.value) > Number(target.step?.value)) return;
      const color = isReached(target) ? seal[500] : paper.line;
      graphics.drawRect((width - STEP_LINE) / 2, from, STEP_LINE, to - from, color);
    };
    if (list && last != null) drawLine(-list.spaceY, middle, this.describe(last), claim);
    if (next != null) drawLine(middle, height, claim, this.describe(next));
    TextureUtil.drawSkin(graphics, isReached(claim) ? 'stepOn' : 'stepOff', 0, middle - width / 2);
    const { unit } = claim.step;
    const value = String(claim.step.value);
    const style = { font: 'title', color: paper[50], align: 'center', valign: 'middle' } as const;
    const size = value.length > 3 ? 18 : value.length > 2 ? 23 : 28;
    graphics.fillText(value, width / 2, middle - (unit ? 10 : 0), { ...style, size });
    if (unit) graphics.fillText(unit, width / 2, middle + 16, { ...style, size: 18 });
  }
}
