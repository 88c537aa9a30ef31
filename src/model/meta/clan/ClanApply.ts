/** Somebody who asks to be let into the player's clan. */
export interface ClanApply {
  profileId: number;
  profileName: string;
  level: number;
  fc: number;
  bodyAssets: number;
  avator: number;
  avatarBox: number;
}
