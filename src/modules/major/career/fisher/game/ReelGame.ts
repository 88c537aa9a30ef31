import type { FishTemplate } from '@/conf/career/career';
import { chance } from '@/engine';

/** It goes on in steps of 20 ms, whatever the display does. */
export const STEP_MS = 20;
const STEPS_A_SECOND = 1000 / STEP_MS;
/** A node of the catch moves the zone once in this time, however often the catch crosses it. */
const NODE_REST_MS = 1000;
const LEAST_JUMP = 0.2;

const held = (value: number) => Math.max(0, Math.min(1, value));

/**
 * The struggle with a large fish. Holding the reel lifts the hook along its bar, letting go lets it sink; the catch grows while
 * the hook is inside the green zone, and the zone jumps away at certain points of it. All values are shares from 0 to 1.
 */
export class ReelGame {
  /** The reel is held. */
  isAdd = false;
  currForceBar = 0;
  currFishBar = 0;
  /** Where the zone begins. */
  forceGreenBarPre: number;
  readonly zoneWidth: number;

  private readonly nodes: readonly number[];
  private readonly glideTime: number;
  private readonly movedAt: Record<number, number> = {};
  /** Where the zone glides to, and what it has left of the way in each step. */
  private target: number;
  private glide = 0;

  constructor(
    private readonly fish: FishTemplate,
    private readonly startTime: number,
  ) {
    const { changeNodes = [], changeTime = 0 } = fish.getFishWeightTemplate() ?? {};
    this.nodes = changeNodes;
    this.glideTime = changeTime;
    this.zoneWidth = fish.gapPercent / 100;
    this.forceGreenBarPre = this.target = 0.1 + chance() * (0.8 - this.zoneWidth);
  }

  get isInZone(): boolean {
    const { currForceBar, forceGreenBarPre, zoneWidth } = this;
    return currForceBar >= forceGreenBarPre && currForceBar <= forceGreenBarPre + zoneWidth;
  }

  /** How much of the time is left at that moment. */
  timeLeft(now: number): number {
    return held(1 - (now - this.startTime) / (this.fish.loseTime * 1000));
  }

  /** One step. Tells whether the struggle is won or lost with it; null while it goes on. */
  step(now: number): boolean | null {
    if (now > this.startTime + this.fish.loseTime * 1000) return false;
    const { speed, catchSpeed } = this.fish;
    const perStep = (percent: number) => percent / 100 / STEPS_A_SECOND;
    this.glideOn();
    this.currForceBar = held(this.currForceBar + (this.isAdd ? perStep(speed.key) : -perStep(speed.value)));
    const before = this.currFishBar;
    this.currFishBar = held(before + (this.isInZone ? perStep(catchSpeed.key) : -perStep(catchSpeed.value)));
    this.checkNodes(before * 100, this.currFishBar * 100, now);
    return this.currFishBar >= 1 || null;
  }

  private glideOn(): void {
    const rest = this.target - this.forceGreenBarPre;
    if (Math.abs(rest) <= Math.abs(this.glide)) this.forceGreenBarPre = this.target;
    else this.forceGreenBarPre += this.glide;
  }

  /** The first node that the catch has just passed upwards moves the zone. */
  private checkNodes(before: number, after: number, now: number): void {
    const node = this.nodes.find((percent) => before < percent && after >= percent);
    if (node === undefined || now - (this.movedAt[node] ?? -NODE_REST_MS) < NODE_REST_MS) return;
    this.movedAt[node] = now;
    const from = this.forceGreenBarPre;
    this.target =
      from > LEAST_JUMP
        ? chance() * (from - LEAST_JUMP)
        : Math.min(from + Math.max(LEAST_JUMP, chance() * Math.min(0.8 - from, 0.5)), 1 - this.zoneWidth);
    this.glide = ((this.target - from) * STEP_MS) / Math.max(STEP_MS, this.glideTime);
  }
}
