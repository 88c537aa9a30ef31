/*
 * Gives subclasses instance methods over the static Facade, so that all share its notices and
 * services.
 */
import { Facade } from './Facade';
import type { Service } from './Service';
import type { Ctor, Given, NoticeHandler, NoticeName, Notifications } from './types';

/** Whoever hears and raises notifications, and finds services. */
export abstract class Notifier {
  /**
   * `this` becomes the caller, by which `Facade.removeNotify` later finds the handler.
   */
  onNotify<N extends NoticeName>(name: N, handler: NoticeHandler<N>): void {
    Facade.addNotify(name, this, handler);
  }

  notify<N extends NoticeName>(name: N, ...data: Given<Notifications[N]>): void {
    Facade.notify(name, ...data);
  }

  getService<T extends Service>(cls: Ctor<T>): T {
    return Facade.getService(cls);
  }
}
