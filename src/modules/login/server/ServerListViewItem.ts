import { skinned } from '@/component/layout/picture';
import { onPaper } from '@/component/layout/tokens';
import { Button, Dispatcher, Sprite } from '@/engine';
import { ServerInfo } from '@/model/meta/account/ServerInfo';
import { GameData } from '@/model/meta/GameData';
import { statusOf } from './serverStatus';

const WIDTH = 432;
const HEIGHT = 68;
/** Beside the name: the status on the left, the player's role on the right. */
const PADDING = '0,170,6,52';
const MIDDLE = HEIGHT / 2 - 3;
const RIGHT = WIDTH - 22;

/** A server with the player's role on it. A tap raises "SERVER_CLICK" with it. */
export class ServerListViewItem extends Button {
  private readonly marks = this.addChild(new Sprite());
  private server: ServerInfo | null = null;

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.labelSize = 25;
    this.labelAlign = 'left';
    this.labelColors = onPaper.text;
    this.labelPadding = PADDING;
    this.on('click', this, () => Dispatcher.dispatch(this, 'SERVER_CLICK', this.server));
  }

  override get dataSource(): ServerInfo | null {
    return this.server;
  }

  override set dataSource(server: ServerInfo | null) {
    this.server = server;
    if (!server) return;
    const { skin, sizeGrid = '' } = skinned(server === GameData.serverData.selected ? 'rowOwn' : 'row', {});
    Object.assign(this, { skin, sizeGrid, label: server.name });
    this.drawMarks(server);
  }

  private drawMarks(server: ServerInfo): void {
    const { graphics } = this.marks;
    const write = (text: string, y: number, size: number, color: string) =>
      graphics.fillText(text, RIGHT, y, { font: 'body', size, color, align: 'right', valign: 'middle' });
    graphics.clear();
    graphics.drawCircle(30, MIDDLE, 8, statusOf(server).onPaper);
    if (server.hasRole) {
      write(server.profileName, MIDDLE - 12, 20, onPaper.text);
      write(`${server.level}級`, MIDDLE + 14, 18, onPaper.soft);
    } else if (server.status === ServerInfo.STATUS_NEW) write('新服', MIDDLE, 20, onPaper.bad);
  }
}
