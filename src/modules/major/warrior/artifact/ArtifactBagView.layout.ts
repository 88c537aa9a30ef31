import { bagPage } from '@/component/resolve/layouts';

export default bagPage('artifact_bag_bg');
