import { popupFrame } from '@/component/layout';
import { materialsPopup } from '../kitchen/kitchenPage';

export default popupFrame({ title: '添加食材', mark: '膳', height: 890 }, materialsPopup(890));
