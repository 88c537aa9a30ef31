import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import type { AwardItem } from '@/conf/item/AwardItem';
import { TipsView } from '@/core/ui';
import { Dispatcher, drawRichText, measureTextWidth } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { AbstractPopup } from '@/view';
import { NumSelectView } from '../control/NumSelectView';
import type layout from './ChooseAwardView.layout';
import { PickGrid } from './PickGrid';

const COLUMNS = 4;
/** More of them scroll, which the half row at the end shows. */
const MOST_ROWS = 3.5;
const GRID = { x: 36, y: 112, width: 600 };
/** From the grid to the foot of the popup, and what the count adds to that. */
const FOOT = 182;
const COUNT_ROOM = 76;
/** What the title's board takes beside the title. */
const BOARD_ROOM = 158;

export interface AwardChoice {
  awards: readonly AwardItem[];
  title?: string;
  /** With colour tags. */
  hint?: string;
  /** The index that is chosen at first. None by default. */
  first?: number;
  /** Below each of them its own name, or this text. */
  names?: boolean | string;
  /** Below that. */
  note?: (award: AwardItem, index: number) => string;
  /** The player also chooses how many, up to this. */
  maxCount?: number;
  confirmLabel?: string;
  /** Told when he confirms without a choice. Empty: nothing is. */
  noneText?: string;
  /** Those that can't be chosen: true, or a short reason. */
  barred?: (award: AwardItem, index: number) => boolean | string;
}

export interface ChooseAwardView extends Named<typeof layout> {}

/** The player chooses one of some awards. Confirming raises "E_CHOOSE" with its index and the count; closing is the mediator's. */
export class ChooseAwardView extends AbstractPopup {
  readonly grid: PickGrid<AwardItem>;
  readonly counter: NumSelectView | null;

  constructor(private readonly choice: AwardChoice) {
    super(true);
    const { awards, names, maxCount, note } = choice;
    const columns = Math.max(1, Math.min(COLUMNS, awards.length));
    const size = { columns, width: GRID.width, height: GRID.width };
    this.grid = new PickGrid({ single: true, notes: !!note, names: !!names, ...size });
    this.counter = maxCount === undefined ? null : new NumSelectView();
  }

  /** -1: none. */
  get chosenIndex(): number {
    return Number(this.grid.picked[0]?.key ?? -1);
  }

  get currNum(): number {
    return this.counter?.num ?? 1;
  }

  override createChildren(): void {
    super.createChildren();
    const { grid, counter, affirmBtn } = this;
    const { awards, first = -1, maxCount = 1, confirmLabel, barred, names, note } = this.choice;
    const name = typeof names === 'string' ? names : undefined;
    this.writeHead();
    this.addChild(grid).pos(GRID.x, GRID.y);
    grid.height = grid.heightFor(Math.min(MOST_ROWS, Math.ceil(awards.length / COLUMNS) || 1));
    // Two awards may be the same item.
    grid.setData(
      awards.map((item, key) => ({ key, item, name, barred: barred?.(item, key), note: note?.(item, key) })),
    );
    grid.pick([first]);
    grid.list.scrollTo(Math.max(0, first - COLUMNS));
    if (counter) this.countBox.addChild(counter).init(maxCount);
    this.pressLabel.y = grid.y + grid.height;
    this.height = grid.y + grid.height + FOOT + (counter ? COUNT_ROOM : 0);
    if (confirmLabel) affirmBtn.label = confirmLabel;
    affirmBtn.on('click', this, this.confirm);
  }

  private writeHead(): void {
    const { titleLabel, titleBoard } = this;
    const { title = titleLabel.text, hint = '可從以下獎勵中任選<#g>1<#n>種' } = this.choice;
    titleLabel.text = title;
    titleBoard.width = Math.max(titleBoard.width, measureTextWidth(title, titleLabel.fontSize, 'title') + BOARD_ROOM);
    drawRichText(this.hintView.graphics, TextUtil.parse(hint, null, TextUtil.colorBrightMap), 0, 0, {
      font: 'body',
      size: 24,
      color: onPaper.text,
      align: 'center',
      valign: 'middle',
    });
  }

  private confirm(): void {
    const { noneText = '請選擇獎勵' } = this.choice;
    if (this.chosenIndex >= 0) Dispatcher.dispatch(this, 'E_CHOOSE', this.chosenIndex, this.currNum);
    else if (noneText) TipsView.showAlert(noneText);
  }
}
