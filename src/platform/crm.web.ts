/*
 * Puts a recorder, typed as the phone's object, in the CRM's place.
 */
import type * as Phone from './crm';
import { createRecorder } from './recorder';

export const crm = createRecorder<typeof Phone.crm>('crm');
