/** A request of one who lacks a blessing and offers another, of which he has more than one. */
export interface SwopHelp {
  profileId: number;
  profileName: string;
  /** What he offers. */
  useId: number;
  /** What he lacks. */
  needId: number;
  helpId: number;
}

/** As the server tells it: its number has a name of its own after a merge. */
export interface SwopHelpRecord extends Omit<SwopHelp, 'helpId'> {
  mergeSwopHelpId?: number;
  openSwopHelpId?: number;
}

/** Between two requests of a player, ms. */
export const HELP_PAUSE = 120_000;

// Both events have the same rules. The client and the server read their numbers and names here.

export const mergeSwopRules = {
  activityId: 7002,
  wishTab: 502402,
  awardTab: 502403,
  help: 6502,
  /** The currency, the box that is drawn, and the constant that lists the blessings. */
  aura: 10100143,
  box: 35000010,
  blessings: 7402,
  remote: 'mergeActivityRO',
  link: 'mergeSwopHelp',
  seen: 'TIPTIME_MERGE_SWOP',
  sheets: { wish: 'mergeSwopWish', award: 'mergeSwop' },
  methods: {
    wish: 'onMergeSwopWish',
    openBox: 'mergeSwopBox',
    receive: 'onMergeSwopReceive',
    getHelps: 'getMergeSwopHelpRecordList',
    askHelp: 'helpMergeSwop',
    giveHelp: 'toHelpMergeSwop',
  },
  codes: {
    wished: 44421,
    boxOpened: 44422,
    received: 44423,
    helpOver: 44424,
    swapped: 44425,
    cannotHelp: 44426,
    helpTime: 44427,
    helps: 44428,
  },
} as const;

export const openSwopRules = {
  activityId: 2001,
  wishTab: 3100301,
  awardTab: 3100302,
  help: 6501,
  aura: 10100142,
  box: 35000006,
  blessings: 7403,
  remote: 'openActivityRO',
  link: 'swopHelp',
  seen: 'TIPTIME_OPEN_SWOP',
  sheets: { wish: 'openSwopWish', award: 'openSwop' },
  methods: {
    wish: 'onOpenSwopWish',
    openBox: 'openSwopBox',
    receive: 'onOpenSwopReceive',
    getHelps: 'getOpenSwopHelpRecordList',
    askHelp: 'helpOpenSwop',
    giveHelp: 'toHelpOpenSwop',
  },
  codes: {
    wished: 30071,
    boxOpened: 30072,
    received: 30073,
    helpOver: 30074,
    swapped: 30075,
    cannotHelp: 30076,
    helpTime: 30077,
    helps: 30078,
  },
} as const;

export type SwopRules = typeof mergeSwopRules | typeof openSwopRules;
