import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { RoleTemplate } from '@/conf/look/RoleTemplate';
import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { DialogueTemplate } from './DialogueTemplate';
import { DramaTemplate } from './DramaTemplate';
import { PveHangUpTemplate } from './PveHangUpTemplate';
import { SceneTypeTemplate } from './SceneTypeTemplate';

/** A demon that roams the world. */
export class DemonTemplate extends Template {
  id = 0;
  name = '';
  level = 0;
  sceneLimit = 0;
  assets = 0;
  /** Where it stands on the world map, and which way it looks. */
  x = 0;
  y = 0;
  dir = 1;
  /** The part of an artifact suit that it drops. */
  suitHandbookId = 0;
  /** For the first who beats it, and for forced attacks. */
  firstKillRandomGroup: AwardItem[] = [];
  /** For those who beat it when it has fallen already. */
  killRandomGroup: AwardItem[] = [];
}

/** What falls from the sky. */
export class WeatherTemplate extends Template {
  id = 0;
  name = '';
  effect = '';
  sound = 0;
}

/** A place on the world map. */
export class PvePlaceTemplate extends Template {
  id = 0;
  name = '';
  x = 0;
  y = 0;
  /** Where one arrives from the world map; 0: the player chooses among its scenes. */
  defaultScene = 0;
}

/** A scene to walk in. */
export class PveSceneTemplate extends Template {
  /** It is on no map. */
  static readonly FLAG_HIDDEN = 1;
  /** The player gets in from anywhere. */
  static readonly FLAG_DIRECT = 2;

  id = 0;
  name = '';
  type = 0;
  level = 0;
  pre = 0;
  place = 0;
  entry = 0;
  nexts: number[] = [];
  fog = false;
  /** The weathers of the world that show here; none: all. Under any other, and under a clear sky, it has its own. */
  weathers: number[] = [];
  defaultWeahter = 0;
  /** Above 0 the hero can idle here: its place among such scenes, and what he finds. */
  hangUp = 0;
  order = 0;
  awardList: AwardItem[] = [];
  sound = 0;
  flag = 0;
  map = '';
  width = 0;
  height = 0;
  pvePointCount = 0;
  /** What the first pass of it brings. */
  award: AwardItem | null = null;
  /** Nobody gets in before this quest is done. */
  limitQuest = 0;

  hasSceneFlag(bit: number): boolean {
    return (this.flag & bit) !== 0;
  }
}

/** Types of points that the hero opens, moves or rides. */
export const PointType = {
  GATHERED: 8,
  BOX: 9,
  GEAR: 11,
  FOOT_SWITCH: 12,
  BRIDGE: 13,
  RAFT: 14,
  PUSH_BOX: 16,
  /** Where the hero stands when the boxes to push are put back. */
  RESET: 17,
  TRANSPORT: 23,
} as const;

type Place = { x: number; y: number };

/** What stands in a scene: a person, a fight, an entry, a thing to gather. */
export class PvePointTemplate extends Template {
  /** How far an entry reaches that says nothing else. */
  static readonly ENTRY_RADIUS = 90;

  id = 0;
  name = '';
  /** 1 fight of the story, 3 furniture, 5 person, 7 entry, 8 thing to gather, 10 fight of another line; see also `PointType`. */
  type = 0;
  scene = 0;
  x = 0;
  y = 0;
  dir = 0;
  action = '';
  assets = 0;
  weapon = 0;
  level = 0;
  /** Its place among the fights of the story, from 1; 0: it is none of them. */
  order = 0;
  /** What must have been beaten before. At an entry: the one that it leads to. */
  pre = 0;
  questId = 0;
  /** The main quest that must be done before. */
  majorQuest = 0;
  /** Not there until the server shows it. */
  hide = false;
  /** It is there only while this feature is open; 0: always. */
  feature = 0;
  hideName = false;
  /** In a clan's forest it takes no taps. */
  canNotClick = false;
  /** How far an entry reaches; 0: the usual. */
  entryRadius = 0;
  /** Speaks up when the player comes near. */
  spoceTrigger = false;
  /** Above 0 it guards its place and chases whoever comes near; 2 gives up after a fight that it has won. */
  guardType = 0;
  /** How it is gathered. */
  collectAction = 0;
  surprise = 0;
  /** What a gear sets moving. */
  refrenceTarget = 0;
  /** The landings of a raft. A transport has only an end. */
  start: Place | null = null;
  end: Place | null = null;
  easterEggFollow = false;
  /** How maps show it: 1 as a box, 2 as a memory, 3 not at all; 0: as its type does. */
  miniMapIcon = 0;
  /** People of kinds 1 and 2, and all points of kinds 3 to 5, stand on maps themselves. */
  category = 0;
  /** A boss of its own kind stands here. */
  bossId = 0;
  showTip = false;
  tipInfo = '';
  dialogues: number[] = [];
  /** The first one is the leader. */
  warriors: number[] = [];
  /** Who carries it. It comes and goes with him. */
  parent = 0;
  /** Who plays its part in dramas where it is missing. */
  dramaNpcReplace: number[] = [];
  /** Stamina that the fight costs. */
  strengthen = 0;
  fightBeforeGuide = 0;
  fightLoseGuide = 0;
  /** What is said after it has been beaten. */
  fightEndDialogue = 0;
  guidePos = 0;
  succDesc = '';
  formationLimit = -1;
  limitPosList: number[] = [];
  mainAwards: { randomAwards: { id: number; num: number }[] }[] = [];
  /** For the guides of one group: what they point at in the fight. */
  guideParams: Record<number, { select: number; round: number; morale: number; text: string }[]> = {};

  getPre(): PvePointTemplate | null {
    return GameConfig.getPvePointTemplate(this.pre);
  }

  /** Where whoever arrives at an entry steps to, so that he doesn't stand in it. */
  getOffsetExtraX(): number {
    return this.stepOff().x;
  }

  getOffsetExtraY(): number {
    return this.stepOff().y;
  }

  isEntry(): boolean {
    return this.type === 7;
  }

  isNpc(): boolean {
    return this.type === 5;
  }

  getSceneBoxTemplate(): SceneBoxTemplate | null {
    return GameConfig.getSceneBoxTemplate(this.id);
  }

  /** What a box says when it has been tapped so often before; 0: nothing. */
  getBoxDialogueByNum(clickNum: number): number {
    return this.dialogues[clickNum] ?? 0;
  }

  /** A fight of the story. */
  isPoint(): boolean {
    return this.type === 1;
  }

  isBranchPoint(): boolean {
    return this.type === 10;
  }

  /** What else than winning counts; mostly nothing. */
  getSuccDesc(): string {
    return this.succDesc;
  }

  /** The most warriors; -1: no limit. */
  getFormationLimit(): number {
    return this.formationLimit;
  }

  getLimitPosList(): number[] {
    return this.limitPosList;
  }

  getGuideParams(group: number): { select: number; round: number; morale: number; text: string }[] {
    return this.guideParams[group] ?? [];
  }

  private stepOff() {
    const radius = this.entryRadius || PvePointTemplate.ENTRY_RADIUS;
    return RoleTemplate.getPointDirectionTo(this.x, this.y, this.dir, -radius - 30);
  }
}

/** A fighter of the server's side. */
export class PveWarriorTemplate extends Template {
  id = 0;
  name = '';
  level = 0;
  unit = 0;

  getUnitTemplate(): PveUnitTemplate | null {
    return GameConfig.getPveUnitTemplate(this.unit);
  }
}

/** The looks and the element of a fighter of the server's side. */
export class PveUnitTemplate extends Template {
  id = 0;
  name = '';
  assets = 0;
  elementType = 0;
}

/** Something unexpected on the way. */
export class PveSurpriseTemplate extends Template {
  /** It ends without showing awards. */
  static readonly TYPE_SILENT = 2;
  static readonly TYPE_READ = 3;

  id = 0;
  pointId = 0;
  type = 0;
  /** Over the text of one that is read. */
  title = '';
  /** Its point goes when it is over. */
  hide = false;
  awardItems: AwardItem[] = [];
  follow = false;
  dialogueList: { dialogueId: number }[] = [];
  /** Lines that show over its point. */
  bubbles: string[] = [];

  /** Someone follows the player. */
  isFollow(): boolean {
    return this.follow;
  }

  isRead(): boolean {
    return this.type === PveSurpriseTemplate.TYPE_READ;
  }
}

/** Something that shines in a scene for a while. */
export class PveShineTemplate extends Template {
  id = 0;
  name = '';
  scene = 0;
  x = 0;
  y = 0;
  assets = 0;
}

/** A box that stands in a scene, by its point. */
export class SceneBoxTemplate extends Template {
  /** Values of `finishState`: it says when it is empty, it stays for ever, it is a monster. Any other just goes. */
  static readonly CHEST = 1;
  static readonly STAYS = 3;
  static readonly MONSTER = 4;

  id = 0;
  finishState = 0;
  /** After so many openings it is finished. */
  openMax = 1;
  /** 1: it opens only when nobody is left to fight. */
  limit = 0;
  showProgress = false;
  showAction = false;
  sound = 0;
  effect = '';
  /** The figure that it turns into. */
  replaceAssetsId = 0;
  /** Neither its awards nor their lack are shown. */
  virtually = false;
  endDialogue = 0;
}

/** A mark over points of one type. */
export class MapPointTypeTemplate extends Template {
  id = 0;
  name = '';
  effect = '';
}

/** How a thing is gathered: 1 takes `target` ms, 3 is done at once. */
export class CollectActionTemplate extends Template {
  id = 0;
  type = 0;
  target = 0;
  name = '';
  /** The weapon is put away meanwhile. */
  changeWeapon = false;
}

/** What someone says in passing. */
export class DialogueBubbleTemplate extends Template {
  id = 0;
  /** Lines that are drawn by chance: whose they are, and for which of his states. */
  group = 0;
  status = 0;
  content = '';
  /** ms; 0: for long. */
  duration = 0;
  effect = '';
}

export const pveSheets = {
  getCollectActionTemplate: sheet(() => CollectActionTemplate),
  getDemonTemplate: sheet(() => DemonTemplate),
  getDialogueTemplate: sheet(() => DialogueTemplate),
  getDialogueBubbleTemplate: sheet(() => DialogueBubbleTemplate),
  getDramaTemplate: sheet(() => DramaTemplate),
  getMapPointTypeTemplate: sheet(() => MapPointTypeTemplate),
  getPveHangUpTemplate: sheet(() => PveHangUpTemplate),
  getPvePlaceTemplate: sheet(() => PvePlaceTemplate),
  getPvePointTemplate: sheet(() => PvePointTemplate),
  getPveSceneTemplate: sheet(() => PveSceneTemplate),
  getPveShineTemplate: sheet(() => PveShineTemplate),
  getPveSurpriseTemplate: sheet(() => PveSurpriseTemplate),
  getPveUnitTemplate: sheet(() => PveUnitTemplate),
  getPveWarriorTemplate: sheet(() => PveWarriorTemplate),
  getSceneBoxTemplate: sheet(() => SceneBoxTemplate),
  getSceneTypeTemplate: sheet(() => SceneTypeTemplate),
  getWeatherTemplate: sheet(() => WeatherTemplate),
};
