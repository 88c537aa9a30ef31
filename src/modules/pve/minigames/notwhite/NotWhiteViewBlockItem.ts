import { gold, ink, paper, seal } from '@/component/layout/tokens';
import { Dispatcher, Sprite } from '@/engine';
import type { NotWhiteBlock } from './NotWhiteBlock';

/** How far its two lines lie within a tile of ink. */
const RIMS = [10, 18];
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
    if (isBlack && !isClick) {
      const [outer, inner] = RIMS;
      graphics.drawRect(outer, outer, width - 2 * outer, height - 2 * outer, null, isStart ? seal[500] : gold[500], 2);
      graphics.drawRect(inner, inner, width - 2 * inner, height - 2 * inner, null, ink[700], 2);
    }
    if (isBlack && isStart) graphics.fillText('開始', width / 2, height / 2, START);
  }
}
