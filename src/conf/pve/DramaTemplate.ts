import { Template } from '@/conf/Template';

/** Who joins the player or leaves him; weight 0 leaves. */
export interface FollowChange {
  value: number;
  weight: number;
}

/** Somebody within a step of a drama: where he ends up, and which way he looks then. 10009501 is the player's own role. */
export interface DramaNpc {
  templateId: number;
  locX: number;
  locY: number;
  dir: number;
}

/** Something that happens in a step once everybody stands at his place. */
export interface DramaEffect {
  /** "effect", "action", "bubble", "assets" (another look) or "move" (to a point or a person). */
  type: string;
  /** Whom it happens to. */
  id: number;
  /** A name or a text, the id of a look or a person, or a place. */
  value: string | number | { x: number; y: number } | null;
  /** ms before it begins. */
  delay?: number;
}

/** A step of a drama. What is left out doesn't happen. */
export interface DramaAction {
  /** Where choices and other steps jump to. */
  tag?: string;
  /** The tag of the step that follows; without one it is the next in the list. */
  next?: string;
  npcList?: DramaNpc[];
  /** Whom the camera looks at; the player without one. */
  centerTarget?: number;
  removeFog?: boolean;
  jumpMode?: boolean;
  jumpSpeed?: number;
  jumpHeight?: number;
  effectList?: DramaEffect[];
  dialogues?: number[];
  /** Everybody is at his place at once, under a cover or before the dialogue. */
  teleport?: boolean;
  /** Walk off and fade away. */
  leaveList?: number[];
  /** Are gone when the step ends. */
  disappearList?: number[];
}

/** A scene that plays by itself. */
export class DramaTemplate extends Template {
  static readonly FLAG_PATH = 1;
  static readonly FLAG_UPDATE_EFFECT = 2;
  static readonly FLAG_FINISH_EFFECT = 4;
  static readonly FLAG_OPEN_TRANSITION = 8;
  static readonly FLAG_OPEN_LIGHT = 16;
  static readonly FLAG_OPEN_TRANSPARENT = 32;
  static readonly FLAG_CLOSE_LIGHT = 64;
  static readonly FLAG_OPEN_HIDE = 128;
  static readonly FLAG_CLOSE_HIDE = 256;
  static readonly FLAG_BLACK = 512;

  id = 0;
  /** 3: of a dream. */
  type = 0;
  flags = 0;
  repeat = false;

  /** When it is due: an earlier drama was seen, and a quest has this status. */
  pre = 0;
  quests = 0;
  questsStatus = 0;
  /** Where: in a scene or, without one, anywhere; near a place of the scene; only when this person is spoken to. */
  scene = 0;
  x = 0;
  y = 0;
  radius = 0;
  npc = 0;

  /** The next drama follows at once, and the server hears of all of them together. */
  lineDrama = false;
  nextDrama = 0;
  dreamStage = 0;
  /** What is said when it has no scene. */
  dialogues: number[] = [];
  actionList: DramaAction[] = [];

  /** What follows: 1 a dialogue or another scene, 2 the way to a person. */
  action = 0;
  /** For 1 "scene#entry#dialogue", of which the last two may lack; for 2 the person. */
  target = '';
  finishFollow: FollowChange[] = [];

  hasFlag(bit: number): boolean {
    return (this.flags & bit) !== 0;
  }

  /** The way to the followed quest begins whatever its state. */
  hasPathFlag(): boolean {
    return this.hasFlag(DramaTemplate.FLAG_PATH);
  }

  hasQuestsUpdateEffectFlag(): boolean {
    return this.hasFlag(DramaTemplate.FLAG_UPDATE_EFFECT);
  }

  hasQuestsFinishEffectFlag(): boolean {
    return this.hasFlag(DramaTemplate.FLAG_FINISH_EFFECT);
  }

  /** -1 when no step has the tag. */
  getActionIndexByTag(tag: string): number {
    return this.actionList.findIndex((action) => action.tag === tag);
  }
}
