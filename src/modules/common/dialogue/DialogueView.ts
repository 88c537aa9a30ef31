import { skinUrl } from '@/component/layout/skins';
import { DialogueHeadView } from '@/component/role/DialogueHeadView';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { OWN_FIGURE } from '@/conf/look/look';
import { type DialogueDetail, DialogueTemplate } from '@/conf/pve/DialogueTemplate';
import { Button, clock, drawPicture, Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup } from '@/view';
import { ContinueMark } from './ContinueMark';
import { DialogueContentView } from './DialogueContentView';
import { type DialogueOption, parseOptions } from './dialogueText';

/** A tap right after a new line was meant for the one before. */
const GUARD_MS = 200;
/** How long a line without a time of its own waits. */
const LONGEST_MS = 60_000;
const HALF_SECOND = 500;
const LEFT = 0;
const RIGHT = 1;
/** The paper's foot, which leaves room for the button that skips when there is one. */
const [FOOT, FOOT_OVER_SKIP] = [-24, -140];
/** People stand so far above it. */
const FEET = -192;
/** Ink rises from the foot of the stage to behind the paper. */
const SHADE = 440;

/** Answers that lead out of the talk. After all others the remaining lines still come. */
const LEAVES = new Set([
  'cancel',
  'attack',
  'surpriseAttack',
  'dialogueAction',
  'handTakeout',
  'fishShopBuy',
  'huntShopBuy',
  'farmShopBuy',
  'fishShopSell',
  'farmShopSell',
  'openSwitch',
  'startGame',
  'fishSell',
  'xuyuEventBuy',
]);
const FIGHTS = new Set(['attack', 'surpriseAttack']);

/** Two people talk before the scene. Its own point is the middle of the stage's lower edge. */
export class DialogueView extends AbstractPopup {
  uiType = 1;
  countdown = false;
  dialogueIndex = 0;
  detailIndex = 0;
  side = LEFT;
  /** When the line was shown, by the game's clock. */
  private shownAt = 0;
  /** When the talk goes on by itself, by the game's clock. */
  autoTime = Number.MAX_VALUE;
  frame = 0;
  showDownTime = true;
  skipBtn: Button | null = null;

  private readonly people = this.addChild(new Sprite());
  readonly leftHead = this.people.addChild(new DialogueHeadView());
  readonly rightHead = this.people.addChild(new DialogueHeadView());
  readonly talkView = this.addChild(new DialogueContentView());
  private marker!: ContinueMark;
  private readonly foot: number;

  constructor(readonly context: DialogueContext) {
    super();
    this.modalAlpha = 0;
    this.foot = context.showSkip ? FOOT_OVER_SKIP : FOOT;
    this.closeAnyWhere = false;
  }

  override createChildren(): void {
    super.createChildren();
    const { context, leftHead, rightHead, talkView, foot } = this;
    const template = this.templateAt(0);
    this.uiType = Math.max(1, template?.uiType ?? 1);
    this.countdown = template?.countdown ?? false;
    leftHead.pos(-190, foot + FEET);
    rightHead.pos(190, foot + FEET);
    talkView.pos(0, foot);
    const top = foot - DialogueContentView.HEIGHT - 34;
    const half = DialogueContentView.WIDTH / 2;
    this.addChild(leftHead.plate).pos(24 - half, top);
    this.addChild(rightHead.plate).y = top;
    this.marker = this.addChild(new ContinueMark(this.uiType));
    this.marker.pos(half - 56, foot - 62);
    if (context.showSkip) {
      const button = new Button(skinUrl('veil'), '跳過');
      Object.assign(button, { sizeGrid: '18,18,18,18', labelSize: 24, labelFont: 'title', labelColors: '#F7ECD2' });
      button.size(112, 54);
      button.on('click', this, this.skip);
      this.skipBtn = this.addChild(button);
    }
    talkView.on('SELECT_ACTION', this, this.select);
    this.on('click', this, this.checkSkipOneDialogue);
    this.timerLoop(1000, this, this.checkAutoTime);
    this.frameLoop(1, this, this.updateMarker);
  }

  override layout(): void {
    super.layout();
    const { width, height } = ClientConfig;
    this.pos(width / 2, height);
    this.hitArea = new Rect(-width / 2, -height, width, height);
    this.graphics.clear();
    drawPicture(this.graphics, 'dialogue/shade.png', -width / 2, -SHADE, width, SHADE);
    // People stand behind the paper, and nothing of them beside it.
    const window = new Sprite();
    window.graphics.drawRect(
      -width / 2,
      -height,
      width,
      height + this.foot - DialogueContentView.HEIGHT + 2,
      '#000000',
    );
    this.people.mask = window;
    // Below the paper: the top of the stage belongs to the resource bar and the map.
    this.skipBtn?.pos(width / 2 - 132, this.foot + 40);
  }

  start(): void {
    this.dialogueIndex = 0;
    this.detailIndex = 0;
    this.showFrom(LEFT);
  }

  /** One line. A figure that is not named keeps its place in silence. */
  createDialogue(
    assetsId: number,
    name: string,
    text: string | undefined,
    side: number,
    actionList?: string,
    uiType = 1,
    boneMode = false,
  ): void {
    const { context, talkView, leftHead, rightHead } = this;
    const [speaker, listener] = side === LEFT ? [leftHead, rightHead] : [rightHead, leftHead];
    this.side = side;
    speaker.setData(side, this.figureOf(assetsId), name, boneMode);
    speaker.light();
    listener.dark();
    rightHead.plate.x = DialogueContentView.WIDTH / 2 - 24 - rightHead.plate.width;

    const values = context.contextParams?.filter(({ detailIndex }) => detailIndex === this.dialogueIndex).at(-1);
    const params = (side === LEFT ? values?.leftParam : values?.rightParam) ?? [];
    const line = text ?? '';
    if (context.endTime > 0) talkView.setTimeData(line, actionList, side, uiType, context.endTime, params);
    else {
      const id = context.dialogues[this.dialogueIndex] ?? 0;
      talkView.setData(line, actionList, side, id, uiType, this.countdown, params);
    }
    this.shownAt = clock.now;
  }

  /** A tap, or time: first the whole line, then the next one. */
  checkSkipOneDialogue(): void {
    if (clock.now - this.shownAt < SpeedUtil.transformTime(GUARD_MS)) return;
    if (this.talkView.speedUp() || this.talkView.selectable) return;
    this.advance();
  }

  /** Keeps what the player has chosen, in dialogues that remember. */
  updateDialogueActionMap(templateId: number, index: number): void {
    if (GameConfig.getDialogueTemplate(templateId)?.dialogueType !== DialogueTemplate.TYPE_REMEMBERS) return;
    const { dialogueActionMap } = GameData.profile.commonData;
    const chosen = (dialogueActionMap[templateId] ??= []);
    if (!chosen.includes(index)) chosen.push(index);
  }

  private templateAt(index: number): DialogueTemplate | null {
    return GameConfig.getDialogueTemplate(this.context.dialogues[index]);
  }

  private advance(): void {
    this.autoTime = Number.MAX_VALUE;
    if (this.side === LEFT) this.showFrom(RIGHT);
    else {
      this.detailIndex++;
      this.showFrom(LEFT);
    }
  }

  /** Shows the next line that has something to say, from this side of the present exchange on. */
  private showFrom(first: number, wanted = (detail: DialogueDetail, side: number) => !!lineOf(detail, side)): void {
    let side = first;
    for (; this.dialogueIndex < this.context.dialogues.length; this.dialogueIndex++, this.detailIndex = 0) {
      const details = this.templateAt(this.dialogueIndex)?.detailList ?? [];
      for (; this.detailIndex < details.length; this.detailIndex++) {
        const detail = details[this.detailIndex];
        for (; side <= RIGHT; side++) {
          if (!wanted(detail, side)) continue;
          this.showLine(detail, side);
          return;
        }
        side = LEFT;
      }
    }
    this.event('CLOSE');
  }

  private showLine(detail: DialogueDetail, side: number): void {
    const isLeft = side === LEFT;
    const assets = (isLeft ? detail.leftAssets : detail.rightAssets) ?? 0;
    const given = isLeft ? detail.leftName : detail.rightName;
    const name = given ?? (assets === OWN_FIGURE ? GameData.profile.name : '');
    const actions = isLeft ? detail.leftActions : detail.rightActions;
    this.createDialogue(assets, name, isLeft ? detail.left : detail.right, side, actions, this.uiType);
  }

  private figureOf(assetsId: number): number {
    const own = GameData.pveData.currScene?.role?.bodyAssets || GameData.profile.getBodyAssets();
    const id = assetsId === OWN_FIGURE ? own : assetsId;
    return this.context.assetsReplace?.[id] ?? id;
  }

  private select(index: number, { type, value }: DialogueOption): void {
    const { context } = this;
    const id = context.dialogues[this.dialogueIndex] ?? 0;
    context.params = { type, value };
    if (FIGHTS.has(type)) context.params.pointId = Number(value) || context.role?.id;
    context.actionMap = { ...context.actionMap, [id]: index };
    if (type === 'jump') context.dramaJumpTag = value;
    this.updateDialogueActionMap(id, index);
    if (type === 'cancel') this.event('E_DIALOGUE_CANCEL');
    if (LEAVES.has(type)) this.event('CLOSE');
    else this.advance();
  }

  /** On to the next question, or to the end. */
  private skip(e?: { stopPropagation(): void }): void {
    e?.stopPropagation();
    if (this.talkView.selectable) return;
    if (GameData.dramaData.drama) this.event('E_SKIP_DRAMA');
    const asks = (detail: DialogueDetail, side: number) =>
      parseOptions(side === LEFT ? detail.leftActions : detail.rightActions).length > 0;
    const details = this.templateAt(this.dialogueIndex)?.detailList ?? [];
    const present = details[this.detailIndex];
    if (present && asks(present, this.side)) {
      this.talkView.speedUp();
      return;
    }
    this.autoTime = Number.MAX_VALUE;
    if (this.side === RIGHT) this.detailIndex++;
    this.showFrom(this.side === LEFT ? RIGHT : LEFT, asks);
  }

  private checkAutoTime(): void {
    const { talkView } = this;
    if (talkView.typing || talkView.selectable) return;
    const { now } = clock;
    if (this.autoTime === Number.MAX_VALUE) this.autoTime = now + this.waitMs;
    else if (now >= this.autoTime - HALF_SECOND) this.checkSkipOneDialogue();
  }

  /** How long a line stands before the talk goes on by itself. */
  private get waitMs(): number {
    return this.context.delay > 0 ? this.context.delay * 1000 : LONGEST_MS;
  }

  /** A question waits for its answer: it neither goes on by itself nor can be skipped. */
  private updateMarker(): void {
    const { marker, skipBtn, talkView } = this;
    if (skipBtn) skipBtn.visible = !talkView.selectable;
    marker.visible = this.showDownTime && !talkView.selectable;
    if (marker.visible) marker.update(this.frame++, Math.min(this.waitMs, Math.max(0, this.autoTime - clock.now)));
  }
}

const lineOf = (detail: DialogueDetail, side: number) =>
  side === LEFT ? detail.left || detail.leftActions : detail.right || detail.rightActions;
