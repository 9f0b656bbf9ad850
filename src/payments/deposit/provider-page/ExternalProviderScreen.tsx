import { StackActions, useNavigation } from '@react-navigation/core';
import { useEffect, useState } from 'react';
import { useFocusEffect } from '@/kit/focus';
import { WebViewScreenWrapper } from '@/ui/web-view';
import { isReturn } from './providerAddresses';
import { getProviderPage } from './providerPage';

const SHOW_FORM = StackActions.popTo('home');

/** The page on which the customer pays: that of the deposit just begun, and never a link's. */
export function ExternalProviderScreen() {
  const navigation = useNavigation();
  const [page] = useState(getProviderPage);

  useFocusEffect(() => {
    if (!page) navigation.dispatch(SHOW_FORM);
  }, [page, navigation]);
  // By the back arrow, or because the session has ended.
  useEffect(() => () => page?.leave(false), [page]);

  if (!page) return null;

  /** The phone does not always ask before it loads, so both the asking and the loading count. */
  function isStillPaying(url: string) {
    if (!page || !isReturn(url, page.address)) return true;
    if (getProviderPage() === page) {
      page.leave(true);
      navigation.dispatch(SHOW_FORM);
    }
    return false;
  }

  return (
    <WebViewScreenWrapper
      uri={page.address}
      shouldStayInWebView
      shouldLoad={isStillPaying}
      onChange={isStillPaying}
    />
  );
}
