import { ColorTemplate } from '@/conf/item/ColorTemplate';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { escapeText, type InlineImage, imageTag, RichText } from '@/engine';
import { UIUtil } from './UIUtil';

export type ColorMap = Record<string, string>;
const PRICE_ICON = 30;
const PRICE_ICON_SMALL = 28;

/** Where a tap on a link leads, by its path. */
const paths: Record<string, (...values: string[]) => void> = {};

/**
 * The tags of the game's texts: "<#g>" begins a colour by its key, "<#fff799>" one by its value, "<#n>" (in some texts
 * only "#n") goes back to the colour before; "<rt:path,name,argument>…</rt>" is a link. "<#br>" is a colour, "<br>" a break.
 * What fills a pattern may bring its own "#" to a colour.
 */
const TAG = /<#n>|#n(?!\w)|<#{1,2}(\w+)\s*>|<(g|o|qg|c|r|y)>|<rt:path,([^<>]*)>|<\/rt>/g;

/** The game's rich texts. */
export class TextUtil {
  /** For texts on dark ground. */
  static readonly colorDarkMap: ColorMap = {
    g: '#71FF45',
    o: '#FF9C27',
    qg: '#82FF30',
    c: '#FFF5D4',
    r: '#FF4A4A',
    y: '#FFF799',
    b: '#5EC8FF',
    p: '#E08BFF',
    br: '#FFD9A0',
  };

  /** For texts on paper. */
  static readonly colorBrightMap: ColorMap = {
    g: '#147514',
    o: '#DF770F',
    qg: '#0E9D14',
    c: '#884C17',
    r: '#A00F00',
    y: '#B87A00',
    b: '#1F6FB5',
    p: '#9A3CC8',
    br: '#8E4010',
  };

  /** Turns the game's tags into the markup of `RichText`. Fill placeholders first: they may stand within a tag. */
  static parse(text: string, defColor?: string | null, colorMap: ColorMap | null = TextUtil.colorDarkMap): string {
    const colors = colorMap ?? TextUtil.colorDarkMap;
    let open = 0;
    const markup = String(text ?? '').replace(TAG, (tag, color, bareColor, link) => {
      if (link !== undefined) return `<a href="${escapeText(link)}">`;
      if (tag === '</rt>') return '</a>';
      const key: string | undefined = color ?? bareColor;
      if (key !== undefined) {
        open++;
        return fontTag(colors[key] ?? (/^[0-9a-f]{6}$/i.test(key) ? `#${key}` : null));
      }
      if (open) {
        open--;
        return '</font>';
      }
      // One end too many says nothing; without its brackets it is text.
      return tag === '<#n>' ? '' : tag;
    });
    const whole = markup + '</font>'.repeat(open);
    return defColor ? `${fontTag(defColor)}${whole}</font>` : whole;
  }

  /** Makes what a player wrote safe within a tagged text: all its signs show as they are. */
  static escape(text: string): string {
    return escapeText(text).replaceAll('#n', '&#35;n');
  }

  /** A box for rich text: set its `style.width` and `innerHTML`, then read `contextHeight`. Its links lead somewhere. */
  static createHtmlDivElement(
    size: number,
    wordWrap: boolean,
    color: string,
    align: 'left' | 'center' | 'right' = 'left',
    valign: 'top' | 'middle' | 'bottom' = 'top',
  ): RichText {
    const box = new RichText();
    Object.assign(box.style, { fontSize: size, wordWrap, color, align, valign });
    box.on('link', box, TextUtil.followLink);
    return box;
  }

  /** Follows "name" or "name,value,…". A path that is unknown leads nowhere. */
  static followLink(link: string): void {
    const [name, ...values] = link.split(',');
    if (Object.hasOwn(paths, name)) paths[name](...values);
  }

  /** Says where the links and buttons of this name lead. */
  static registerLink(name: string, follow: (...values: string[]) => void): void {
    paths[name] = follow;
  }

  /** A price: the item's icon and its count in the colour. */
  static getSmallPriceText(count: number | string, itemId: number, color: string, small = false): string {
    const size = small ? PRICE_ICON_SMALL : PRICE_ICON;
    const icon = imageTag({ src: UIUtil.getSmallItemUrl(itemId), width: size, height: size, right: 4 });
    return `${icon}<${color.trim()}>${count}<#n>`;
  }

  /** A picture in the line. Without a size it keeps its own; dx and dy move it without taking room. */
  static createImageText(url: string, atlas = '', width = 0, height = 0, dx = 0, dy = 0, gap = 0): string {
    const image: InlineImage = { src: url };
    if (atlas) image.atlas = atlas;
    if (width) image.width = width;
    if (height) image.height = height;
    if (dx) image.dx = dx;
    if (dy) image.dy = dy;
    if (gap) image.right = gap;
    return imageTag(image);
  }

  static createItemImageText(itemId: number): string {
    return TextUtil.createImageText(UIUtil.getSmallItemUrl(itemId), '', PRICE_ICON, PRICE_ICON);
  }

  /** Name and count in the colour of the quality, for announcements. */
  static getItemShowText(item: { num: number; getTemplate(): ItemTemplate }): string {
    const { name, color } = item.getTemplate();
    const count = item.num > 1 ? `x${item.num}` : '';
    return `<${ColorTemplate.getHexColor(color)}>${TextUtil.escape(name)}${count}<#n>`;
  }
}

/** Without a colour the one at hand goes on, so that its end tag still has something to close. */
function fontTag(color: string | null): string {
  return color ? `<font color="${color}">` : '<font>';
}
