import { drift, RoleView, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { GuideView } from '@/core/ui';
import { drawPicture, Ease, type Sprite, Tween, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { ResonateArenaData } from '@/model/meta/trial/ResonateArenaData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import type { GuideClient } from '@/view/GuideClient';
import { ResonateArenaPointView } from './ResonateArenaPointView';
import type layout from './ResonateArenaView.layout';

const GUIDE_POINT = 22005;
const CLOUDS = [0.75, 1.5, 0.5, 1.3];
const TOWER_X = 80;
/** Room for the spire, and how far each balcony covers the roof below it. */
const [TOP, OVERLAP] = [170, 46];
const SPIRE = { x: 280, y: 54, width: 160, height: 150 };
const FOOT = { width: 720, height: 190, overlap: 18 };
/** The player waits on the balcony of the next point. */
const HERO = { x: 158, fromFoot: 34, scale: 0.78 };
const [SCROLL_MS, CLIMB_MS] = [200, 700];
const DOT = { x: 86, y: 12 };

export interface ResonateArenaView extends Named<typeof layout> {}

/** The tower 登仙臺: the points of the floor on which the player is, the first at the bottom. */
export class ResonateArenaView extends View implements GuideClient {
  pointViewList: ResonateArenaPointView[] = [];
  private data: ResonateArenaData | null = null;
  private readonly hero = new RoleView();
  private floor = 0;

  override createChildren(): void {
    super.createChildren();
    this.createView('ResonateArenaView');
    for (const [i, cloud] of [this.cloud1, this.cloud2, this.cloud3, this.cloud4].entries()) drift(cloud, CLOUDS[i]);
    this.hero.showName = false;
    this.hero.mouseEnabled = false;
    this.hero.scale(HERO.scale);
  }

  setData(data: ResonateArenaData): void {
    this.data = data;
    if (data.getCurrentFloor() === this.floor) this.refreshPanel();
    else this.refreshFloor();
    this.draw();
  }

  /** Title and red dot. */
  draw(): void {
    const { data, floorLabel, btnAward } = this;
    if (!data) return;
    floorLabel.text = `登仙臺 第${data.getFloorTemplate().floor}層`;
    showRedDot(btnAward, data.getPointAwardCountUnreceived() > 0, DOT.x, DOT.y);
  }

  /** Another floor: the player stands there at once. */
  refreshFloor(): void {
    this.floor = this.data!.getCurrentFloor();
    this.drawPoint();
    const { place, value } = this.showPoints();
    this.hero.pos(place.x, place.y);
    this.pointPanel.scrollTo(0, value);
    this.draw();
  }

  /** The next point comes into the middle. When one was won, its storey stays lit, and the player climbs there first. */
  refreshPanel(): void {
    if (this.data?.getCurrentFloor() !== this.floor) return;
    const { place, value } = this.showPoints();
    const { hero, pointPanel } = this;
    const ms = hero.y === place.y ? 0 : SpeedUtil.transformTime(CLIMB_MS);
    Tween.clearAll(hero);
    Tween.to(hero, place, ms, Ease.sineInOut, () => {
      const bar = pointPanel.vScrollBar!;
      Tween.to(bar, { value }, SpeedUtil.transformTime(SCROLL_MS), Ease.sineInOut, () => GuideView.check());
    });
  }

  getGuideList(): number[] {
    return [GUIDE_POINT];
  }

  getGuideTarget(id: number): Sprite | null {
    const { data, visible } = this;
    if (id !== GUIDE_POINT || !visible || !data?.hasPointLeft) return null;
    return this.pointViewList[data.getNextPointTemplate().level - 1]?.render ?? null;
  }

  getGuideRect(): null {
    return null;
  }

  /** From the top down; a higher storey stands over the roof of the one below it. */
  private drawPoint(): void {
    const { pointPanel, hero } = this;
    for (const view of this.pointViewList) view.destroy();
    pointPanel.graphics.clear();
    this.pointViewList = this.data!.getPointTemplateList()
      .sort((a, b) => a.level - b.level)
      .map((template) => new ResonateArenaPointView(template));
    let y = TOP;
    for (const view of [...this.pointViewList].reverse()) {
      view.pos(TOWER_X, y);
      y += view.height - OVERLAP;
    }
    const { width, height, overlap } = FOOT;
    const { graphics } = pointPanel;
    drawPicture(graphics, 'ui/resonatearena/spire.png', SPIRE.x, SPIRE.y, SPIRE.width, SPIRE.height);
    drawPicture(graphics, 'ui/resonatearena/foot.png', 0, y + OVERLAP - overlap, width, height);
    pointPanel.addChildren(...this.pointViewList, hero);
    hero.setData(Object.assign(GameData.profile.getRoleData(), { title: {}, dir: 3 }), true);
  }

  /** Gives the player's place before the next one, and the scroll value that brings it into the middle. */
  private showPoints(): { place: { x: number; y: number }; value: number } {
    const data = this.data!;
    const next = data.getNextPointTemplate();
    for (const view of this.pointViewList) {
      const { id } = view.template;
      view.show(data.isPassed(id) ? 'passed' : id === next.id ? 'next' : 'ahead');
    }
    const { y, height } = this.pointViewList[next.level - 1];
    return {
      place: { x: TOWER_X + HERO.x, y: y + height - HERO.fromFoot },
      value: y + (height - this.pointPanel.height) / 2,
    };
  }
}
