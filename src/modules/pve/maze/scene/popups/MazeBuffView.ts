import { ListCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink, onDark, onPaper } from '@/component/layout/tokens';
import { drawPicture, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { MazeBuff } from '@/model/meta/maze/MazeBuff';
import { AbstractPopup } from '@/view';
import type layout from './MazeBuffView.layout';

const [WIDTH, HEIGHT, ICON] = [496, 96, 76];
/** Room for so many at the least and at the most; more of them scroll. */
const [LEAST, MOST] = [2, 6];
const FRAME = 92;

/** One blessing: how often it was given, and what it does. */
class MazeBuffViewItem extends ListCell<MazeBuff> {
  private readonly nameBox = this.addChild(new Sprite()).pos(110, 12).size(360, 34);
  private readonly descBox = this.addChild(new Sprite()).pos(110, 48).size(370, 34);

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
  }

  protected draw(buff: MazeBuff): void {
    const { graphics } = this;
    const { assets, name, desc } = buff.getTemplate();
    const count = { font: 'body', size: 20, bold: true, color: onDark.text, stroke: ink[900] } as const;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'row', 0, 0, WIDTH, HEIGHT);
    drawPicture(graphics, AssetsUtil.getMazeBuffIconUrl(assets), 16, 10, ICON, ICON);
    if (buff.count > 1) graphics.fillText(`x${buff.count}`, 92, 86, { ...count, align: 'right', valign: 'bottom' });
    writeIn(this.nameBox, name, { size: 25, font: 'title', color: onPaper.number });
    writeIn(this.descBox, desc, { size: 21 });
  }
}

export interface MazeBuffView extends Named<typeof layout> {}

/** The blessings of this run. */
export class MazeBuffView extends AbstractPopup {
  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.buffListView.itemRender = MazeBuffViewItem;
    GameData.mazeData.on('BUFF_UPDATE', this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { buffList } = GameData.mazeData;
    this.height = Math.max(LEAST, Math.min(MOST, buffList.length)) * (HEIGHT + 12) + FRAME;
    this.buffListView.array = buffList;
    this.nothingView.visible = !buffList.length;
  }
}
