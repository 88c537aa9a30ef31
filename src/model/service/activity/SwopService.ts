import { Service } from '@/core/mvc';
import type { SwopDesk } from './SwopDesk';

/** The first link of both services that have an event in which players swap blessings. */
export abstract class SwopService extends Service {
  abstract readonly swop: SwopDesk;

  override onRegister() {
    super.onRegister();
    this.swop.onRegister();
  }

  override onInitialize() {
    super.onInitialize();
    this.swop.onInitialize();
  }

  override onUninitialize() {
    super.onUninitialize();
    this.swop.onUninitialize();
  }

  /** Begins the day's prayers anew. */
  checkSwopWord(): void {
    this.swop.checkDay();
  }
}
