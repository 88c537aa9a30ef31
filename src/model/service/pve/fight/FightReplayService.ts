import { ClientConfig } from '@/conf/ClientConfig';
import { Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { type FightInit, FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { GameAppService } from '@/model/service/common/account/GameAppService';
import { NetService } from '@/model/service/common/account/NetService';
import { FightService } from './FightService';
import { readReplayLink } from './replayLink';

const EXPIRED = '戰報已失效';

declare module '@/core/mvc' {
  interface Answers {
    1111: FightInit | null;
    1121: FightInit | null; // the fight that a link names
  }
}

/** Fights that the server has kept, to be watched again: from a list of records, or by a link that plays one round and round. */
export class FightReplayService extends Service {
  /** What the fight is called that was asked for. */
  private title = '';
  private linked: FightInit | null = null;

  override onRegister() {
    super.onRegister();
    this.onRpc(1111, this.setReplayData);
    this.onRpc(1121, this.setReplayExternal);
  }

  loadFightReplay(recordId: number, title = ''): void {
    if (this.isAsked('loadFightReplay', null)) return;
    this.title = title;
    this.rpcOnce('fightRecordRO', 'loadFightReplay', [recordId], null);
  }

  /** Asks for the fight that a link names. The request waits for the connection, as a login would. */
  loadFightReplayExternal(): void {
    const link = readReplayLink(ClientConfig.recordData ?? '');
    if (!link) return;
    Service.loginParam = ['fightRecordRO', 'loadFightReplayExternal', [link.profileId, link.fightRecordId], false];
  }

  /** Plays that fight from its beginning. False when there is none. */
  replayFightExternal(): boolean {
    if (!this.linked) return false;
    const fights = this.getService(FightService);
    if (GameData.fightData.fight) {
      fights.exitFight();
      this.notify('FIGHT_END');
    }
    fights.setReviewData(this.linked);
    return true;
  }

  private setReplayData(data: FightInit | null) {
    this.answered('loadFightReplay');
    if (!data) {
      TipsView.showAlert(EXPIRED);
      return;
    }
    const fights = this.getService(FightService);
    fights.leaveSceneFight();
    const { fight } = GameData.fightData;
    if (fight && !fight.replay && !fight.review) return;
    fights.exitFight();
    this.notify('FIGHT_END');

    const record = new FightRecord();
    record.setData(data);
    record.quickEndAble = record.replay = true;
    record.bgMap = record.getFightTypeTemplate().bg;
    record.gameTitle = this.title;
    fights.showFight(record);
  }

  /** Once the sheets are in, the fight plays. */
  private setReplayExternal(data: FightInit | null) {
    // Only who has come by a link has asked for it. Anybody else would lose his connection.
    if (!ClientConfig.recordData) return;
    this.linked = data;
    // Nothing more is needed of the server.
    this.getService(NetService).close();
    if (data) this.getService(GameAppService).loadConfig();
    else TipsView.showBlackAlertAlways(EXPIRED);
  }
}
