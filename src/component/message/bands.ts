/**
 * What announces itself over the scene often comes all at once, with a talk or a popup. So each kind has a band of its own,
 * counted from the top of the stage: below the resource bar, and above the faces of people who talk on the shortest stage.
 */
export const bands = {
  /** Left upper corner of the news that come in from the side, while a screen is open: beside the name of a hero who shows. */
  notice: { x: 122, y: 108 },
  /** The same in the scene: in the midst of its buttons, below the last row, and beside the slip with its name. */
  sceneNotice: { x: 272, y: 312 },
  /** Middle of word art. */
  banner: 256,
  /** Upper edge of the slip with a scene's name. */
  sceneName: 320,
  /** Middle of the fighting capacity in the scene: below the news, and below what a button there has to say. */
  power: 516,
} as const;
