import type { ComponentType } from 'react';

/**
 * The site search dialog, loaded on first use. Headers show its button and shortcut once it is set
 * here.
 */
export const SiteSearch: ComponentType<{ isOpen: boolean; onClose: () => void }> | undefined =
  undefined;
