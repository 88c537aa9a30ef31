import { backButton, button } from './controls';
import { bottomBar, titleBar } from './frames';
import { plate } from './grounds';
import { node, type Tree } from './node';
import { title } from './texts';
import { gold } from './tokens';

type Parts = readonly Tree[];

const [HEAD, FOOT, BOARD] = [84, 106, 296];
const ABOVE_BOARD = FOOT + BOARD;

/**
 * The page of a boss: his picture, a `BossStand` in `bossBox`, his skills in `skillBox`, the first of the rank in `rankBox`, and
 * a `SpoilsBoard` in `spoilsBox`. `scenery` lies behind all that but him, `buttons` over all.
 */
export const bossPage = <const Scenery extends Parts, const Buttons extends Parts>(
  page: { title?: string; mark?: string; picture?: string },
  scenery: Scenery,
  buttons: Buttons,
) =>
  node('View', { width: 720 }, [
    node('Image', { var: 'bg', ...(page.picture && { skin: page.picture }), width: 720, height: 1580, centerY: 0 }),
    node('Box', { var: 'bossBox', left: 0, right: 0, top: HEAD + 138, bottom: ABOVE_BOARD + 116 }),
    ...scenery,
    node('Box', { centerX: 0, top: HEAD + 14, width: 330, height: 56 }, [
      plate({ left: 0, right: 0, top: 0, bottom: 0 }),
      title({ var: 'stageLabel', fontSize: 28, color: gold[100], centerX: 0, height: 54 }),
    ]),
    node('Sprite', { var: 'timeBox', x: 360, top: HEAD + 96 }),
    node('Box', { var: 'rankBox', x: 0, top: HEAD + 128, width: 270, height: 250, mouseThrough: true }),
    node('Box', { var: 'skillBox', left: 0, right: 0, bottom: ABOVE_BOARD + 14, height: 90 }),
    node('Box', { var: 'spoilsBox', left: 0, right: 0, bottom: FOOT, height: BOARD }),
    titleBar(page),
    ...buttons,
    bottomBar([
      backButton(),
      // It lies where its line-up starts the next fight.
      button({ var: 'attackBtn', label: '挑戰首領', pays: true, right: 22, y: 17, width: 240 }),
    ]),
  ]);
