import { FlowStack, screen } from '@/shell/navigation';

import { ManageSharedNumberView } from './screens/ManageSharedNumberView';
import { SelectSharingMsisdnView } from './screens/SelectSharingMsisdnView';
import { ShareDataScopeView } from './screens/ShareDataScopeView';
import { ShareInformationView } from './screens/ShareInformationView';
import { ShareNumberForView } from './screens/ShareNumberForView';
import { ShareOtpView } from './screens/ShareOtpView';
import { ShareResultView } from './screens/ShareResultView';
import { WriteNumberView } from './screens/WriteNumberView';

const screens = [
  screen('ShareInformationView', ShareInformationView, { titleKey: 'ViewTitles:ShareInformationView' }),
  screen('SelectSharingMsisdnView', SelectSharingMsisdnView, {
    titleKey: 'ViewTitles:SelectSharingMsisdnView',
  }),
  screen('ShareNumberForView', ShareNumberForView, { titleKey: 'ViewTitles:ShareNumberForView' }),
  screen('WriteNumberView', WriteNumberView, { titleKey: 'ViewTitles:WriteNumberView' }),
  screen('ShareDataScopeView', ShareDataScopeView, { titleKey: 'ViewTitles:ShareDataScopeView' }),
  screen('ShareOtpView', ShareOtpView, { titleKey: 'ViewTitles:ShareOtpView' }),
  screen('ShareResultView', ShareResultView, { titleKey: 'ViewTitles:ShareResultView' }),
  screen('ManageSharedNumberView', ManageSharedNumberView, { titleKey: 'ViewTitles:ManageSharedNumberView' }),
];

export const SharingGroup = () => <FlowStack service="sharingDataService" screens={screens} />;
