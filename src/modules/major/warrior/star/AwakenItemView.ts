import { STEPS } from '@/component/growth/NodeTrack';
import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { TipsView } from '@/core/ui';
import { Ease, Point, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { NodeRing } from './NodeRing';

const GATHER_MS = 500;
const BURST = { clip: 'ui_warrior_awaken', ms: 500 };
/** Short names, and no line for what a fire doesn't add. */
const SHORT_AND_GIVEN = 4 | 128;
const ONE_ATTACK = 256;
/** Of the place from which a light sets out, below the middle. */
const HEART_Y = 50;

/** The ten fires of the stage under way. After the last stage they all burn. */
export class AwakenItemView extends NodeRing {
  private form: WarriorFormState | null = null;
  /** The fires whose lights are still on their way. */
  private awaited = new Set<number>();

  constructor() {
    super(['ui/growth/fire_off.png', 'ui/growth/fire_on.png'], 'ui/bg/growth_ring_fire.png');
    AssetsUtil.preLoadEffect(BURST.clip);
  }

  setForm(form: WarriorFormState): void {
    const next = form.getNextAwakenStageTemplate();
    const { MAG_FIGHT_PROP_LIST, PHY_FIGHT_PROP_LIST } = PropertyConstants;
    const keys = form.template.isMagWarrior() ? MAG_FIGHT_PROP_LIST : PHY_FIGHT_PROP_LIST;
    const flags = SHORT_AND_GIVEN | (form.warrior.isMajor() ? ONE_ATTACK : 0);
    const nodes = Array.from({ length: STEPS }, (_, i) => {
      const level = GameConfig.getWarriorAwakenLevelTemplate(form.templateId, next?.stage ?? form.awakenStage, i + 1);
      return { title: '覺醒節點屬性', lines: PropertyConstants.getValueDescList(level ?? {}, keys, flags) };
    });
    if (form !== this.form) this.awaited = new Set();
    this.form = form;
    const [first = STEPS + 1] = this.awaited;
    this.placeNodes(1);
    this.setData(nodes, next ? Math.min(form.awakenLevel, first - 1) : STEPS);
  }

  /** A light flies from the hero to the fire of a level, and kindles it. Others may follow before it lands. */
  flyLight(level: number): void {
    const node = this.attributeViewList[level - 1];
    if (!node) return;
    const { awaited } = this;
    awaited.add(level);
    const [from, to] = [this.localToGlobal(new Point(0, HEART_Y)), node.localToGlobal(new Point())];
    TipsView.flyLineEffect(from.x, from.y, to.x, to.y, () => {
      awaited.delete(level);
      if (!this.destroyed && awaited === this.awaited) this.advanceTo(level, () => {});
    });
  }

  /** The fires gather in the hero and burst. */
  awakenAction(done: () => void): void {
    Tween.to(this, { gathered: 1 }, GATHER_MS, Ease.sineInOut, () => {
      this.flash();
      this.timerOnce(BURST.ms, this, done);
    });
  }

  /** A light over the hero. */
  flash(): void {
    TipsView.showEffect(BURST.clip, this, 0, 0, { scale: 2.4 });
  }

  protected get gathered(): number {
    return 1 - this.attributeViewList[0].scaleX;
  }

  protected set gathered(share: number) {
    this.placeNodes(1 - share);
  }
}
