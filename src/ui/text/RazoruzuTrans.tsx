import {
  cloneElement,
  Fragment,
  isValidElement,
  type ComponentType,
  type ReactElement,
  type ReactNode,
} from 'react';
import { Text } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { ownValue } from '@/kit/data';
import { parseTags, shieldValues, type TaggedNode } from './parseTags';

type TagComponents = Record<string, ReactElement | ComponentType<{ children: ReactNode }>>;

interface RazoruzuTransProps {
  i18nKey: string;
  values?: Record<string, string | number>;
  /**
   * By tag name: the element that wraps a tagged stretch. Other tags are rendered as plain text.
   */
  components?: TagComponents;
}

/** A translation with tagged stretches. It takes the look of the text that it stands in. */
export function RazoruzuTrans({ i18nKey, values = {}, components = {} }: RazoruzuTransProps) {
  const { t } = useRazoruzuTranslation();
  return <Text>{renderNodes(parseTags(t(i18nKey, shieldValues(values))), components)}</Text>;
}

function renderNodes(nodes: TaggedNode[], components: TagComponents): ReactNode[] {
  return nodes.map((node, key) => {
    if (typeof node === 'string') return node;
    const Wrapper = ownValue(components, node.tag) ?? Fragment;
    const children = renderNodes(node.children, components);
    if (isValidElement(Wrapper)) return cloneElement(Wrapper, { key }, ...children);
    return <Wrapper key={key}>{children}</Wrapper>;
  });
}
