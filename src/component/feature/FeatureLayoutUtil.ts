import type { Sprite } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { FeatureButton, type FeatureButtonLook } from './FeatureButton';

/** How the buttons of an area stand: from which corner, and first down or first aside. A full line starts the next one. */
interface Area {
  look: FeatureButtonLook;
  fromRight?: boolean;
  fromBottom?: boolean;
  down?: boolean;
}

export const AREA_NAVIGATION = 1;
export const AREA_PLOT = 2;
export const AREA_RIGHT = 10;
export const AREA_NOTICE = 12;
export const AREA_LEFT = 13;

const areas: Record<number, Area> = {
  [AREA_NAVIGATION]: { look: 'bar' },
  [AREA_PLOT]: { look: 'round', fromRight: true, fromBottom: true },
  [AREA_RIGHT]: { look: 'round', fromRight: true, down: true },
  [AREA_NOTICE]: { look: 'round' },
  [AREA_LEFT]: { look: 'round', down: true },
};

/** Room above the buttons of the navigation bar. */
const BAR_TOP = 12;

const buttons = new Set<FeatureButton>();

/** Puts the buttons of features on the main screen. Which area a feature belongs to stands in its sheet. */
export class FeatureLayoutUtil {
  /** All buttons by feature. Of two for one feature it holds the later, and the earlier again when that one has gone. */
  static readonly featureMap: Record<number, FeatureButton> = {};

  /** Distance from one button to the next. */
  static readonly STEP_X = FeatureButton.WIDTH + 4;
  static readonly STEP_Y = FeatureButton.HEIGHT + 8;

  /** Those that show in an area, in their order. */
  static featuresOf(area: number): Feature[] {
    return Object.values(GameData.featureData.featureDic)
      .filter((feature) => feature.display && feature.getTemplate()?.pos === area)
      .sort((a, b) => a.order - b.order);
  }

  /** Shows features in the container, as they stand in that area. A button stays as long as its feature is shown. */
  static layoutFeatureList(area: number, container: Sprite, features = FeatureLayoutUtil.featuresOf(area)): void {
    for (const button of buttonsIn(container)) {
      if (!features.includes(button.feature)) button.destroy();
    }
    features.forEach((feature, i) => {
      const button = FeatureLayoutUtil.buttonOf(feature, area, container);
      if (area === AREA_NAVIGATION) placeOnBar(button, i, features.length, container.width);
      else place(button, i, areas[area], container);
    });
  }

  /** Puts something else where the area's button with that index would stand. */
  static placeAs(area: number, index: number, sprite: Sprite, container: Sprite): void {
    place(sprite, index, areas[area], container);
  }

  static deleteFeatureList(container: Sprite): void {
    for (const button of buttonsIn(container)) button.destroy();
  }

  private static buttonOf(feature: Feature, area: number, container: Sprite): FeatureButton {
    const { featureMap } = FeatureLayoutUtil;
    const known = buttonsIn(container).find((button) => button.feature === feature);
    if (known) return known;
    const button = container.addChild(new FeatureButton(feature, areas[area].look));
    buttons.add(button);
    // One that is made in a hidden area doesn't take the place of one that shows.
    if (container.visible || !featureMap[feature.id]) featureMap[feature.id] = button;
    button.on('destroyed', null, () => {
      buttons.delete(button);
      if (featureMap[feature.id] !== button) return;
      const other = [...buttons].find((one) => one.feature === feature);
      if (other) featureMap[feature.id] = other;
      else delete featureMap[feature.id];
    });
    return button;
  }
}

const buttonsIn = (container: Sprite) =>
  container.children.filter((child): child is FeatureButton => child instanceof FeatureButton);

function placeOnBar(button: FeatureButton, i: number, count: number, width: number): void {
  const step = width / count;
  button.pos(Math.round(step * (i + 0.5) - button.width / 2), BAR_TOP);
}

function place(button: Sprite, i: number, { down, fromRight, fromBottom }: Area, { width, height }: Sprite): void {
  const { STEP_X, STEP_Y } = FeatureLayoutUtil;
  const perLine = Math.max(1, Math.floor(down ? height / STEP_Y : width / STEP_X));
  const line = Math.floor(i / perLine);
  const x = (down ? line : i % perLine) * STEP_X;
  const y = (down ? i % perLine : line) * STEP_Y;
  button.pos(fromRight ? width - button.width - x : x, fromBottom ? height - button.height - y : y);
}
