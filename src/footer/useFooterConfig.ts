/*
 * Loads the footer document through one cached query and hands it out as a complete config, so
 * callers need no check for missing data.
 */
import { useQuery } from '@tanstack/react-query';
import { z } from 'zod';
import { fetchCdnDocument } from '@/app/cdn';
import { FOOTER_CONFIG_PATH } from '@/app/endpoints';
import { parseOrReport } from '@/kit/data';
import { type FooterConfig, FooterConfigByPart } from './schemas';

const DEFAULTS = FooterConfigByPart.parse({});

/** What the operator publishes for footer and drawer; the empty document until there is one. */
export function useFooterConfig() {
  const { data = DEFAULTS, isLoading } = useQuery({
    queryKey: ['footer-config'],
    queryFn: fetchFooterConfig,
  });
  return { data, isLoading };
}

async function fetchFooterConfig({ signal }: { signal: AbortSignal }): Promise<FooterConfig> {
  const data = await fetchCdnDocument(FOOTER_CONFIG_PATH, z.unknown(), { signal });
  // A query function must not resolve to undefined, so a document that cannot be read becomes the
  // defaults.
  return parseOrReport(FooterConfigByPart, data, 'Footer-config') ?? DEFAULTS;
}
