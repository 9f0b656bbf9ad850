/*
 * Accepts an element or a component, which is rendered without props.
 */
import { isValidElement } from 'react';
import type { ListPart } from './types';

export function toElement(Part: ListPart) {
  return isValidElement(Part) ? Part : <Part />;
}
