/** One of today's donations. */
export interface ClanDonate {
  level: number;
  profileName: string;
}
