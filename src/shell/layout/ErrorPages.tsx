/**
 * Shows a bare heading and keeps no state of its own.
 */
export default function NotFoundPage() {
  return <h1>Page not found</h1>;
}
