import { TextureUtil } from '@/component/layout/TextureUtil';
import { ButtonTabData } from '@/component/tab/ButtonTabData';
import { ButtonTabDataList } from '@/component/tab/ButtonTabDataList';
import { Facade } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { Button, Ease, Panel, type PointerEvt, Rect, Sprite, Tween, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Quests } from '@/model/meta/quests/Quests';
import { QuestsData } from '@/model/meta/quests/QuestsData';
import type { QuestsParent } from '@/model/meta/quests/QuestsParent';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { StyleUtil } from '@/utils/StyleUtil';
import { QuestsBranchItemView } from './QuestsBranchItemView';
import { QuestsBranchTabView } from './QuestsBranchTabView';

const BRANCHES = 1;
const ACTIVITIES = 2;

const WIDTH = 204;
const TAB_WIDTH = WIDTH / 2;
const TAB_HEIGHT = 32;
const TAB_TOP = 6;
const LIST_TOP = TAB_TOP + TAB_HEIGHT + 3;
/** So many quests show as a whole, and the others scroll. */
const MOST_LINES = 3;
/** From the tabs down to the chat. */
const LIST_HEIGHT = 264;
const EMPTY_HEIGHT = 48;
const SWITCH_SIZE = 32;
const SWITCH_GAP = 3;
/** Two lines share their edge. */
const OVERLAP = 4;
const SLIDE_MS = 300;

/** The quests under way besides the one that the player follows, in two tabs. The panel slides shut to a small button. */
export class QuestsBranchView extends View {
  /** Which tab is chosen outlives the panel's lines. */
  static readonly tabDataList = new ButtonTabDataList(
    [
      new ButtonTabData('支線', BRANCHES, TAB_WIDTH, TAB_HEIGHT),
      new ButtonTabData('活動', ACTIVITIES, TAB_WIDTH, TAB_HEIGHT),
    ],
    WIDTH,
    TAB_HEIGHT,
  );

  questsViewList: QuestsBranchItemView[] = [];
  selectType = 0;
  viewShow = true;
  playMotion = false;
  /** The hero needs the room. */
  private givesWay = false;
  /** It was shut for him, not by the player. */
  private rests = false;

  /** How many there were of each kind when they were counted last. */
  private questsNumDic: Partial<Record<number, number>> = {};
  private readonly contentView = this.addChild(new Sprite());
  private readonly panelBg = this.contentView.addChild(new Sprite());
  private readonly questPanel = this.contentView.addChild(new Panel());
  private readonly swBtn = this.addChild(new Button());

  constructor() {
    super();
    this.size(WIDTH + SWITCH_GAP + SWITCH_SIZE, LIST_TOP + LIST_HEIGHT);
    // Only what it draws takes taps.
    this.mouseThrough = true;
    this.panelBg.mouseEnabled = true;
    StyleUtil.setUpPanelVerticalScrollBar(this.questPanel);
    this.questPanel.pos(0, LIST_TOP);
    this.swBtn.size(SWITCH_SIZE, SWITCH_SIZE).pos(WIDTH + SWITCH_GAP, TAB_TOP);
    this.swBtn.clickHandler = (e: PointerEvt) => {
      e.stopPropagation();
      this.rests = false;
      this.upViewStatus();
      Facade.notify('SURFACE_TURNED');
    };
    this.clipWidth = WIDTH;
    this.on('TAB_SELECTED', this, (tab: ButtonTabData<number>) => this.onTabSelected(tab, false));
    this.drawTable();
  }

  /** How much of the panel is seen while it slides. */
  get clipWidth(): number {
    return this.contentView.scrollRect!.width;
  }

  set clipWidth(width: number) {
    this.contentView.scrollRect = new Rect(0, 0, width, this.height);
  }

  /** Chooses the first tab that has something to show; without any the panel starts shut. */
  private drawTable(): void {
    const { tabDataList } = QuestsBranchView;
    tabDataList.select(null);
    tabDataList.itemList.forEach((tab, i) => {
      // Marks of whoever played before
      tab.removeFlag(QuestsBranchTabView.FLAG_NEW);
      tab.setTipNum(0);
      this.contentView.addChild(new QuestsBranchTabView(tab)).pos(i * TAB_WIDTH, TAB_TOP);
    });
    this.swBtn.skin = switchSkin(true);
    const filled = tabDataList.itemList.find((tab) => this.questsOf(tab.data).length);
    this.onTabSelected(filled ?? tabDataList.itemList[0], true);
    if (!filled) this.upViewStatus();
  }

  onTabSelected(tab: ButtonTabData<number>, isAutoSelect: boolean): void {
    QuestsBranchView.tabDataList.select(tab);
    if (!isAutoSelect) this.endNews(tab.data);
    this.upData(tab.data);
    this.refreshQuestsNum(isAutoSelect);
    const { questsData } = GameData;
    if (!questsData.branchSelect) {
      const { majorQuests } = questsData;
      const [first] = this.questsViewList;
      this.updateSelectQuests((!majorQuests || majorQuests.isFinished()) && first ? first.questParent : majorQuests);
    }
    if (!this.viewShow) this.upViewStatus();
    GuideView.check();
  }

  /** Shows the quests as they are now. A new one opens its tab. */
  refreshQuests(): void {
    this.checkNewQuests(BRANCHES);
    this.checkNewQuests(ACTIVITIES);
    this.upData(this.selectType);
    this.refreshQuestsNum(true);
  }

  /** Stacks the lines anew when one has got another height. The ground is as high as they are, and leaves the rest to the scene. */
  refreshQuestsList(): void {
    let y = 0;
    const last = this.questsViewList.at(-1);
    for (const line of this.questsViewList) {
      line.drawLine(line !== last);
      line.y = y;
      y += line.height - OVERLAP;
    }
    const lowest = this.questsViewList[MOST_LINES - 1] ?? last;
    const height = lowest ? Math.min(lowest.y + lowest.height, LIST_HEIGHT) : EMPTY_HEIGHT;
    this.questPanel.size(WIDTH, height);
    this.questPanel.refresh();
    const { graphics } = this.panelBg;
    graphics.clear();
    // The names of the scene would still show through a single one.
    for (let i = 0; i < 2; i++) TextureUtil.drawSkin(graphics, 'veil', 0, LIST_TOP, WIDTH, height);
    if (last) return;
    const style = { font: 'body', size: 18, color: '#FFFFFF', align: 'center', valign: 'middle' } as const;
    graphics.fillText('暫無未完成任務', WIDTH / 2, LIST_TOP + height / 2, style);
  }

  updateSelectQuests(parent: QuestsParent | null): void {
    const { questsData } = GameData;
    if (parent === questsData.branchSelect) return;
    questsData.branchSelect = parent;
    this.refreshQuestsSelected();
  }

  /** Is shut for a while, unless the player opens it meanwhile. */
  giveWay(gives: boolean): void {
    if (this.playMotion || gives === this.givesWay) return;
    const turns = gives ? this.viewShow : this.rests && !this.viewShow;
    this.givesWay = gives;
    this.rests = gives && turns;
    if (turns) this.upViewStatus();
  }

  /** Slides the panel shut or open. */
  upViewStatus(): void {
    if (this.playMotion) return;
    this.playMotion = true;
    this.viewShow = !this.viewShow;
    const { viewShow } = this;
    this.swBtn.skin = switchSkin(viewShow);
    const ms = SpeedUtil.transformTime(SLIDE_MS);
    Tween.to(this.swBtn, { x: viewShow ? WIDTH + SWITCH_GAP : 0 }, ms, Ease.sineInOut);
    Tween.to(this, { clipWidth: viewShow ? WIDTH : 0 }, ms, Ease.sineInOut, () => {
      this.playMotion = false;
    });
    GuideView.check();
  }

  /** The first count only remembers. */
  private refreshQuestsNum(isAutoSelect: boolean): void {
    const before = this.questsNumDic;
    const now: Record<number, number> = {
      // The main quest joins them whenever the player follows another one.
      [BRANCHES]: GameData.questsData.initDoingQuests(BRANCHES, true).length,
      [ACTIVITIES]: this.questsOf(ACTIVITIES).length,
    };
    this.questsNumDic = now;
    const grown = [BRANCHES, ACTIVITIES].find((type) => now[type] > (before[type] ?? Number.POSITIVE_INFINITY));
    if (isAutoSelect && grown) this.onTabSelected(QuestsBranchView.tabDataList.getItemByData(grown)!, true);
  }

  private checkNewQuests(type: number): void {
    const tab = QuestsBranchView.tabDataList.getItemByData(type)!;
    const parents = GameData.questsData.initDoingQuests(type, true);
    if (parents.some((parent) => parent.getQuests()?.hasFlag(Quests.FLAG_NEW)))
      tab.addFlag(QuestsBranchTabView.FLAG_NEW);
    else tab.removeFlag(QuestsBranchTabView.FLAG_NEW);
  }

  /** The player has looked at them. */
  private endNews(type: number): void {
    for (const parent of this.questsOf(type)) parent.getQuests()?.removeFlag(Quests.FLAG_NEW);
    this.checkNewQuests(type);
  }

  private upData(type: number): void {
    this.selectType = type;
    for (const line of this.questsViewList) line.destroy();
    this.questsViewList = this.questsOf(type).map((parent) => {
      const line = this.questPanel.addChild(new QuestsBranchItemView());
      line.setData(parent);
      return line;
    });
    this.refreshQuestsSelected();
    this.refreshQuestsList();
  }

  /** Marks the chosen line. One that is no longer under way is chosen no more. */
  private refreshQuestsSelected(): void {
    const { questsData } = GameData;
    const { branchSelect } = questsData;
    const all = questsData.getAllDoingQuests();
    if (!all.length) return;
    const isSelected = (parent: QuestsParent) =>
      parent.getQuestsType() === branchSelect?.getQuestsType() &&
      parent.getTemplateId() === branchSelect.getTemplateId();
    for (const parent of all) {
      if (isSelected(parent)) parent.addFlag(QuestsData.SELECT_QUEST);
      else parent.removeFlag(QuestsData.SELECT_QUEST);
    }
    if (!all.some(isSelected)) questsData.branchSelect = null;
    for (const line of this.questsViewList) line.draw();
  }

  private questsOf(type: number): QuestsParent[] {
    return GameData.questsData.initDoingQuests(type);
  }
}

const switchSkin = (isOpen: boolean) => (isOpen ? 'ui/main/button_quests_left.png' : 'ui/main/button_quests_right.png');
