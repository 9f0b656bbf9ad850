/*
 * Asks the back-office API for the given path and reads the answer as a list of records.
 */
import type { z } from 'zod';
import { BOT_BACKOFFICE_API } from '@/app/endpoints';
import { askGateway } from '@/app/gateway';
import { listOf } from '@/kit/data';

/** Rejects when no list comes. */
export function fetchConfigurationList<S extends z.ZodType>(path: string, record: S) {
  return askGateway(BOT_BACKOFFICE_API + path, listOf(record));
}
