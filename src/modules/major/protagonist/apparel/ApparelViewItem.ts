import { LayoutButtonBox } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import type { SkinName } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink, jade, paper, quality } from '@/component/layout/tokens';
import { drawPicture, type TextStyle } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Apparel } from '@/model/meta/artifact/Apparel';
import { GameData } from '@/model/meta/GameData';

/** Behind a weapon, as each hero has one on his card. */
const DISC = { y: 80, radius: 62 };
const WEAPON = { y: 12, width: 83, height: 133 };

const style: TextStyle = { font: 'title', size: 26, color: paper[50], align: 'center', valign: 'middle' };

/** The card of a look in the carousel. All but the one in the centre lie in the shade. */
export class ApparelViewItem extends LayoutButtonBox {
  static readonly WIDTH = 164;
  private readonly pictureView = this.addLayer(10);
  private readonly textView = this.addLayer(40);
  private readonly shade = this.addLayer(55);

  constructor() {
    super();
    this.size(ApparelViewItem.WIDTH, 216);
    TextureUtil.drawSkin(this.shade.graphics, 'wareCover', 0, 0, this.width, this.height);
    this.shade.alpha = 0.6;
  }

  override get dataSource(): Apparel | null {
    return super.dataSource;
  }

  override set dataSource(apparel: Apparel | null) {
    super.dataSource = apparel;
    this.redraw();
  }

  set selected(on: boolean) {
    this.shade.visible = !on;
  }

  private redraw(): void {
    const { dataSource: apparel, width, height, pictureView, textView } = this;
    for (const { graphics } of [pictureView, textView]) graphics.clear();
    if (!apparel) return;
    const color = qualityIndex(apparel.getTemplate()?.color ?? 1);
    this.name = `apparel${apparel.templateId}`;
    pictureView.gray = !apparel.active;
    this.drawLook(apparel, quality[color]);
    TextureUtil.drawSkin(
      textView.graphics,
      `cardFrame${apparel.active ? color : 'Off'}` as SkinName,
      0,
      0,
      width,
      height,
    );
    textView.graphics.fillText(apparel.getName(), width / 2, height - 59, style);
    const state = apparel.worn ? '使用中' : apparel.active ? '已啟動' : '未啟動';
    const stateColor = apparel.worn ? jade[300] : paper[300];
    textView.graphics.fillText(state, width / 2, height - 25, {
      ...style,
      size: 20,
      color: stateColor,
      stroke: ink[900],
    });
    if (apparel.hasRedDot) TextureUtil.drawTipAlert(textView.graphics, width - 8, 7);
  }

  private drawLook(apparel: Apparel, { line, deep }: (typeof quality)[number]): void {
    const { width, height } = this;
    const { graphics } = this.pictureView;
    const assets = apparel.getAssets();
    if (apparel.isWeapon && assets) {
      TextureUtil.drawCardGround(graphics, width, height, deep);
      graphics.drawCircle(width / 2, DISC.y, DISC.radius, line);
      const { y, width: w, height: h } = WEAPON;
      drawPicture(graphics, AssetsUtil.getWeaponUrl(assets), (width - w) / 2, y, w, h);
      return;
    }
    const own = GameData.warriorData.getMajorWarrior()?.getBodyAssets() ?? 0;
    drawPicture(graphics, AssetsUtil.getWarriorFormCard(assets || own), 0, 0, width, height);
  }
}
