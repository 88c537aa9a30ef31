/*
 * Frames the shared popup list with its own title, size and text for an empty list.
 */
import { popupFrame } from '@/component/layout';
import { popupList } from './layoutParts';

export default popupFrame({ title: '刪除好友', mark: '別', width: 640, height: 860 }, popupList('還沒有好友', 716));
