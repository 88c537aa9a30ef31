/*
 * Leaves `pageView` empty for the rank page; the view writes the title.
 */
import { node, popupFrame } from '@/component/layout';

export default popupFrame({ mark: '榜', height: 1106 }, [node('Box', { var: 'pageView', x: 20, y: 72 })]);
