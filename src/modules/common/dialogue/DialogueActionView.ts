/*
 * Draws one answer of a talk and, if asked to, lets it choose itself. `setAction` does all the
 * work in one pass: it takes the text, looks up whether the answer is new, starts the timer, and
 * then fits size and ground to the written text. Time running out fires the same 'click' as a tap,
 * so whoever listens needs only one handler.
 */
import { TooltipSprite } from '@/component';
import { onDark } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { DialogueTemplate } from '@/conf/pve/DialogueTemplate';
import { drawPicture } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { DialogueOption } from './dialogueText';

const WIDTH = 340;
const HEIGHT = 60;
const TALL = 92;
const ONE_LINE = 34;
const SECONDS = 10;
/** Answers that pay at once. Whoever taps his way through the talk gives none of them. */
const PAYS = new Set(['xuyuEventBuy', 'fishSell']);

/** One answer that the player can give. */
export class DialogueActionView extends TooltipSprite {
  /** The player has never chosen it, in a dialogue that remembers. */
  showNewTip = false;
  /** Seconds until it chooses itself. */
  starTime = 0;
  text = '';

  private readonly field = this.addChild(TextUtil.createHtmlDivElement(22, true, onDark.text, 'center'));

  constructor() {
    super();
    this.field.mouseEnabled = false;
    Object.assign(this.field.style, { width: WIDTH - 40, leading: 4, font: 'title' });
  }

  setAction(option: DialogueOption, templateId: number, index: number, uiType = 1, countdown = false): void {
    this.text = option.text;
    this.pays = PAYS.has(option.type);
    const remembers = GameConfig.getDialogueTemplate(templateId)?.dialogueType === DialogueTemplate.TYPE_REMEMBERS;
    const chosen = GameData.profile.commonData.dialogueActionMap[templateId];
    // Chosen answers are kept by their place in the list: with [0, 2] stored for this dialogue,
    // only the answer at 1 still gets the tip.
    this.showNewTip = remembers && !chosen?.includes(index);
    if (countdown) {
      this.starTime = SECONDS;
      this.timerLoop(1000, this, this.countDown);
    }
    // The text has to be written before its height is read: above 34 it gets the ground 92 high,
    // otherwise the one of 60.
    this.write(countdown);

    const isTall = this.field.contextHeight > ONE_LINE;
    this.size(WIDTH, isTall ? TALL : HEIGHT);
    this.field.pos(20, Math.round((this.height - this.field.contextHeight) / 2));
    const ground = `ui/dialogue/option_${isTall ? 'high_' : ''}bg_${uiType}.png`;
    drawPicture(this.graphics, ground, 0, 0, WIDTH, this.height);
    if (this.showNewTip) drawPicture(this.graphics, 'ui/main/new_tip.png', WIDTH - 15 - 44, -5);
  }

  getDisplayHeight(): number {
    return this.height;
  }

  private write(countdown: boolean): void {
    this.field.innerHTML = TextUtil.parse(countdown ? `${this.text}(${this.starTime}秒)` : this.text);
  }

  /**
   * Starts from 10 and still shows 0, so the click comes on the eleventh tick, when the count
   * falls to -1.
   */
  private countDown(): void {
    this.starTime--;
    if (this.starTime < 0) this.event('click');
    else this.write(true);
  }
}
