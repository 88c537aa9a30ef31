/*
 * Ties a walk's id to its template and keeps its progress as flags, which checkStatus copies from
 * the id lists of the festival's walks.
 */
import type { FestivalWalkTemplate } from '@/conf/festival/FestivalWalkTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';

/** A place to find during the festival. */
export class FestivalWalk extends Flagable {
  static readonly MADE = 1;
  static readonly RECEIVED = 2;
  /** Its page shows it. */
  static readonly SELECTED = 4;

  constructor(readonly templateId: number) {
    super();
  }

  getTemplate(): FestivalWalkTemplate {
    // The `!` checks nothing at run time: for an id without a template, isScenePass would throw on
    // reading `scene`.
    return GameConfig.getFestivalWalkTemplate(this.templateId)!;
  }

  /** The player can get into its scene. */
  isScenePass(): boolean {
    return GameData.pveData.getScene(this.getTemplate().scene)?.open ?? false;
  }

  /** Its award waits. */
  isDue(): boolean {
    // Reads the flags alone, so changed id lists count here only after checkStatus has run again.
    return this.hasFlag(FestivalWalk.MADE) && !this.hasFlag(FestivalWalk.RECEIVED);
  }

  checkStatus(): void {
    const { festivalWalkAvailbles, festivalWalkReceiveds } = GameData.festivalData.walks;
    this.setFlag(FestivalWalk.MADE, festivalWalkAvailbles.includes(this.templateId));
    this.setFlag(FestivalWalk.RECEIVED, festivalWalkReceiveds.includes(this.templateId));
  }
}
