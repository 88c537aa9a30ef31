import { Template } from '@/conf/Template';

/**
 * What two people say to each other, the left one first. Whoever has no text is silent.
 *
 * Texts hold colour tags, `{name}` for the player, `{word,for 1,for others}` by his sex, and `{0}` for values of the caller.
 * `OWN_FIGURE` is the player's own, whose name may be left out.
 */
export interface DialogueDetail {
  left?: string;
  leftName?: string;
  leftAssets?: number;
  /** Options as "text#type#value", with "&" between them. */
  leftActions?: string;
  right?: string;
  rightName?: string;
  rightAssets?: number;
  rightActions?: string;
}

/** A talk. */
export class DialogueTemplate extends Template {
  /** Its choices are remembered. */
  static readonly TYPE_REMEMBERS = 6;
  /** A rumour, which ends with the day. */
  static readonly TYPE_RUMOUR = 15;

  id = 0;
  dialogueType = 0;
  uiType = 0;
  /** One option of each line chooses itself. */
  countdown = false;
  /** Nobody speaks: its words stand alone on the screen, "#" between the lines. */
  prelude = false;
  /** It belongs to a guide, and comes once for each player. */
  guide = false;
  switchScene = false;
  detailList: DialogueDetail[] = [];
  /** The pictures of a poem, which has no details. */
  poem: { key: string; value: number } | null = null;

  swidthScene(): boolean {
    return this.switchScene;
  }
}
