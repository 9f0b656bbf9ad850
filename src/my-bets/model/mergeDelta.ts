import { isRecord, ownValue } from '@/kit/data';
import { AUTO_CASHOUT_CONFIG_STATUS } from './vocabulary';

/** These lists are merged element by element under the field named, at any depth. */
const MATCH_FIELDS: Record<string, string> = {
  betLegs: 'betLegId',
  localizedLabels: 'refId',
  selectionState: 'refId',
  selections: 'refid',
};

const UNSAFE_KEYS = new Set(['__proto__', 'constructor', 'prototype']);

type Fields = Record<string, unknown>;

/** The stored value with an update laid over it. An empty list or record clears nothing. */
export function mergeDelta(stored: unknown, update: unknown, key = ''): unknown {
  // Nothing of an old offer may survive in a new one.
  if (key === 'cashoutOffer') return update;
  // The update that switches an automatic cash-out off only leaves its target out.
  if (key === 'autoCashoutConfigured' && isSwitchedOff(update)) return update;
  if (isEmpty(update)) return stored ?? update;
  if (Array.isArray(update)) return mergeLists(Array.isArray(stored) ? stored : [], update, key);
  return isRecord(update) ? mergeRecords(isRecord(stored) ? stored : {}, update) : update;
}

function mergeRecords(stored: Fields, update: Fields): Fields {
  const merged = { ...stored };
  for (const [key, value] of Object.entries(update)) {
    if (!UNSAFE_KEYS.has(key)) merged[key] = mergeDelta(ownValue(stored, key), value, key);
  }
  return merged;
}

function mergeLists(stored: unknown[], update: unknown[], key: string): unknown[] {
  const field = ownValue(MATCH_FIELDS, key);
  const hasField = (element: unknown): element is Fields =>
    field !== undefined && isRecord(element) && Object.hasOwn(element, field);
  if (field && stored.every(hasField) && update.every(hasField))
    return mergeByField(stored, update, field);

  const merged = update.map((element, index) => mergeDelta(stored[index], element));
  return [...merged, ...stored.slice(update.length)];
}

function mergeByField(stored: Fields[], update: Fields[], field: string): Fields[] {
  const merged = [...stored];
  for (const element of update) {
    // Stored ids are texts, whichever way they came.
    const found = merged.findIndex((held) => String(held[field]) === String(element[field]));
    merged[found < 0 ? merged.length : found] = mergeRecords(merged[found] ?? {}, element);
  }
  return merged;
}

const isSwitchedOff = (value: unknown) =>
  isRecord(value) && value.autoCashoutConfigStatus === AUTO_CASHOUT_CONFIG_STATUS.NOT_CONFIGURED;

const isEmpty = (value: unknown) =>
  typeof value === 'object' && value !== null && Object.keys(value).length === 0;
