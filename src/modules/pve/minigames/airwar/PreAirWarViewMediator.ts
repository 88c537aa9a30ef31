import { GameData } from '@/model/meta/GameData';
import { SmallGameService } from '@/model/service/mini/SmallGameService';
import type { PreAirWarCmd } from '../../commands';
import { LoginSkip } from '../LoginSkip';
import { AirWarFlightMediator } from './AirWarFlightMediator';
import type { PreAirWarView } from './PreAirWarView';

const AIR_WAR = 5;

/** The air war before the login. Once the player is in, the server keeps how far he has come. */
export class PreAirWarViewMediator extends AirWarFlightMediator<PreAirWarCmd, PreAirWarView> {
  override closeWhenScene = false;
  override closeWhenClean = false;
  private skip!: LoginSkip;

  override onRegister(): void {
    super.onRegister();
    this.skip = new LoginSkip(this.command, this.view.skipBtn);
  }

  override closeHandler(): void {
    this.skip.run();
    super.closeHandler();
  }

  protected override onWon(_pointId: number, next: number): void {
    if (GameData.inited) this.getService(SmallGameService).upSmallGamePoint(AIR_WAR, next);
  }
}
