/** A block of a row. */
export interface NotWhiteBlock {
  /** The one to tap. */
  isBlack: boolean;
  /** It begins the game. */
  isStart: boolean;
  isClick: boolean;
  /** Of its row, counted from the one that begins the game. */
  lineIndex: number;
}
