import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { RoleTemplate } from '@/conf/look/RoleTemplate';
import type { DramaTemplate } from '@/conf/pve/DramaTemplate';
import { PointType, PvePointTemplate } from '@/conf/pve/pve';
import { chance, reportFault } from '@/engine';
import { GuardWalk } from '@/model/meta/clan/GuardWalk';
import type { DumplingGuest } from '@/model/meta/festival/DumplingGuest';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { Quests } from '@/model/meta/quests/Quests';
import { Polygon } from './Polygon';
import type { PveScene } from './PveScene';

/** The role walks to points of the sheet as it walks to people. */
const POINT = 5;

/** Names over heads say who is to be fought and who to be spoken to. */
const FOE = '#FF9A8A';
const FRIEND = '#FFF799';

/** What the player can do at once comes first: hand in, accept, go on. */
const URGENCY = [Quests.STATUS_COMPASSABLE, Quests.STATUS_ACCEPTABLE, Quests.STATUS_ACCEPTED];

/**
 * Somebody or something that stands in a scene: a person, a monster, an exit, a thing to gather. It may carry other figures;
 * "PLAYER_ENTER" and "PLAYER_EXIT" tell of those.
 */
export class PvePoint extends RoleData {
  declare scene: PveScene | null;
  override pointType = POINT;
  /** It shows. The server hides and shows points while the player is there. */
  available = false;
  /** An open gear. */
  unlock = false;

  /** A guard: it rests, and it chases the player. */
  lockMove = false;
  isFollow = false;
  /** It guards its place although the sheet doesn't say so: a box that has woken up. */
  needFollow = false;

  /** Quests that this person gives, waits for or takes back, with their status. */
  questsStatusMap: Record<number, number> = {};
  /** Follows the player for fun, and since when. */
  isEggNpcFollowing = false;
  eggNpcStartFollowTime = 0;

  /** The figures that it carries, and the point that carries this one. */
  playerList: RoleData[] = [];
  host: PvePoint | null = null;

  #exit: Polygon | null = null;
  #guard = new GuardWalk(this);

  getTemplate(): PvePointTemplate {
    return GameConfig.getPvePointTemplate(this.id)!;
  }

  /** Stands where and how the sheet says. */
  reset(): void {
    const template = this.getTemplate();
    const { name, hideName, level, x, y, dir, action, assets, weapon } = template;
    if (assets && !GameConfig.getAssetsTemplate(assets)) reportFault(`no figure ${assets}`, `point ${this.id}`);
    const fights = template.isPoint() || template.isBranchPoint();
    const title = fights && level > 0 ? `${name}·${level}級` : name;
    Object.assign(this, { name: hideName ? '' : title, x, y, dir, bodyAssets: assets, weaponAssets: weapon });
    this.colorName = fights ? FOE : template.isNpc() ? FRIEND : '';
    this.action = action || 'stand';
    this.nextAction = '';
    this.frame = 0;
    this.path = null;
    this.parentRole = this.followRole = null;
    this.isEggNpcFollowing = this.isFollow = this.needFollow = this.lockMove = false;
    this.#guard = new GuardWalk(this);
    this.resume();
  }

  getPlayer(id: number): RoleData | null {
    return this.playerList.find((role) => role.id === id) ?? null;
  }

  playerEnter(role: RoleData): void {
    this.playerExit(role.id);
    this.playerList = [...this.playerList, role];
    this.event('PLAYER_ENTER', role);
  }

  playerExit(id: number): void {
    const role = this.getPlayer(id);
    if (!role) return;
    this.playerList = this.playerList.filter((other) => other !== role);
    this.event('PLAYER_EXIT', role);
  }

  isGuardPoint(): boolean {
    return this.needFollow || this.getTemplate().guardType > 0;
  }

  isSceneBoxMonster(): boolean {
    return !!GameData.sceneBoxData.getSceneBox(this.id)?.isMonster;
  }

  /** A gear or what it moves, as it stands once it has run. */
  showOpen(): void {
    this.y += this.unlock ? 0 : (GameConfig.getAssetsTemplate(this.bodyAssets)?.offsetDistance ?? 0);
    this.unlock = true;
    this.action = 'attack';
  }

  /** Where a step sets a foot switch off. */
  getSwitchPolygon(): Polygon | null {
    return this.getTemplate().type === PointType.FOOT_SWITCH ? this.getEntryPolygon() : null;
  }

  /** What it says about dumplings, while it is a guest of the festival. */
  getFestivalDumplingDialogue(): DumplingGuest | null {
    return GameData.festivalData.dumplings.dumplingDialogueMap[this.id] ?? null;
  }

  /** It still has a red envelope of the festival for the player. */
  hasFestivalMoney(): boolean {
    return (
      GameData.featureData.isFeatureOpen(FeatureId.FESTIVAL_MONEY) &&
      GameData.festivalData.purse.hasFestivalMoney(this.id)
    );
  }

  /** A guard's tick: it walks about, or goes after the player. True when it has caught him. */
  watch(hero: RoleData): boolean {
    return this.#guard.step(hero);
  }

  /** Lets the player go, and walks home. */
  stopFollow(): void {
    if (this.isFollow) this.#guard.stopFollow();
  }

  /** No fight has come of their meeting: it doesn't go after him again until he has been away. */
  spare(): void {
    this.#guard.spares = true;
  }

  /** Where the player leaves the scene. */
  getEntryPolygon(): Polygon {
    if (!this.#exit) {
      const { x, y, entryRadius } = this.getTemplate();
      const corner = (dir: number) =>
        RoleTemplate.getPointDirectionTo(x, y, dir, entryRadius || PvePointTemplate.ENTRY_RADIUS);
      this.#exit = new Polygon(0, [1, 2, 3, 4, 5, 6, 7, 8].map(corner));
    }
    return this.#exit;
  }

  /** The quest for which the player comes to this person first; 0: none. */
  getNPCQuestsId(): number {
    const ids = Object.keys(this.questsStatusMap).map(Number);
    for (const status of URGENCY) {
      const id = ids.find((quest) => this.questsStatusMap[quest] === status);
      if (id) return id;
    }
    return 0;
  }

  /** The mark for that quest: its status, but that of one under way while goods to hand in are missing. 0: none. */
  getQuestsMark(): number {
    const id = this.getNPCQuestsId();
    const quests = GameData.questsData.questsDic?.[id];
    const isLacking =
      quests?.isCompassable() && quests.getTemplate().needType === 'handItemList' && !quests.hasHandItems();
    return isLacking ? Quests.STATUS_ACCEPTED : (this.questsStatusMap[id] ?? 0);
  }

  /** What it says to whoever has no business with it; 0: nothing. */
  getDialogue(): number {
    const { dialogues, surprise } = this.getTemplate();
    if (this.hasSurpriseDialogue()) {
      const { dialogueList } = this.getSurprise()!;
      return (dialogueList[this.scene?.surpriseStage[surprise] ?? 0] ?? dialogueList[0]).dialogueId;
    }
    return dialogues[Math.floor(chance() * dialogues.length)] ?? 0;
  }

  /** Something unexpected waits here, and shows it. */
  hasSurprise(): boolean {
    return !!this.getSurprise() && !this.scene?.finishSurprise.includes(this.getTemplate().surprise);
  }

  hasSurpriseDialogue(): boolean {
    return this.hasSurprise() && !!this.getSurprise()?.dialogueList.length;
  }

  getRandomBubble(): string {
    const { bubbles = [] } = this.getSurprise() ?? {};
    return bubbles[Math.floor(chance() * bubbles.length)] ?? '';
  }

  private getSurprise() {
    const { surprise } = this.getTemplate();
    return surprise ? GameConfig.getPveSurpriseTemplate(surprise) : null;
  }

  /** Dramas that can begin here. */
  getPointDrama(scene: number): DramaTemplate[] {
    return GameData.dramaData.getDramaList(scene).filter((drama) => drama.npc === this.id);
  }
}
