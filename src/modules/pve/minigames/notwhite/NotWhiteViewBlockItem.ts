import { ink, paper } from '@/component/layout/tokens';
import { Dispatcher, Sprite } from '@/engine';
import type { NotWhiteBlock } from './NotWhiteBlock';

const TAPPED = { black: '#a0a0a0', white: '#FF4A4A' };
const START = { font: 'title', size: 44, color: paper[50], align: 'center', valign: 'middle' } as const;

/** Raises "E_DOWN" with its block at the press: a game of quick fingers waits for no release. */
export class NotWhiteViewBlockItem extends Sprite {
  block!: NotWhiteBlock;

  constructor(width: number, height: number) {
    super();
    this.size(width, height);
    this.on('mousedown', this, () => Dispatcher.dispatch(this, 'E_DOWN', this.block));
  }

  draw(): void {
    const { block, graphics, width, height } = this;
    const { isBlack, isClick, isStart } = block;
    const color = isClick ? TAPPED[isBlack ? 'black' : 'white'] : isBlack ? ink[900] : paper[50];
    graphics.clear();
    graphics.drawRect(0, 0, width, height, color, paper.line, 1);
    if (isBlack && isStart) graphics.fillText('開始', width / 2, height / 2, START);
  }
}
