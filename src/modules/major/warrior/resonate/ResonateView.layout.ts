import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '靈氣共鳴', mark: '氣' })]);
