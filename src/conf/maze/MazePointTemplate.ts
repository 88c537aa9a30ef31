import { Template } from '@/conf/Template';
import { chance } from '@/engine';

/** Types of points in a maze. */
export const MazePointType = {
  /** Where the player comes in. */
  SPAWN: 1,
  BOX: 2,
  /** Something to gather. */
  COLLECT: 4,
  TRADER: 8,
  ALTAR: 16,
  SPRING: 32,
  SWITCH: 64,
  /** A monster that a bridge or an obstacle depends on. */
  BOSS_SWITCH: 128,
  FOOT_SWITCH: 256,
  MONSTER: 512,
  BOSS: 1024,
  EXIT: 2048,
  BRIDGE: 4096,
  OBSTACLE: 8192,
  /** Opens when its game is solved. */
  GATE: 16_384,
  TASK: 32_768,
  SHOP: 65_536,
  /** Only stands there, and hides whoever is behind it. */
  PILLAR: 131_072,
} as const;

/** What stands in a maze. */
export class MazePointTemplate extends Template {
  /** Value of `category`: a box that opens only when no monster is left. */
  static readonly WAITS = 4;
  /** Value of `category`: nobody passes this monster. */
  static readonly BARS = 1;
  /** Value of `category`: it comes only when something calls it. */
  static readonly CALLED = 8;

  id = 0;
  name = '';
  hideName = false;
  type = 0;
  category = 0;
  assets = 0;
  /** The room in which it stands, where, and how it looks. */
  room = 0;
  x = 0;
  y = 0;
  dir = 4;
  /** The way that it patrols. */
  path: { x: number; y: number }[] = [];
  dialogue: number[] = [];
  /** What a box says, by how often it has been tapped. */
  boxDialogues: number[] = [];
  bubbles: string[] = [];
  /** The game that opens a gate. */
  gameId = 0;
  /** What a switch opens. */
  target = 0;
  /** How a box opens. */
  collect = 0;
  springRate = 0;
  fightStartDialogue = 0;
  fightEndDialogue = 0;
  /** Who is fought. The first one is the leader. */
  warriors: number[] = [];

  getRandomBubble(): string {
    return this.bubbles[Math.floor(chance() * this.bubbles.length)] ?? '';
  }

  /** 0: it says nothing. */
  getBoxDialogueByNum(clickNum: number): number {
    return this.boxDialogues[clickNum] ?? 0;
  }
}
