import { RoleView } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink, onDark } from '@/component/layout/tokens';
import { Image, measureTextWidth, type Point, Sprite } from '@/engine';
import type { FestivalMonsterRank } from '@/model/meta/festival/FestivalBeast';
import { RoleData } from '@/model/meta/look/RoleData';
import { DataUtil } from '@/utils/DataUtil';
import { GameResource } from '@/utils/GameResource';

const [WIDTH, HEIGHT] = [200, 262];
const FEET = { x: 100, y: 206 };
const SCALE = 1;
const CLOUD = { width: 210, height: 92 };
const PLATE = { y: 222, height: 34, size: 20 };
const BOB = 8;

/** One of the best hunters, on a cloud that rises and sinks around its place. */
export class FestivalMonsterPlayerView extends Sprite {
  private readonly cloud = this.addChild(new Image('ui/festival/cloud_stand.png'));
  private readonly figure = this.addChild(new RoleView());
  private readonly floorView = this.addChild(new Sprite());
  /** Each has a rhythm of its own. */
  private frameCount = DataUtil.random(1, 9999);
  private readonly frameSpeed = DataUtil.random(98, 102);

  constructor(private readonly point: Point) {
    super();
    this.size(WIDTH, HEIGHT);
    this.cloud.size(CLOUD.width, CLOUD.height).pos(FEET.x - CLOUD.width / 2, FEET.y - CLOUD.height * 0.4);
    this.figure.pos(FEET.x, FEET.y);
    this.visible = false;
    this.frameLoop(1, this, this.onFrame);
  }

  /** A place without an entry stays as it was. */
  setData(entry: FestivalMonsterRank | undefined): void {
    if (!entry) return;
    const { id, name, bodyAssets, monsterFloor } = entry;
    const { graphics } = this.floorView;
    const text = GameResource.fill('擊退年獸{0}重', monsterFloor);
    const width = measureTextWidth(text, PLATE.size, 'body') + 32;
    this.visible = true;
    const role = Object.assign(new RoleData(), { id, name, bodyAssets, scale: SCALE, showNameBg: true });
    this.figure.setData(role, true);
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'plate', FEET.x - width / 2, PLATE.y, width, PLATE.height);
    graphics.fillText(text, FEET.x, PLATE.y + PLATE.height / 2, {
      font: 'body',
      size: PLATE.size,
      color: onDark.text,
      stroke: ink[900],
      align: 'center',
      valign: 'middle',
    });
  }

  private onFrame(): void {
    this.frameCount++;
    this.pos(this.point.x, this.point.y + BOB * Math.sin((2 * Math.PI * this.frameCount) / this.frameSpeed));
  }
}
