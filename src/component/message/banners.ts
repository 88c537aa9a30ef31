import { gold, onDark, seal } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { Command } from '@/core/mvc';
import type { ScrollStyle } from '@/core/ui';
import { type Callback, clock, Ease, Image, Label, Sprite, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { TextUtil } from '@/utils/TextUtil';
import { GameApp } from '@/view';
import { bands } from './bands';
import { pictureOf, showEffect } from './effects';
import { later } from './later';
import { isTelling, LOOK_MS } from './quiet';

const STAMP_MS = 240;
const STAY_MS = 760;
const GO_MS = 220;
/** Height of a banner within a parent, as a share of the parent's. */
const PLACE = 0.36;
const RISE = 40;
const UNROLL_MS = 260;
const WORDS_BELOW = 30;

interface Stamp {
  parent: Sprite | null;
  /** NaN: in the middle. */
  x: number;
  y: number;
  offsetY?: number;
  /** The clip behind it. */
  style?: string;
  end: Callback;
}

/** When the last banner in the middle of the stage has gone: two at once could not be read. */
let freeAt = 0;

export const isAnnouncing = () => clock.now < freeAt;

/**
 * In the middle of the stage one comes after the other, and none over a story. What opens now may tell one. Who is late asks
 * for celebrations, too: one that he doesn't belong to may have begun meanwhile. To new features no banner belongs.
 */
function takeTurn(length: number, show: () => void, isLate = false): void {
  const wait = freeAt - clock.now;
  const isNewsOpen = !!GameData.profile.commonData.ejectedFeature;
  const isHeld =
    Command.opening.size > 0 || isTelling() || isNewsOpen || (isLate && GameApp.getInstance().isCelebrating);
  if (wait > 0) later(wait, () => takeTurn(length, show, true));
  else if (isHeld) later(LOOK_MS, () => takeTurn(length, show, isLate));
  else {
    freeAt = clock.now + length;
    show();
  }
}

/** Stamps a banner on the stage and lets it go again. Without a point it waits for its turn in the middle. */
function stampBanner(banner: Sprite, { parent, x, y, offsetY = 0, style = '', end }: Stamp): void {
  const [stampMs, stayMs, goMs] = [STAMP_MS, STAY_MS, GO_MS].map((ms) => SpeedUtil.transformTime(ms)) as number[];
  const length = stampMs! + stayMs! + goMs!;
  const layer = parent ?? GameApp.getInstance().messageLayer;
  const show = () => {
    later(length, end);
    if (layer.destroyed) {
      banner.destroy();
      return;
    }
    layer.addChild(banner);
    banner.mouseEnabled = false;
    banner.anchorX = banner.anchorY = 0.5;
    const usualY = parent ? Math.round(parent.height * PLACE) : bands.banner;
    banner.pos(
      Number.isNaN(x) ? (parent ? parent.width : ClientConfig.width) / 2 : x,
      (Number.isNaN(y) ? usualY : y) + offsetY,
    );
    if (style) showEffect(style, layer, banner.x, banner.y);
    banner.scale(2);
    Tween.from(banner, { alpha: 0 }, stampMs! / 2);
    Tween.to(banner, { scaleX: 1, scaleY: 1 }, stampMs!, Ease.backOut);
    const gone = () => banner.destroy();
    Tween.to(banner, { alpha: 0, y: banner.y - RISE }, goMs!, Ease.sineIn, gone, stampMs! + stayMs!);
  };
  if (!parent && Number.isNaN(x)) takeTurn(length, show);
  else show();
}

/** Word art that announces a success, in a style that names the clip behind it. */
export function showTextTweenEffect(
  url: string,
  style: string,
  parent: Sprite | null = null,
  x = Number.NaN,
  y = Number.NaN,
  offsetY = 0,
  end: Callback = null,
): void {
  stampBanner(new Image(url), { parent, x, y, offsetY, style, end });
}

/** How many times over a gain was multiplied. */
export function showCr(rate: number, parent: Sprite | null = null, x = Number.NaN, y = Number.NaN): void {
  stampBanner(write(`${rate}倍暴擊`, 64, gold[100]), { parent, x, y, style: 'text_normal_bomb', end: null });
}

/** Word art with a number that counts up below it. */
export function showTextNumberTweenEffect(
  url: string,
  from: number,
  to: number,
  parent: Sprite | null = null,
  x = Number.NaN,
  y = Number.NaN,
  end: Callback = null,
): void {
  const banner = new Sprite();
  const number = write(String(from), 52, gold[100]);
  const picture = banner.addChild(new Image(url));
  picture.on('loaded', banner, () => number.pos((picture.width - number.width) / 2, picture.height));
  banner.addChild(number);
  const count = { value: from };
  const ms = SpeedUtil.transformTime(STAY_MS);
  Tween.to(count, { value: to }, ms, Ease.sineOut).update = () => {
    number.text = String(Math.round(count.value));
  };
  stampBanner(banner, { parent, x, y, end });
}

/** A banner that unrolls from its middle, stays, and rolls up again. */
export function showScrollTextEffect(x: number, y: number, style: ScrollStyle, parent: Sprite | null = null): void {
  const { bg = '', text = '', textStr = '', fontSize = 24, fontColor = onDark.text, offsetY = 0 } = style;
  const banner = (parent ?? GameApp.getInstance().messageLayer).addChild(new Sprite());
  banner.mouseEnabled = false;
  banner.pos(x, y).scale(0, 1);
  banner.addChildren(pictureOf(bg), pictureOf(text));
  const words = banner.addChild(TextUtil.createHtmlDivElement(fontSize, false, fontColor));
  words.innerHTML = TextUtil.parse(textStr);
  words.anchorX = 0.5;
  words.y = WORDS_BELOW + offsetY;
  const ms = SpeedUtil.transformTime(UNROLL_MS);
  const stay = SpeedUtil.transformTime(style.stayDuration ?? STAY_MS);
  Tween.to(banner, { scaleX: 1 }, ms, Ease.cubicOut);
  Tween.to(banner, { scaleX: 0, alpha: 0 }, ms, Ease.cubicIn, () => banner.destroy(), ms + stay);
  later(ms * 2 + stay, style.complete);
}

function write(text: string, size: number, color: string): Label {
  const label = new Label(text);
  return Object.assign(label, { font: 'title', fontSize: size, color, stroke: 9, strokeColor: seal[700] });
}
