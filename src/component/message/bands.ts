import { Point } from '@/engine';
import { GameApp } from '@/view';

/**
 * What announces itself over the scene often comes all at once, with a talk or a popup. So each kind has a band of its own,
 * counted from the top of the stage: below the resource bar, and above the faces of people who talk on the shortest stage.
 * Those of the scene that share a band take turns (`turns.ts`).
 */
export const bands = {
  /** Left upper corner of the news that come in from the side, while a screen is open: between its bar and what lies below. */
  notice: { x: 104, y: 104 },
  /** Middle of word art. */
  banner: 256,
  /** Upper edge of the news of the server: below the buttons at the top of the scene. Over a screen they look for a free place. */
  horn: 306,
  /** Left upper corner of the news that come in from the side of the scene: below its buttons, and beside the slip with its name. */
  sceneNotice: { x: 272, y: 312 },
  /** Middle of the fighting capacity in the scene: above the name of a hero who stands at its upper edge. */
  power: 336,
  /** Upper edge of the slip with a scene's name. */
  sceneName: 374,
} as const;

/** From the foot of the stage up to the lowest place of the line about a walk: clear of the row of prompts. */
const PROMPTS = 400;
/** What lies below the hero stands so far above where he comes so near to it: over his name, and over two lines that he says. */
const [NEAR, ABOVE] = [40, 430];
/** Between the middle of that line and that of the latest gain. */
const LINE = 60;
const HALF_A_LINE = 26;

/** Middle of the line that says where the hero walks by himself: below him, where the player looks meanwhile. */
export function walkBand(): number {
  return clearOfHero(lowBand());
}

/** Upper edge of the bar that says how far he is with something: at his feet, so that he is seen at work, and what he works at. */
export function workBand(): number {
  const low = lowBand() - HALF_A_LINE;
  return heroFeet() > low ? low - ABOVE : low;
}

/** Middle of the latest gain: below the middle of the stage, and clear of the hero and of the line about his walk. */
export function gainBand(): number {
  const { height, hasPopup } = GameApp.getInstance();
  const low = Math.min(Math.round(height * 0.66), lowBand() - LINE);
  return hasPopup ? low : clearOfHero(low);
}

function clearOfHero(low: number): number {
  return heroFeet() > low - NEAR ? low - ABOVE : low;
}

function lowBand(): number {
  const { height } = GameApp.getInstance();
  return Math.min(Math.round(height * 0.74), height - PROMPTS);
}

function heroFeet(): number {
  const { hero } = GameApp.getInstance();
  return hero?.isSeen ? hero.localToGlobal(new Point()).y : 0;
}
