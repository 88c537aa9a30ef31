/** How the text of a message is read. */
export const ChatType = {
  /** What a player has typed: letter for letter, but for the codes of faces. All other kinds may hold tags. */
  TEXT: 1,
  /** News of the game; nobody says it. */
  SYSTEM: 2,
  /** A player shows something that he has. */
  SHOW: 3,
  /** A player asks for something, with a button to answer. */
  REQUEST: 4,
} as const;

/** Rules of the chat that client and server share. */
export class ChatConstants {
  static readonly MAX_LENGTH = 45;
  static readonly CHAT_MSG_LEN_LIMIT = { zh_CN: ChatConstants.MAX_LENGTH, zh_TW: ChatConstants.MAX_LENGTH };
  /** Messages that a tab keeps. */
  static readonly KEPT = 40;

  /** ms between two messages of a player, and between two things that he shows. */
  static readonly WAIT = 5000;
  static readonly AREA_WAIT = 10_000;
  static readonly SHOW_WAIT = 10_000;
}
