/*
 * Reads date range, size and offset from a path's parameters and checks them against one schema,
 * so that handlers get parsed values.
 */
import { z } from 'zod';
import { countText, inForm } from '../frame/exactForm';
import type { Call } from '../frame/http/route';

const PageSchema = z.object({
  from: z.iso.date(),
  to: z.iso.date(),
  size: countText,
  offset: countText,
});

/** What a path with `:from/:to/:size/:offset` asks for. */
export function pageOf({ param }: Call) {
  return inForm(PageSchema, {
    from: param('from'),
    to: param('to'),
    size: param('size'),
    offset: param('offset'),
  });
}
