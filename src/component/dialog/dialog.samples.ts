import { AlertContext, AlertView } from '@/core/ui';
import type { Samples } from '../../../test/sample';

const itemList = [10100001, 10100011, 10100021].map((id) => ({ id, num: 20 }));
const asking = (more: Partial<AlertContext> = {}) =>
  Object.assign(new AlertContext('是否花費<#o>20仙玉<#n>重置？'), more);

export default {
  question: { open: () => AlertView.confirm(asking({ check: true, checkText: '今日不再提示' })) },
  awards: { open: () => AlertView.alertConfirmAwardView(asking({ itemList })) },
} satisfies Samples;
