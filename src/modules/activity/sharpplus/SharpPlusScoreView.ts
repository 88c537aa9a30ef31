import { showRedDot, writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import { Dispatcher, Sprite, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';

const [WIDTH, LINE] = [270, 44];

/** The points of the server, which lead to where they come from, and the player's own, which lead to their awards. */
export class SharpPlusScoreView extends View {
  private readonly total = this.addLine(0, 'E_PATH');
  private readonly own = this.addLine(LINE + 6, 'E_PROGRESS');

  constructor() {
    super();
    this.size(WIDTH, 2 * LINE + 6);
    follow(this, GameData.sharpData, this.draw);
    this.draw();
  }

  private addLine(y: number, event: string): Sprite {
    const line = this.addChild(new Sprite());
    line.size(WIDTH, LINE).pos(0, y);
    line.name = event === 'E_PATH' ? 'scoreBtn' : 'progressBtn';
    TextureUtil.drawSkin(line.graphics, 'plate', 0, 0, WIDTH, LINE);
    line.on('click', this, () => Dispatcher.dispatch(this, event));
    const words = line.addChild(new Sprite());
    words.size(WIDTH - 36, LINE).pos(18, 0);
    return words;
  }

  private draw(): void {
    const { globalInfo, sharpData } = GameData;
    const write = (box: Sprite, name: string, value: number) =>
      writeIn(box, `${name}　<${gold[100]}>${GameResource.getLongNumber(value)}<#n>`, { on: 'dark', size: 24 });
    write(this.total, '全民積分', globalInfo.sharpPlusTotalScore);
    write(this.own, '我的貢獻', sharpData.singleScore);
    showRedDot(this, sharpData.singleTipNum > 0, WIDTH - 10, LINE + 14);
  }
}
