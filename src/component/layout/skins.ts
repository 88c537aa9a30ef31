/** Four numbers in the order top, right, bottom, left. */
type Sides = readonly [number, number, number, number];

export interface Skin {
  /** Size of the whole picture, with what lies outside the shape. */
  readonly width: number;
  readonly height: number;
  /** Borders that keep their size when the picture is stretched. Without it the picture is scaled as a whole. */
  readonly grid?: Sides;
  /** How far lines, shadows and marks reach beyond the shape. A panel of 672 is drawn 676 wide, and stays a panel of 672. */
  readonly bleed: Sides;
}

const none: Sides = [0, 0, 0, 0];

/** Takes the size of the shape itself; the borders too are counted from the shape's edge. */
function shape(width: number, height: number, grid?: Sides, bleed: Sides = none): Skin {
  const [top, right, bottom, left] = bleed;
  return {
    width: width + left + right,
    height: height + top + bottom,
    grid: grid && [
      grid[0] && grid[0] + top,
      grid[1] && grid[1] + right,
      grid[2] && grid[2] + bottom,
      grid[3] && grid[3] + left,
    ],
    bleed,
  };
}

const even = (all: number): Sides => [all, all, all, all];
const ends = (side: number): Sides => [0, side, 0, side];

const button: Sides = [2, 2, 9, 2];
const smallButton: Sides = [2, 2, 7, 2];
const cell: Sides = [1, 1, 6, 1];

/** For pictures that are stretched over the whole stage: without edges of their own, their last pixels would fade. */
const seam = 4;

/**
 * The pictures that all screens are made of: `ui/kit/<name>.png`.
 * Characters are never part of them, so that one ground serves every label.
 */
export const skins = {
  // Grounds
  /** Paper sheet with nails, without the hills at its foot. */
  panel: shape(240, 320, even(34), [2, 2, 7, 2]),
  /** Faint hills at the foot of a tall panel, clear towards the top. */
  ridge: shape(652, 220),
  /** Paper ground of full screens, from its light top to its dark foot. */
  page: shape(16, 512, even(seam)),
  well: shape(48, 48, even(16), even(1)),
  veil: shape(72, 48, even(18)),
  board: shape(72, 160, even(26), [2, 2, 6, 2]),
  /** Hangs over the top edge of a popup. */
  titleBoard: shape(260, 70, [24, 28, 24, 28], [2, 2, 4, 2]),
  /** Small lacquer plate with a gold rim, for a name or a sum on the edge of a panel. */
  plate: shape(64, 62, even(20), even(2)),
  lacquerTop: shape(16, 84, [seam, seam, 18, seam]),
  lacquerBottom: shape(16, 106, [18, seam, seam, seam]),
  /** Dark band with open ends for short messages. */
  toast: shape(240, 58, ends(80)),
  tooltip: shape(56, 56, even(20), even(2)),
  bubble: shape(48, 48, even(16), even(2)),
  /** Hangs from a bubble and hides its line there. The tip is the middle of the lower edge. */
  bubbleTail: shape(26, 22),

  // Buttons
  buttonPrimary: shape(220, 76, [22, 26, 22, 26], button),
  buttonSecondary: shape(220, 76, [22, 26, 22, 26], button),
  buttonDisabled: shape(220, 76, [22, 26, 22, 26], button),
  buttonSmall: shape(116, 50, [16, 20, 16, 20], smallButton),
  buttonSmallSecondary: shape(116, 50, [16, 20, 16, 20], smallButton),
  buttonSmallDisabled: shape(116, 50, [16, 20, 16, 20], smallButton),
  close: shape(62, 62, undefined, [0, 0, 3, 0]),
  back: shape(78, 78),
  /** Points to the right. */
  arrow: shape(32, 58),
  /** The same where it lies over cards and pictures. */
  arrowRound: shape(56, 56),
  plus: shape(26, 26),
  minus: shape(26, 26),
  /** Round ground of the buttons that float over a scene. */
  featureRound: shape(72, 72),

  // Tabs. The closed one is lower and stands at the foot of the same box.
  tabOn: shape(146, 62, ends(20), [2, 2, 0, 2]),
  tabOff: shape(146, 62, ends(20), [2, 2, 0, 2]),
  featureTabOn: shape(88, 102, even(18), even(2)),

  // Lists
  row: shape(96, 100, even(18), even(1)),
  rowOwn: shape(96, 100, even(18), even(2)),
  rowHead: shape(32, 46, even(10)),
  /** Faint ground of a line of numbers, on paper and on dark. */
  band: shape(48, 32, even(10)),
  bandDark: shape(48, 32, even(10)),
  /** Leads from a value to the next one. */
  riseArrow: shape(30, 22),

  // Cells, by quality from white to gold. The diamonds at the foot are part of them.
  cell0: shape(100, 100, undefined, cell),
  cell1: shape(100, 100, undefined, cell),
  cell2: shape(100, 100, undefined, cell),
  cell3: shape(100, 100, undefined, cell),
  cell4: shape(100, 100, undefined, cell),
  cell5: shape(100, 100, undefined, cell),
  cell6: shape(100, 100, undefined, cell),
  cellEmpty: shape(100, 100, undefined, cell),
  /** Red frame with a tick, over a cell. */
  cellPicked: shape(100, 100, undefined, [9, 9, 7, 7]),
  /** Darkens a cell that can't be used. */
  cellCover: shape(100, 100),
  /** Dark ground of a short text in a cell's corner. */
  cellTag: shape(24, 24, even(6)),
  lock: shape(30, 34),

  // Frames of cards, by quality; `cardFrameOff` is for cards that the player doesn't own.
  cardFrame0: shape(64, 64, even(24), [2, 2, 5, 2]),
  cardFrame1: shape(64, 64, even(24), [2, 2, 5, 2]),
  cardFrame2: shape(64, 64, even(24), [2, 2, 5, 2]),
  cardFrame3: shape(64, 64, even(24), [2, 2, 5, 2]),
  cardFrame4: shape(64, 64, even(24), [2, 2, 5, 2]),
  cardFrame5: shape(64, 64, even(24), [2, 2, 5, 2]),
  cardFrame6: shape(64, 64, even(24), [2, 2, 5, 2]),
  cardFrameOff: shape(64, 64, even(24), [2, 2, 5, 2]),

  // Rings around round portraits of 80, by quality; `headFrame` is the plain gold one.
  headFrame: shape(80, 80, undefined, [6, 6, 9, 6]),
  headFrame0: shape(80, 80, undefined, [6, 6, 9, 6]),
  headFrame1: shape(80, 80, undefined, [6, 6, 9, 6]),
  headFrame2: shape(80, 80, undefined, [6, 6, 9, 6]),
  headFrame3: shape(80, 80, undefined, [6, 6, 9, 6]),
  headFrame4: shape(80, 80, undefined, [6, 6, 9, 6]),
  headFrame5: shape(80, 80, undefined, [6, 6, 9, 6]),
  headFrame6: shape(80, 80, undefined, [6, 6, 9, 6]),
  levelTag: shape(40, 24, ends(13), even(1)),
  /** Faint, under a name that floats over a scene. */
  nameGround: shape(40, 26, ends(13)),

  // Marks
  redDot: shape(26, 28),
  /** Without the light spot, for a count. */
  redDotNum: shape(26, 28),
  /** Seal of a module, a little askew. */
  sealMark: shape(44, 44),
  /** Outlined stamp, upright; whoever shows it turns it. */
  doneMark: shape(108, 48, [16, 18, 16, 18], even(3)),
  /** Red stroke that tapers to the right, with its dot at the left. */
  headingStroke: shape(118, 8),
  star: shape(28, 28),
  starOff: shape(28, 28),
  elementAll: shape(54, 54),
  elementMetal: shape(54, 54),
  elementWood: shape(54, 54),
  elementWater: shape(54, 54),
  elementFire: shape(54, 54),
  elementEarth: shape(54, 54),
  qualityMark0: shape(54, 54),
  qualityMark1: shape(54, 54),
  qualityMark2: shape(54, 54),
  qualityMark3: shape(54, 54),
  qualityMark4: shape(54, 54),
  qualityMark5: shape(54, 54),
  qualityMark6: shape(54, 54),
  /** Around the chosen one of such round marks. */
  markPicked: shape(54, 54, undefined, even(6)),
  /** Station on a line of steps. */
  stepOn: shape(70, 70),
  stepOff: shape(70, 70),

  // The one disc of a picture, and the brushed ring that turns around it
  disc: shape(160, 160),
  discHalo: shape(220, 220),
  /** Flies from a success to what it has changed. */
  spark: shape(28, 28),
  /** Wet mark under everything that stands. */
  footShadow: shape(124, 36),

  // Awards and wares
  /** Paper with a lacquer head of 46 for its title. */
  wareCard: shape(72, 120, [54, 22, 22, 22], [2, 2, 6, 2]),
  wareCardDue: shape(72, 120, [54, 22, 22, 22], [2, 2, 6, 2]),
  /** Paper without a head. */
  wareSlip: shape(64, 96, even(22), [2, 2, 6, 2]),
  /** White, to be tinted: the disc behind a card's award. */
  wareDisc: shape(180, 180),
  /** Dims a card or a cell. */
  wareCover: shape(48, 48, even(16)),
  /** Frame around today's card, and the light of a lottery. */
  wareLight: shape(64, 64, even(24), even(9)),
  /** Ground of a milestone among rows. */
  rowGrand: shape(96, 100, even(20), even(2)),
  /** A stamp on a slip of paper, for dark grounds. */
  doneSlip: shape(108, 48, [16, 18, 16, 18], even(3)),
  tick: shape(52, 44),
  /** A corner's ribbon, with its notch at the right. */
  wareTag: shape(40, 28, [0, 14, 0, 6], even(1)),
  chest: shape(84, 84),
  chestOpen: shape(84, 84),
  shelf: shape(160, 56, ends(72)),
  /** What stands on a board where no goods do. */
  shelfCat: shape(124, 74),
  shelfPlant: shape(104, 112),
  shelfJars: shape(124, 92),
  shelfVase: shape(104, 112),
  /** Both hang from the middle of their upper edge, and end where the next may hang. */
  hangingCoin: shape(44, 56),
  hangingLantern: shape(56, 78),
  rule: shape(54, 54, undefined, [0, 0, 3, 0]),

  // Bars. A fill lies 3 inside its ground.
  barBg: shape(60, 26, ends(14), even(1)),
  barFill: shape(48, 20, ends(12)),
  barFillGreen: shape(48, 20, ends(12)),
  barFillRed: shape(48, 20, ends(12)),
  barBgSmall: shape(40, 14, ends(8), even(1)),
  barFillSmall: shape(28, 8, ends(5)),
  barFillSmallGreen: shape(28, 8, ends(5)),
  barFillSmallRed: shape(28, 8, ends(5)),
  /** A bar that goes round. */
  ringBg: shape(104, 104),
  ringFill: shape(104, 104),
  resourceBar: shape(80, 38, ends(20), even(1)),

  // Ranks and records
  medal1: shape(88, 88),
  medal2: shape(88, 88),
  medal3: shape(88, 88),
  /** Its top, on which a figure stands, is 24 deep. */
  podiumStand: shape(120, 104, [50, 32, 26, 32], even(2)),
  /** Points to the right. */
  stripHandle: shape(40, 40),
  markWon: shape(44, 44),
  markLost: shape(44, 44),

  // Inputs
  input: shape(48, 48, even(14), even(1)),
  check: shape(28, 28, undefined, even(2)),
  checkOn: shape(28, 28, undefined, even(2)),
  sliderBar: shape(40, 14, ends(8), even(1)),
  sliderKnob: shape(44, 44),
  comboArrow: shape(24, 16),
} satisfies Record<string, Skin>;

export type SkinName = keyof typeof skins;

export const skinUrl = (name: SkinName): string => `ui/kit/${name}.png`;

/** What shows before the first scene is whole. Only these load before play. */
export const startSkins: readonly SkinName[] = [
  ...([
    'panel',
    'ridge',
    'titleBoard',
    'board',
    'well',
    'veil',
    'lacquerBottom',
    'toast',
    'tooltip',
    'sealMark',
  ] as const),
  ...(['buttonPrimary', 'buttonSecondary', 'buttonDisabled', 'close', 'tabOn', 'tabOff', 'input'] as const),
  ...(['check', 'checkOn', 'plus', 'barBgSmall', 'barFillSmall', 'redDot', 'redDotNum'] as const),
  ...([
    'featureRound',
    'featureTabOn',
    'resourceBar',
    'levelTag',
    'nameGround',
    'disc',
    'discHalo',
    'cell2',
    'footShadow',
  ] as const),
];

/** The borders as `sizeGrid` takes them. */
export function skinGrid(name: SkinName): string | undefined {
  const skin: Skin = skins[name];
  return skin.grid?.join(',');
}
