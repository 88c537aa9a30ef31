import { CommonHeadView, ListCell } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onDark, onPaper } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, Sprite, stamp } from '@/engine';
import { FarmOtherLand } from '@/model/meta/career/FarmOtherLand';
import { GameData } from '@/model/meta/GameData';

const [WIDTH, HEIGHT, HEAD] = [130, 146, 96];

/** What can be done there: at most one shows, the first that applies. */
const SIGNS: [test: (farm: FarmOtherLand) => boolean, picture: string][] = [
  [(farm) => farm.hasFlag(FarmOtherLand.FLAG_STEAL) && farm.isAreaFarm, 'reap'],
  [(farm) => farm.hasFlag(FarmOtherLand.FLAG_WATER), 'water'],
  [(farm) => farm.hasFlag(FarmOtherLand.FLAG_WORM), 'worm'],
];

/** The way to somebody's farm. A tap raises "E_CLOCK" with it. */
export class FarmOtherListViewItem extends ListCell<FarmOtherLand> {
  private readonly head = this.addChild(new CommonHeadView(HEAD, HEAD * 0.66));
  private readonly marks = this.addChild(new Sprite());
  private farm: FarmOtherLand | null = null;

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.head.pos((WIDTH - HEAD) / 2, 4);
    this.on('mousedown', this, () => stamp(this));
    this.on('click', this, () => Dispatcher.dispatch(this, 'E_CLOCK', this.dataSource));
  }

  protected draw(farm: FarmOtherLand): void {
    const { graphics } = this.marks;
    const caption = { font: 'body', size: 20, bold: true, align: 'center', valign: 'middle' } as const;
    this.farm?.offFlagChange(this, this.redraw);
    this.farm = farm;
    farm.onFlagChange(this, this.redraw);
    this.name = `farm${GameData.careerData.farmerInfo.areaOtherFarmList.indexOf(farm)}`;
    this.head.setData(farm.bodyAssets, farm.avatar, farm.avatarBox);
    graphics.clear();
    drawPicture(graphics, skinUrl('cellTag'), WIDTH / 2 - 30, 82, 60, 26, { grid: skinGrid('cellTag') });
    graphics.fillText(`${farm.level}級`, WIDTH / 2, 95, { ...caption, size: 18, color: onDark.text });
    graphics.fillText(farm.getShortName(), WIDTH / 2, 126, { ...caption, color: onPaper.text });
    const sign = SIGNS.find(([test]) => test(farm))?.[1];
    if (sign) drawPicture(graphics, `ui/farm/${sign}.png`, WIDTH - 50, 0, 45, 50);
  }
}
