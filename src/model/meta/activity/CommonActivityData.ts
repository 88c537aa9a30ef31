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

/** What the small activities keep beside the player's own record. */
export class CommonActivityData extends Updater {
  /** An award waits. These speak for a milestone until its tiers have been fetched. */
  hasTotalRechargeAward = false;
  hasTotalConsumeAward = false;
  hasSingleRechargeAward = false;
  hasTotalLoginAward = false;

  vipPassTemplate: VipPassTemplate | null = null;
  weChatTemplate: WeChatTemplate | null = null;
}
