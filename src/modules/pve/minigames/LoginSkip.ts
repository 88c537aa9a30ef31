import { ClientConfig } from '@/conf/ClientConfig';
import type { Button } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { PreLoginGameCmd } from '../commands';

/** The way from a game before the login to the server. Its button shows as long as it leads anywhere. */
export class LoginSkip {
  constructor(
    private readonly command: PreLoginGameCmd,
    private readonly button?: Button,
  ) {
    button?.on('click', this, this.run);
    this.refresh();
  }

  run(): void {
    if (!GameData.inited) this.command.skip();
    this.refresh();
  }

  private refresh(): void {
    const { button } = this;
    if (button && !button.destroyed) button.visible = !GameData.inited && !ClientConfig.skipSmallGame;
  }
}
