import { Updater } from './Updater';

/** The list of servers, the chosen one and the notices. */
export class ServerData extends Updater {
  selected: any = null;
  serverPages: any[] = [];
  userPage: any = null;
  refer = '';
  whiteList: any[] = [];
  maintain: any = null;
  noticeLoaded = false;
}
