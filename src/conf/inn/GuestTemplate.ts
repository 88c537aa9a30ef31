import { Template } from '@/conf/Template';

/** A guest. */
export class GuestTemplate extends Template {
  /** The chance of each step of new guests, by the place of the last one in the queue. */
  static readonly GUEST_REFRESH_RATE = [1, 0.8, 0.6, 0.4, 0.2];

  id = 0;
  name = '';
  assets = 0;
  weight = 0;
}
