import { ClientConfig } from '@/conf/ClientConfig';
import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { type GameClubProof, getGameClubData, openGameClub } from '@/platform/gameClub';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

const GAME_CLUB = 31013;
const GAME_CLUB_TIP = 'LOCAL_GAME_CLUB_SIGN_TIP';

declare module '@/core/mvc' {
  interface Answers {
    44003: null; // the game club has news
    44402: null; // the game club was visited
  }
}

/** The club that some platforms keep for the game's players, and its quests. */
export class GameClubService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(44402, this.getGameClubData);
    this.onRpc(44003, this.checkGameClubSign);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.profile.on('GAME_CLUB_ENTER', this, this.onClickGameClub);
    DateUtil.onDaily(this, this.checkGameClubSign);
    this.checkGameClubSign();
  }

  /** Asks the server for the club's quests. Platforms with a club of their own vouch for the player first. */
  getGameClubData(): void {
    if (ClientConfig.hasGameClub()) getGameClubData((...proof) => this.syncGameClubData(...proof));
    else if (ClientConfig.debug) this.syncGameClubData('', '', '');
  }

  entryGameClub(): void {
    if (ClientConfig.hasGameClub()) openGameClub(() => GameData.profile.event('GAME_CLUB_ENTER'));
  }

  checkGameClubSign(): void {
    CallLater.add(this, this.doCheckGameClubSign);
  }

  private onClickGameClub() {
    this.rpc('profileRO', 'entryGameClub');
  }

  private syncGameClubData(...proof: GameClubProof) {
    this.rpc('profileRO', 'syncGameClubData', proof);
  }

  private doCheckGameClubSign() {
    const { featureData, questsData } = GameData;
    if (!featureData.isFeatureOpen(GAME_CLUB)) return;
    let count = 0;
    if (ClientConfig.hasGameClub()) {
      if (GameData.checkLocalTipTime(GAME_CLUB_TIP)) count++;
      if (questsData.gameClubQuestsList.some((quests) => quests.isCompassable())) count++;
    }
    featureData.getFeature(GAME_CLUB).setTipNum(count);
  }
}
