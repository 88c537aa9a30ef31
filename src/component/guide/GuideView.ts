import { gold, ink } from '@/component/layout/tokens';
import type { GuideTemplate } from '@/conf/feature/feature';
import { GameConfig } from '@/conf/GameConfig';
import { Command, Facade, Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { clock, type PointerEvt, Rect, reportFault, Sprite, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ProfileSimpleData } from '@/model/meta/profile/ProfileSimpleData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { CallLater } from '@/utils/CallLater';
import { GameApp } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { GuideTipView } from './GuideTipView';
import { hitAt, isPartOf, isWithinReach, placeOf } from './reach';

/** Only the step's target can be tapped. */
const FORCED = 1;
/** A step whose target has so often done nothing is left out. */
const PATIENCE = 3;
/** What a tap does has begun by then. */
const EFFECT_MS = 600;
const AGAIN_MS = 100;
const SOON_MS = 400;
const VEIL = 0.5;
/** So far below the upper edge of an area stand the words that go with it. */
const HEADROOM = 60;

type ClientView = Sprite & GuideClient;

interface Step {
  template: GuideTemplate;
  client: ClientView;
  /** Null for a place that is no sprite of its own. */
  target: Sprite | null;
}

declare module '@/core/mvc' {
  interface Notifications {
    GUIDE_HIDE: undefined;
    GUIDE_STOP_PATH: undefined;
  }
}

/**
 * Shows the player where to tap next. Screens say which steps of the guides they have a target for; the topmost one that
 * has one now leads. There is one step at a time, and a view of this class only while there is one.
 */
export class GuideView extends Sprite {
  static instance: GuideView | null = null;
  /** The step that was shown last, also when it is over. */
  static lastGuideTemplateId = 0;
  static lastGuideTarget: Sprite | null = null;
  static isPlayerStill = false;
  /** For the answers of `getGuideRect`. */
  static readonly rect = new Rect();

  private static path = 0;
  private static isStale = false;
  private static isForced = false;
  /** Whether an answer is on its way that may change what there is to do. */
  private static isAnswerDue: (() => boolean) | null = null;
  /** How many taps on each step's target have changed nothing. */
  private static readonly vainTaps = new Map<number, number>();

  /** The step that the automatic path waits for; 0 without one. Who is sent on a way again is shown it again. */
  static get pathGuideTemplateId(): number {
    return GuideView.path;
  }

  static set pathGuideTemplateId(id: number) {
    GuideView.path = id;
    for (const step of GuideView.vainTaps.keys()) if (isOfGroup(step, id)) GuideView.vainTaps.delete(step);
  }

  /** Screens that open and close bring targets and take them away. */
  static listen(): void {
    GameData.uiStatus.onUpdate(GuideView, GuideView.onStatus);
    Facade.addNotify('LOGOUT', GuideView, GuideView.forget);
  }

  /**
   * Something has changed: looks for the next step before the next picture. `force` false: a step whose target still
   * stands stays.
   */
  static check(force = true): void {
    GuideView.isForced ||= force;
    GuideView.isStale = true;
    clock.callLater(null, GuideView, GuideView.update);
  }

  static current(): GuideTemplate | null {
    GuideView.update();
    return GuideView.instance?.template ?? null;
  }

  static isHasGuideView(): boolean {
    return GuideView.instance !== null;
  }

  /** There is a step, or there will be one as soon as the player has stood still for long enough. */
  static isDue(): boolean {
    if (GuideView.current() || GuideView.isStale) return true;
    if (GuideView.isPlayerStill) return false;
    GuideView.isPlayerStill = true;
    const { step } = findStep();
    GuideView.isPlayerStill = false;
    return !!step;
  }

  static hide(): void {
    GuideView.isStale = GuideView.isForced = false;
    GuideView.isAnswerDue = null;
    if (!GuideView.instance) return;
    GuideView.instance.destroy();
    Facade.notify('GUIDE_HIDE');
  }

  static setTo(sprite: Sprite): Rect {
    return placeOf(sprite, GuideView.rect);
  }

  static checkGuidable(view: Sprite): boolean {
    return isWithinReach(view);
  }

  static finishPathGuide(): void {
    if (!GuideView.pathGuideTemplateId) return;
    GuideView.pathGuideTemplateId = 0;
    GuideView.check();
  }

  static isVain(id: number): boolean {
    return (GuideView.vainTaps.get(id) ?? 0) >= PATIENCE;
  }

  /** The next player was sent nowhere, and has begun no guide. */
  private static forget(): void {
    GuideView.vainTaps.clear();
    GuideView.pathGuideTemplateId = GuideView.lastGuideTemplateId = 0;
    GuideView.lastGuideTarget = null;
  }

  private static onStatus(): void {
    GuideView.check(false);
  }

  private static update(): void {
    if (!GuideView.isStale) return;
    // What is only half open, or under the loading view, has no targets yet, and what is on its way may cover them.
    if (GuideView.isComing() || GameData.uiStatus.isLocked() || GameApp.getInstance().loadingLayer.numChildren) {
      clock.once(null, AGAIN_MS, GuideView, GuideView.update);
      return;
    }
    const { instance, isForced } = GuideView;
    GuideView.isAnswerDue = null;
    GuideView.isStale = GuideView.isForced = false;
    if (instance && !isForced && instance.stands && instance.isWanted && !isOver(instance.template.id)) return;
    instance?.veil(false);
    const { step, isFirst } = findStep();
    if (!step) GuideView.hide();
    // What covers a target goes without a word: news, a tip, a screen that fades. And lists fill by themselves.
    if (!isFirst) clock.once(null, SOON_MS, GuideView, GuideView.check);
    if (!step) return;
    if (instance) instance.point(step);
    else {
      GuideView.instance = GameApp.getInstance().messageLayer.addChildAt(new GuideView(step), 0);
    }
  }

  /**
   * A screen, new features behind a banner, a fight, or the answer to what was asked before this look was wanted. Red dots
   * say whether there is still something to do, and are counted a few a frame.
   */
  private static isComing(): boolean {
    if (CallLater.list.length) return true;
    GuideView.isAnswerDue ??= Service.watchAnswers();
    if (TipsView.isAnnouncing && GameData.profile.commonData.ejectedFeature) return true;
    return Command.opening.size > 0 || Facade.getService(FightService).isFightComing() || GuideView.isAnswerDue();
  }

  /** What lies around the target. It takes the taps of a forced step. */
  private readonly sides = [0, 1, 2, 3].map(() => this.addChild(new Sprite()));
  private readonly tip = this.addChild(new GuideTipView());
  private readonly place = new Rect();
  private isTapped = false;

  private constructor(private step: Step) {
    super();
    for (const side of this.sides) side.mouseEnabled = true;
    this.point(step, true);
    this.frameLoop(1, this, this.follow);
    Stage.root.on('click', this, this.onTap);
  }

  get template(): GuideTemplate {
    return this.step.template;
  }

  override destroy(destroyChildren?: boolean): void {
    if (GuideView.instance === this) GuideView.instance = null;
    super.destroy(destroyChildren);
  }

  /** As wide as the stage: the screen itself shows what to do there, and only the words go to its top. */
  private get isArea(): boolean {
    return this.place.width >= Stage.width;
  }

  private get stands(): boolean {
    const { client, template, target } = this.step;
    return client.isSeen && (target ? isWithinReach(target) : !!rectOf(client, template.id));
  }

  /** Its screen would still point there: the way to a place ends when the player has come. */
  private get isWanted(): boolean {
    const { client, template, target } = this.step;
    return targetOf(client, template.id) === target;
  }

  private point(step: Step, isNew = step.template !== this.template): void {
    const { template, target } = step;
    this.step = step;
    GuideView.lastGuideTemplateId = template.id;
    GuideView.lastGuideTarget = target;
    if (isNew) this.tip.visible = true;
    if (isNew && template.mask === FORCED) Facade.notify('GUIDE_STOP_PATH');
    this.follow();
  }

  /** Moves with the screen. Without its target the step gives way at once. */
  private follow(): void {
    this.visible = this.stands;
    if (!this.visible) {
      GuideView.check();
      return;
    }
    const { step, place, tip } = this;
    const { client, template, target } = step;
    if (target) placeOf(target, place);
    else Object.assign(place, rectOf(client, template.id));
    // Places are those of the whole stage.
    const app = GameApp.getInstance();
    this.pos(-app.x, -app.y);
    const { isArea } = this;
    tip.show(template.getText()).points = !isArea;
    if (target && !isArea) tip.standBy(target);
    else tip.stand(isArea ? new Rect(place.x, place.y + HEADROOM, place.width) : place);
    this.veil(template.mask === FORCED);
  }

  /** Darkens and blocks everything but the target. */
  private veil(isShut: boolean): void {
    const { x, y, right, bottom } = this.place;
    const { width, height } = Stage;
    this.graphics.clear();
    if (isShut) this.graphics.drawRect(x - 2, y - 2, right - x + 4, bottom - y + 4, null, gold[300], 3);
    const around = [
      [0, 0, width, y],
      [0, y, x, bottom - y],
      [right, y, width - right, bottom - y],
      [0, bottom, width, height - bottom],
    ] as const;
    this.sides.forEach((side, i) => {
      const [left, top, w, h] = around[i]!;
      side.visible = isShut;
      if (!isShut || (side.x === left && side.y === top && side.width === w && side.height === h)) return;
      side.pos(left, top).size(w, h);
      side.graphics.clear();
      side.graphics.drawRect(0, 0, w, h, ink[900], null, 0, VEIL);
    });
  }

  /**
   * The screen may do more than it tells. And a target that does nothing must not hold the player for ever. Who has tapped has
   * understood: the hand rests until it shows what came of it.
   */
  private onTap({ stageX, stageY }: PointerEvt): void {
    if (this.place.contains(stageX, stageY) && !this.isTapped) {
      this.isTapped = true;
      this.tip.visible = this.isArea;
      this.timerOnce(EFFECT_MS, this, this.judge, [this.step]);
    }
    GuideView.check(false);
  }

  private judge(step: Step): void {
    if (GuideView.isStale && GuideView.isComing()) {
      this.timerOnce(AGAIN_MS, this, this.judge, [step]);
      return;
    }
    const { id } = step.template;
    const { target } = step;
    this.isTapped = false;
    this.tip.visible = true;
    if (id !== this.template.id || target !== this.step.target) return;
    GuideView.vainTaps.set(id, (GuideView.vainTaps.get(id) ?? 0) + 1);
    GuideView.check(false);
  }
}

const isClient = (view: unknown): view is ClientView => typeof (view as ClientView | null)?.getGuideList === 'function';

/** A step whose client fails to answer has no target, and the others have their turn. */
function targetOf(client: ClientView, id: number): Sprite | null {
  try {
    return client.getGuideTarget(id);
  } catch (fault) {
    reportFault(fault, `the target of guide ${id}`);
    return null;
  }
}

/** Where a client wants a tap that has no sprite of its own. Null when something else lies there. */
function rectOf(client: ClientView, id: number): Rect | null {
  const rect = client.getGuideRect(id);
  return rect && isPartOf(hitAt(rect), client) ? rect : null;
}

const isOfGroup = (step: number, other: number) =>
  ProfileSimpleData.getGuideGroup(step) === ProfileSimpleData.getGuideGroup(other);

/** A guide to which the player was sent shows him the way again, however often he has seen it. */
function isOver(id: number): boolean {
  if (GuideView.isVain(id)) return true;
  if (isOfGroup(id, GuideView.pathGuideTemplateId)) return false;
  const group = ProfileSimpleData.getGuideGroup(id);
  const times = GameConfig.getGuideTemplate(group)?.count || 1;
  return (GameData.profile.simpleData.guide[group] ?? 0) >= times;
}

/**
 * The topmost screen leads, on the way of a quest before any other. A guide that has begun goes on before another one begins.
 * `isFirst`: no target that would come before it is covered now.
 */
function findStep(): { step: Step | null; isFirst: boolean } {
  let isFirst = true;
  const clients = Facade.getMediators().map(({ viewComponent }) => viewComponent);
  const running = ProfileSimpleData.getGuideGroup(GuideView.lastGuideTemplateId);
  for (const client of clients.filter(isClient).reverse()) {
    if (!client.isSeen) continue;
    const ids = client.getGuideList().filter((id) => GameConfig.getGuideTemplate(id) && !isOver(id));
    const sent = ids.filter((id) => isOfGroup(id, GuideView.pathGuideTemplateId));
    const begun = ids.filter((id) => ProfileSimpleData.getGuideGroup(id) === running);
    for (const id of [...sent, ...begun, ...ids]) {
      const target = targetOf(client, id);
      const rect = target ? null : client.getGuideRect(id);
      if (target ? isWithinReach(target) : rect && isPartOf(hitAt(rect), client)) {
        return { step: { template: GameConfig.getGuideTemplate(id)!, client, target }, isFirst };
      }
      isFirst &&= !target && !rect;
    }
  }
  return { step: null, isFirst: false };
}
