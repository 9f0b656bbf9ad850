import { z } from 'zod';
import { optionalFields } from '@/kit/data';

export const MAINTENANCE_MODE_TYPE = { TOTAL_MAINTENANCE_MODE: 'TOTAL_MAINTENANCE_MODE' } as const;

const MaintenanceModeSchema = z.object({
  maintenanceModeType: z.enum(MAINTENANCE_MODE_TYPE),
  active: z.boolean().default(false),
  ...optionalFields({ endDate: z.string() }),
});

/** Each message is the whole list of windows; an empty one ends every maintenance. */
export const MaintenanceModesResponseSchema = z.array(MaintenanceModeSchema);

export type MaintenanceMode = z.infer<typeof MaintenanceModeSchema>;
export type MaintenanceModeType = MaintenanceMode['maintenanceModeType'];
