/*
 * Shows a single picture, which the mediator makes clickable as a whole.
 */
import { node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '加到首頁', mark: '引', width: 648, height: 790 }, [
  node('Image', { var: 'picture', skin: 'gift/add_home.png', x: 24, y: 54, width: 600, height: 708 }),
]);
