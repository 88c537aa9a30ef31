/*
 * Shows one stage of a dream with its quests and the button to enter or return. On creation the
 * lines are drawn first, then the button and hint, and last the view scrolls to the current quest
 * and lets the lines near it slide in. A refresh repeats the first two steps only, reusing lines,
 * so it neither scrolls nor animates. Guides find their buttons through the visibility that these
 * steps set.
 */
import { Sparkles, TitleSweep } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { drawRichText, type Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { DreamInfo } from '@/model/meta/quests/DreamInfo';
import type { DreamStage } from '@/model/meta/quests/DreamStage';
import { Quests } from '@/model/meta/quests/Quests';
import { AbstractPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { DreamDisc } from './DreamDisc';
import { QuestsDreamInfoEndItem } from './QuestsDreamInfoEndItem';
import type layout from './QuestsDreamInfoListView.layout';

const [GUIDE_ENTER, GUIDE_RETURN, GUIDE_GO] = [16805, 16905, 17006];
const GAP = 8;
/** The paper is as long as its lines, up to this. */
const TALLEST = 1220;
/** So many lines before the current one enter with it, and so many after. */
const AROUND = 2;

/** Light drops at the corners of the paper. */
const SPOT_MS = 500;
/**
 * The literal types kept by 'as const' let box serve as a key of the view, as in this[box].
 */
const SPOTS = [
  { box: 'headLights', picture: 'ui/quest/star_3.png', x: 10, y: 10, width: 60, height: 60 },
  { box: 'headLights', picture: 'ui/quest/star_4.png', x: 580, y: 10, width: 70, height: 70 },
  { box: 'footLights', picture: 'ui/quest/star_3.png', x: 20, y: 20, width: 40, height: 50 },
  { box: 'footLights', picture: 'ui/quest/star_4.png', x: 570, y: 0, width: 80, height: 70 },
] as const;

export interface QuestsDreamInfoListView extends Named<typeof layout> {}

/** A stage of a dream: its picture, its quests so far, and the way back into it. */
export class QuestsDreamInfoListView extends AbstractPopup implements GuideClient {
  override modalAlpha = 0.9;
  readonly dreamStage: DreamStage;
  readonly dreamInfo: DreamInfo;
  private readonly questsList: QuestsDreamInfoEndItem[] = [];

  constructor(readonly stageId: number) {
    super();
    // The id must belong to a known stage with a dream, as neither is checked.
    this.dreamStage = GameData.questsDreamData.dreamStageMap[stageId];
    this.dreamInfo = this.dreamStage.getDreamInfo()!;
  }

  override createChildren(): void {
    super.createChildren();
    const template = this.dreamStage.getTemplate();
    const { graphics, width, height } = this.descBox;
    const style = {
      font: 'body',
      size: 21,
      color: onDark.text,
      align: 'center',
      valign: 'middle',
      leading: 4,
    } as const;
    this.nameLabel.text = template.name;
    drawRichText(graphics, TextUtil.parse(template.desc), width / 2, height / 2, { ...style, width, wordWrap: true });
    this.boxView.addChild(new DreamDisc(template));
    TitleSweep.over(this.titleImg);
    for (const { box, picture, ...area } of SPOTS) {
      this[box].addChild(new Sparkles([], { points: { ...area, number: 8 }, picture, period: SPOT_MS }));
    }
    // Must come before showFocus, which relies on each line's y and on which go button is visible.
    this.drawQuests();
    this.drawTip();
    this.showFocus();
  }

  refresh(): void {
    this.drawQuests();
    this.drawTip();
    // drawQuests may have changed the height, so the view is laid out again.
    this.layout();
  }

  getGuideList(): number[] {
    return [GUIDE_ENTER, GUIDE_RETURN, GUIDE_GO];
  }

  /**
   * Gives null while the guide's button is not to be used. The go guide needs a dream that was
   * returned to and a line with a visible button; the enter guide needs one not returned to; the
   * return guide asks whether the dream's present quest is an ending one.
   */
  getGuideTarget(id: number): Sprite | null {
    const { dreamInfo: dream, dreamBtn } = this;
    const hasReturned = dream.status === DreamInfo.STATUS_RETURNED;
    if (id === GUIDE_GO)
      return (hasReturned && this.questsList.find(({ pathBtn }) => pathBtn.visible)?.pathBtn) || null;
    const isMeant = id === GUIDE_ENTER ? !hasReturned : dream.checkEndingQuests(dream.quest);
    return isMeant && dreamBtn.visible ? dreamBtn : null;
  }

  getGuideRect(): null {
    return null;
  }

  /** A dream that was never entered shows how it will begin. */
  private get quests(): Quests[] {
    const held = this.dreamStage.getQuestList();
    // Quests the stage already has come first. In a dream that was entered, a stage without quests
    // gives an empty list and so brings up the note.
    if (held.length || !this.dreamInfo.isNew()) return held;
    const templateId = this.dreamStage.getTemplate().startQuest;
    // Made anew on each read and not stored in the game data, so callers should read the getter
    // once and keep the result.
    return [Object.assign(new Quests(), { templateId, status: Quests.STATUS_ACCEPTABLE })];
  }

  private drawQuests(): void {
    const { quests, questsList: lines, questsPanel } = this;
    // Takes off the lines beyond the number of quests, so five lines for three quests lose their
    // last two; with fewer lines than quests nothing is removed.
    for (const line of lines.splice(quests.length)) line.destroy();
    let y = GAP / 2;
    quests.forEach((one, i) => {
      const line = (lines[i] ??= questsPanel.addChild(new QuestsDreamInfoEndItem()));
      // The line's height is known only after this, and y needs it for the next one.
      line.setData(one, this.dreamStage);
      line.y = y;
      y += line.height + GAP;
    });
    this.nothingView.visible = !quests.length;
    const lineRoom = quests.length ? y + GAP : this.nothingView.height;
    // Two lines of 100 bring y to 220 and the room to 228, so the view is 568 + 228 + 156 = 952
    // high. Ten such lines would need 1816, are held at 1220, and scroll in the remaining 496.
    this.height = Math.min(TALLEST, questsPanel.top + lineRoom + questsPanel.bottom);
    questsPanel.refresh();
  }

  private showFocus(): void {
    const { questsList: lines } = this;
    // findIndex gives -1 if no line has a visible go button; the first line is then the focus.
    const focus = Math.max(
      0,
      lines.findIndex(({ pathBtn }) => pathBtn.visible),
    );
    this.questsPanel.scrollTo(0, (lines[focus]?.y ?? 0) - GAP / 2);
    lines.slice(Math.max(0, focus - AROUND), focus + AROUND + 1).forEach((line, order) => {
      line.moveView(order);
    });
  }

  private drawTip(): void {
    const { dreamBtn, hintLabel } = this;
    const canStart = this.dreamStage.canStart();
    dreamBtn.visible = canStart;
    dreamBtn.label = this.dreamInfo.isNew() ? '開啟夢境' : '回夢';
    hintLabel.text = canStart ? '回夢可返回任意劇情節點，已通關節點不受影響' : '通關任意結局後可回夢';
    hintLabel.fontSize = canStart ? 22 : 28;
    // Without the button the hint moves down into its room and is set larger.
    hintLabel.bottom = canStart ? 112 : 66;
  }
}
