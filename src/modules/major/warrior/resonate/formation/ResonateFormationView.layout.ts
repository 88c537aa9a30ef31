/*
 * Describes the formation screen from top to bottom: the pentagon over the sky, then a paper panel
 * with two bonus bands and the list of forms, then the bars. The nodes with a var are the ones the
 * view reaches by name, and it fills the bands, the list and the pentagon's picture.
 */
import {
  backButton,
  bottomBar,
  emptyNote,
  fullFrame,
  iconButton,
  label,
  list,
  node,
  onDark,
  onPaper,
  skin,
  title,
  titleBar,
  well,
} from '@/component/layout';
import { abovePaper, paperBox, sky } from '../layoutParts';

/**
 * Used for the panel and for the room above it, so the pentagon stays centred in what the panel
 * leaves free.
 */
const PAPER = 504;

/**
 * The const type parameters keep both names as literals, so that the view's type can be derived
 * from this layout.
 */
const bonus = <const Title extends string, const Box extends string>(name: Title, box: Box, text: string, y: number) =>
  node('Box', { x: 24, y, width: 644, height: 72 }, [
    skin('band', { x: 0, y: 0, width: 644, height: 72 }),
    title({ var: name, text, color: onPaper.number, fontSize: 25, x: 18, height: 72 }),
    node('Box', { var: box, x: 140, y: 4, width: 460, height: 64 }),
  ]);

/**
 * The empty label and the title are placeholders that the view overwrites with the element's name.
 * The list is 630 wide for 5 columns, which gives the 126 that a form's cell measures.
 */
export default fullFrame({}, [
  sky('ui/bg/resonate_formation_bg.jpg'),
  node('Box', abovePaper(PAPER), [
    node('Box', { var: 'posBox', x: 80, width: 560, height: 560, centerY: 12 }, [node('Image', { var: 'pentagon' })]),
  ]),
  paperBox({ height: PAPER }, [
    bonus('allLabel', 'allBox', '全體加成', 24),
    bonus('ownLabel', 'ownBox', '', 102),
    iconButton('rule', { var: 'detailBtn', x: 616, y: 116, width: 44, height: 44 }),
    well({ x: 24, y: 184, width: 644, height: 298 }),
    list({ var: 'warriorList', x: 31, y: 188, width: 630, height: 290, repeatX: 5 }),
    emptyNote({ text: '還沒有這一系的夥伴', centerX: 0, y: 196 }),
  ]),
  titleBar({ title: '金系子陣', mark: '陣' }),
  bottomBar([
    backButton(),
    label({ text: '點擊夥伴進行共鳴上陣', color: onDark.good, fontSize: 24, centerX: 0, y: 8, height: 98 }),
  ]),
]);
