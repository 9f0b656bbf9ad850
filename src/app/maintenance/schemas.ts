import { z } from 'zod';

export const MAINTENANCE_MODE_TYPE = { TOTAL_MAINTENANCE_MODE: 'TOTAL_MAINTENANCE_MODE' } as const;

const MaintenanceModeSchema = z.object({
  id: z.number(),
  maintenanceModeType: z.enum(MAINTENANCE_MODE_TYPE),
  endDate: z.string().nullish(),
  active: z.boolean().default(false),
});

/** Each message is the whole list of windows; an empty one ends every maintenance. */
export const MaintenanceModesResponseSchema = z.array(MaintenanceModeSchema);

export type MaintenanceMode = z.infer<typeof MaintenanceModeSchema>;
export type MaintenanceModeType = MaintenanceMode['maintenanceModeType'];
