import { ButtonBox, showRedDot } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, ink } from '@/component/layout/tokens';
import { GameData } from '@/model/meta/GameData';

const WIDTH = 100;

/** The chest behind which the awards of the achievement levels wait. */
export class AchieveAwardButton extends ButtonBox {
  constructor() {
    super();
    const { graphics } = this;
    this.name = 'awardBtn';
    this.size(WIDTH, 96);
    TextureUtil.drawSkin(graphics, 'chest', 8, -4);
    const style = { font: 'title', size: 21, color: gold[100], stroke: ink[900] };
    graphics.fillText('等級獎勵', WIDTH / 2, 84, { ...style, align: 'center', valign: 'middle' });
  }

  refresh(): void {
    showRedDot(this, GameData.achieveData.achieveLevelAward, WIDTH - 16, 14);
  }
}
