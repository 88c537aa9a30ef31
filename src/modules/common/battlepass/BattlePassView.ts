import { AbstractFullTabPopup, ActivityHead, PassHead, Sparkles } from '@/component';
import type { Named } from '@/component/layout';
import type { Feature } from '@/model/meta/feature/Feature';
import { follow } from '@/model/meta/Updater';
import type layout from './BattlePassView.layout';
import type { BountyPass } from './BountyPass';

export interface BattlePassView extends Pick<Named<typeof layout>, 'headBox' | 'levelBox'> {}

/** The frame of a bounty pass: its time and the level, over its awards or its quests. */
export class BattlePassView extends AbstractFullTabPopup {
  override readonly ground: string;
  readonly levelHead = new PassHead((level) => this.needOf(level), '完成懸賞任務可以<#fff799>提升等級<#n>');
  private readonly head: ActivityHead;

  /** `tab` opens first. */
  constructor(
    readonly pass: BountyPass,
    tab?: Feature,
  ) {
    super(tab);
    const { picture, rule } = pass;
    this.ground = picture;
    this.head = new ActivityHead({ picture, title: '懸賞令', mark: '令', across: true, rule });
  }

  get featureId(): number {
    return this.pass.featureId;
  }

  override createChildren(): void {
    super.createChildren();
    const { pass, head } = this;
    this.headBox.addChild(head);
    head.scene.addChild(Sparkles.shop({ width: 320, height: 220, number: 12, seed: pass.rule })).pos(380, -260);
    this.levelBox.addChild(this.levelHead);
    follow(this, pass.getData(), this.draw);
    this.draw();
  }

  draw(): void {
    const { level, exp, stopTime } = this.pass.getState();
    this.head.setTime(stopTime, { pattern: this.pass.timePattern });
    this.levelHead.setLevel(level, exp);
  }

  private needOf(level: number): number {
    return level < this.pass.getData().maxLevel ? this.pass.getState().levelExp : 0;
  }
}
