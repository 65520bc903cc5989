import { useEffect } from 'react';
import { Navigate } from 'react-router';

let opened = { url: '', at: 0 };

/** Opens a page of the website in the system browser, once, while the app shows the dashboard. */
export function WebsiteCopyOpener({ url }: { url: string }) {
  useEffect(() => {
    if (url === opened.url && Date.now() - opened.at <= 2000) return;
    opened = { url, at: Date.now() };
    window.open(url, '_blank');
  }, [url]);
  return <Navigate to="/home" replace />;
}
