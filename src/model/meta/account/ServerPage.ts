import { GameData } from '@/model/meta/GameData';
import type { ServerInfo } from './ServerInfo';

/** One tab of the server list. */
export class ServerPage {
  constructor(
    readonly name: string,
    public servers: ServerInfo[] = [],
    /** Its place in the whole list, by which a page is known. */
    readonly startIndex = 0,
    /** Holds the servers on which the player has a role. */
    readonly userPage = false,
  ) {}

  /** A server that has not opened yet is for the operator's own people. */
  get showServers(): ServerInfo[] {
    return this.servers.filter((server) => !server.isHide() || GameData.serverData.isWhiteListed());
  }
}
