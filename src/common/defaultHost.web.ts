/** The browser build is served by the backend itself; while developing, the backend runs beside the code's server. */
export function defaultHost(): string {
  const local = process.env.EXPO_PUBLIC_LOCAL_BACKEND ?? 'http://localhost:4000';
  if (typeof window === 'undefined') return local;
  const { protocol, hostname, origin } = window.location;
  return process.env.NODE_ENV === 'development' ? `${protocol}//${hostname}:${new URL(local).port}` : origin;
}
