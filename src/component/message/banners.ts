import { gold, onDark, seal } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import type { ScrollStyle, WordArtStyle } from '@/core/ui';
import { clock, Ease, Image, Label, Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { isPlayerFree } from '@/model/service/common/quests/stage';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GameApp } from '@/view';
import { bands } from './bands';
import { pictureOf, showEffect } from './effects';
import { later } from './later';
import { placeOver } from './placeOver';
import { announce, type StoryBanner } from './turns';

const STAMP_MS = 240;
const STAY_MS = 760;
const GO_MS = 220;
/** Height of a banner within a parent, as a share of the parent's. */
const PLACE = 0.36;
const RISE = 40;
/** What most of them cover, and where they look for a free place: below the bar of a screen, and not far down. */
const ART = { width: 360, height: 90 };
const [TOP, REACH] = [112, 360];
const UNROLL_MS = 260;
/** The clip behind most banners. */
const BURST = 'text_normal_bomb';
const WORDS_BELOW = 30;

const isOfStory = (name: string): name is StoryBanner => name === 'quest_update' || name === 'quest_finish';

/**
 * Stamps a banner on the stage and lets it go again. Without a point it waits for its turn in the middle. One of the story is
 * sent away by whatever covers its scene, and who hasn't read it yet is told afterwards.
 */
function stampBanner(draw: () => Sprite, { parent, x, y, clip, end = null }: WordArtStyle, story?: StoryBanner): void {
  const [stampMs, stayMs, goMs] = [STAMP_MS, STAY_MS, GO_MS].map((ms) => SpeedUtil.transformTime(ms)) as number[];
  const length = stampMs! + stayMs! + goMs!;
  const layer = parent ?? GameApp.getInstance().messageLayer;
  const show = (comeAgain?: () => void) => {
    later(length, end);
    if (layer.destroyed) return;
    const box = layer.addChild(new Sprite());
    const banner = box.addChild(draw());
    box.mouseEnabled = banner.mouseEnabled = false;
    banner.anchorX = banner.anchorY = 0.5;
    const usualY = parent ? Math.round(parent.height * PLACE) : findBand();
    banner.pos(x ?? (parent ?? ClientConfig).width / 2, y ?? usualY);
    if (clip) showEffect(clip, box, banner.x, banner.y);
    banner.scale(2);
    Tween.from(banner, { alpha: 0 }, stampMs! / 2);
    Tween.to(banner, { scaleX: 1, scaleY: 1 }, stampMs!, Ease.backOut);
    const gone = () => box.destroy();
    Tween.to(banner, { alpha: 0, y: banner.y - RISE }, goMs!, Ease.sineIn, gone, stampMs! + stayMs!);
    if (!story) return;
    const readAt = clock.now + length / 2;
    box.frameLoop(1, null, () => {
      if (isPlayerFree()) return;
      box.destroy();
      if (clock.now < readAt) comeAgain?.();
    });
  };
  if (parent || x !== undefined) show();
  else announce({ ms: length, story, show });
}

/** The middle of a banner. Over a screen it keeps off what has just become better, if there is room near by. */
function findBand(): number {
  if (!GameApp.getInstance().hasPopup) return bands.banner;
  const { width, height } = ART;
  const [x, y] = [(ClientConfig.width - width) / 2, bands.banner - height / 2];
  return placeOver(ART, { x, y }, { xs: [x, x], ys: [TOP, y + REACH] }).y + height / 2;
}

/** Word art that announces a success. */
export function showTextTweenEffect(name: string, style: WordArtStyle = {}): void {
  const url = AssetsUtil.getTextEffectUrl(name);
  AssetsUtil.preLoad(url);
  stampBanner(() => new Image(url), { clip: BURST, ...style }, isOfStory(name) ? name : undefined);
}

/** How many times over a gain was multiplied. */
export function showCr(rate: number, y = ClientConfig.height / 2 - 100): void {
  stampBanner(() => write(`${rate}倍暴擊`, 64, gold[100]), { x: ClientConfig.width / 2, y, clip: BURST });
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
