/** What the request for a fight names; each kind needs some of it. */
export interface FightParams {
  templateId?: number;
  rank?: number;
  name?: string;
  targetId?: number;
  autoFight?: boolean;
}

/** Which fight to ask the server for. */
export class FightParamsContext {
  constructor(
    readonly type: number,
    readonly params: FightParams = {},
  ) {}
}
