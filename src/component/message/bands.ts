/**
 * What announces itself over the scene often comes all at once, with a talk or a popup. So each kind has a band of its own,
 * counted from the top of the stage: below the resource bar, and above the faces of people who talk on the shortest stage.
 * Those of the scene that share a band take turns (`turns.ts`).
 */
export const bands = {
  /** Left upper corner of the news that come in from the side, while a screen is open: between its bar and what lies below. */
  notice: { x: 104, y: 104 },
  /** Middle of word art. */
  banner: 256,
  /** Upper edge of the news of the server: below the buttons at the top of the scene. Over a screen they look for a free place. */
  horn: 306,
  /** Left upper corner of the news that come in from the side of the scene: below its buttons, and beside the slip with its name. */
  sceneNotice: { x: 272, y: 312 },
  /** Middle of the fighting capacity in the scene: above the name of a hero who stands at its upper edge. */
  power: 336,
  /** Upper edge of the slip with a scene's name. */
  sceneName: 374,
} as const;
