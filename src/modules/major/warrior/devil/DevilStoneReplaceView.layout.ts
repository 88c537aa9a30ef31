import { gearReplacePopup } from '../layoutParts';

export default gearReplacePopup({ title: '替換魄晶', mark: '魄', nothing: '沒有可佩戴的魄晶', toGet: '前往幻境' });
