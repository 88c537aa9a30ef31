import type { Goods } from '@/core/ui';
import { Updater } from '@/model/meta/Updater';

/** What one day of logging in brings. It can be taken on that day and later. */
export interface LoginTemplate {
  id: number;
  loginDay: number;
  awards: Goods[];
}

export interface LoginRules {
  activityId: number;
  featureId: number;
  /** What the server calls the requests for what waits, for all days, and for a day's award. */
  requests: { check: string; list: string; award: string };
}

/** A festival of logging in. There are a long one and a short one. */
export class FestivalLogin extends Updater {
  /** 1 on the first day of the run, and when it was last counted. */
  day = 0;
  lastTime = 0;
  templates: LoginTemplate[] = [];
  received: number[] = [];
  /** The server was asked what waits; the days were asked for. */
  isChecked = false;
  isInit = false;

  /** Kept apart from the fields, which a new login empties. */
  readonly #rules: LoginRules;

  constructor(rules: LoginRules) {
    super();
    this.#rules = rules;
  }

  get rules(): LoginRules {
    return this.#rules;
  }

  /** Some day's award waits. */
  get hasAward(): boolean {
    return this.templates.some((template) => this.canReceive(template));
  }

  canReceive({ id, loginDay }: LoginTemplate): boolean {
    return loginDay <= this.day && !this.received.includes(id);
  }
}

export const loginRules = {
  seven: {
    activityId: 6001,
    featureId: 501801,
    requests: { check: 'checkSevenLoginTips', list: 'getSevenLoginTemplateList', award: 'receiveSevenLoginAward' },
  },
  three: {
    activityId: 6015,
    featureId: 501814,
    requests: { check: 'checkTHREELoginTips', list: 'getThreeLoginTemplateList', award: 'receiveThreeLoginAward' },
  },
} satisfies Record<string, LoginRules>;
