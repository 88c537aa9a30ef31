import { Stamp } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper, paper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { TowerPointTemplate } from '@/conf/trial/trial';
import { Dispatcher, drawPicture, type Sprite, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { FloorGuards } from './FloorGuards';
import type layout from './TowerPointViewItem.layout';

const WIDTH = 720;
const STOREY = 284;
/** The picture of the ground reaches a little up the lowest storey. */
const FOOT = { height: 200, above: 70 };
/** Where the leader stands, so large that his head keeps below the roof. */
const GUARD = { x: 364, y: 246, scale: 0.88 };
const PLACES = [0, -118, -204, -280];
const PASSED_ALPHA = 0.6;

export interface TowerPointViewItem extends Named<typeof layout> {}

/** A storey of the tower with those who guard it. A tap on it raises "E_POINT" with its floor. */
export class TowerPointViewItem extends View {
  private readonly guards: FloorGuards;
  private readonly stamp = new Stamp(true);
  private drawn = '';

  constructor(readonly template: TowerPointTemplate) {
    super();
    this.createView('TowerPointViewItem');
    const { guardView, floorLabel, stampBox, attackBtn } = this;
    this.guards = guardView.addChild(new FloorGuards(template.getPvePointTemplate(), PLACES));
    this.guards.pos(GUARD.x, GUARD.y).scale(GUARD.scale);
    floorLabel.text = GameResource.fill('第{0}關', template.floor);
    stampBox.addChild(this.stamp);
    for (const part of [this, attackBtn]) part.on('click', this, () => Dispatcher.dispatch(this, 'E_POINT', template));
    this.draw();
  }

  get isNext(): boolean {
    return GameData.trialData.getStatus(this.template) === TowerPointTemplate.NEXT;
  }

  /** What stands out over its neighbours lies above all of them. */
  list(topView: Sprite): void {
    topView.addChild(this.topBox).y = this.y;
  }

  draw(): void {
    const { template, floorView, attackBtn } = this;
    const status = GameData.trialData.getStatus(template);
    const drawn = `${status}${isOpen(template)}`;
    if (drawn === this.drawn) return;
    this.drawn = drawn;
    const level = template.getTowerLevel();
    const isAhead = status === TowerPointTemplate.AHEAD;
    const { graphics } = floorView;
    const picture = (name: string) => AssetsUtil.getUIBgUrl(`tower_${name}.png`);
    graphics.clear();
    drawPicture(graphics, picture(`floor_${level}_${isAhead ? 'dark' : 'lit'}`), 0, 0, WIDTH, STOREY);
    if (template.floor === 1) {
      drawPicture(graphics, picture(`foot_${level}`), 0, STOREY - FOOT.above, WIDTH, FOOT.height);
    }
    const isPassed = status === TowerPointTemplate.PASSED;
    // The beaten leader is alone.
    this.guards.show(this.isNext, isPassed);
    this.guards.alpha = isPassed ? PASSED_ALPHA : 1;
    attackBtn.visible = this.isNext && isOpen(template);
    this.stamp.show(isPassed ? '已通關' : '');
    this.drawName();
  }

  override destroy(destroyChildren?: boolean): void {
    this.topBox.destroy();
    super.destroy(destroyChildren);
  }

  private drawName(): void {
    const { level = 0, name = '' } = this.template.getPvePointTemplate() ?? {};
    const { graphics } = this.nameView;
    const style = { font: 'title', size: 20, align: 'center', valign: 'middle' } as const;
    graphics.clear();
    graphics.fillText(GameResource.fill('{0}　{1}級', name, level), WIDTH / 2, 0, {
      ...style,
      color: onPaper.text,
      stroke: paper[100],
      strokeWidth: 3,
    });
  }
}

const isOpen = ({ level }: TowerPointTemplate) =>
  !GameData.globalInfo.getWaitTime(GameConfig.getPointLevelTemplate(level)?.openDayLimit ?? 0);
