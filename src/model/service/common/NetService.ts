/*
 * Declares the calls that open, end and check a connection; each hands its own name to notBuilt,
 * and checkReconnect answers false.
 */
import { notBuilt, Service } from '@/core/mvc';

/** The connection to the game server. */
export class NetService extends Service {
  connect(): void {
    notBuilt('NetService.connect');
  }

  close(): void {
    notBuilt('NetService.close');
  }

  disconnect(): void {
    notBuilt('NetService.disconnect');
  }

  checkReconnect(): boolean {
    notBuilt('NetService.checkReconnect');
    return false;
  }
}
