/*
 * Wraps the information pages in the common layout, with a header title looked up by the last part
 * of the path.
 */
import { useRoute } from '@react-navigation/core';
import type { ReactNode } from 'react';
import { hasText } from '@/app/i18n';
import { Layout } from '@/layouts';

/** Titled after the page: "/information/faq" is "core.navigation.faq". */
export function InformationLayout(props: { withScrollView: boolean; children: ReactNode }) {
  const { path = '' } = useRoute();
  // Query and fragment are cut off first: "/information/faq?a=1#b" gives "faq".
  const page = path.split(/[?#]/)[0]?.split('/').at(-1);
  const title = `vm_core:core.navigation.${page}`;
  return <Layout {...props} headerTitle={hasText(title) ? title : undefined} />;
}
