import { dressButton, ListCell } from '@/component';
import { ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import { fitName } from '@/component/list/lines';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { Dispatcher, measureTextWidth } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { ChallengeMember } from '@/model/meta/tournament/BattleData';
import { GameResource } from '@/utils/GameResource';
import type layout from './AreaBattlePlayerItemView.layout';

const FIGURE_SCALE = 0.5;
const MIDDLE = 112;
const RANK = { y: -2, height: 44, padding: 22, size: 22 };
const NAME = { y: 428, room: 200, size: 24 };
const POWER = { y: 462, size: 20 };
const CENTERED = { align: 'center', valign: 'middle' } as const;

export interface AreaBattlePlayerItemView extends Named<typeof layout> {}

/** An opponent on a scroll in the colour of his quality. Its button raises "INIT_PRELIMINARY_FIGHT" with his id. */
export class AreaBattlePlayerItemView extends ListCell<ChallengeMember> {
  private readonly figure = new ShowcaseFigure();

  constructor() {
    super();
    this.createView('AreaBattlePlayerItemView');
    this.figureBox.addChild(this.figure).scale(FIGURE_SCALE);
    this.battleBtn.clickHandler = () =>
      Dispatcher.dispatch(this, 'INIT_PRELIMINARY_FIGHT', this.dataSource?.profileId ?? 0);
  }

  protected draw({ sid, name, fc, rank, bodyAssets, colorScore }: ChallengeMember): void {
    const color = GameData.battleData.getScoreNameColor(colorScore);
    this.ground.skin = AssetsUtil.getUIBgUrl(`area_battle_card_${color}.png`);
    this.figure.show({ assets: bodyAssets });
    dressButton(
      this.battleBtn,
      GameData.battleData.areChallengesOn ? { label: '挑戰' } : { label: '尚未開始', kind: 'off' },
    );
    const { graphics } = this.textBox;
    graphics.clear();
    const place = GameResource.fill('第{0}名', rank);
    const width = measureTextWidth(place, RANK.size, 'title') + 2 * RANK.padding;
    TextureUtil.drawSkin(graphics, 'plate', MIDDLE - width / 2, RANK.y, width, RANK.height);
    const text = (value: string, y: number, size: number, ink: string, font: 'title' | 'body') =>
      graphics.fillText(value, MIDDLE, y, { ...CENTERED, font, size, color: ink });
    text(place, RANK.y + RANK.height / 2, RANK.size, gold[100], 'title');
    const whole = fitName(GameResource.fill('S{0}.{1}', sid, name), NAME.room, NAME.size);
    text(whole.text, NAME.y, whole.size, ColorTemplate.getHexColor(color), 'title');
    text(GameResource.fill('戰力：{0}', GameResource.getLongNumber(fc)), POWER.y, POWER.size, onDark.text, 'body');
  }
}
