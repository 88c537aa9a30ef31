/** What the request for a fight names; each kind needs some of it. */
export interface FightParams {
  templateId?: number;
  rank?: number;
  name?: string;
  targetId?: number;
  autoFight?: boolean;
  /** False: it follows another one, and needs no formation. */
  first?: boolean;
  /** How the player attacks, where he has the choice. */
  mode?: number;
  /** Where everybody stands, when the player has arranged them before the server knows of the fight. */
  warriorList?: GuTowerWarriorSetting[];
}

/** Somebody on the field of a fight that is to begin. */
export interface GuTowerWarriorSetting {
  /** His template; of an ally who must be protected his own id. */
  warriorId: number;
  /** 1 the player's own, 2 an ally. */
  type: number;
  position: number;
}

/** Which fight to ask the server for. */
export class FightParamsContext {
  constructor(
    readonly type: number,
    readonly params: FightParams = {},
  ) {}
}
