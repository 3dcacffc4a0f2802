/** The browser build is served by the backend itself; while developing, the backend runs beside the code's server. */
export function defaultHost(): string {
  if (typeof window === 'undefined') return 'http://localhost:4000';
  const { protocol, hostname, origin } = window.location;
  return process.env.NODE_ENV === 'development' ? `${protocol}//${hostname}:4000` : origin;
}
