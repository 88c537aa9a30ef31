import { Ease, Image, Sprite, Tween } from '@/engine';
import { DataUtil } from '@/utils/DataUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { treeLook } from './contestLooks';
import { FestivalContestView } from './FestivalContestView';
import { FestivalContestViewMediator } from './FestivalContestViewMediator';

/** Where drops hang. The tree's foot is at `FOOT`. */
const dewPoints = [
  [297, 514],
  [247, 454],
  [548, 887],
  [577, 563],
  [372, 830],
  [236, 861],
  [315, 555],
  [351, 429],
  [627, 882],
  [470, 770],
  [198, 512],
  [388, 943],
  [96, 769],
  [429, 691],
  [265, 412],
  [513, 702],
  [111, 721],
  [267, 609],
  [560, 536],
  [165, 992],
  [291, 456],
  [135, 948],
  [455, 532],
  [497, 794],
  [476, 967],
  [184, 984],
  [589, 918],
  [223, 733],
  [108, 744],
  [343, 585],
  [439, 818],
  [181, 1028],
  [251, 638],
  [264, 566],
  [204, 986],
  [505, 931],
  [308, 542],
  [400, 743],
  [332, 643],
  [257, 506],
  [471, 696],
  [299, 861],
  [173, 745],
  [553, 445],
  [428, 537],
  [454, 679],
  [625, 749],
  [502, 756],
  [174, 550],
  [321, 625],
];
const FOOT = { x: 360, y: 920 };
const FALL = 100;

export class FestivalTreeView extends FestivalContestView {
  private readonly dewView = new Sprite();
  private dewViewList: Image[] = [];

  constructor() {
    super(treeLook);
  }

  override createChildren(): void {
    super.createChildren();
    this.addChild(this.dewView).pivot(FOOT.x, FOOT.y).mouseEnabled = false;
    this.dewViewList = dewPoints.map(([x, y]) => {
      const drop = this.dewView.addChild(new Image('ui/festival/tree_dew.png'));
      Object.assign(drop, { anchorX: 0.5, anchorY: 0.5, alpha: 0 });
      return drop.pos(x, y);
    });
  }

  override layout(): void {
    super.layout();
    this.dewView.pos(this.bodyView.x, this.bodyView.y).scale(this.baseScale);
  }

  /** Some drops fall from its leaves, one after the other. */
  randomDew(): void {
    const downTime = DataUtil.random(800, 1000);
    for (let count = DataUtil.random(15, 20); count > 0; count--) {
      const drop = this.dewViewList[DataUtil.random(0, dewPoints.length - 1)];
      this.timerOnce(DataUtil.random(0, 999), drop, () => this.tweenDewDown(drop, downTime));
    }
  }

  /** One that is falling already goes on. */
  private tweenDewDown(drop: Image, downTime: number): void {
    if (drop.alpha > 0) return;
    const { y } = drop;
    drop.alpha = 1;
    Tween.to(drop, { y: y + FALL, alpha: 0 }, SpeedUtil.transformTime(downTime), Ease.sineOut, () => {
      drop.y = y;
    });
  }
}

export class FestivalTreeViewMediator extends FestivalContestViewMediator<FestivalTreeView> {
  protected override onGrown(): void {
    this.view.randomDew();
  }
}
