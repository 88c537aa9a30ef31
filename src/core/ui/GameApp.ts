import type { Sprite } from '@/engine';
import { gateway } from './gateway';

/** What services ask of the game's view. */
export interface GameAppView {
  /** Null until the main view stands. */
  readonly mainView: Sprite | null;
  /** Above all popups. */
  readonly tipLayer: Sprite | null;
  pveSceneExit: boolean;
  /** A popup or a full screen is open. */
  readonly hasPopup: boolean;
  /** One of them tells of something great, which nothing else may cover. */
  readonly isCelebrating: boolean;
  /** Those that show, the topmost first. */
  readonly popups: readonly Sprite[];
  enableChat(): void;
  enableDebug(): void;
  /** Watches how long a minor plays. */
  initFcm(): void;
}

const view = gateway<GameAppView>('GameApp', {
  mainView: null,
  tipLayer: null,
  pveSceneExit: false,
  hasPopup: false,
  isCelebrating: false,
  popups: [],
});

/** The game's view with its layers. */
export const GameApp = { getInstance: (): GameAppView => view };
