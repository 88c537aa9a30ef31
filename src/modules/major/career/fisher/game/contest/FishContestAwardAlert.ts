import { ResultPopup } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import type { SkinName } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { drawPicture, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { FishCatch } from '@/model/meta/career/FishCatch';
import { getFishScore } from '@/model/meta/career/fishScore';
import { GameResource } from '@/utils/GameResource';
import { weightText } from '../../fishWords';

const [WIDTH, HIGH] = [360, 220];

/** A catch in the contest, and what it is worth there. */
export class FishContestAwardAlert extends ResultPopup {
  constructor(private readonly caught: FishCatch) {
    super({ frame: 'card', title: '收穫', handler: caught.handler });
  }

  override createChildren(): void {
    super.createChildren();
    const { item } = this.caught;
    const { target, color, name } = item.getTemplate();
    const card = new Sprite().size(WIDTH, HIGH + 130);
    const { graphics } = card;
    const text = (words: string, y: number, size: number, ink: string) =>
      graphics.fillText(words, WIDTH / 2, y, { font: 'title', size, color: ink, align: 'center' });
    drawPicture(graphics, AssetsUtil.getFisherUrl(`photo_${target}.png`), 8, 8, WIDTH - 16, HIGH - 16);
    TextureUtil.drawSkin(graphics, `cardFrame${qualityIndex(color)}` as SkinName, 0, 0, WIDTH, HIGH);
    text(name, HIGH + 10, 32, item.getTemplate().getHexColorInBright());
    text(weightText(item), HIGH + 54, 22, onPaper.soft);
    text(GameResource.fill('積分+{0}', getFishScore(item)), HIGH + 88, 28, onPaper.number);
    this.stack(card);
  }
}
