import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { FeatureTemplate } from '@/conf/feature/FeatureTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';

/** Anything a player can reach: a screen, a tab, a button, an activity. Flag 1: the selected tab. */
export class Feature extends Flagable {
  static readonly FLAG_BUBBLE = 32;
  /** It holds something that the player has never seen. */
  static readonly FLAG_NEW = 64;

  open = false;
  /** A feature that is shown but closed says what opens it. */
  display = false;
  order = 0;
  parent: Feature | null = null;
  children: number[] = [];
  /** What buttons and tabs draw: the own count and the children's. Nobody can clear a dot behind a lock, so there is none. */
  displayTipNum = 0;

  /** A mark that tab views set. */
  stage = 0;
  /** From this moment on a timed feature shows. */
  showTime = 0;
  /** In place of its row's icon, while an event dresses it. */
  icon = '';
  /** What its button says in a speech bubble. */
  bubbleInfo: { id: number; content: string } | null = null;

  private tipNum = 0;
  private selfTips = 0;
  /** It was looked at and found closed. A feature made by hand for display never is. */
  private closed = false;
  private below: Feature[] = [];

  constructor(public id = 0) {
    super();
  }

  get openChildren(): Feature[] {
    return this.below.filter((child) => child.open);
  }

  get visibleChildren(): Feature[] {
    return this.below.filter((child) => child.display);
  }

  get withParents(): Feature[] {
    return [this, ...(this.parent?.withParents ?? [])];
  }

  /** A second count that no parent shows. */
  get selfTipNum(): number {
    return this.selfTips;
  }

  set selfTipNum(count: number) {
    if (count === this.selfTips) return;
    this.selfTips = count;
    this.update();
  }

  getTemplate(): FeatureTemplate | null {
    return GameConfig.getFeatureTemplate(this.id);
  }

  /** What is still missing before it opens, be it for one of those that it lies in. What the player has reached isn't. */
  getLockDesc(): string {
    const rows = this.withParents.flatMap((feature) => feature.getTemplate() ?? []);
    const most = (column: 'level' | 'innLevel' | 'openDay') => Math.max(0, ...rows.map((row) => row[column]));
    const { profile, innData, globalInfo, questsData } = GameData;
    const [level, innLevel, openDay] = [most('level'), most('innLevel'), most('openDay')];
    const quest = rows.find(({ quests }) => quests > 0 && !questsData.finished[quests]);
    // It never comes again.
    if (this.id === FeatureId.SUMMON_NEW && profile.simpleData.warriorNewClosed) return '新手召喚已結束';
    if (!ClientConfig.debug && rows.some(({ released }) => !released)) return '敬請期待';
    if (level > profile.level) return `${level}級開啟`;
    if (innLevel > Math.max(1, innData.inn.level)) return `客棧${innLevel}級開啟`;
    if (openDay > globalInfo.getOpenDay()) return `開服第${openDay}天開啟`;
    if (quest) return `完成任務「${GameConfig.getQuestsTemplate(quest.quests)?.name}」後開啟`;
    return '暫未開放';
  }

  /** Sets the feature's own red dots. All features above whose number changes with it say so. */
  setTipNum(count: number): void {
    this.tipNum = Math.max(0, count);
    this.climb();
  }

  clearBubble(): void {
    this.removeFlag(Feature.FLAG_BUBBLE);
    this.bubbleInfo = null;
    this.update();
  }

  setShowTime(time: number): void {
    if (time === this.showTime) return;
    this.showTime = time;
    this.update();
  }

  setChildren(children: Feature[]): void {
    this.below = children.sort((a, b) => a.order - b.order);
    this.children = this.below.map((child) => child.id);
    for (const child of children) child.parent = this;
  }

  /** Sets the state of the feature and, by the same rule, of all below it. */
  refresh(state: (feature: Feature) => { open: boolean; display: boolean }): void {
    const { open, display } = state(this);
    const changed = open !== this.open || display !== this.display;
    this.open = open;
    this.display = display;
    this.closed = !open;
    for (const child of this.below) child.refresh(state);
    if (!this.recount() && changed) this.update();
  }

  /** Counts again, and on upwards as long as a number changes. */
  climb(): void {
    let feature: Feature | null = this;
    while (feature?.recount()) feature = feature.parent;
  }

  /** The place in the tree belongs to the game, not to the player. */
  override dropData(): void {
    this.open = this.display = false;
    this.flags = this.stage = this.showTime = 0;
    this.tipNum = this.selfTips = this.displayTipNum = 0;
    this.bubbleInfo = null;
    this.icon = '';
  }

  /** A closed feature keeps its own count for the time when it opens again. True when the drawn number has changed. */
  private recount(): boolean {
    let count = this.closed ? 0 : this.tipNum;
    for (const child of this.below) count += child.displayTipNum;
    if (count === this.displayTipNum) return false;
    this.displayTipNum = count;
    this.update();
    return true;
  }
}
