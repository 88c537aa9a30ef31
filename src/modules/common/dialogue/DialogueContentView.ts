import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { drawPicture, HtmlTypingText, Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DialogueActionView } from './DialogueActionView';
import { type DialogueOption, parseOptions, replaceDialogue } from './dialogueText';

const WIDTH = 680;
const HEIGHT = 250;
const TEXT_LEFT = 40;
const TEXT_TOP = 48;
const GAP = 24;
const ABOVE_PAPER = 16;
const QUEST_REACHED = 3;
const TIME_LEFT = '<#g>{hh}:{mm}:{ss}<#n>後可繼續行動';

/** The paper on which people speak, and the answers beside them. Its own point is the middle of its lower edge. */
export class DialogueContentView extends Sprite {
  static readonly WIDTH = WIDTH;
  static readonly HEIGHT = HEIGHT;
  /** Height of the middle of the answers: before the listener's chest, so that his face stays free. */
  static readonly CENTER_SIDE = -(HEIGHT + 88);

  /** There while the text types itself out. */
  typing: HtmlTypingText | null = null;
  actionRenderers: DialogueActionView[] = [];

  private text = '';
  private actionList: DialogueOption[] = [];
  private side = 0;
  private uiType = 1;
  private countdown = false;
  private templateId = 0;
  private endTime = 0;

  private readonly field = this.addChild(TextUtil.createHtmlDivElement(26, true, onPaper.text));

  constructor() {
    super();
    // Its links take taps; those beside them go on.
    this.field.mouseThrough = true;
    this.field.pos(TEXT_LEFT - WIDTH / 2, TEXT_TOP - HEIGHT);
    Object.assign(this.field.style, { width: WIDTH - TEXT_LEFT * 2, leading: 8 });
  }

  /** Says a line. `params` fill `{0}`, `{1}` … */
  setData(
    text: string,
    actionList: string | undefined,
    side: number,
    templateId: number,
    uiType = 1,
    countdown = false,
    params: readonly unknown[] = [],
  ): void {
    this.endTime = 0;
    this.clearTimer(this, this.writeTime);
    Object.assign(this, { side, templateId, uiType, countdown });
    this.say(replaceDialogue(text, params), actionList);
  }

  /** Says a line and how long to wait until one may go on. */
  setTimeData(
    text: string,
    actionList: string | undefined,
    side: number,
    uiType = 1,
    endTime = 0,
    params: readonly unknown[] = [],
  ): void {
    Object.assign(this, { side, uiType, endTime, templateId: 0, countdown: false });
    this.say(replaceDialogue(text, params), actionList);
    this.timerLoop(1000, this, this.writeTime);
  }

  /** The answers are there, and the player has to choose. */
  get selectable(): boolean {
    return this.actionRenderers.length > 0;
  }

  /** Shows the rest of the line at once. False when all of it shows. */
  speedUp(): boolean {
    if (!this.typing) return false;
    this.typing.complete();
    return true;
  }

  checkActions(): void {
    this.clearActions();
    const { actionList, uiType } = this;
    if (!actionList.length) return;
    const timed = this.countdown ? this.findTimed() : -1;
    this.actionRenderers = actionList.map((option, index) => {
      const view = this.addChild(new DialogueActionView());
      view.setAction(option, this.templateId, index, uiType, index === timed);
      view.on('click', this, this.choose, [index, option]);
      return view;
    });
    this.placeActions();
  }

  override destroy(destroyChildren = true): void {
    this.typing?.destroy();
    this.typing = null;
    super.destroy(destroyChildren);
  }

  /** Opposite the speaker. Answers that would reach the paper pile up from it instead. */
  private placeActions(): void {
    const height = this.actionRenderers.reduce((sum, view) => sum + view.getDisplayHeight() + GAP, -GAP);
    let y = Math.min(DialogueContentView.CENTER_SIDE - height / 2, -HEIGHT - ABOVE_PAPER - height);
    for (const view of this.actionRenderers) {
      view.pos(this.side ? -WIDTH / 2 : WIDTH / 2 - view.width, Math.round(y));
      y += view.getDisplayHeight() + GAP;
    }
  }

  private say(text: string, actionList: string | undefined): void {
    this.text = text;
    this.actionList = parseOptions(actionList);
    this.clearActions();
    this.graphics.clear();
    drawPicture(this.graphics, `dialogue/dialogue_bg_${this.uiType}.png`, -WIDTH / 2, -HEIGHT, WIDTH, HEIGHT);
    this.write();
    this.typing?.destroy();
    this.typing = new HtmlTypingText();
    this.typing.start(this.field, () => {
      this.typing = null;
      this.checkActions();
    });
  }

  private write(): void {
    const left = this.endTime - DateUtil.now();
    const more = left > 0 ? `<#g>${GameResource.getRemainTime(left, TIME_LEFT)}<#n>` : '';
    this.field.innerHTML = TextUtil.parse(this.text + more, null, TextUtil.colorBrightMap);
  }

  private writeTime(): void {
    this.write();
    if (this.endTime <= DateUtil.now()) this.clearTimer(this, this.writeTime);
  }

  private choose(index: number, option: DialogueOption, e?: { stopPropagation?(): void }): void {
    e?.stopPropagation?.();
    // An answer that counts down would choose itself once more.
    this.clearActions();
    this.event('SELECT_ACTION', [index, option]);
  }

  private clearActions(): void {
    for (const view of this.actionRenderers) view.destroy();
    this.actionRenderers = [];
  }

  /** The answer that chooses itself: the first quest to accept, unless it is a dream that is over. */
  private findTimed(): number {
    const { actionList } = this;
    for (const [index, { type, value }] of actionList.entries()) {
      if (type.toLowerCase() !== 'accept') continue;
      const dreamStage = GameConfig.getQuestsTemplate(Number(value))?.dreamStage;
      if (!dreamStage || index === actionList.length - 1) return index;
      const quests = GameConfig.getDreamStageTemplate(dreamStage)?.questsList ?? [];
      const isOpen = (id: number) => (GameData.questsData.questsDic?.[id]?.status ?? 0) < QUEST_REACHED;
      if (quests.some(isOpen)) return index;
    }
    return 0;
  }
}
