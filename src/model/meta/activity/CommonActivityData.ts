import { Updater } from '@/model/meta/Updater';

/** Recharge, login and other common activities. */
export class CommonActivityData extends Updater {
  hasTotalRechargeAward = false;
  vipPassTemplate: any = null;
  weChatTemplate: any = null;
}
