import type { DramaTemplate } from '@/conf/pve/DramaTemplate';
import type { Callback, Sprite } from '@/engine';

/** A drama on its way: where it plays, and what the player did in it. */
export class DramaContext {
  /** Set when one of the dramas that were offered begins. */
  template: DramaTemplate | null = null;
  /** The scene's view; a drama of dialogues alone needs none. */
  mapView: Sprite | null = null;
  /** Who was spoken to. */
  npcId = 0;
  /** The dramas that went before in the same line. */
  lastDramaId = 0;
  lastDramaList: number[] = [];
  /** Where the player stood. */
  startPos: { x: number; y: number } | null = null;

  /** Options chosen in its dialogues: dialogue → position. */
  dialogueAction: Record<number, number> | null = null;
  /** Whom it has shown and removed, and who looks different now. */
  npcStatus: Record<number, boolean> = {};
  npcAssets: Record<number, number> = {};
  acceptQuestsList: number[] = [];

  /** `handler` reports the end. It runs again after a lost connection, since the report may be lost with it. */
  constructor(public handler: Callback = null) {}

  /** Goes on where the drama before it in the line has ended. The server hears of all that happened with the last one. */
  follow({
    template,
    lastDramaList,
    startPos,
    dialogueAction,
    npcStatus,
    npcAssets,
    acceptQuestsList,
  }: DramaContext): this {
    this.lastDramaId = template!.id;
    this.lastDramaList = [...lastDramaList, template!.id];
    return Object.assign(this, { startPos, dialogueAction, npcStatus, npcAssets, acceptQuestsList });
  }
}
