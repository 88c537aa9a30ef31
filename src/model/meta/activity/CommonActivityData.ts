import { Updater } from '@/model/meta/Updater';

/** The names of its two pictures. */
export interface VipPassTemplate {
  head: string;
  code: string;
}

export interface WeChatTemplate {
  account: string;
  /** The name of the picture of its code. */
  code: string;
}

/** How a player reaches his steward and the game's official account. */
export class CommonActivityData extends Updater {
  vipPassTemplate: VipPassTemplate | null = null;
  weChatTemplate: WeChatTemplate | null = null;
}
