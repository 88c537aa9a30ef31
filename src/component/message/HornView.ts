import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { Ease, Rect, Tween, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { TextUtil } from '@/utils/TextUtil';
import { GameApp } from '@/view';
import type layout from './HornView.layout';

/** Pixels a second, as fast as one reads along. */
const SPEED = 110;
/** Below the buttons at the top of the scene. */
const PLACE = 306;

export interface HornView extends Named<typeof layout> {}

/** News for everybody, running across the top of the stage one after the other. */
export class HornView extends View {
  /** The horn that runs now. Whoever calls it off clears it, hides the bar and asks for the next. */
  static current: { content: string; endTime?: number } | null = null;
  private static instance: HornView | null = null;

  static showNext(): void {
    if (HornView.current) return;
    const { unreadHornList } = GameData.chatData;
    do HornView.current = unreadHornList.shift() ?? null;
    while (HornView.current?.endTime && HornView.current.endTime < DateUtil.now());
    if (HornView.current) HornView.show(HornView.current.content);
  }

  static hide(): void {
    HornView.instance?.destroy();
    HornView.instance = null;
  }

  private static show(content: string): void {
    HornView.hide();
    HornView.instance = GameApp.getInstance().messageLayer.addChild(new HornView(content));
  }

  private constructor(private readonly content: string) {
    super();
    this.mouseEnabled = false;
  }

  override createChildren(): void {
    super.createChildren();
    this.createView('HornView');
    this.pos((ClientConfig.width - this.width) / 2, PLACE);
    const { window, content } = this;
    window.scrollRect = new Rect(0, 0, window.width, window.height);
    const text = window.addChild(TextUtil.createHtmlDivElement(22, false, onDark.text));
    text.innerHTML = TextUtil.parse(content);
    text.x = window.width;
    const way = window.width + text.contextWidth;
    Tween.to(text, { x: -text.contextWidth }, (way / SPEED) * 1000, Ease.linear, () => {
      HornView.hide();
      HornView.current = null;
      HornView.showNext();
    });
  }
}
