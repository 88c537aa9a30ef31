import { clock, EventNode, reportFault, stopFollowing } from '@/engine';
import { discard } from './discard';
import type { Mediator } from './Mediator';
import type { Service } from './Service';
import type { Ctor, Given, NoticeHandler, NoticeName, Notifications } from './types';

/** The way to services, notifications and open screens for any code. */
export class Facade {
  /** Holds what belongs to the logged-in player, and forgets it before another one logs in. */
  static playerState: { drop(): void; reset(): void } | null = null;

  /** The view layer undoes here what a screen did to the others while it was open. */
  static mediatorRemoved: ((mediator: Mediator) => void) | null = null;

  /** Hears every notification. */
  static listener: ((name: NoticeName, data: unknown) => void) | null = null;

  static readonly notices = new EventNode();
  private static services = new Map<Ctor<Service>, Service>();
  private static initialized = new Set<Service>();
  private static playing = false;
  private static mediators: Mediator[] = [];

  /** The one instance of the class. It is made and registered on first use. */
  static getService<T extends Service>(cls: Ctor<T>): T {
    const known = Facade.services.get(cls);
    if (known) return known as T;
    const service = new cls();
    Facade.services.set(cls, service);
    Facade.guard(cls, 'onRegister', () => service.onRegister());
    if (Facade.playing) Facade.initialize(service);
    return service;
  }

  static notify<N extends NoticeName>(name: N, ...[data]: Given<Notifications[N]>): void {
    Facade.listener?.(name, data);
    if (name === 'DATA_RESET') Facade.dropPlayer();
    Facade.notices.event(name, [data === undefined ? {} : { data }]);
  }

  /** Whether anybody listens for it. */
  static isHeard(name: NoticeName): boolean {
    return Facade.notices.hasListener(name);
  }

  static addNotify<N extends NoticeName>(name: N, caller: unknown, fn: NoticeHandler<N>): void {
    Facade.notices.on(name, caller, fn);
  }

  /** Removes every listener of the caller for the name. */
  static removeNotify(name: NoticeName, caller: unknown): void {
    Facade.notices.off(name, caller);
  }

  static removeAllNotify(caller: unknown): void {
    Facade.notices.offAllCaller(caller);
  }

  /** The player's data is loaded. After a re-login, what the services bound the first time goes before they bind again. */
  static initializeServices(): void {
    Facade.uninitializeServices();
    Facade.playing = true;
    for (const service of Facade.services.values()) Facade.initialize(service);
  }

  static uninitializeServices(): void {
    Facade.playing = false;
    const services = [...Facade.initialized];
    Facade.initialized.clear();
    for (const service of services) {
      Facade.guard(service.constructor, 'onUninitialize', () => service.onUninitialize());
    }
  }

  /** Open screens in the order of opening. */
  static getMediators(): readonly Mediator[] {
    return Facade.mediators;
  }

  static hasMediator(cls: Ctor<Mediator>): boolean {
    return !!Facade.getMediator(cls);
  }

  static getMediator<T extends Mediator>(cls: Ctor<T>): T | null {
    return (Facade.mediators.find((m) => m.constructor === cls) as T) ?? null;
  }

  static registerMediator(mediator: Mediator): void {
    if (mediator.removed || Facade.mediators.includes(mediator)) return;
    Facade.mediators = [...Facade.mediators, mediator];
    if (Facade.guard(mediator.constructor, 'onRegister', () => mediator.onRegister())) return;
    // A screen that is only half there would hide the others for ever.
    Facade.removeMediator(mediator);
    mediator.command?.notOpened();
  }

  /** Removes the screen whatever it thinks of it. A screen that may refuse is asked by its own `removeMediator`. */
  static removeMediator(mediator: Mediator): void {
    if (!Facade.mediators.includes(mediator)) return;
    Facade.mediators = Facade.mediators.filter((m) => m !== mediator);
    mediator.removed = true;
    Facade.guard(mediator.constructor, 'onRemoveNotify', () => mediator.onRemoveNotify());
    for (const part of mediator.parts) Facade.guard(part.constructor, 'onRemove', () => part.onRemove());
    const isGone = Facade.guard(mediator.constructor, 'onRemove', () => mediator.onRemove());
    if (!isGone) discard(mediator.viewComponent);
    for (const owner of [mediator, ...mediator.parts]) {
      stopFollowing(owner);
      clock.clearAll(owner);
    }
    Facade.mediatorRemoved?.(mediator);
  }

  static removeMediatorByType(cls: Ctor<Mediator>): void {
    for (const mediator of Facade.mediators) {
      if (mediator.constructor === cls) mediator.removeMediator(mediator);
    }
  }

  /** Back to the moment before the start: tests begin here. */
  static reset(): void {
    Facade.uninitializeServices();
    Facade.playerState?.reset();
    for (const [cls, service] of Facade.services) {
      Facade.guard(cls, 'onRemove', () => service.onRemove());
      // What it still waits for would else come true in the next game.
      clock.clearCaller(service);
    }
    Facade.notices.offAll();
    Facade.services.clear();
    Facade.mediators = [];
    Facade.listener = null;
  }

  private static initialize(service: Service): void {
    if (Facade.initialized.has(service)) return;
    Facade.initialized.add(service);
    Facade.guard(service.constructor, 'onInitialize', () => service.onInitialize());
  }

  private static dropPlayer(): void {
    Facade.uninitializeServices();
    Facade.playerState?.drop();
  }

  /** One class that fails must not keep the others from their turn. False when it did. */
  private static guard(cls: Function, hook: string, run: () => void): boolean {
    try {
      run();
      return true;
    } catch (fault) {
      reportFault(fault, `${cls.name}.${hook}`);
      return false;
    }
  }
}
