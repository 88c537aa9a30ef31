import { type AnswerCode, Facade, Service } from '@/core/mvc';
import * as services from './startServices';

/** What no later login tells again. */
const TOLD_ONCE: AnswerCode[] = [
  90202, // how a payment has ended
  4335, // what the inn has earned while the player was away
];

/** Makes the services that the start needs. What the server tells the others until they are here waits for them. */
export function beginServices(): void {
  Service.keepUnheard(...TOLD_ONCE);
  for (const service of Object.values(services)) Facade.getService<Service>(service);
}
