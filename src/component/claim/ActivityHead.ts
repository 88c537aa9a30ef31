import { skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, ink, onDark, paper } from '@/component/layout/tokens';
import { CommonRuleView } from '@/core/ui';
import { Button, type Callback, Image, measureRichText, measureTextWidth, Rect, Sprite, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameApp } from '@/view';
import { CountDownView } from '../control/CountDownView';
import { fillParent } from '../control/dress';
import { writeIn } from '../control/writeIn';
import { drift } from '../decoration/motions';
import { CurrencyView } from '../item/CurrencyView';

export interface ActivityLook {
  picture: string;
  /** How far down the picture is shown. This line keeps to the head's foot, whatever the stage's height. */
  pictureFoot?: number;
  /** What a high stage keeps of the picture's width: 0 its left end, 1 its right one, where figures stand. Else its middle. */
  focus?: number;
  title: string;
  /** From left to right, for long titles and low heads. */
  across?: boolean;
  /** The character of the seal. */
  mark?: string;
  /** The id of the rule behind the question mark. */
  rule?: number;
  /** A tagged text. */
  hint?: string;
  /** The id of an item. */
  currency?: number;
}

export interface TimeLeft {
  /** Has the time at "{0}". */
  pattern?: string;
  format?: (ms: number) => string;
  /** Runs once, when there is none left. */
  end?: Callback;
}

/** Paintings that fill the stage have their disc and their peaks above this line. */
const PICTURE_FOOT = 680;
/** The picture goes on behind the corners of the panel below. */
const OVERLAP = 30;
const MARGIN = 34;
const TITLE_SIZE = 78;
/** A title across keeps to the left half of the picture, until its characters would get too small. */
const ACROSS = { room: 310, least: 48, most: 64 };
const SEAL = 46;
const LINE = 44;
/** In one line with the currency and the rule: whoever stands in the picture ends below it. Else below the player's own goods. */
const TIME_Y = { alone: 49, withGoods: 92 };
const GAP = 8;
/** The pictures' figures stand to the right of it. A hint that is longer takes two lines. */
const HINT_END = 404;
const HINT = { size: 22, padding: 14, twoLines: 74 };
/** Bands of mist that cross the foot of the picture: how far above it they lie, and how many pixels they go in a tick. */
const MISTS = [
  { x: 60, lift: 128, speed: 0.22, scale: 1, alpha: 0.26 },
  { x: 430, lift: 70, speed: -0.34, scale: 1.3, alpha: 0.34 },
];

/** The top of an activity's page: its picture and name, and how long it lasts. It fills the box that it is added to. */
export class ActivityHead extends View {
  private readonly window = this.addChild(new Sprite());
  private readonly picture = this.window.addChild(new Image());
  private readonly mists = MISTS.map(() => this.window.addChild(new Image(AssetsUtil.getForeGround('mist'))));
  /** For what stands in the picture: figures, sparkles. Its point is the left end of the head's foot. */
  readonly scene = this.addChild(new Sprite());
  private readonly titleView = this.addChild(new Sprite());
  private readonly hintGround = this.addChild(new Sprite());
  private readonly hintBox = this.addChild(new Sprite());
  readonly timeView = this.addChild(new CountDownView());
  readonly currencyView = this.addChild(new CurrencyView());
  readonly ruleBtn = this.addChild(new Button(skinUrl('rule')));
  private hint = '';
  /** Where the time and the hint begin, beside an upright title. */
  private linesX = MARGIN;

  constructor(private readonly look: ActivityLook) {
    super();
    const { picture, rule = 0, hint = '', currency = 0 } = look;
    Object.assign(this.ruleBtn, { name: 'ruleBtn', visible: rule > 0, right: 20, top: 20 });
    Object.assign(this.currencyView, { itemId: currency, right: rule ? 90 : 20, top: 27 });
    this.ruleBtn.clickHandler = () => CommonRuleView.alert(rule);
    this.timeView.visible = false;
    this.timeView.anchorX = 0;
    this.hint = hint;
    this.picture.on('loaded', this, this.placePicture);
    this.picture.skin = picture;
    for (const [i, { x, speed, scale, alpha }] of MISTS.entries()) {
      const mist = this.mists[i].pos(x, 0).scale(scale);
      mist.alpha = alpha;
      drift(mist, speed);
    }
    fillParent(this);
    follow(this, GameData.uiStatus, this.arrange);
  }

  /** `stopTime`: of the server. 0 takes the line away. */
  setTime(stopTime: number, { pattern = '剩餘時間：<#g>{0}<#n>', format, end }: TimeLeft = {}): void {
    this.timeView.visible = stopTime > 0;
    this.timeView.setData(stopTime, pattern, format, stopTime > 0 ? end : null, skinUrl('veil'), {
      color: onDark.text,
    });
    this.arrange();
  }

  setHint(hint: string): void {
    this.hint = hint;
    this.arrange();
  }

  override changeSize(): void {
    super.changeSize();
    this.arrange();
  }

  private arrange(): void {
    if (!this.hasWidth || !this.hasHeight) return;
    const { height } = this;
    const { across } = this.look;
    this.scene.y = height;
    this.placePicture();
    this.titleView.graphics.clear();
    if (!across) this.writeUpright(height - 34);
    const hasGoods = !!GameApp.getInstance().mainView && GameData.uiStatus.resFlag.visible;
    // Pages with a title across are full up to the goods.
    const isBelowTitle = across && hasGoods && this.timeView.visible;
    const foot = height - 26 - (isBelowTitle ? LINE : 0);
    const hintY = foot - this.writeHint(foot);
    if (across) this.writeAcross(hintY - GAP);
    const timeY = hasGoods ? TIME_Y.withGoods : TIME_Y.alone;
    this.timeView.pos(this.linesX, isBelowTitle ? foot + LINE / 2 : timeY);
  }

  /** Over its lower end, on a veil as wide as it needs. Gives its height. */
  private writeHint(end: number): number {
    const { hint, hintBox, hintGround } = this;
    const { size, padding, twoLines } = HINT;
    hintGround.graphics.clear();
    writeIn(hintBox, '');
    if (!hint) return 0;
    const room = HINT_END - this.linesX - 2 * padding;
    const { width } = measureRichText(TextUtil.parse(hint), { font: 'body', size, color: onDark.text });
    const height = width > room ? twoLines : LINE;
    hintBox.size(Math.min(room, Math.ceil(width) + 1), height - GAP).pos(this.linesX + padding, end - height);
    writeIn(hintBox, hint, { on: 'dark', size, wraps: true });
    TextureUtil.drawSkin(hintGround.graphics, 'veil', 0, 0, hintBox.width + 2 * padding, hintBox.height);
    hintGround.pos(this.linesX, hintBox.y);
    return height;
  }

  private placePicture(): void {
    const { picture, width } = this;
    const { pictureFoot = PICTURE_FOOT, focus = 0.5 } = this.look;
    if (!picture.source || !this.hasHeight) return;
    const height = this.height + OVERLAP;
    const foot = Math.min(pictureFoot, picture.height);
    const scale = Math.max(width / picture.width, height / foot);
    picture.scale(scale).pos((width - picture.width * scale) * focus, height - foot * scale);
    for (const [i, { lift }] of MISTS.entries()) this.mists[i].y = height - OVERLAP - lift;
    this.window.scrollRect = new Rect(0, 0, width, height);
  }

  /** The characters are as large as the head has room for. */
  private writeUpright(foot: number): void {
    const letters = [...this.look.title];
    const end = foot - (this.look.mark ? SEAL + GAP : 0);
    const step = Math.min(TITLE_SIZE * 1.1, (end - 2 * GAP) / letters.length);
    const size = Math.floor(step / 1.1);
    const x = MARGIN + Math.max(size, SEAL) / 2;
    for (const [i, letter] of letters.entries()) this.write(letter, x, end - (letters.length - i - 0.5) * step, size);
    this.drawSeal(x, foot - SEAL / 2);
    this.linesX = 2 * x - GAP;
  }

  private writeAcross(foot: number): void {
    const { title } = this.look;
    const size = Math.max(ACROSS.least, Math.min(ACROSS.most, Math.floor(ACROSS.room / title.length)));
    const width = measureTextWidth(title, size, 'title');
    const y = foot - size * 0.6;
    this.write(title, MARGIN + width / 2, y, size);
    this.drawSeal(MARGIN + width + 2 * GAP + SEAL / 2, y + GAP);
    this.linesX = MARGIN;
  }

  private write(text: string, x: number, y: number, size: number): void {
    const style = { font: 'title', size, color: gold[100], stroke: ink[900] };
    this.titleView.graphics.fillText(text, x, y, { ...style, align: 'center', valign: 'middle' });
  }

  private drawSeal(x: number, y: number): void {
    const { mark } = this.look;
    const { graphics } = this.titleView;
    if (!mark) return;
    TextureUtil.drawSkin(graphics, 'sealMark', x - SEAL / 2, y - SEAL / 2, SEAL, SEAL);
    graphics.fillText(mark, x, y, { font: 'title', size: 24, color: paper[50], align: 'center', valign: 'middle' });
  }
}
