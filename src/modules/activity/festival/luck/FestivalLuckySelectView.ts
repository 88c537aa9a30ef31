import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import type layout from './FestivalLuckySelectView.layout';
import { FestivalLuckySelectViewItem, KEY } from './FestivalLuckySelectViewItem';

const DELETE = -1;
const NUMBERS = 3;
const GAP = 18;
const SLOT = 100;

export interface FestivalLuckySelectView extends Named<typeof layout> {}

/** A pad on which the player picks three different digits. */
export class FestivalLuckySelectView extends AbstractPopup {
  currSelectNum = [...GameData.festivalData.luckyNumber.luckySelectNums];
  private readonly keys = [1, 2, 3, 4, 5, 6, 7, 8, 9, 0, DELETE].map((num) => new FestivalLuckySelectViewItem(num));

  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    for (const [i, key] of this.keys.entries()) {
      this.keyBox.addChild(key).pos((i % 3) * (KEY.width + GAP), Math.floor(i / 3) * (KEY.height + GAP - 4));
    }
    this.on('E_SELECT', this, this.select);
    this.draw();
  }

  private select(num: number): void {
    if (num === DELETE) this.currSelectNum = this.currSelectNum.slice(0, -1);
    else if (this.currSelectNum.length < NUMBERS) this.currSelectNum = [...this.currSelectNum, num];
    this.draw();
  }

  private draw(): void {
    const { graphics } = this.numSp;
    graphics.clear();
    for (let i = 0; i < NUMBERS; i++) {
      const x = (i - 1) * (SLOT + GAP) - SLOT / 2;
      TextureUtil.drawSkin(graphics, 'well', x, 0, SLOT, SLOT);
      graphics.fillText(String(this.currSelectNum[i] ?? '-'), x + SLOT / 2, SLOT / 2, {
        font: 'title',
        size: 60,
        color: gold[700],
        align: 'center',
        valign: 'middle',
      });
    }
    for (const key of this.keys) key.showSelect(this.currSelectNum.includes(key.num));
  }
}
