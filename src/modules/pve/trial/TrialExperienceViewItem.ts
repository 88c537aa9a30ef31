/*
 * Draws one place of the trial map: its picture, a plate with its name and a note on why it is
 * still closed. `draw` is the centre: it runs at construction, on each update of the feature, the
 * profile or the activities, and on a timer while a time is awaited. The note is a countdown if
 * `opensAt` lies ahead, otherwise the feature's own lock text. Place and slide are kept apart from
 * this, so the map can move an item without redrawing it.
 */
import { hover, TooltipSprite } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { Dispatcher, drawPicture, Ease, measureTextWidth, Rect, Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { TRIAL_PLACES } from '@/model/meta/trial/trialPlaces';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { DAY } from '@/utils/spans';
import { footOf, placeScale } from './slots';

const SIZE = 360;
/** Of the rock's top within the picture. */
const GROUND = 240;
/**
 * Lengths in the item's own units, before placeScale is applied.
 */
const NAME = { y: 272, height: 54, size: 32, padding: 30 };
/** Below the name: what stands on the rock stays in sight. */
const NOTE = { y: 328, height: 56, size: 26, lock: 42, padding: 20 };
/**
 * The start offset to the right, then times in milliseconds: the slide, the wait before the first,
 * and the further wait for each slot.
 */
const ENTER = { x: 300, ms: 300, delay: 100, step: 60 };

/** A trial on its rock. A tap on an open one raises "FEATURE_CLICK" with its feature. */
export class TrialExperienceViewItem extends TooltipSprite {
  /** A bare rock has the number of its slot as its id. */
  readonly slot: number;
  /**
   * Separate layers keep the movements apart: the item itself holds place and scale, `content`
   * slides in, and `picture` hovers while the text stays still.
   */
  private readonly content = this.addChild(new Sprite());
  private readonly picture = this.content.addChild(new Sprite());
  private readonly infoView = this.content.addChild(new Sprite());

  constructor(readonly feature: Feature) {
    super();
    const { id } = feature;
    this.slot = TRIAL_PLACES[id]?.slot ?? id;
    // With the pivot at (180, 240), the item's position is the point where the rock's top lies,
    // and scaling leaves that point where it is.
    this.size(SIZE, SIZE).pivot(SIZE / 2, GROUND);
    this.hitArea = new Rect(30, 20, SIZE - 60, SIZE - 40);
    const url = AssetsUtil.getTrialExperienceUrl(id);
    AssetsUtil.commonPool.putItem(url, this);
    drawPicture(this.picture.graphics, url, 0, 0, SIZE, SIZE);
    // The phase differs by slot, so that neighbouring rocks don't rise and fall together.
    hover(this.picture, { x: 0, y: 5, phase: this.slot / 3 });
    // The profile brings the level and the activity data the launch time, and both can change the
    // note without any change in the feature.
    for (const source of [feature, GameData.profile, GameData.areaActivityData]) source.onUpdate(this, this.draw);
    this.reLocation();
    this.draw();
  }

  /**
   * Has to run again after each new layout, since the foot and the scale are read here and not
   * followed.
   */
  reLocation(): void {
    const { x, y } = footOf(this.slot);
    this.scale(placeScale()).pos(x, y);
  }

  tweenFeatureItem(isTween: boolean): void {
    const { content } = this;
    // A slide that is still running would go on changing x and alpha against the values set next.
    Tween.clearAll(content);
    content.x = isTween ? ENTER.x : 0;
    content.alpha = isTween ? 0 : 1;
    // The places come one after another: slot 1 starts after 160, slot 5 after 400.
    const delay = ENTER.delay + ENTER.step * this.slot;
    if (isTween) Tween.to(content, { x: 0, alpha: 1 }, SpeedUtil.transformTime(ENTER.ms), Ease.backOut, null, delay);
  }

  override onClick(): void {
    if (this.feature.open) Dispatcher.dispatch(this, 'FEATURE_CLICK', this.feature);
  }

  private draw(): void {
    const { feature } = this;
    const name = feature.getTemplate()?.name;
    this.mouseEnabled = feature.open;
    // Cleared before the return below, so that a bare rock keeps no old text. That return also
    // guards the getters, which take the template for granted.
    this.infoView.graphics.clear();
    if (!name) return;
    const rest = this.opensAt - DateUtil.now();
    // The timer runs only while time is left; the draw that finds none switches it off and shows
    // the final state.
    if (rest > 0) DateUtil.onTimer(this, this.draw);
    else DateUtil.offTimer(this, this.draw);
    this.picture.gray = !feature.open;
    this.drawName(name);
    this.drawNote(rest > 0 ? GameResource.getRemainTime(rest, '{0}後開啟') : this.lockDesc);
  }

  /** Nothing but time keeps it closed. */
  private get onlyWaits(): boolean {
    const { released, level, quests } = this.feature.getTemplate()!;
    return (released || ClientConfig.debug) && GameData.profile.level >= level && !quests;
  }

  /** The later of its day of the server and the beginning of its activity; 0 where no time is waited for. */
  private get opensAt(): number {
    const { feature } = this;
    const { globalInfo, areaActivityData } = GameData;
    const { openDay } = feature.getTemplate()!;
    // A place that lacks a level or a quest shows that reason instead of a countdown. An open one
    // goes on, as its activity may begin later.
    if (!feature.open && !this.onlyWaits) return 0;
    // Day 1 is the day the server opened, so an openDay of 3 gives the midnight of that day plus
    // two days.
    const day = openDay > 0 ? DateUtil.getDailyZero(globalInfo.openTime) + (openDay - 1) * DAY : 0;
    return Math.max(day, areaActivityData.getAreaActivity(TRIAL_PLACES[feature.id]?.activity ?? 0)?.launchTime ?? 0);
  }

  private get lockDesc(): string {
    const { feature } = this;
    if (feature.open || this.onlyWaits) return '';
    return feature.getLockDesc();
  }

  private drawName(name: string): void {
    const { graphics } = this.infoView;
    const { open, displayTipNum, selfTipNum } = this.feature;
    const { y, height, size, padding } = NAME;
    // The plate fits the name: one 100 wide gets 160, from x 100 to 260, and the tip mark lies at
    // 254.
    const width = measureTextWidth(name, size, 'title') + 2 * padding;
    const color = open ? gold[100] : onDark.soft;
    TextureUtil.drawSkin(graphics, 'plate', (SIZE - width) / 2, y, width, height);
    graphics.fillText(name, SIZE / 2, y + height / 2, {
      font: 'title',
      size,
      color,
      align: 'center',
      valign: 'middle',
    });
    if (open && displayTipNum + selfTipNum > 0) TextureUtil.drawTipAlert(graphics, (SIZE + width) / 2 - 6, y + 4);
  }

  private drawNote(note: string): void {
    if (!note) return;
    const { graphics } = this.infoView;
    const { y, height, size, lock, padding } = NOTE;
    // Lock and text are centred as one: a text 160 wide gives 242, so the veil starts at 59 and
    // the text at 121.
    const width = lock + measureTextWidth(note, size, 'body') + 2 * padding;
    const x = (SIZE - width) / 2;
    TextureUtil.drawSkin(graphics, 'veil', x, y, width, height);
    TextureUtil.drawSkin(graphics, 'lock', x + padding, y + 10);
    graphics.fillText(note, x + padding + lock, y + height / 2, {
      font: 'body',
      size,
      color: onDark.text,
      valign: 'middle',
    });
  }
}
