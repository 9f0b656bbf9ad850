import { StackActions, useNavigation } from '@react-navigation/core';
import { useRef, useState } from 'react';
import { useFocusEffect } from '@/kit/focus';
import { WebViewScreenWrapper } from '@/ui/web-view';
import { getDeposit } from '../process/depositStore';
import { followDeposit } from '../process/followDeposit';
import { isReturn } from './providerAddresses';

const SHOW_FORM = StackActions.popTo('home');

/** The page on which the customer pays: that of the deposit just begun, and never a link's. */
export function ExternalProviderScreen() {
  const navigation = useNavigation();
  const [deposit] = useState(getDeposit);
  const page = deposit.step === 'at-provider' ? deposit : undefined;
  const hasReturned = useRef(false);

  useFocusEffect(() => {
    if (!page) navigation.dispatch(SHOW_FORM);
  }, [page, navigation]);

  if (!page) return null;

  /** The phone does not always ask before it loads, so both the asking and the loading count. */
  function isStillPaying(url: string) {
    if (!page || !isReturn(url, page.address)) return true;
    if (!hasReturned.current) {
      hasReturned.current = true;
      void followDeposit(page.transactionId);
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
