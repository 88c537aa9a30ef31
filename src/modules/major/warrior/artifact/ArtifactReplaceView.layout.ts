import { gearReplacePopup } from '../layoutParts';

export default gearReplacePopup({ title: '替換仙器', mark: '仙', nothing: '沒有可佩戴的仙器', toGet: '前往獲取' });
