import { ink, paper } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, Sprite } from '@/engine';
import type { NotWhiteBlock } from './NotWhiteBlock';

const START = { font: 'title', size: 44, color: paper[50], align: 'center', valign: 'middle' } as const;
/** The notes of the scale follow each other; the paper between them has several pictures. */
const NOTES = 5;
const SHEETS = 4;

/** Raises "E_DOWN" with its block at the press: a game of quick fingers waits for no release. */
export class NotWhiteViewBlockItem extends Sprite {
  block!: NotWhiteBlock;

  constructor(
    width: number,
    height: number,
    private readonly column: number,
  ) {
    super();
    this.size(width, height);
    this.on('mousedown', this, () => Dispatcher.dispatch(this, 'E_DOWN', this.block));
  }

  draw(): void {
    const { block, graphics, width, height } = this;
    graphics.clear();
    // Until the pictures have come, ink and paper tell all that one needs.
    graphics.drawRect(0, 0, width, height, block.isBlack ? ink[900] : paper[50]);
    drawPicture(graphics, `ui/bg/music_${this.picture}.png`, 0, 0, width, height);
    if (block.isBlack && block.isStart && !block.isClick) graphics.fillText('開始', width / 2, height / 2, START);
  }

  private get picture(): string {
    const { isBlack, isClick, isStart, lineIndex } = this.block;
    if (isClick) return isBlack ? 'sounded_0' : 'missed_0';
    if (!isBlack) return `sheet_${(lineIndex * 3 + this.column) % SHEETS}`;
    return isStart ? 'start_0' : `note_${lineIndex % NOTES}`;
  }
}
