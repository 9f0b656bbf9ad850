import { config } from 'zod';

// To compile checks from text is a quarter of the start's work, and gains an engine that interprets
// everything nothing. A schema asks for this as it is made, so import it before the first one.
config({ jitless: true });
