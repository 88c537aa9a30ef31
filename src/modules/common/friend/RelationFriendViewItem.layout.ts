/*
 * Lays out a row for one player: head and level on the left, name, strength and friendship in the
 * middle, three buttons on the right. Texts, pictures and the skins of the buttons are filled in
 * by the row's class.
 */
import { label, node, onPaper, row, title } from '@/component/layout';

/**
 * The type parameter keeps each name literal, so that leftBtn, middleBtn and rightBtn become typed
 * members. Offsets of 14, 96 and 178 from the right leave 6 between buttons 76 wide.
 */
const action = <const Var extends string>(name: Var, right: number) =>
  node('Button', { var: name, right, y: 20, width: 76, height: 100 });

export default node('View', { width: 674, height: 136 }, [
  row({ left: 0, right: 0, y: 0, height: 136 }),
  node('Sprite', { var: 'headView', x: 14, y: 8 }),
  label({ var: 'levelLabel', fontSize: 18, align: 'center', x: 12, y: 104, width: 100, height: 26 }),
  title({ var: 'nameLabel', x: 120, y: 12, height: 34 }),
  label({ var: 'stateLabel', fontSize: 22, x: 286, y: 50, height: 32 }),
  label({ var: 'fcLabel', color: onPaper.number, x: 122, y: 50, height: 32 }),
  node('Image', { var: 'heartImage', x: 120, y: 84, width: 42, height: 40 }),
  label({
    var: 'heartLabel',
    fontSize: 20,
    bold: true,
    color: '#FFFFFF',
    stroke: 3,
    strokeColor: '#A50C12',
    align: 'center',
    x: 120,
    y: 84,
    width: 42,
    height: 36,
  }),
  node('Sprite', { var: 'pointView', x: 168, y: 103 }),
  action('leftBtn', 178),
  action('middleBtn', 96),
  action('rightBtn', 14),
]);
