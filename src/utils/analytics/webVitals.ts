import { type Metric, onCLS, onFCP, onFID, onINP, onLCP, onTTFB } from 'web-vitals';

function report({ name, value, id }: Metric) {
  window.gtag?.('event', name, {
    // The tag takes whole numbers, and a layout shift is a small fraction.
    value: Math.round(name === 'CLS' ? value * 1000 : value),
    event_category: 'Web Vitals',
    event_label: id,
    non_interaction: true,
  });
}

/** Reports this page load's performance metrics to the analytics tag. */
export function initWebVitals() {
  for (const observe of [onCLS, onFID, onLCP, onINP, onTTFB, onFCP]) observe(report);
}
