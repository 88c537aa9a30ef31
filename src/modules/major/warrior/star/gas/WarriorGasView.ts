import { CostRow, EffectView, type NodeTip, NodeTooltip, showRedDot, TooltipProxy, writeIn } from '@/component';
import { STEPS } from '@/component/growth/NodeTrack';
import { describeNodes } from '@/component/growth/NodeView';
import { qualityIndex } from '@/component/growth/qualityIndex';
import { ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import type { Named } from '@/component/layout';
import { onPaper, quality } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GasStep } from '@/model/meta/warrior/GasStep';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { WarriorClone } from '@/model/meta/warrior/WarriorClone';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { NodeRing } from '../NodeRing';
import { HEAVEN_STAGE } from '../stages';
import { LEVELS_A_FLOOR, levelName, nextRaise, pentagonUrl, shownLevel } from './gasLevels';
import type layout from './WarriorGasView.layout';

const FIGURE = { scale: 0.6, feet: 200 };
const FLAME = { scale: 1.7, y: -34, alpha: 0.6 };
/** The breakthrough closes the ring at its foot. */
const BIG_POINT = { y: 250, scale: 1.35, text: 300 };

/** What the ring with its figure needs, and what lies above and below it. */
const [RING_HEIGHT, BARS, LARGEST] = [660, 620, 1.14];

/** All that the nodes so far have added, by attribute. */
function gainsOf({ gasLevel, gasStage }: WarriorFormState): Record<string, number> {
  const sum: Record<string, number> = {};
  for (let level = 0; level <= gasLevel; level++) {
    for (const node of GameConfig.getGroup('warriorGas', 'level', level)) {
      if (level === gasLevel && node.stage >= gasStage) continue;
      for (const [key, value] of Object.entries(new GasStep(node, 0).attributes)) sum[key] = (sum[key] ?? 0) + value;
    }
  }
  return sum;
}

export interface WarriorGasView extends Named<typeof layout> {}

/** A hero before the flame, within the nodes of his level of the five energies. */
export class WarriorGasView extends AbstractFullPopup {
  readonly gasItemView = new NodeRing(
    ['ui/growth/gas_off.png', 'ui/growth/gas_on.png'],
    'ui/bg/growth_ring_gas.png',
    STEPS + 1,
  );
  /** The hero as he was. While it is there the screen stands still, but for the show that is played on it. */
  copyWarrior: Warrior | null = null;
  private readonly figure = new ShowcaseFigure();
  private readonly bigPointText = new Sprite().size(280, 32).pos(-140, BIG_POINT.text);
  private readonly costs = new CostRow({ width: 300 });
  private gains!: TooltipProxy;

  constructor(readonly warrior = GameData.warriorData.getMajorWarrior()) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { warrior, gasItemView, figure } = this;
    const flame = EffectView.create().setData('gas_flame', true, true, { scale: FLAME.scale });
    flame.pos(0, FLAME.y).alpha = FLAME.alpha;
    figure.pos(0, FIGURE.feet).scale(FIGURE.scale).show({ assets: warrior.getBodyAssets() });
    gasItemView.attributeViewList[STEPS].pos(0, BIG_POINT.y).scale(BIG_POINT.scale);
    this.roleBox.addChildren(flame, figure, gasItemView, this.bigPointText);
    this.costBox.addChild(this.costs);
    this.gains = new TooltipProxy(this.formationView, null, NodeTooltip);
    writeIn(this.hintBox, '全部<#f16000>啟動節點<#n>即可突破', { color: onPaper.good, align: 'center' });
    warrior.onUpdate(this, this.draw);
    warrior.onFlagChange(this, this.draw);
    GameData.warriorData.onUpdate(this, this.draw);
    this.draw();
  }

  /** The ring takes what a taller stage gives it, up to the stage's width. */
  override layout(): void {
    super.layout();
    this.roleBox.scale(Math.min(LARGEST, (ClientConfig.height - BARS) / RING_HEIGHT));
  }

  hold(): void {
    this.copyWarrior = new WarriorClone(this.warrior);
  }

  release(): void {
    this.copyWarrior = null;
    this.draw();
  }

  private draw(): void {
    if (this.copyWarrior) return;
    const { warrior, upgradeBtn } = this;
    const form = warrior.getForm();
    const next = nextRaise(form);
    const level = shownLevel(form);
    const nodes = GameConfig.getGroup('warriorGas', 'level', level - 1).map(
      (one) => new GasStep(one, form.template.fragment),
    );
    const rests = form.awakenStage < HEAVEN_STAGE;
    const hindrance = rests ? '當前未啟動加成，覺醒天階後可重新啟動' : this.hindranceOf(next?.limitLevel);

    this.stageLabel.text = levelName(level);
    this.levelLabel.text = `${form.template.name} ${GameResource.fill('{0}級', warrior.level)}`;
    this.levelLabel.color = quality[qualityIndex(form.getColor())].pale;
    this.formationView.skin = pentagonUrl(rests ? 0 : next ? form.gasLevel % LEVELS_A_FLOOR : LEVELS_A_FLOOR);
    this.drawGains(gainsOf(form), !rests);
    this.gasItemView.setData(describeNodes('五氣節點屬性', nodes), next ? form.gasStage : nodes.length);
    writeIn(this.bigPointText, nodes[STEPS]?.getValueDescList()[0], { on: 'picture', bold: true, align: 'center' });

    writeIn(this.infoView, hindrance, {
      font: 'title',
      size: 28,
      color: rests ? onPaper.bad : onPaper.warn,
      align: 'center',
    });
    this.raiseBox.visible = !hindrance;
    this.gainsBox.visible = !!hindrance;
    this.costs.setData(nodes[form.gasStage]?.getGasStageConsumeList() ?? []);
    upgradeBtn.label = form.gasStage === STEPS ? '突破' : '提升';
    showRedDot(upgradeBtn, warrior.hasFlag(Warrior.FLAG_WARRIOR_GAS));
  }

  /** In the pentagon's tooltip, and where nothing can be raised on the paper. */
  private drawGains(gains: Record<string, number>, activated: boolean): void {
    const keys = Object.keys(gains);
    const lines = keys.length ? PropertyConstants.getValueDescList(gains, keys) : ['尚無加成'];
    this.gains.toolTipData = { title: '五氣加成', lines, activated } satisfies NodeTip;
    const written = keys.length ? PropertyConstants.getValueDescList(gains, keys, 0, ' +', onPaper.good) : lines;
    writeIn(this.gainsText, written.join('　'), { align: 'center', color: onPaper.soft });
  }

  private hindranceOf(limitLevel?: number): string {
    if (limitLevel === undefined) return '已滿階';
    return this.warrior.level < limitLevel ? GameResource.fill('{0}級可繼續提升', limitLevel) : '';
  }
}
