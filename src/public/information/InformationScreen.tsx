import { useRoute } from '@react-navigation/core';
import { INFORMATION_PATHS } from '@/app/routes';
import { useLiveChatOnInit } from '@/support';
import { WebViewScreenWrapper } from '@/ui/web-view';
import { siteAddressBelow } from '../siteAddress';

/** A page of the operator's site. That with the contacts comes with the support chat. */
export function InformationScreen() {
  const { path = '' } = useRoute();
  useLiveChatOnInit(path.split(/[?#]/)[0] === INFORMATION_PATHS.CONTACT);
  return <WebViewScreenWrapper uri={siteAddressBelow('/information/', path)} />;
}
