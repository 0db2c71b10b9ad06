/** Browsers load no service for crash reports; the console shows the errors. */
export function setAttributes(_attributes: Record<string, string>): void {}
export function recordError(_error: Error): void {}
