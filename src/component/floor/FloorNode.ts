import { skinGrid, skins, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onPaper, seal } from '@/component/layout/tokens';
import { drawPicture, drawRichText, Image, measureRichText, Rect, Sprite, stamp, View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { showRedDot } from '../control/showRedDot';
import { writeIn } from '../control/writeIn';

/** A floor as its house shows it. */
export interface Floor {
  key: number;
  picture: string;
  name: string;
  isOpen: boolean;
  isSelected: boolean;
  /** A tagged text in a speech bubble, such as what opens the floor. */
  note?: string;
  dot?: boolean;
}

const HOUSE = { width: 180, height: 198 };
const PLATE = { width: 104, height: 36 };
const BUBBLE = { height: 44, padding: 14, gap: 6 };
const GROWN = 1.14;

/** One floor of a `FloorChain`. Its point is the middle of its foot. */
export class FloorNode extends View {
  private readonly house = this.addChild(new Image());
  private readonly plate = this.addChild(new Sprite());
  private readonly nameBox = this.plate.addChild(new Sprite());
  private readonly lock = this.addChild(new Image(skinUrl('lock')));
  private readonly bubble = this.addChild(new Sprite());

  /** `isBubbleBelow`: where there is no room above the roof. */
  constructor(private readonly isBubbleBelow = false) {
    super();
    const { width, height } = HOUSE;
    this.house
      .size(width, height)
      .pivot(width / 2, height)
      .pos(0, 12);
    this.plate.pos(-PLATE.width / 2, -8);
    this.nameBox.size(PLATE.width - 12, PLATE.height).pos(6, 0);
    this.lock.pivot(skins.lock.width / 2, skins.lock.height).pos(0, -10);
    this.hitArea = new Rect(-width / 2, -height + 30, width, height + 4);
  }

  show({ key, picture, name, isOpen, isSelected, note, dot }: Floor): void {
    this.name = `floor${key}`;
    this.house.skin = picture;
    this.house.scale(isSelected ? GROWN : 1);
    this.lock.visible = !isOpen;
    this.plate.graphics.clear();
    TextureUtil.drawSkin(this.plate.graphics, isSelected ? 'input' : 'plate', 0, 0, PLATE.width, PLATE.height);
    const color = isSelected ? seal[500] : gold[100];
    writeIn(this.nameBox, name, { on: 'dark', font: 'title', size: 23, align: 'center', color });
    showRedDot(this, !!dot, PLATE.width / 2, -4);
    this.drawBubble(note);
  }

  /** It has just opened. */
  celebrate(): void {
    stamp(this.house);
    stamp(this.plate);
  }

  private drawBubble(note = ''): void {
    const { bubble, isBubbleBelow } = this;
    const { height, padding, gap } = BUBBLE;
    bubble.graphics.clear();
    if (!note) return;
    const markup = TextUtil.parse(note, null, TextUtil.colorBrightMap);
    const style = {
      font: 'body',
      size: 20,
      bold: true,
      color: onPaper.text,
      valign: 'middle',
      align: 'center',
    } as const;
    const width = Math.ceil(measureRichText(markup, style).width) + 2 * padding;
    const y = isBubbleBelow ? PLATE.height + gap : -HOUSE.height + 22;
    drawPicture(bubble.graphics, skinUrl('bubble'), -width / 2, y, width, height, { grid: skinGrid('bubble') });
    if (!isBubbleBelow) {
      TextureUtil.drawSkin(bubble.graphics, 'bubbleTail', -skins.bubbleTail.width / 2, y + height - 4);
    }
    drawRichText(bubble.graphics, markup, 0, y + height / 2, style);
  }
}
