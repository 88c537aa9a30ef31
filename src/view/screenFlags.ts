/**
 * What a screen does to the others while it is open, and when it closes or hides itself. These are the values of popups;
 * a screen sets its own after `super(…)`. They are read when the base part of `onRegister` runs.
 */
export const popupFlags = {
  // Closing
  /** Opening closes all others that have `closeWhenPopup`. */
  closeOtherPopup: true,
  closeWhenPopup: true,
  /** Closes when a popup opens that covers the whole stage. */
  closeWhenFullPopup: true,
  /** Closes when a screen opens at the level of the scenes. */
  closeWhenScene: true,
  /** Closes when the game moves on to another scene. */
  closeWhenClean: true,
  /** For screens at the level of the scenes: opening closes the other ones. */
  closeOtherScene: true,
  /** Counts as a scene while it is open; fights do, unless they lie inside another screen. */
  changeSceneCount: false,
  closeWhenDramaCreate: true,
  closeWhenDialogueCreate: true,
  /** Closes when a button of the navigation bar is tapped. */
  closeWhenNavigateSelect: true,
  /** Unless it has `closeWhenPopup`, it waits unseen under a fight that takes the scene's place. */
  staysUnderFight: false,
  /** Leads back to the scene when the player closes it. */
  showSceneWhenClose: false,

  // Hiding itself
  /** It comes back after the fight: nothing of a fight closes it. */
  hideWhenShowFight: false,
  hideWhenShowVip: false,
  /** Hides while another popup is open above it. */
  hideWhenPopup: false,

  // Hiding areas of the main view
  /** What the scene below hides doesn't count, as under a page that leaves the navigation bar to the player. */
  leavesScene: false,
  /** The resource bar. */
  hideRes: false,
  /** The player's head in the resource bar. */
  hideHead: false,
  hideNavigator: true,
  /** Everything that floats over the scene. */
  hideSurface: true,
  hideChat: true,
  /** The floating chat button. */
  hideTopChat: false,
  hideQuests: false,
  hideBranchQuest: false,
  hideRightFeature: false,
  hideLeftFeature: false,
  hidePlotArea: false,
  hideNoticeFeature: false,
  hideFeatureForeshow: false,
  /** The prompts at the side. */
  hidePrompt: false,
  hideActivityPrompt: false,
  /** The suggestion to use an item. */
  hideItemUse: false,
  hideMap: false,
  /** What moves in the scene. */
  hidePveSceneContent: true,
  hidePveSceneAward: true,
  hideCircleTreasure: true,
  /** The way to the idle scene. */
  hideGuaji: false,
  hideInn: false,

  // Holding others back
  /** News wait until it has closed, as they do for each popup that `celebrates`. */
  hideAchieveTipWhenOpen: false,
  /** Points and guards of the maze rest. */
  lockMazePoint: false,
  /** Points of the scene take no taps. */
  lockPvePoint: false,

  // What it is
  /** 1: a scene to walk in. */
  sceneType: 0,
  isPveScene: false,
};

export type ScreenFlags = typeof popupFlags;

/** Of popups that cover the whole stage: the player comes back to them from what he opens there. */
export const fullPopupFlags: Partial<ScreenFlags> = {
  closeWhenPopup: false,
  staysUnderFight: true,
  hideHead: true,
  hideQuests: true,
  hideBranchQuest: true,
  hideRightFeature: true,
  hideLeftFeature: true,
  hidePrompt: true,
  hideMap: true,
};

/** Of scenes and of the screens behind the navigation bar. */
export const fullScreenFlags: Partial<ScreenFlags> = {
  closeWhenPopup: false,
  closeWhenFullPopup: false,
  staysUnderFight: true,
  hideNavigator: false,
  hideChat: false,
};

/** Of the main view and of what floats over the scenes: they stay as long as the player plays, and leave the others alone. */
export const hudFlags = Object.fromEntries(
  Object.entries(popupFlags).map(([flag, value]) => [flag, typeof value === 'boolean' ? false : value]),
) as ScreenFlags;
