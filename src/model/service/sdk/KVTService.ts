import { GameConfig } from '@/conf/GameConfig';
import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { KVTGameUtil } from '@/platform/KVTGameUtil';

declare module '@/core/mvc' {
  interface Answers {
    90300: number; // the event to report
  }
}

/** Events that the regional edition's publisher wants to hear of. The server says which of them are due. */
export class KVTService extends Service {
  /** What has happened since the login. The server knows what came before. */
  private readonly told = new Set<string>();

  override onRegister() {
    super.onRegister();
    this.onRpc(90300, this.setCheckAddEvent);
    this.onNotify('FIGHT_END', () => this.tell('FIRST_FIGHT'));
    this.onNotify('WARRIOR_RECRUIT', () => this.tell('FIRST_RECRUIT'));
    // Also after a login: a clan may have let him in while he was away.
    this.onNotify('CLAN_CHANGED', () => {
      if (GameData.profile.clanId > 0) this.tell('JOIN_CLAN');
    });
    this.onNotify('DATA_RESET', () => this.told.clear());
  }

  private tell(key: string) {
    const event = this.told.has(key) ? null : GameConfig.getSheetList('kvtEvent', 'id').find((one) => one.key === key);
    this.told.add(key);
    if (event) this.checkAddEvent(event.id);
  }

  checkAddEvent(templateId: number): void {
    this.rpc('kvtRO', 'checkAddEvent', [templateId]);
  }

  private setCheckAddEvent(templateId: number) {
    KVTGameUtil.sdkAddEvent(templateId);
  }
}
