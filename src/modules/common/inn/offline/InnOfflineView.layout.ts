/*
 * Lays out the popup for the offline income, from the picture at the top to the button at the
 * foot. Most boxes are empty here and get their figure, texts and counts from InnOfflineView.
 */
import { button, node, popupFrame, row } from '@/component/layout';

/**
 * The name is kept as a literal type, so that the view knows each box by it. Rows are 84 high; at
 * 458 and 550 they leave a gap of 8.
 */
const income = <const Var extends string>(name: Var, y: number) =>
  node('Box', { var: name, x: 36, y, width: 600, height: 84 }, [row({ left: 0, right: 0, top: 0, bottom: 0 })]);

export default popupFrame({ title: '離線收益', mark: '棧', height: 820 }, [
  node('Image', { skin: 'ui/bg/inn_offline_bg.png', x: 36, y: 64, width: 600, height: 330 }),
  node('Box', { var: 'roleView', x: 38, y: 66, width: 596, height: 326 }),
  node('Box', { var: 'timeBox', x: 44, y: 408, width: 584, height: 40 }),
  income('infoOutputBg', 458),
  income('gradeOutputBg', 550),
  node('Box', { var: 'rateBox', x: 44, y: 644, width: 584, height: 36 }),
  button({ var: 'confirmBtn', label: '確定', centerX: 0, bottom: 40 }),
  node('Box', { var: 'hangings', x: 0, y: 30 }),
]);
