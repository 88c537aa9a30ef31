import { EffectView } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade, type Notice } from '@/core/mvc';
import { type Callback, clock, Ease, runCallback, Sprite, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GameApp } from '@/view';

const EFFECT = 'pve_memory_transition';
/** It fills the stage, and is kept small for the phone's memory. */
const EFFECT_SCALE = 3;
const BLACK = '#000000';

const LIGHT_DELAY_MS = 540;
const LIGHT_MS = 960;
/** Full cover is held at least so long. */
const HOLD_MS = 240;
const TINT_MS = 960;
const HIDE_MS = 640;

/** A cover that nothing follows goes by itself after so long; a new scene may take its time. */
const IDLE_MS = 400;
const SCENE_MS = 10_000;
const LOOK_MS = 200;

declare module '@/core/mvc' {
  interface Notifications {
    /** The cover goes, and the player sees his scene. */
    DRAMA_UNCOVERED: undefined;
  }
}

/**
 * The cover under which dramas begin, end and move people: full, a golden tint of memory, or gone. Golden covers also give
 * the scene its memory look. Its fades run at the usual speed and leave the game's own as it was.
 */
export class DramaTransitionView extends Sprite {
  private static instance: DramaTransitionView | null = null;
  /** The game's speed before the first of the running fades. */
  private static lastTransitionSpeed = SpeedUtil.SPEED_NORMAL;
  private static readonly fading = new Set<DramaTransitionView>();

  readonly transparentAlpha = 0.4;
  readonly transparentColor = '#d9b033';
  readonly maskLayer = this.addChild(new Sprite());
  /** When the last cover is or was full, by the engine's clock. */
  private lastShowLightTime = 0;
  private idleSince = clock.now;

  /** Covers everything, then goes back to the tint. */
  static transition(handler: Callback = null, blackMode = false): void {
    DramaTransitionView.open().showLight(true, handler, false, blackMode);
  }

  /** Covers everything. */
  static light(handler: Callback = null, teleport = false, blackMode = false): void {
    DramaTransitionView.open().showLight(false, handler, teleport, blackMode);
  }

  /** Leaves only the tint. */
  static transparent(handler: Callback = null, teleport = false, blackMode = false): void {
    DramaTransitionView.open().showTransparent(handler, teleport, blackMode);
  }

  /** Takes the cover away. It counts as gone at once, so that a new one can come while it fades. */
  static hide(handler: Callback = null, teleport = false): void {
    const { instance } = DramaTransitionView;
    if (!instance) {
      runCallback(handler);
      return;
    }
    DramaTransitionView.forget();
    instance.disappear(handler, teleport);
  }

  static isShow(): boolean {
    return !!DramaTransitionView.instance;
  }

  private static open(): DramaTransitionView {
    // A game that has begun anew has thrown the old one away.
    if (DramaTransitionView.instance?.destroyed) DramaTransitionView.forget();
    DramaTransitionView.instance ??= GameApp.getInstance().tipLayer.addChild(new DramaTransitionView());
    ClientConfig.isInDramaTransition = true;
    return DramaTransitionView.instance;
  }

  private static forget(): void {
    DramaTransitionView.instance = null;
    ClientConfig.isInDramaTransition = false;
    Facade.notify('DRAMA_UNCOVERED');
  }

  constructor() {
    super();
    this.mouseEnabled = false;
    this.maskLayer.alpha = 0;
    this.timerLoop(LOOK_MS, this, this.checkIdle);
    Facade.addNotify('LOGOUT', this, () => this.destroy());
    for (const way of ['PVE_SCENE_ASKED', 'PVE_SCENE_LEFT'] as const) {
      Facade.addNotify(way, this, () => this.expectSomething(SCENE_MS));
    }
    Facade.addNotify('PVE_SCENE_VIEW_REGISTER', this, () => this.expectSomething(IDLE_MS));
    Facade.addNotify('REQUEST_REFUSED', this, ({ data: { object, method } }: Notice<'REQUEST_REFUSED'>) => {
      if (object === 'pveRO' && method === 'enter') this.expectSomething(0);
    });
  }

  override destroy(destroyChildren = true): void {
    if (this.destroyed) return;
    Tween.clearAll(this.maskLayer);
    this.endFade();
    if (DramaTransitionView.instance === this) {
      DramaTransitionView.forget();
      remember(0);
    }
    super.destroy(destroyChildren);
  }

  private showLight(thenTint: boolean, handler: Callback, teleport: boolean, blackMode: boolean): void {
    const { maskLayer, transparentAlpha } = this;
    this.drawCover(blackMode ? BLACK : this.transparentColor);
    Tween.clearAll(maskLayer);
    const end = () => {
      this.endFade();
      // Whoever can't see what lies under his finger doesn't mean it.
      this.mouseEnabled = true;
      if (!blackMode) remember(1);
      if (thenTint) this.showTransparent(handler, false, blackMode);
      else runCallback(handler);
    };
    if (teleport || maskLayer.alpha === 1) {
      maskLayer.alpha = 1;
      end();
      return;
    }
    const ms = Math.min(1, 1 + transparentAlpha - maskLayer.alpha) * LIGHT_MS;
    this.lastShowLightTime = clock.now + LIGHT_DELAY_MS + ms;
    if (!blackMode && this.numChildren === 1) this.addEffect(0);
    this.fade(1, ms, LIGHT_DELAY_MS, end);
  }

  private showTransparent(handler: Callback, teleport: boolean, blackMode: boolean): void {
    const { maskLayer, transparentAlpha } = this;
    Tween.clearAll(maskLayer);
    const end = () => {
      this.endFade();
      this.mouseEnabled = false;
      runCallback(handler);
    };
    if (teleport) {
      maskLayer.alpha = transparentAlpha;
      end();
      return;
    }
    if (!blackMode) this.addEffect(10);
    const hold = Math.max(0, HOLD_MS - (clock.now - this.lastShowLightTime));
    this.fade(transparentAlpha, TINT_MS, hold, end);
  }

  private disappear(handler: Callback, teleport: boolean): void {
    const { maskLayer } = this;
    Tween.clearAll(maskLayer);
    this.mouseEnabled = false;
    const end = () => {
      this.destroy();
      runCallback(handler);
    };
    if (teleport) {
      remember(0);
      end();
      return;
    }
    const ms = maskLayer.alpha * HIDE_MS;
    // A new golden cover ends this, and keeps its own look.
    Tween.to(GameData.pveData, { memoryMode: 0 }, ms, Ease.linear, null, 0, true);
    this.fade(0, ms, 0, end);
  }

  private fade(alpha: number, ms: number, delay: number, end: () => void): void {
    const { fading } = DramaTransitionView;
    if (!fading.size) DramaTransitionView.lastTransitionSpeed = SpeedUtil.getSpeedRate();
    fading.add(this);
    SpeedUtil.setSpeedRate(SpeedUtil.SPEED_NORMAL);
    Tween.to(this.maskLayer, { alpha }, ms, Ease.linear, end, delay);
  }

  /** The speed comes back when the last fade has ended. */
  private endFade(): void {
    const { fading } = DramaTransitionView;
    if (fading.delete(this) && !fading.size) SpeedUtil.setSpeedRate(DramaTransitionView.lastTransitionSpeed);
  }

  /** Reaches far beyond the stage, wherever that lies on the screen. */
  private drawCover(color: string): void {
    const { graphics } = this.maskLayer;
    const { width, height } = ClientConfig;
    graphics.clear();
    graphics.drawRect(-200, -500, width + 400, height + 1000, color);
  }

  private addEffect(start: number): void {
    const effect = this.addChildAt(EffectView.create(), 0);
    effect.pos(ClientConfig.width, 0);
    effect.setData(EFFECT, true, false, { speedEnabled: false, scale: EFFECT_SCALE }, null, () => effect.recover());
    effect.frameCount = start;
  }

  private expectSomething(ms: number): void {
    this.idleSince = clock.now + ms - IDLE_MS;
  }

  /** What was to come under the cover may have failed, or may be there: only a drama and who talks above the cover need it. */
  private checkIdle(): void {
    const { dramaData, questsData } = GameData;
    const isNeeded = !!dramaData.drama || !!questsData.dialogue?.layer;
    if (isNeeded || DramaTransitionView.fading.has(this)) this.idleSince = Math.max(this.idleSince, clock.now);
    else if (clock.now - this.idleSince >= IDLE_MS && DramaTransitionView.instance === this) DramaTransitionView.hide();
  }
}

/** Gives the scene its memory look, or takes it away. */
function remember(memoryMode: number): void {
  Tween.clearAll(GameData.pveData);
  GameData.pveData.memoryMode = memoryMode;
}
