/** What somebody says in a talk, and whose head stands beside it. */
export interface TalkLine {
  /** May hold the game's colour tags. */
  content: string;
  /** The player says it himself. */
  isSelf?: boolean;
  fromBodyAssets: number;
  fromAvatar?: number;
  fromAvatarBox?: number;
}
