/** Who can read a message. */
export const Channel = {
  WORLD: 1,
  CLAN: 3,
  SYSTEM: 5,
  PRIVATE: 6,
  /** Several servers. The three below reach across servers, too. */
  AREA: 27,
  TEAM: 28,
  APEX_TEAM: 35,
  /** Those who have no team in the tournament yet. */
  APEX_RECRUIT: 36,
} as const;

/** The pages of the chat. */
export const ChatTab = {
  /** The chat is closed. */
  NONE: -1,
  WORLD: 0,
  CLAN: 1,
  AREA: 2,
  PRIVATE: 3,
  SYSTEM: 4,
  TEAM: 5,
  APEX_TEAM: 6,
  APEX_RECRUIT: 7,
} as const;

const SENDS_TO: Record<number, number> = {
  [ChatTab.WORLD]: Channel.WORLD,
  [ChatTab.CLAN]: Channel.CLAN,
  [ChatTab.AREA]: Channel.AREA,
  [ChatTab.TEAM]: Channel.TEAM,
  [ChatTab.APEX_TEAM]: Channel.APEX_TEAM,
  [ChatTab.APEX_RECRUIT]: Channel.APEX_RECRUIT,
};

/** Which channels the tabs of the chat show and write to. */
export class ChannelConstants {
  /** Channel → the tabs that show it. */
  static readonly TABS: Readonly<Record<number, readonly number[]>> = {
    [Channel.WORLD]: [ChatTab.WORLD],
    [Channel.CLAN]: [ChatTab.WORLD, ChatTab.CLAN],
    [Channel.SYSTEM]: [ChatTab.WORLD, ChatTab.SYSTEM],
    [Channel.AREA]: [ChatTab.WORLD, ChatTab.AREA],
    [Channel.TEAM]: [ChatTab.TEAM],
    [Channel.APEX_TEAM]: [ChatTab.APEX_TEAM],
    [Channel.APEX_RECRUIT]: [ChatTab.APEX_RECRUIT],
  };

  /** Their messages count towards the day's limit. */
  static readonly CROSS_SERVER: readonly number[] = [
    Channel.AREA,
    Channel.TEAM,
    Channel.APEX_TEAM,
    Channel.APEX_RECRUIT,
  ];

  /** 0 for a tab that writes to no channel. */
  static getChannelByTab(tab: number): number {
    return SENDS_TO[tab] ?? 0;
  }
}
