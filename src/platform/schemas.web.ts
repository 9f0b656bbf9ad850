// A browser gains by compiled checks.
export {};
