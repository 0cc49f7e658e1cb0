/** Off: no service takes reports, so that nothing about a fault leaves the phone. @public */
export const REPORTS_ERRORS = false

/** For a fault that somebody should hear of. Does nothing while reports are off. @public */
export function captureError(_error: unknown, _context?: Readonly<Record<string, unknown>>) {}
