import { Command, type ModuleName } from './Command';
import { Facade } from './Facade';
import { Service } from './Service';
import { REST } from './scripts';
import type { Given, NoticeName, Notifications } from './types';

class OrderCmd extends Command<() => void> {
  static override readonly module: ModuleName = 'common';

  override get script(): string {
    return REST;
  }

  override run(): void {
    this.context();
  }
}

/** What the player has tapped needs a service that may still be on its way right after the login: then it is brought before. */
export function whenHere(act: () => void): void {
  if (Service.areAllHere) act();
  else OrderCmd.start(act);
}

/**
 * A notification by which the player asks a service for a screen. Right after the login the service may still be on its way:
 * then it is brought, and hears of it.
 */
export function order<N extends NoticeName>(name: N, ...data: Given<Notifications[N]>): void {
  const tell = () => Facade.notify(name, ...data);
  if (Facade.isHeard(name)) tell();
  else OrderCmd.start(tell);
}
