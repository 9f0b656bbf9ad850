import { z } from 'zod';
import { optionalFields, recordOf } from '@/kit/data';
import type { ESportGroup } from '../tree/esports';

const text = z
  .string()
  .nullish()
  .transform((value) => value ?? '');

const SportHierarchyDetail = z.object({
  icon: text,
  name: text,
  ...optionalFields({
    sportId: z.string(),
    categoryId: z.string(),
    competitionId: z.string(),
    order: z.number(),
  }),
});
export type SportHierarchyDetail = z.infer<typeof SportHierarchyDetail>;

/** By path of the sport tree: sports first, then categories, then competitions. */
export type SportHierarchyDetails = ReadonlyMap<string, SportHierarchyDetail>;

const UNKNOWN: SportHierarchyDetail = { name: '', icon: '' };

const Answer = recordOf(SportHierarchyDetail);

/**
 * Of two answers with the same path the later one holds. Throws when one does not fit. A node whose
 * detail cannot be read keeps its path: one without a path counts as gone for good.
 */
export function mergeDetails(answers: unknown[]): SportHierarchyDetails {
  return new Map(
    answers.flatMap((answer) => {
      const details = Answer.parse(answer);
      return Object.keys(answer as object).map((path) => [path, details[path] ?? UNKNOWN] as const);
    }),
  );
}

/** An unknown path has an empty name and icon; an e-sport has those of its group. */
export function findDetail(
  details: SportHierarchyDetails,
  path: string,
  group?: ESportGroup,
): SportHierarchyDetail {
  const detail = details.get(path) ?? UNKNOWN;
  const isGrouped = group && (group.id === path || group.paths.includes(path));
  return isGrouped ? { ...detail, name: group.name, icon: group.icon } : detail;
}

export function findEntry(
  details: SportHierarchyDetails,
  property: keyof SportHierarchyDetail,
  value: string | number | undefined,
) {
  // Otherwise it would find the first detail that lacks the property.
  if (value === undefined) return undefined;
  for (const entry of details) if (entry[1][property] === value) return entry;
  return undefined;
}

/** "Polska - Ekstraklasa". A name that has not come yet is left out. */
export const writeCompetition = (category?: string, competition?: string) =>
  [category, competition].filter(Boolean).join(' - ');
