import { GameConfig } from '@/conf/GameConfig';
import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import type { QuestsParent } from './QuestsParent';
import { goalLock, wayLock } from './wayLock';

/** The step that points at the main quest, and the flag with which the quest asks for it. */
export const MAJOR_GUIDE = 10001;
export const WANTS_GUIDE = 64;
/** The steps that point at it while it runs and when it is done, and the flags that say that they have. */
export const GUIDE_ACCEPTED = { id: 11002, flag: 1 };
export const GUIDE_COMPASSABLE = { id: 11102, flag: 2 };

const ONLINE_TIME = 'onlineTime';
const HAND_ITEMS = 'handItemList';
/** A kind of goal and of path alike. */
const NPC = 'npc';

/** A quest that the player holds or can take. */
export class Quests extends Flagable implements QuestsParent {
  static readonly STATUS_ACCEPTABLE = 3;
  static readonly STATUS_ACCEPTED = 4;
  static readonly STATUS_COMPASSABLE = 5;
  static readonly STATUS_FINISHED = 6;

  static readonly FLAG_NEW = 1;
  static readonly FLAG_REACHED = 2;

  templateId = 0;
  /** Its own number, by which the story review and treasure fragments know it. */
  id = 0;
  status = 0;
  /** How much of the goal is done. */
  num = 0;
  /** Points of the goal that are done. */
  collectPointIds: number[] = [];
  /** Nothing can be done for it before this time. */
  collectTime = 0;
  /** When the player took it. */
  acceptTime = 0;
  /** ms that the player has been online with it before this login, and the time from which this login counts. */
  onlineTime = 0;
  countTime = 0;

  /** What the tutorial has pointed at; the player's data doesn't know of it. */
  private guideFlags = 0;
  /** How far it was when the player turned its talk down, or went elsewhere. */
  private declinedAt = '';

  /** A lost line changes nothing about what the player has put off. */
  override dropData(): void {
    const { declinedAt } = this;
    super.dropData();
    if (GameData.reconnect) this.declinedAt = declinedAt;
  }

  getTemplate(): QuestsTemplate {
    return GameConfig.getQuestsTemplate(this.templateId)!;
  }

  getQuests(): Quests {
    return this;
  }

  getTemplateId(): number {
    return this.templateId;
  }

  getQuestsType(): number {
    return this.getTemplate().type;
  }

  getQuestsName(): string {
    return this.getTemplate().name;
  }

  /** The goal as rich text, with how much of it is done. The texts around it set their own size. */
  getQuestsDesc(countColor = '', doneColor = countColor): { desc: string } {
    const template = this.getTemplate();
    const { desc } = template.getQuestsDesc(countColor);
    if (template.needNum <= 1) return { desc };
    const done = `${Math.min(this.num, template.needNum)}/${template.needNum}`;
    return { desc: `${desc} (${doneColor ? `<${doneColor}>${done}<#n>` : done})` };
  }

  getQuestsIntro(): string {
    return this.getTemplate().intro;
  }

  getNeedNum(): number {
    return this.num;
  }

  isAcceptable(): boolean {
    return this.status === Quests.STATUS_ACCEPTABLE;
  }

  isAccepted(): boolean {
    return this.status === Quests.STATUS_ACCEPTED;
  }

  /** The goal is reached. */
  isCompassable(): boolean {
    return this.status === Quests.STATUS_COMPASSABLE;
  }

  isFinished(): boolean {
    return this.status === Quests.STATUS_FINISHED;
  }

  /** Daily and weekly lists leave out what can't be taken or done yet. */
  isShow(): boolean {
    return this.status > Quests.STATUS_ACCEPTABLE && !this.getLockDesc();
  }

  /** When something can be done for it; empty when that is now. */
  getLockDesc(): string {
    return this.isAccepted() ? goalLock(this.getTemplate().needType, this.getNeedTarget()) : '';
  }

  /** Somebody or something waits for the player, and he can go there. */
  hasOpenWay(): boolean {
    const way = this.getPath();
    return !!way && !wayLock(way.path, way.target);
  }

  /** Its goal is reached and nobody receives it, so that it ends wherever the player stands. */
  endsAnywhere(): boolean {
    return this.isCompassable() && !this.getPath();
  }

  /** Its goal can be worked on now. */
  attack(): boolean {
    return this.isAccepted() && this.collectTime <= DateUtil.now();
  }

  /** The role goes for it by itself: to whoever gives it, or to its goal. */
  acceptPath(): boolean {
    if (!this.isAcceptable() && !this.isAccepted()) return false;
    return this.getTemplate().hasFlag(QuestsTemplate.FLAG_ACCEPT_PATH);
  }

  /** The role goes and hands it in by itself. */
  compassablePath(): boolean {
    return this.isCompassable() && this.getTemplate().hasFlag(QuestsTemplate.FLAG_FINISH_PATH);
  }

  /** The player has put it off: until it changes, only he himself leads the way to it. */
  decline(): void {
    this.declinedAt = this.progress;
  }

  takeUp(): void {
    this.declinedAt = '';
  }

  isDeclined(): boolean {
    return this.declinedAt === this.progress;
  }

  private get progress(): string {
    return [this.status, this.num, ...this.collectPointIds].join();
  }

  /** Where it leads now, as a kind of path and its target. Null: there is nobody to go to and nothing to look for. */
  getPath(): { path: string; target: number } | null {
    const { acceptNpc, handNpc, needType } = this.getTemplate();
    if (this.status < Quests.STATUS_ACCEPTED) return acceptNpc > 0 ? { path: NPC, target: acceptNpc } : null;
    if (this.isCompassable() || needType === HAND_ITEMS) {
      const target = handNpc > 0 || needType !== NPC ? handNpc : this.getNeedTarget();
      return target > 0 ? { path: NPC, target } : null;
    }
    const path = this.getTemplate().getTypeTemplate()?.path;
    return path ? { path, target: this.getNeedTarget() } : null;
  }

  /** The player has with him all that he is to bring. */
  hasHandItems(): boolean {
    return this.getTemplate().needParams.every((need) => {
      const [item, count] = String(need).split('_').map(Number);
      return GameData.itemData.checkItemIsEnough(item, count);
    });
  }

  /** Its goal is to stay in the game for some minutes. */
  onlineTimeEnable(): boolean {
    return this.getTemplate().needType === ONLINE_TIME;
  }

  getOnlineTime(): number {
    return this.onlineTime + DateUtil.now() - this.countTime;
  }

  /** The step that points at it as it stands. */
  get guide() {
    if (this.isCompassable()) return GUIDE_COMPASSABLE;
    return this.isAccepted() ? GUIDE_ACCEPTED : null;
  }

  hasGuideFlag(bit: number): boolean {
    return (this.guideFlags & bit) !== 0;
  }

  addGuideFlag(bit: number): void {
    this.guideFlags |= bit;
  }

  removeGuideFlag(bit: number): void {
    this.guideFlags &= ~bit;
  }

  clearGuideFlag(): void {
    this.guideFlags = 0;
  }

  /** The first point, scene or item of the goal that is not done yet. */
  private getNeedTarget(): number {
    const ids = this.getTemplate().getNeedIds();
    return ids.find((id) => !this.collectPointIds.includes(id)) ?? ids[0] ?? 0;
  }
}
