import { Updater } from '@/model/meta/Updater';
import type { MilestoneTier } from './MilestoneTier';

export interface MilestoneRules {
  activityId: number;
  featureId: number;
  /** When the player has looked at it last. */
  tipKey: string;
  /** What the server calls the requests for its tiers, and for the award of one. */
  requests: { list: string; receive: string };
}

/** Awards for coming so far during a run. */
export class Milestone extends Updater {
  /** How far the player is: NT$, jade or days. */
  progress = 0;
  /** An award waits. This speaks for the tiers until they have been fetched. */
  hasAward = false;
  /** Empty until then. */
  tiers: MilestoneTier[] = [];

  /** Kept apart from the fields, which a new login empties. */
  readonly #rules: MilestoneRules;

  constructor(rules: MilestoneRules) {
    super();
    this.#rules = rules;
  }

  get rules(): MilestoneRules {
    return this.#rules;
  }
}
