import { FightConstants } from '@/conf/FightConstants';
import { FightTypeTemplate } from '@/conf/fight/FightTypeTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { inOrder } from '@/core/mvc';
import type { Callback, Point, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { type FightAction, FightOp, type FightResultAction, innerActions } from './FightAction';
import { FightCourse } from './FightCourse';
import { type FightFormationRecord, SIDE_ATTACKER, SIDE_DEFENDER } from './FightFormation';
import { FightTeam, type FightTeamRecord } from './FightTeam';

/** A fight as the server sends it, or as it was stored. */
export interface FightInit {
  id: number;
  type: number;
  /** 1 while the player may still arrange his warriors. */
  status?: number;
  actionList?: FightAction[];
  attacker?: FightFormationRecord;
  defender?: FightFormationRecord;
  attackerTeam?: FightTeamRecord;
  defenderTeam?: FightTeamRecord;
  firstFormationId?: number;
  maxRound?: number;
  nextFightTime?: number;
  finish?: boolean;
  bgMap?: string;
  name?: string;
  replay?: boolean;
  /** It can be skipped, whatever its kind says. */
  quickEndAble?: boolean;
}

/** `status` of a fight whose formations can still be changed. */
export const FIGHT_FORMATION = 1;

/** How long the server waits for the player's choice of a skill. */
const CHOICE_TIME = 15000;
/** The server may take so long to answer a choice; then the player may choose again. */
const CHOICE_ANSWER = 3000;
/** An automatic choice is asked for again after this time. */
const AUTO_CHOICE_ANSWER = 1000;
/** So long (ms) the server may take for the next actions. */
const ACTIONS_WITHIN = 4000;

/** Quests whose goal is to bring something. */
const HAND_ITEMS = 'handItemList';

/** Names the picture that most fights have. */
const USUAL_BACKGROUND = 'fight_default';

const BUFF_SHOWS_EFFECT = 1;

/** Fights whose defender's id names a record of its own, which then names the point. */
const POINTS: Record<number, (id: number) => PvePointTemplate | null> = {
  6: (id) => GameConfig.getTowerPointTemplate(id)?.getPvePointTemplate() ?? null,
  21: (id) => GameConfig.getTeamPointTemplate(id)?.getPvePointTemplate() ?? null,
  34: (id) => GameConfig.getElementPointTemplate(id)?.getPvePointTemplate() ?? null,
  37: (id) => GameConfig.getYamaTemplate(id)?.getPvePointTemplate() ?? null,
  41: (id) => GameConfig.getGuTowerPointTemplate(id)?.getPvePointTemplate() ?? null,
};

/** One fight: who fights, what has happened so far, and how far it has been played. */
export class FightRecord {
  id = 0;
  type = 0;
  status = 0;
  /** The fight as it was sent, with its actions. A review begins from it again, so playing changes nothing here. */
  data: FightInit = { id: 0, type: 0 };
  name = '';

  /** What has happened to both sides so far. */
  readonly course = new FightCourse();
  readonly attacker = this.course.attacker;
  readonly defender = this.course.defender;
  attackerTeam: FightTeam | null = null;
  defenderTeam: FightTeam | null = null;

  actionList: FightAction[] = [];
  /** The next one to play. */
  actionIndex = 0;
  maxRound = 0;
  nextFightTime = 0;
  /** No actions follow any more. */
  finish = false;
  receiveResult = false;

  /** A stored fight. */
  replay = false;
  /** It is stored, but the player sees it for the first time, as everybody does now. */
  live = false;
  /** Which game of a match it is. */
  gameTitle = '';
  /** A fight that is watched once more. */
  review = false;
  endFightReplay = false;
  /** It can be skipped at once. */
  quickEndAble = false;
  /** The player has asked the server to end it early. */
  skipAsked = false;
  /** The server has ended it early. */
  quickEnd = false;
  /** Plays on without showing anything. */
  quickEndMode = false;
  autoFight = false;
  /** 1 to 3. */
  fightSpeed = 1;
  /** A dialogue is open, and the fight stands still. */
  talking = false;
  /** A skill that the protagonist has just learnt is on its way to those that can be chosen. */
  learning = false;

  /** Since when (server time, ms) the fight has waited for the player. */
  majorWaitStartTime = 0;
  /** The last automatic choice, and the last one that the player made, also to skip the rest. */
  lastRequestTime = 0;
  lastChoiceTime = 0;
  /** When the server was last asked for what seems to be lost. */
  searchTime = 0;
  /** How many actions were here each time. */
  readonly searchedFrom: number[] = [];
  checkResultTime = 0;
  checkFightResultCount = 0;

  /** The player has closed the result himself. */
  resultConfirm = false;
  /** Its awards have been asked for. */
  getFightAward = false;
  /** The player wants to leave it. */
  giveUp = false;
  /** The server has closed it. */
  ended = false;
  /** No screen shows it: it is over as soon as it is decided. */
  unseen = false;
  loadHandler: Callback = null;
  bgMap = '';
  /** The scene in which it is shown, and the layer of that scene's map. */
  container: Sprite | null = null;
  mapLayer: Sprite | null = null;
  /** Whether that scene has ground at a place of the stage. */
  hasGround: ((place: Point) => boolean) | null = null;
  /** Where its awards fly to. */
  proxy: Sprite | null = null;

  /** The pushed fight stays as it is: both sides and the actions are copied. */
  setData(data: FightInit, review = false): void {
    const actionList = data.actionList ?? [];
    this.data = { ...data, actionList: [...actionList] };
    this.actionList = [...actionList];
    this.id = data.id;
    this.type = data.type;
    this.status = data.status ?? 0;
    this.name = data.name ?? '';
    this.bgMap = data.bgMap ?? '';
    this.maxRound = data.maxRound ?? 0;
    this.course.firstFormationId = data.firstFormationId ?? 0;
    this.course.multiple = this.getFightTypeTemplate().multiple;
    this.nextFightTime = data.nextFightTime ?? 0;
    this.quickEndAble = !!data.quickEndAble;
    this.review = review;
    this.receiveResult = !!this.getResultAction();
    this.finish = this.receiveResult || !!data.finish;

    this.attacker.setData(data.attacker ?? null, SIDE_ATTACKER);
    this.defender.setData(data.defender ?? null, SIDE_DEFENDER);
    this.attackerTeam = makeTeam(data.attackerTeam, SIDE_ATTACKER);
    this.defenderTeam = makeTeam(data.defenderTeam, SIDE_DEFENDER);
  }

  /**
   * The next part of the fight. Whatever the server was waiting for has happened. What seemed to be lost and was only late comes
   * once more with the answer to that question.
   */
  addActions(actions: readonly FightAction[]): void {
    const isRepeated = (held: readonly FightAction[]) =>
      !!held.length && JSON.stringify(held) === JSON.stringify(actions.slice(0, held.length));
    const held = this.searchedFrom.map((from) => this.actionList.slice(from)).find(isRepeated) ?? [];
    const news = actions.slice(held.length);
    if (held.length && !news.length) return;
    this.actionList.push(...news);
    this.data.actionList!.push(...news);
    this.majorWaitStartTime = this.lastRequestTime = this.lastChoiceTime = this.searchTime = 0;
    this.checkBuffAction(news);
  }

  /** Replaces a side with what the server says. A team's later formations stand only in the team. */
  setFormation(side: number, formation: FightFormationRecord | null, team?: FightTeamRecord | null): void {
    const key = side === SIDE_ATTACKER ? 'attacker' : 'defender';
    if (formation) {
      this[key].setData(formation, side);
      this.data[key] = formation;
    }
    const ownTeam = this[`${key}Team`];
    if (!ownTeam || !team) return;
    ownTeam.setData(team, side);
    this.data[`${key}Team`] = team;
  }

  /** The player's teams fight in another order, each named by its place before, from 1. */
  reorder(order: readonly number[]): void {
    const team = this.data.attackerTeam!;
    const formationList = inOrder(team.formationList!, order);
    this.attackerTeam!.reorder(order);
    this.setFormation(SIDE_ATTACKER, formationList[0], { ...team, formationList });
  }

  getFightTypeTemplate(): FightTypeTemplate {
    return GameConfig.getFightTypeTemplate(this.type) ?? new FightTypeTemplate();
  }

  /** The point that is fought; null for fights between players and where there is none. */
  getPvePointTemplate(): PvePointTemplate | null {
    if (FightConstants.isPvp(this.type)) return null;
    const { playerId } = this.defender;
    return POINTS[this.type]?.(playerId) ?? GameConfig.getPvePointTemplate(playerId);
  }

  /** The player may still change his formation. */
  isArranging(): boolean {
    return this.status === FIGHT_FORMATION && !this.replay && !this.review;
  }

  /** All of it has been seen, and its result shows. */
  hasPlayed(): boolean {
    return this.receiveResult && this.actionIndex >= this.actionList.length;
  }

  /** Null until the fight is decided. */
  getResultAction(): FightResultAction | null {
    const last = this.actionList.at(-1);
    return last?.op === FightOp.RESULT ? (last as FightResultAction) : null;
  }

  isWin(): boolean {
    return (this.getResultAction()?.score ?? 0) > 0;
  }

  isLost(): boolean {
    return !!this.getResultAction() && !this.isWin();
  }

  /** The result has something to hand out. */
  hasAwards(): boolean {
    const result = this.getResultAction();
    return !!(
      result?.reliableList?.length ||
      result?.extraAwardList?.length ||
      Object.keys(result?.teamReliableMap ?? {}).length
    );
  }

  /** It has brought something that somebody in the story waits for. */
  haveQuestAward(): boolean {
    const result = this.getResultAction();
    const awards = [...(result?.reliableList ?? []), ...(result?.extraAwardList ?? [])].map(({ id }) => id);
    return Object.values(GameData.questsData.questsDic ?? {}).some((quests) => {
      const template = quests.getTemplate();
      return template.needType === HAND_ITEMS && template.getNeedIds().some((id) => awards.includes(id));
    });
  }

  /** The side of a player or of the point that is fought; 0: neither. */
  getSide(playerId: number | undefined): number {
    const formation = [this.attacker, this.defender].find((one) => one.playerId === playerId);
    return formation?.side ?? 0;
  }

  /** The picture behind the fight and its formation. */
  getBackground(): string {
    const name = this.bgMap || this.getFightTypeTemplate().bg;
    return !name || name.toLowerCase() === USUAL_BACKGROUND
      ? AssetsUtil.getFormationUrl()
      : AssetsUtil.getBackGround(name);
  }

  /** The music of the fight. */
  getBgm(): string {
    return GameConfig.getSoundTemplate(this.getFightTypeTemplate().sound)?.url ?? '';
  }

  /** When the fight begins: a team skill whose partners have stayed at home is not offered. */
  initHejiSkillList(): void {
    for (const { warriorList } of [this.attacker, this.defender]) {
      for (const warrior of warriorList) {
        warrior.hejiSkillList = warrior.hejiSkillList.filter((skill) => skill.isAllAlive());
      }
    }
  }

  checkHejiSkill(): boolean {
    return !!this.attacker.getMajorWarrior()?.hejiSkillList.length;
  }

  /** The fight waits for the player, who may choose a skill. */
  isPaused(): boolean {
    const now = DateUtil.now();
    return this.isWaiting() && now < this.choiceEnd() && now >= this.lastChoiceTime + CHOICE_ANSWER;
  }

  /** The fight waits, and the server is to choose. */
  isPausedEnd(): boolean {
    const now = DateUtil.now();
    return (
      this.isWaiting() &&
      (this.autoFight || now >= this.choiceEnd()) &&
      now >= this.lastRequestTime + AUTO_CHOICE_ANSWER
    );
  }

  /** The server owes what comes next for so long that it must have got lost, though the line stands. */
  isOverdue(): boolean {
    if (this.finish || this.majorWaitStartTime <= 0) return false;
    const isOwnTurn = !this.autoFight && this.isWaiting();
    const since = isOwnTurn ? this.lastChoiceTime || this.choiceEnd() : this.majorWaitStartTime;
    return DateUtil.now() >= Math.max(since, this.searchTime) + ACTIONS_WITHIN;
  }

  getPauseShowTime(): number {
    return CHOICE_TIME;
  }

  /** Loads the effects of buffs ahead, since they are shown at the moment of the blow. */
  checkBuffAction(actions: readonly FightAction[]): void {
    for (const action of actions) {
      this.checkBuffAction(innerActions(action));
      if (action.op !== FightOp.BUFF_ADD) continue;
      const template = GameConfig.getBuffTemplate(action.buff?.buffId ?? 0);
      if (template?.display === BUFF_SHOWS_EFFECT) AssetsUtil.preLoadEffect(template.assets);
    }
  }

  private isWaiting(): boolean {
    if (this.finish || this.majorWaitStartTime <= 0 || this.actionIndex < this.actionList.length) return false;
    return this.actionList.slice(-1).some(asksForSkill);
  }

  private choiceEnd(): number {
    return this.majorWaitStartTime + this.getPauseShowTime();
  }
}

/** The server may wrap or group any action, also the one with which it stops. */
const asksForSkill = (action: FightAction): boolean =>
  action.op === FightOp.MAJOR_WAIT || innerActions(action).some(asksForSkill);

function makeTeam(record: FightTeamRecord | undefined, side: number): FightTeam | null {
  if (!record) return null;
  const team = new FightTeam();
  team.setData(record, side);
  return team;
}
