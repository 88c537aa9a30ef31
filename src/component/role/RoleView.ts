import { skinGrid, skins, skinUrl } from '@/component/layout/skins';
import { ink, onDark } from '@/component/layout/tokens';
import { FightConstants } from '@/conf/FightConstants';
import { GameConfig } from '@/conf/GameConfig';
import type { RoleTemplate } from '@/conf/look/RoleTemplate';
import {
  type Callback,
  Clip,
  Dispatcher,
  drawPicture,
  Ease,
  type Graphics,
  Handler,
  loader,
  measureTextWidth,
  type PointerEvt,
  Rect,
  runCallback,
  Sprite,
  Tween,
} from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { RoleData } from '@/model/meta/look/RoleData';
import { BubbleData } from '@/model/meta/pve/BubbleData';
import { DateUtil } from '@/utils/DateUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { EffectView } from '../clip/EffectView';
import { BubbleView } from './BubbleView';
import { titleColor, titleText } from './titles';

/** Figures look to the right; the other directions are mirrored. */
const LAST_RIGHT = 5;
/** It is played once and stays at its last picture. */
const LAST_ACTION = 'dead';
const NAME_SIZE = 20;
const NAME_BELOW = 30;
const NAME_LINE = 26;
const TITLE_SIZE = 18;
const TOUCH_WIDTH = 100;
const BUBBLE_MS = 4000;
const BUBBLE_GAP = 8;
/** Above bridges, obstacles and what lies on the ground. */
const USUAL_LAYER = 3;

/** Where a name stands: usually over the head, and elsewhere when it would lie on somebody. */
export type NamePlace = 'head' | 'higher' | 'feet' | 'nowhere';

/**
 * A figure as its data describe it, standing with its feet on its own point, with its name, titles and what it says. It goes
 * through the frames of its action and on to the next one; the data say where it is in them. Whoever shows it places it.
 */
export class RoleView extends Sprite {
  private readonly shadow = this.addChild(new Sprite());
  /** Takes the taps. */
  readonly content = this.addChild(new Sprite());
  /** The figure alone, for filters. */
  readonly bodyView = this.content.addChild(new Sprite());
  private readonly effectLayer = this.addChild(new Sprite());
  /** Stands over the head. */
  readonly nameView = this.addChild(new Sprite());
  protected readonly titleView = this.nameView.addChild(new Sprite());
  /** What the figure has to offer or wants, over its name. */
  readonly statusView = this.nameView.addChild(new Sprite());
  readonly bubbleView = this.addChild(new BubbleView());

  /** Room between name and title. */
  titleViewOffsetY = 0;
  showName = true;
  /** The name stands under the feet. */
  showNameBottom = false;

  /** What lies nearer is drawn later: by layer, group, y, and index. */
  layer = USUAL_LAYER;
  group = 0;
  index = 0;

  protected role: RoleData | null = null;
  private readonly clips: Clip[] = [];
  /** Addresses of the clips that show, and of those that were asked for. */
  private readonly shown: string[] = [];
  private readonly wanted: string[] = [];
  private readonly effects = new Map<string, EffectView>();
  private ownScale = 1;
  private namePlace: NamePlace = 'head';
  private nameWidth = 0;
  private hasLeft = false;
  private usualSpeed: number | null = null;

  get roleData(): RoleData | null {
    return this.role;
  }

  get body(): RoleTemplate | null {
    return FightConstants.getRole(this.role?.bodyAssets ?? 0);
  }

  /** The wet mark under its feet. */
  set hasShadow(on: boolean) {
    this.shadow.visible = on;
  }

  /** `autoPlay`: it moves by itself, else by `update`. On a map it stands where its data say. */
  setData(role: RoleData | null, autoPlay = false, map: object | null = null, nameBottom = false): void {
    this.role?.offUpdate(this, this.roleUpdate);
    this.role = role;
    this.showNameBottom = nameBottom;
    if (autoPlay) this.frameLoop(1, this, this.update);
    else this.clearTimer(this, this.update);
    if (!role) return;
    if (map) this.pos(role.x, role.y);
    role.onUpdate(this, this.roleUpdate);
    this.roleUpdate();
  }

  /** The data have changed. */
  roleUpdate(): void {
    if (!this.role || this.destroyed) return;
    this.setScale(this.role.scale);
    this.drawFigure();
    this.drawName();
    this.drawTitle();
    this.drawStatus();
  }

  /** Goes on by one tick. `render` false: counts on and draws nothing. `force`: draws at once, and no time passes. */
  update(render = true, force = false): void {
    const { role } = this;
    if (!role || this.destroyed) return;
    if (!force) this.advance(role);
    if (render && (force || this.isSeen)) this.drawFigure();
    if (role.bubbleData && !role.bubbleData.isShown()) this.clearBubble();
  }

  changeAction(action: string, dir = this.role?.dir ?? 1, next = ''): void {
    if (!this.role) return;
    Object.assign(this.role, { action, dir, nextAction: next, frame: 0 });
    this.update(true, true);
  }

  /** Sizes the figure; its name keeps its size. */
  setScale(scale: number): void {
    this.ownScale = scale;
    this.bodyView.scale(scale);
    this.shadow.scale(scale);
    const { body } = this;
    const height = (body?.rh ?? 0) * scale;
    this.content.hitArea = new Rect((-TOUCH_WIDTH / 2) * scale, -height, TOUCH_WIDTH * scale, height);
    this.placeHead();
  }

  /** `bg` false: without the ground that the data ask for. */
  drawName(offset = 0, bg: boolean | string = true): void {
    const { role, nameView } = this;
    const { graphics } = nameView;
    graphics.clear();
    this.nameWidth = 0;
    const name = this.getShownName();
    if (!role || !name || !this.showName) return;
    const width = measureTextWidth(name, NAME_SIZE, 'title');
    const foot = offset + this.getNameFoot() - nameView.y;
    this.nameWidth = width;
    this.titleView.y = foot - NAME_LINE;
    this.statusView.y = Math.min(0, this.titleView.y);
    if (this.namePlace === 'nowhere') return;
    if (bg && (role.showNameBg || typeof bg === 'string')) {
      const url = typeof bg === 'string' ? bg : skinUrl('cellTag');
      drawPicture(graphics, url, -width / 2 - 10, foot - NAME_SIZE - 6, width + 20, NAME_SIZE + 10, {
        grid: skinGrid('cellTag'),
      });
    }
    graphics.fillText(name, 0, foot, {
      font: 'title',
      size: NAME_SIZE,
      color: role.colorName || onDark.text,
      stroke: role.colorNameBorder || ink[900],
      align: 'center',
      valign: 'bottom',
    });
  }

  /** The name makes way for others; a title goes with it only over the head. */
  placeName(place: NamePlace): void {
    if (place === this.namePlace) return;
    this.namePlace = place;
    this.titleView.visible = place === 'head' || place === 'higher';
    this.drawName();
  }

  /** It shows over the head alone. */
  get hasTitle(): boolean {
    return !this.titleView.getOwnBounds().isEmpty;
  }

  /** What the name, with its title, would cover there, as seen from where the figure stands. */
  getNameBox(place: NamePlace): Rect {
    const { nameWidth: width, titleView } = this;
    const foot = this.getNameFoot(place);
    const title = foot > 0 ? null : titleView.getOwnBounds();
    const height = NAME_SIZE + (title?.height ?? 0);
    const widest = Math.max(width, title?.width ?? 0);
    return new Rect(-widest / 2, foot - height, widest, width && place !== 'nowhere' ? height : 0);
  }

  private getNameFoot(place = this.namePlace): number {
    if (this.showNameBottom || place === 'feet') return NAME_BELOW;
    return this.nameView.y - (place === 'higher' ? NAME_LINE : 0);
  }

  protected getShownName(): string {
    return this.role?.name ?? '';
  }

  /** The kind of a fighter, before his name. */
  drawIconInNameBg(fightType: number, offset = 0): void {
    if (fightType <= 0) return;
    const url = `ui/fight/before/fight_icon_${fightType}.png`;
    const foot = offset + this.getNameFoot() - this.nameView.y;
    drawPicture(this.nameView.graphics, url, -this.nameWidth / 2 - 28, foot - 24, 24, 24);
  }

  drawTitle(): void {
    const { titleView, role } = this;
    const { graphics } = titleView;
    graphics.clear();
    if (!role) return;
    const y = -this.titleViewOffsetY;
    if (typeof role.title === 'string') {
      const texture = role.title && loader.getRes(role.title);
      if (texture) graphics.drawTexture(texture, -texture.sourceWidth / 2, y - texture.sourceHeight);
      else if (role.title) loader.load(role.title, (loaded) => loaded && !this.destroyed && this.drawTitle());
      return;
    }
    const text = titleText(role.title);
    if (!text || !this.showName) return;
    graphics.fillText(text, 0, y, {
      font: 'title',
      size: TITLE_SIZE,
      color: titleColor(role.titleColor),
      stroke: ink[900],
      align: 'center',
      valign: 'bottom',
    });
  }

  /** Figures that offer something draw it here, above `offset`. */
  drawStatus(_offset = 0): void {
    this.statusView.graphics.clear();
  }

  /** Shows what the data let it say, over its head or at the given height. */
  drawBubble(y = this.nameView.y): void {
    const { role, bubbleView } = this;
    if (!role?.bubbleData?.isShown()) {
      this.clearBubble();
      return;
    }
    bubbleView.draw(role.bubbleData.dialogueContent);
    bubbleView.pos(0, y - NAME_SIZE - BUBBLE_GAP);
  }

  /** Says something for a while. What it says already is finished first, unless `force`. */
  drawSceneDialogues(offset: number, text: string, kind: number, force = false): void {
    const { role } = this;
    if (!role || (!force && role.bubbleData?.dialogueType === kind && role.bubbleData.isShown())) return;
    const now = DateUtil.now();
    role.bubbleData = Object.assign(new BubbleData(), {
      dialogueType: kind,
      dialogueContent: text,
      dialogueStartTime: now,
      dialogueEndTime: now + BUBBLE_MS,
    });
    this.drawBubble(this.nameView.y + offset);
  }

  clearBubble(): void {
    if (this.role) this.role.bubbleData = null;
    this.bubbleView.clear();
  }

  /** Plays a clip on the body. One that loops stays until it is removed, and exists once. */
  addEffect(key: string, loop = false): EffectView {
    const running = this.effects.get(key);
    if (running) return running;
    const effect = this.effectLayer.addChild(EffectView.create());
    effect.setData(key, true, loop, null, null, () => effect.recover());
    const role = this.body;
    const y = role ? FightConstants.getAlignPosYByAction(role, this.role!.action, effect.effect!.align) : 0;
    effect.pos(0, y * this.ownScale);
    if (!loop) return effect;
    this.effects.set(key, effect);
    effect.once('RECOVERED', this, () => this.effects.delete(key));
    effect.fadeIn();
    return effect;
  }

  hasEffect(key: string): boolean {
    return this.effects.has(key);
  }

  removeEffect(key: string): void {
    this.effects.get(key)?.recover();
  }

  show(ms: number, delay = 0, done: Callback = null): void {
    this.alpha = 0;
    Tween.to(this, { alpha: 1 }, SpeedUtil.transformTime(ms), Ease.sineInOut, done, delay);
  }

  /** Fades out, and is gone. */
  disappear(ms: number, delay = 0, done: Callback = null): void {
    Tween.to(
      this,
      { alpha: 0 },
      SpeedUtil.transformTime(ms),
      Ease.sineInOut,
      () => {
        runCallback(done);
        this.destroy();
      },
      delay,
    );
  }

  /** Fades out, but stays with whoever holds it. */
  leave(ms: number, delay = 0): void {
    this.hasLeft = false;
    Tween.to(this, { alpha: 0 }, SpeedUtil.transformTime(ms), Ease.sineInOut, () => (this.hasLeft = true), delay);
  }

  isLeaveEnd(): boolean {
    return this.hasLeft;
  }

  /** The figure walks at another speed until `finishQuickMove`. */
  startQuickMove(speed: number): void {
    if (!this.role || speed <= 0) return;
    this.usualSpeed ??= this.role.speed;
    this.role.speed = speed;
  }

  finishQuickMove(): void {
    if (this.role && this.usualSpeed !== null) this.role.speed = this.usualSpeed;
    this.usualSpeed = null;
  }

  /** Stands where its data say, or is above that place while it jumps. */
  place(): void {
    const { role } = this;
    if (!role) return;
    this.pos(role.x, role.y);
    const { lift } = role;
    if (lift === -this.content.y) return;
    this.content.y = -lift;
    this.placeHead();
  }

  /** From now on a tap on the figure or its name raises "DYNA_CLICK", and one on its status "STATUS_CLICK", each with its data. */
  enableButtonProxy(): void {
    for (const part of [this.content, this.nameView]) part.on('click', this, this.onTap, [this.tapEvent]);
    this.statusView.on('click', this, this.onTap, ['STATUS_CLICK']);
  }

  protected get tapEvent(): string {
    return 'DYNA_CLICK';
  }

  /** The figure of something that this one carries. */
  getRole(_id: number): RoleView | null {
    return null;
  }

  override destroy(destroyChildren?: boolean): void {
    for (const clip of this.clips) clip.recover();
    super.destroy(destroyChildren);
  }

  /** The direction whose pictures show it. A scene with a crowd may make do with one, which is mirrored. */
  protected getClipDir(role: RoleData): number {
    return role.dir;
  }

  private onTap(event: string, e?: PointerEvt): void {
    // The status lies within the name, and has told of the tap already.
    if (event === this.tapEvent && e?.target === this.statusView) return;
    Tween.from(this.content, { scaleX: 1.06, scaleY: 1.06 }, 140, Ease.backOut);
    Dispatcher.dispatch(this, event, this.role);
  }

  private advance(role: RoleData): void {
    const { total = 1, speed = 1 } = this.body?.actionMap[role.action] ?? {};
    const end = total * speed;
    role.frame++;
    if (role.frame < end) return;
    if (role.nextAction && !role.path) {
      role.action = role.nextAction;
      role.nextAction = '';
      role.frame = 0;
      role.event('ACTION_NEXT');
    } else if (role.action === LAST_ACTION) role.frame = end - 1;
    else role.frame = 0;
  }

  private drawFigure(): void {
    const { role, body } = this;
    if (!role) return;
    if (this.shadow.graphics.isEmpty()) drawShadow(this.shadow.graphics);
    this.bodyView.scaleX = this.ownScale * (role.dir > LAST_RIGHT && !body?.singleDir ? -1 : 1);
    const person = GameConfig.getAssetsTemplate(role.bodyAssets);
    const weapon = GameConfig.getAssetsTemplate(role.weaponAssets)?.url;
    [(weapon && person?.bareUrl) || person?.url, weapon].forEach((url, i) => {
      if (url) this.showPart(i, AssetsUtil.getRoleUrl(url, role.action, this.getClipDir(role)), role, body);
      else if (this.clips[i]) this.clips[i].visible = false;
    });
  }

  /** An action whose pictures are still on their way leaves the one before on the screen. */
  private showPart(i: number, url: string, role: RoleData, body: RoleTemplate | null): void {
    this.clips[i] ??= this.bodyView.addChild(Clip.create());
    const clip = this.clips[i];
    if (this.shown[i] !== url) {
      if (!loader.getRes(url)) {
        if (this.wanted[i] !== url) loader.load(url, Handler.create(this, this.drawFigure));
        this.wanted[i] = url;
        return;
      }
      const { total = 0, speed = 1 } = body?.actionMap[role.action] ?? {};
      clip.play(url, total, speed, true);
      this.shown[i] = url;
    }
    clip.visible = true;
    clip.position = role.frame;
  }

  private placeHead(): void {
    const { body, role } = this;
    if (!body || !role) return;
    this.nameView.y = FightConstants.getAlignPosYByAction(body, 'stand', 1) * this.ownScale + this.content.y;
  }
}

function drawShadow(graphics: Graphics): void {
  const { width, height } = skins.footShadow;
  drawPicture(graphics, skinUrl('footShadow'), -width / 2, -height / 2, width, height);
}
