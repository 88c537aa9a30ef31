/** Numbers that the fights of server and client share. */
export class FightConstants {
  /** Kinds of actions beside the numbered ones: one that wraps another, and a stop until the player has chosen a skill. */
  static readonly OP_UNSERIALIZE = 100;
  static readonly OP_MAJOR_WAIT = 101;

  /** Arenas and tournaments: the other side belongs to a player. */
  private static readonly PVP_TYPES = [3, 15, 16, 19, 26, 27, 36, 42, 43];

  static isPvp(type: number): boolean {
    return FightConstants.PVP_TYPES.includes(type);
  }
}
