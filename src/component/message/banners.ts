import { gold, onDark, seal } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { Command } from '@/core/mvc';
import type { ScrollStyle, WordArtStyle } from '@/core/ui';
import { clock, Ease, Image, Label, Sprite, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { isPlayerFree, whenFree } from '@/model/service/common/quests/stage';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { TextUtil } from '@/utils/TextUtil';
import { GameApp } from '@/view';
import { bands } from './bands';
import { pictureOf, showEffect } from './effects';
import { later } from './later';
import { isTelling, LOOK_MS } from './quiet';
import { announce, bannerLeft } from './turns';

const STAMP_MS = 240;
const STAY_MS = 760;
const GO_MS = 220;
/** Height of a banner within a parent, as a share of the parent's. */
const PLACE = 0.36;
const RISE = 40;
const UNROLL_MS = 260;
/** The clip behind most banners. */
const BURST = 'text_normal_bomb';
const WORDS_BELOW = 30;
/** They tell how the story goes on, and belong to its scene. */
const OF_SCENE = ['quest_update', 'quest_finish'];

/**
 * In the middle of the stage one comes after the other, and none over a story. What opens now may tell one. Who is late asks
 * for celebrations, too: one that he doesn't belong to may have begun meanwhile. To new features no banner belongs.
 */
function takeTurn(show: () => void, isLate = false): void {
  const isNewsOpen = !!GameData.profile.commonData.ejectedFeature;
  const isHeld =
    Command.opening.size > 0 || isTelling() || isNewsOpen || (isLate && GameApp.getInstance().isCelebrating);
  if (bannerLeft()) later(bannerLeft(), () => takeTurn(show, true));
  else if (isHeld) later(LOOK_MS, () => takeTurn(show, isLate));
  else show();
}

/**
 * Stamps a banner on the stage and lets it go again. Without a point it waits for its turn in the middle. One of the scene has
 * `comeAgain`: whatever covers that sends it away, and who hasn't read it yet is told afterwards.
 */
function stampBanner(
  banner: Sprite,
  { parent, x, y, offsetY = 0, clip, end = null }: WordArtStyle,
  comeAgain?: () => void,
): void {
  const [stampMs, stayMs, goMs] = [STAMP_MS, STAY_MS, GO_MS].map((ms) => SpeedUtil.transformTime(ms)) as number[];
  const length = stampMs! + stayMs! + goMs!;
  const layer = parent ?? GameApp.getInstance().messageLayer;
  const isInTurn = !parent && x === undefined;
  const box = new Sprite();
  box.mouseEnabled = banner.mouseEnabled = false;
  box.addChild(banner);
  const show = () => {
    if (comeAgain && !isPlayerFree()) {
      box.destroy();
      comeAgain();
      return;
    }
    if (isInTurn) announce(length);
    later(length, end);
    if (layer.destroyed) {
      box.destroy();
      return;
    }
    layer.addChild(box);
    banner.anchorX = banner.anchorY = 0.5;
    const usualY = parent ? Math.round(parent.height * PLACE) : bands.banner;
    banner.pos(x ?? (parent ?? ClientConfig).width / 2, (y ?? usualY) + offsetY);
    if (clip) showEffect(clip, box, banner.x, banner.y);
    banner.scale(2);
    Tween.from(banner, { alpha: 0 }, stampMs! / 2);
    Tween.to(banner, { scaleX: 1, scaleY: 1 }, stampMs!, Ease.backOut);
    const gone = () => box.destroy();
    Tween.to(banner, { alpha: 0, y: banner.y - RISE }, goMs!, Ease.sineIn, gone, stampMs! + stayMs!);
    if (!comeAgain) return;
    const readAt = clock.now + length / 2;
    box.frameLoop(1, null, () => {
      if (isPlayerFree()) return;
      box.destroy();
      if (clock.now < readAt) comeAgain();
    });
  };
  if (isInTurn) takeTurn(show);
  else show();
}

/** Word art that announces a success. */
export function showTextTweenEffect(name: string, style: WordArtStyle = {}): void {
  const stamp = (comeAgain?: () => void) =>
    stampBanner(new Image(AssetsUtil.getTextEffectUrl(name)), { clip: BURST, ...style }, comeAgain);
  if (OF_SCENE.includes(name)) whenFree(name, () => stamp(() => showTextTweenEffect(name, style)));
  else stamp();
}

/** How many times over a gain was multiplied. */
export function showCr(rate: number, y = ClientConfig.height / 2 - 100): void {
  stampBanner(write(`${rate}倍暴擊`, 64, gold[100]), { x: ClientConfig.width / 2, y, clip: BURST });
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
