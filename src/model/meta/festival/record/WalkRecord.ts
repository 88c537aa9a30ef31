import { GameRecord } from './GameRecord';

/** A place to visit during the festival. */
export interface FestivalWalk {
  /** Flag 1: the player has been there. */
  hasFlag(bit: number): boolean;
  getTemplate(): { id: number; scene: number; pos: { x: number; y: number }; dramaId: number; dialogueId: number };
}

/** The festival's walks. */
export abstract class WalkRecord extends GameRecord {
  walkList: FestivalWalk[] = [];

  getAvailbleWalks(sceneId: number): FestivalWalk[] {
    return this.walkList.filter((walk) => walk.getTemplate().scene === sceneId);
  }
}
